import type { Course, LessonSummary } from '../../src/core/models/courseModel'
import type { LessonInfo } from '../../src/core/models/lessonModel'
import type { Offer } from './courseBuilder'
import type { Family } from './families'
import { mallSubject } from './mall'
import { placementSubject } from './placement'

/** What a subject brings to the school, in a file of its own. */
export type Subject = {
  courses?: Offer[]
  /** What stands on the page of one of its lessons. */
  teach?(lesson: LessonSummary, course: Course): Partial<LessonInfo>
  /** Who it can be tried with. */
  families?: Family[]
}

export const subjects: Subject[] = [placementSubject, mallSubject]
