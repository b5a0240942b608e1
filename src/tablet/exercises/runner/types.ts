import type { Answer, TestCombo, TestRecord } from '@/core/models/testModel'
import type { TestMode } from '../question/types'
import type { Answers } from '../submission'

/** What the runner gives every kind of combo. The answers are the runner's: it saves them and never loses them. */
export type ComboProps = {
  combo: TestCombo
  /** What the school has of it, where that is known. */
  record?: TestRecord
  /** By question: what has been answered so far, or last time. */
  answers: Answers
  mode: TestMode
  /** The combo has been handed in, and nothing can be changed any more. */
  isComplete: boolean
  /** Without an answer the question is open again. */
  onAnswer(questionId: number, answer?: Answer): void
  /** Hands the combo in; an exam asks first. `fluency`: words a minute, where they were counted. */
  onSubmit(fluency?: number): void
  /** What comes after a combo that is done: the next one, or the end. Missing while there is something to answer. */
  wayOn?: { title: string; go(): void }
  /** The learner comes from another combo, and its title shows for a moment. */
  isSwitchCombo: boolean
  /** The learner's settings: going on, and recording, without a touch. */
  autoNext: boolean
  autoRecord: boolean
  /** How much of a story has been seen, from 0 to 1. It never goes back. */
  onStoryProgress(progress: number): void
  /** After a combo of reading aloud the learner hears it again. */
  isListeningAgain: boolean
  courseId: number
  lessonId: number
  isAdultStyle: boolean
}
