import { learnerLeft } from '../account/tokenModel'
import { $api } from '../http'
import { createModel } from '../model/createModel'

/** Skills that belong together, each with up to three stars. */
export type ScoreGroup = { id: number; title: string; subTitle?: string; evaluation: { point: string; v: number }[] }
/** Nothing in it, as long as nobody has written it. */
export type AdvancedLessonReview = { score?: ScoreGroup[]; remark?: string; images?: string[] }

type Reviews = Record<number, AdvancedLessonReview | undefined>

/** What a teacher of advanced English wrote after a class, by the class's room. */
export const reachLessonReviewModel = createModel('reachLessonReview', {} as Reviews)
  .requests({
    getLessonReview: (roomId: number) =>
      $api
        .get<AdvancedLessonReview>(`/s/inclass/reviews/reach/rooms/${roomId}`, { hideError: true })
        .into((reviews: Reviews, review) => {
          reviews[roomId] = review
        }),
  })
  .clearOn(learnerLeft)
