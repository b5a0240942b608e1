import { $api } from '@/core/http'
import { createModel } from '@/core/model/createModel'
import { fillChapters } from '@/core/models/courseModel'

export type IntroducedUnit = {
  name: string
  description: string
  descriptionEn: string
  lessons: {
    name: string
    /** What the lesson is for. */
    description: string
    descriptionCN: string
    vocabulary?: { name: string }[]
    sentence?: string
  }[]
}

type Courses = Record<number, { chapters: IntroducedUnit[] } | undefined>

/** What the courses teach, for families who want to know before they choose. The same for everybody. */
export const courseIntroModel = createModel('courseIntro', {} as Courses).requests({
  getCourse: (courseId: number, useThrottle = true) =>
    $api
      .get<{ chapters: IntroducedUnit[] }>(`/courses/public/courses/${courseId}`, { throttle: useThrottle ? 600_000 : 0 })
      .into((courses: Courses, course) => {
        courses[courseId] = { chapters: fillChapters(course.chapters) }
      }),
})
