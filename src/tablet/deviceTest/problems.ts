import type { TextKey } from '@/i18n'

type Answer = { subtitle: TextKey; subInfo: TextKey[] }
const answer = (question: number, subtitle: number, ...lines: number[]): Answer => ({
  subtitle: `deviceProblem:answer${question}_${subtitle}` as TextKey,
  subInfo: lines.map((line) => `deviceProblem:answer${question}_${line}` as TextKey),
})

/** What often keeps a device from working. */
export const DEVICE_PROBLEM: { title: TextKey; content: Answer[] }[] = [
  { title: 'deviceProblem:question1', content: [answer(1, 1, 2, 3), answer(1, 4, 5, 6)] },
  { title: 'deviceProblem:question2', content: [answer(2, 1, 2, 3), answer(2, 4, 5)] },
  { title: 'deviceProblem:question3', content: [answer(3, 1, 2, 3, 4), answer(3, 5, 6, 7)] },
]
