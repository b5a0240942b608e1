import { learnerLeft } from '@/core/account/tokenModel'
import { $api } from '@/core/http'
import { createModel } from '@/core/model/createModel'

/** A lesson in the order in which the learner takes it. A status of 1 is done. */
export type ReadingTimelineEntry = {
  id: number
  lessonId: number
  status: number
  lessonDetail: { id: number; name: string; logoUri: string; books: { id: number }[]; courseId: number }
}

export const readingTimelinesModel = createModel('readingTimelines', [] as ReadingTimelineEntry[])
  .requests({
    getTimelines: (courseId: number) =>
      $api
        .get<ReadingTimelineEntry[]>('/s/receptions/v2/timelines', { query: { courseId }, hideError: true })
        .into((_, timelines) => timelines),
  })
  .clearOn(learnerLeft)
