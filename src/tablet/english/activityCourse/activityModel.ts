import { learnerLeft } from '@/core/account/tokenModel'
import { $api } from '@/core/http'
import { createModel } from '@/core/model/createModel'

/** A theme course that the school recommends for a season. */
export type ActivityCourse = {
  id: number
  courseId: number
  title: string
  icon: string
  beginAt: number
  backgroundColor: string
  /** The page's background: `pad` on iPads, `pc` elsewhere. */
  pc: string
  pad: string
}

export const activityModel = createModel('activity', [] as ActivityCourse[])
  .requests({
    getActivityCourses: () =>
      $api.get<ActivityCourse[]>('/s/recommendCourses', { throttle: 600_000 }).into((_, courses) => courses),
  })
  .clearOn(learnerLeft)
