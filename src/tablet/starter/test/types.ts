import type { Ref } from 'react'
import type { TestType } from '@/core/constants/tests'
import type { FileCacheEntry } from '@/core/models/fileCache'
import type { TestOption, TestQuestion } from '@/core/models/testModel'
import type { LottieSourceAlign } from '../../components/lottieView'
import type { StarterCategory } from './categories'

// Questions for children who can't read yet. Frames are those of an animation; places are counted from the middle of a scene,
// in the units in which it was drawn.

export type Segment = { begin?: number; end?: number }
export type Point = { x: number; y: number }
export type Area = Partial<Point> & { width?: number; height?: number }

export type StarterOption = Omit<TestOption, 'name'> &
  Segment & {
    word?: string
    lottieUri?: string
    lottieLoop?: boolean
    /** Where it can be touched. */
    areas?: Area[]
    /** Where it belongs. */
    area?: Area
    /** Where it stands in a scene, and where it goes from there. */
    point?: Point
    away?: Point
    /** What the scene's own animations show with it. */
    duration?: Segment
    duration1?: Segment
  }

export type StarterQuestion = Omit<TestQuestion, 'options'> & {
  options?: StarterOption[]
  videoUri?: string
  lottieUri?: string
  lottiePoint?: Point
  lottie1Uri?: string
  lottie1Point?: Point
  sourceAlign?: LottieSourceAlign
  bgColor?: string
  bgLogoUri?: string
  /** What is heard before the question. */
  bgSoundUri?: string
  frontLogoUri?: string
  lineColor?: string
  optionAlign?: string
  optionScale?: number | string
  optionPlaySequence?: string
  optionMoveMode?: string
  lottieDuration?: { start?: Segment; success?: Segment; fail?: Segment }
  lottiePlayAt?: string
  area?: Area
}

/** What a question tells when it is over. */
export type StarterQuestionResult = { testId: number; starCount?: number; correct?: boolean; score?: number; id?: number }

/** What the runner gives to every kind of question. Each reports once. */
export type StarterTemplateInputs = {
  question: StarterQuestion
  questionIndex: number
  /** Only the question in front of the learner plays sounds and counts time. */
  isCurrentQuestion: boolean
  isPause: boolean
  /** Goes on at once, or after the stars. */
  goNextQuestion(result: StarterQuestionResult): void
  onQuestionFinish(result: StarterQuestionResult): void
  /** Hands in what there is; in silence it shows neither a result nor a failure. */
  onSaveTest(isSilent?: boolean): void
  /** Asks whether to leave. */
  onTestPause(): void
}

/** One part of a lesson's test, and everything that the next part needs too. */
export type StarterRun = {
  courseId: number
  lessonId: number
  category: string
  testType?: TestType
  /** The files that are on the device. */
  fileList?: FileCacheEntry[]
  /** Parts that can be done in any order. */
  categoryList?: StarterCategory[]
  showCategoryButton?: boolean
}

export type FilmHandle = {
  /** From one frame to another, or all of it. `onEnd` is called once, also where nothing can play. */
  play(segment?: Segment, onEnd?: () => void): void
  reset(): void
}
export type FilmRef = Ref<FilmHandle>
