import { learnerLeft } from '../account/tokenModel'
import { $api } from '../http'
import { createModel } from '../model/createModel'
import { fillNames } from '../utils/names'
import type { Course } from './courseModel'

export type UserCourse = Pick<
  Course,
  'id' | 'seriesId' | 'level' | 'name' | 'nameEn' | 'abbreviation' | 'logoUri' | 'description' | 'published'
> & {
  /** The learner studies it now. */
  active: boolean
  /** It is open to the learner. */
  enabled: boolean
  totalLessons: number
  finishedLessons: number
  /** In percent. */
  progress?: number
}

/** The learner's own courses. */
export const userCourseListModel = createModel('userCourseList', [] as UserCourse[])
  .requests({
    getCourseList: (useThrottle = true) =>
      $api
        .get<UserCourse[]>('/s/progress/courses', { throttle: useThrottle ? 300_000 : 0 })
        .into((_, courses) => courses.map(fillNames)),

    enableCourse: (courseId: number, enable = true) => $api.post(`/s/progress/courses/${courseId}/enable`, { body: { enable } }),
  })
  .clearOn(learnerLeft)

userCourseListModel.enableCourse.succeeded.on(() => userCourseListModel.getCourseList(false))
