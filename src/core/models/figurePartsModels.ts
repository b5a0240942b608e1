import { learnerLeft } from '../account/tokenModel'
import { FigurePartStatus, type UserFigurePartStatus, type ValidityType } from '../constants/figureParts'
import { $api } from '../http'
import { createModel } from '../model/createModel'

/** Times are Unix seconds. */
export type FigurePart = {
  id: number
  name: string
  thumbnailUri: string
  /** Samples of how it looks. */
  images: { image: string }[]
  status: FigurePartStatus
  validityType: ValidityType
  validityDays?: number
  validityStartAt?: number
  validityFinishAt?: number
}

/** What a learner has of an ornament, with a time of its own. */
export type UserFigurePart = {
  /** Names the record, for taking the ornament; `partId` names the ornament, for wearing it. */
  id: number
  partId: number
  status: UserFigurePartStatus
  isPutOn: boolean
  validityStartAt?: number
  validityFinishAt?: number
}

const repeatTime = 300_000
const inGroup = (categoryId: number, groupId: number, partId: number | undefined, useThrottle: boolean) => ({
  query: { categoryId, groupId, partId },
  throttle: useThrottle ? repeatTime : 0,
})

/** The ornaments of a campaign that can be had now. */
export const figuresPartsListModel = createModel('figuresPartsList', [] as FigurePart[]).requests({
  getFiguresParts: (categoryId: number, groupId: number, partId?: number, useThrottle = false) =>
    $api
      .get<FigurePart[]>('/s/figures/parts', inGroup(categoryId, groupId, partId, useThrottle))
      .into((_, parts) => parts.filter(({ status }) => status === FigurePartStatus.Valid)),
})

/** Those that the learner has. */
export const userFiguresPartsModel = createModel('userFiguresParts', [] as UserFigurePart[])
  .requests({
    getMyFiguresParts: (categoryId: number, groupId: number, partId?: number, useThrottle = false) =>
      $api
        .get<UserFigurePart[]>('/s/figures/parts/mine', inGroup(categoryId, groupId, partId, useThrottle))
        .into((_, parts) => parts),
  })
  .clearOn(learnerLeft)

export const figuresPartsHandleModel = createModel('figuresPartsHandle', {}).requests({
  obtainFigurePart: (userPartId: number) => $api.post(`/s/figures/parts/mine/${userPartId}/obtain`),
  /** `ornamentId` 0 takes the ornament off. */
  putOnFigurePart: (body: { ornamentId: number }) => $api.post('/s/figures/me', { body }),
})
