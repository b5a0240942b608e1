import { learnerLeft } from '../account/tokenModel'
import { $api } from '../http'
import { createModel } from '../model/createModel'

/** Skills that belong together, each with up to three stars. */
export type ScoreGroup = { id: number; title: string; subTitle?: string; evaluation: { point: string; v: number }[] }
/** Nothing in it, as long as nobody has written it. */
export type AdvancedLessonReview = { score?: ScoreGroup[]; remark?: string; images?: string[] }

/** What a teacher of advanced English wrote after a class. The report's page reads what was fetched just before it opens. */
export const reachLessonReviewModel = createModel('reachLessonReview', {} as AdvancedLessonReview)
  .requests({
    getLessonReview: (roomId: number) =>
      $api.get<AdvancedLessonReview>(`/s/inclass/reviews/reach/rooms/${roomId}`, { hideError: true }).into((_, review) => review),
  })
  .clearOn(learnerLeft)
