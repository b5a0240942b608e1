import { noCache } from '../constants/app'
import type { CocosProd } from '../constants/classroom'
import type { CourseSeriesId } from '../constants/courses'
import { $api } from '../http'
import { createModel } from '../model/createModel'
import { fillNames } from '../utils/names'

/** A lesson as the catalogue tells of it. Its pictures are paths on the resource server. */
export type LessonSummary = {
  id: number
  /** A bare number is the lesson's number. */
  name: string
  nameEn: string
  /** Where the lesson has no English name of its own. */
  lessonNameEn?: string
  logoUri: string
  /** A large one, for a lesson that has a page to itself. */
  logoHDUri?: string
  description: string
  descriptionCN: string
  sentence: string
  trial: boolean
  published: boolean
  /** Repeats its unit. */
  review: boolean
  /** Which half of its unit it belongs to, where there are halves. */
  part?: number
  /** What is done before the class, in the starter course. */
  logoAI?: { name: string; uri: string }
  coverUri?: string
  /** Films that go with it: a textbook's own, and those of a lesson that has several. */
  bonusScene?: string[]
  lessonVideo?: { name: string; uri: string; index: number }[]
  /** Picture books that go with it. */
  books?: { id: number; name: string; logo: string }[]
}

/** A unit of a course. */
export type CourseChapter = { id: number; name: string; description?: string; logoUri: string; lessons: LessonSummary[] }
/** What stands together on a page, be it a chapter or not. */
export type LessonGroup = Pick<CourseChapter, 'id' | 'lessons'>

export type Course = {
  id: number
  name: string
  nameEn: string
  description: string
  descriptionEn: string
  seriesId: CourseSeriesId
  level: number
  abbreviation?: string
  logoUri: string
  /** An upright card, for the courses that go along with others. */
  appLogoUri?: string
  smallAppLogoUri?: string
  published: boolean
  /** A product named here comes before the subject's own. */
  meta: { cocosProd?: CocosProd } | null
  chapters: CourseChapter[]
}

/** A unit that has no lessons yet has an empty list of them, and a lesson without a name an empty one. */
export const fillChapters = <T extends { lessons: object[] }>(chapters: T[] = []): T[] =>
  chapters.map((chapter) => ({
    name: '',
    ...chapter,
    lessons: (chapter.lessons ?? []).map((lesson) => ({ name: '', nameEn: '', ...lesson })),
  }))

/** Single courses with their lessons, by id. They are the same for every learner, so nobody's leaving ends them. */
export const courseModel = createModel('course', {} as Record<number, Course | undefined>).requests({
  getCourse: (courseId: number, useThrottle = true) =>
    $api
      .get<Course>(`/courses/${courseId}`, { query: { noCache }, throttle: useThrottle ? 600_000 : 0 })
      .into((courses: Record<number, Course | undefined>, course) => {
        courses[courseId] = { ...fillNames(course), chapters: fillChapters(course.chapters) }
      }),
})
