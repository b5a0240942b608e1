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
  $api.get<ReadingTimelineEntry[]>('/s/receptions/v2/timelines', { query, hideError: true })
const getLessons = (timeline: ReadingTimelineEntry[]) => timeline.filter(({ lessonDetail }) => lessonDetail)

type Timelines = Record<number, ReadingTimelineEntry[] | undefined>
const nothing: ReadingTimelineEntry[] = []

/** The lessons of reading courses, by the course's id: whoever asks for them, and when, they show on their own level. */
export const readingTimelinesModel = createModel('readingTimelines', {} as Timelines)
  .requests({
    getTimelines: (courseId: number) =>
      getTimeline({ courseId }).into((courses: Timelines, timeline) => {
        courses[courseId] = getLessons(timeline)
      }),
  })
  .methods(({ use }) => ({ useTimeline: (courseId = 0) => use((courses) => courses[courseId] ?? nothing) }))
  .clearOn(learnerLeft)

/** The lessons of a camp. */
export const lessonHistoryListModel = createModel('lessonHistoryList', [] as ReadingTimelineEntry[])
  .requests({ getHistoryList: (campId: number) => getTimeline({ campId }).into((_, timeline) => getLessons(timeline)) })
  .clearOn(learnerLeft)
