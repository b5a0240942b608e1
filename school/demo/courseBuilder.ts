import { CocosProd } from '../../src/core/constants/classroom'
import type { LessonStatus } from '../../src/core/constants/lessons'
import type { BusinessType } from '../../src/core/constants/subjects'
import type { Course, LessonSummary } from '../../src/core/models/courseModel'
import type { LessonProgress } from '../../src/core/models/userLessonModel'
import type { OwnCourse } from '../core/records'

// How the demo's courses, and what learners did in them, are written down.

type Lesson = Partial<LessonSummary> & { name: string }
/** A lesson as its card in the course tells of it. */
export const lesson = (
  picture: string,
  name: string,
  description = '',
  descriptionCN = '',
  facts: Partial<LessonSummary> = {},
): Lesson => ({
  name,
  // Some lessons are taught in Chinese alone.
  description: description || descriptionCN,
  descriptionCN,
  logoUri: `/media/lesson/${picture}.svg`,
  ...facts,
})
export const review = { review: true }
export const unpublished = { published: false }

type Facts = Pick<Course, 'id' | 'seriesId' | 'level' | 'name' | 'nameEn'> & Partial<Course>
export type Offer = Course & {
  business: `${BusinessType}`
  /** An edition for grown-ups, who see no other of that number. */
  isForAdults?: boolean
}

/** Lessons are numbered through the whole course, from `firstLessonId` on. */
export const course = (
  business: `${BusinessType}`,
  firstLessonId: number,
  facts: Facts,
  units: Record<string, Lesson[]>,
): Offer => {
  let lessonId = firstLessonId
  const chapters = Object.entries(units).map(([name, lessons], index) => ({
    id: facts.id * 100 + index,
    name,
    description: lessons[0]?.description,
    logoUri: lessons[0]?.logoUri ?? '',
    lessons: lessons.map((entry): LessonSummary => {
      const id = lessonId++
      const unset = { nameEn: entry.name, logoUri: '', description: '', descriptionCN: '', sentence: '' }
      return { id, trial: false, published: true, review: false, ...unset, ...entry }
    }),
  }))
  const unset = { description: '', descriptionEn: '', abbreviation: facts.nameEn, published: true }
  return { business, meta: { cocosProd: CocosProd.english }, logoUri: chapters[0]?.logoUri ?? '', ...unset, ...facts, chapters }
}

export const learn = (lessonId: number, status: LessonStatus, facts: Partial<LessonProgress> = {}): LessonProgress => {
  const nothing = { roomId: 0, roomTypeId: 2, testProgress: 0, preTestProgress: 0, reviewTestProgress: 0 }
  return { lessonId, status, ...nothing, ...facts }
}
export const own = (
  course: Course,
  lessons: LessonProgress[],
  active = false,
  answers: OwnCourse['answers'] = {},
): OwnCourse => ({ course, active, enabled: true, lessons, answers })
