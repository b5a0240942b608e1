import type { Course, LessonSummary } from '../../src/core/models/courseModel'
import type { LessonInfo } from '../../src/core/models/lessonModel'
import type { TestInfo } from '../../src/core/models/testModel'
import { adultEnglishSubject } from './adultEnglish'
import { artSubject } from './art'
import { campsSubject } from './camps'
import type { Offer } from './courseBuilder'
import type { Family } from './families'
import { homeworkSubject } from './homework'
import { mallSubject } from './mall'
import { mathSubject } from './math'
import { pianoSubject } from './piano'
import { placementSubject } from './placement'
import type { Question } from './questions'
import { reachSubject } from './reach'
import { speechSubject } from './speech'
import { starterSubject } from './starter'
import { textbooksSubject } from './textbooks'
import { thinkingSubject } from './thinking'
import { youyousFamily } from './youyou'

/** What a subject brings to the school, in a file of its own. */
export type Subject = {
  courses?: Offer[]
  /** What stands on the page of one of its lessons. */
  teach?(lesson: LessonSummary, course: Course): Partial<LessonInfo>
  /** What there is to think about after a lesson, with pictures. */
  homework?: Record<number, { content: string; logos: string[] }>
  /** Lessons and chapters with exercises that are not those of the English tests. */
  exercises?: number[]
  /** The whole test of one of its lessons, where it has parts of its own. */
  test?(lessonId: number, isPreview: boolean): TestInfo | undefined
  /** Classes that the teachers have recorded, by lesson. */
  recordings?: Recordings
  /** What is asked about one of its lessons: the first half before it, the rest after it. */
  ask?(lesson: LessonSummary, course: Course): Question[]
  /** Who it can be tried with. */
  families?: Family[]
}

export type Recordings = Record<number, { teacherType: number; videoIndex: number }[] | undefined>

export const subjects: Subject[] = [
  placementSubject,
  mallSubject,
  pianoSubject,
  starterSubject,
  // Its advanced courses are for children, and come before those for grown-ups.
  reachSubject,
  textbooksSubject,
  adultEnglishSubject,
  artSubject,
  campsSubject,
  speechSubject,
  mathSubject,
  thinkingSubject,
  homeworkSubject,
  // Three subjects share it.
  { families: [youyousFamily] },
]
