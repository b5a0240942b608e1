import { learnerLeft } from '@/core/account/tokenModel'
import { $api } from '@/core/http'
import { createModel } from '@/core/model/createModel'

/** A lesson in the order in which the learner takes it. A status of 1 is done. */
export type ReadingTimelineEntry = {
  id: number
  lessonId: number
  status: number
  lessonDetail: { id: number; name: string; logoUri: string; books?: { id: number }[]; courseId: number }
}

const getTimeline = (query: { courseId: number } | { campId: number }) =>
  $api
    .get<ReadingTimelineEntry[]>('/s/receptions/v2/timelines', { query, hideError: true })
    .into((_: ReadingTimelineEntry[], timeline) => timeline.filter(({ lessonDetail }) => lessonDetail))

/** The lessons of a reading course. */
export const readingTimelinesModel = createModel('readingTimelines', [] as ReadingTimelineEntry[])
  .requests({ getTimelines: (courseId: number) => getTimeline({ courseId }) })
  .clearOn(learnerLeft)

/** The lessons of a camp. */
export const lessonHistoryListModel = createModel('lessonHistoryList', [] as ReadingTimelineEntry[])
  .requests({ getHistoryList: (campId: number) => getTimeline({ campId }) })
  .clearOn(learnerLeft)
