import type { Answer, TestQuestion } from '@/core/models/testModel'

/**
 * A practice tells right from wrong at once, an exam does not, and a review shows what was answered last time.
 */
export type TestMode = 'practice' | 'exam' | 'review'

/** What every kind of question is given. Its card, with what is to be done, stands around it already. */
export type QuestionProps = {
  question: TestQuestion
  /** The answer that counts: the question shows it, and its result where the mode allows. */
  answer?: Answer
  mode: TestMode
  /** The combo has been handed in: nothing can be changed any more. */
  isComplete?: boolean
  /** Takes a new answer, or takes the last one back. `extraDelay`: so much longer does the question stay. */
  onAnswer(answer?: Answer, extraDelay?: number): void
  /** When the question's sound plays by itself, in milliseconds. */
  autoPlayDelay?: number
  isAdultStyle?: boolean

  /** For spoken answers: where they belong, whether recording begins by itself, and that one is on its way. */
  courseId?: number
  lessonId?: number
  autoRecord?: boolean
  setIsRecognizing?(isRecognizing: boolean): void
}
