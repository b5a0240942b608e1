import { learnerLeft } from '@/core/account/tokenModel'
import { $api } from '@/core/http'
import { createModel } from '@/core/model/createModel'

/** How far the learner is in a campaign that rewards finished lessons. Times are Unix seconds. */
export type Achievement = { status: number; finishedLessonCount: number; startTime: number; targetFinishTime: number }

export const achievementsModel = createModel('achievements', {} as Partial<Achievement>)
  .requests({
    getAchievement: (achievementId: number) =>
      $api
        .get<Achievement>('/s/achievements/current', { query: { achievementId }, throttle: 120_000, hideError: true })
        .into((_, achievement) => achievement),
  })
  .clearOn(learnerLeft)
