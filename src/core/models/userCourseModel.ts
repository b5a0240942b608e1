import { learnerLeft } from '../account/tokenModel'
import { $api } from '../http'
import { createModel } from '../model/createModel'
import type { LessonProgress } from './userLessonModel'

type Courses = Record<number, LessonProgress[] | undefined>

/** The learner's progress in all lessons of a course, by the course's id. */
export const userCourseModel = createModel('userCourse', {} as Courses)
  .requests({
    course: (courseId: number, useThrottle = true) =>
      $api
        .get<LessonProgress[]>(`/s/progress/courses/${courseId}`, { throttle: useThrottle ? 60_000 : 0 })
        .into((courses: Courses, lessons) => {
          courses[courseId] = lessons
        }),

    /** Counts the level's remaining lessons as finished, before an upgrade test. */
    skipCourse: (courseId: number) => $api.post(`/s/progress/courses/${courseId}/skip`),
  })
  .clearOn(learnerLeft)
