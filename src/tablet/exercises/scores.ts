import type { TestSummary } from '@/core/models/userLessonModel'

/** The stars of a skill. One that was done badly has none, and is done all the same. */
export const getStarAndComplete = (category = '', summary?: TestSummary) => {
  const percent = summary?.[category.toLowerCase() as keyof TestSummary]
  return typeof percent === 'number'
    ? { starCount: Math.floor((percent * 5) / 100), isComplete: true }
    : { starCount: 0, isComplete: false }
}

/** A reading is judged by how much of it was wrong: 0 is perfect. */
export const convertToPercent = (ratio = 1) => Math.round(100 * (1 - ratio))

/** Words a minute. Whoever misunderstood something has not read fluently. */
export const calculateFluency = (
  seconds: number,
  wordsCount: number,
  answers: Record<number, { correct?: boolean } | undefined>,
) => {
  if (!seconds || Object.values(answers).some((answer) => !answer?.correct)) return 0
  return Math.ceil((60 * wordsCount) / seconds)
}

/** 75 seconds are 01:15. */
export const secondToFormatTime = (seconds: number) => {
  const whole = Math.round(seconds)
  return [Math.floor(whole / 60), whole % 60].map((part) => String(part).padStart(2, '0')).join(':')
}
