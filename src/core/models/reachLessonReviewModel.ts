import { learnerLeft } from '../account/tokenModel'
import { $api } from '../http'
import { createModel } from '../model/createModel'

/** What a teacher of advanced English wrote after a class. The report's page reads what was fetched just before it opens. */
export const reachLessonReviewModel = createModel('reachLessonReview', {} as Record<string, unknown>)
  .requests({
    getLessonReview: (roomId: number) =>
      $api
        .get<Record<string, unknown>>(`/s/inclass/reviews/reach/rooms/${roomId}`, { hideError: true })
        .into((_, review) => review),
  })
  .clearOn(learnerLeft)
