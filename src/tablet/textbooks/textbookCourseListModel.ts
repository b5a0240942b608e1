import type { AppId } from '@/core/constants/subjects'
import { $staticApi } from '@/core/http'
import { createModel } from '@/core/model/createModel'
import type { TextbookType } from './textbookTypes'

export type TextbookSeriesItem = {
  name: string
  nameEn: string
  type: TextbookType
  /** Free songs belong to no course. */
  courseId?: number
  logoUrl: string
  logoUrlEn?: string
  /** The learner may open it. */
  enabled?: boolean
  /** There is nothing in it yet. */
  forbidden?: boolean
  /** Where it is bought, and what the page there wants to know. */
  campaignUrl?: string
  sChannel?: string
  sCid?: string
  /** It is on sale. */
  published?: boolean
}
export type TextbookSeries = { name: string; nameEn: string; appId?: AppId; isFree?: boolean; listData: TextbookSeriesItem[] }

/** All textbooks of the school, the same for everybody. */
export const textbookCourseListModel = createModel('textbookCourseList', [] as TextbookSeries[]).requests({
  getCourseList: () =>
    $staticApi
      .get<TextbookSeries[]>('/app/parent/animation/data.json', { query: { v: 1 }, throttle: 300_000 })
      .into((_, series) => series),
})
