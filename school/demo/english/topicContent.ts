/** Who speaks, and what; a single sentence needs no speaker. */
export type Talk = [speaker: string, sentence: string][]
/** What a lesson is about. */
export type TopicContent = {
  /** Shown by its lessons, where they have no picture that is named after it. */
  picture?: string
  aim: [aim: string, aimCN: string]
  words: string[]
  /** What is said in the lesson; without it there are the `lines`. */
  talks?: Talk[]
  lines?: string[]
  story?: string
  grammar?: [en: string, cn: string]
  culture?: [en: string, cn: string]
}
