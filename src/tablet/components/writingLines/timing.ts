import type { WordTime } from '@/core/models/lessonModel'

/**
 * When each word lights up. The first waits for its beginning; the others follow at once when the one before has had
 * its time, whatever pauses the recording makes. After the last one the light goes out.
 */
export const getLights = (timeBase: WordTime[]) => {
  let at = Number(timeBase[0]?.begin ?? 0)
  const lights = timeBase.map(({ name, begin, end }) => {
    const light = { word: name, at }
    at += Number(end) - Number(begin)
    return light
  })
  return [...lights, { word: '', at }]
}

/** Where a word stands, from `start` on, whatever mark follows it; -1 for nowhere. */
export const findWord = (words: string[], keyword: string, start = 0) =>
  words.findIndex((word, index) => index >= start && (word === keyword || word.slice(0, -1) === keyword))
