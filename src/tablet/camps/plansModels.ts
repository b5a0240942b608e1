import { learnerLeft } from '@/core/account/tokenModel'
import { $api } from '@/core/http'
import { createModel } from '@/core/model/createModel'

export type PlanLesson = { id: number; name: string; logoUri: string; courseId: number; books?: { id: number }[] }

/** A class that the learner may book today. Times are Unix seconds. */
export type ReadingPlan = { beginAt: number; endAt: number; lessons: PlanLesson[]; trialLessons: PlanLesson[] }
export type ReadingPlans = { isAllow: boolean; plans: ReadingPlan[] }

/** A class for which no lesson has been chosen yet has none. */
const fillPlan = (plan: ReadingPlan): ReadingPlan => ({
  ...plan,
  lessons: plan.lessons ?? [],
  trialLessons: plan.trialLessons ?? [],
})

const createPlansModel = (name: string, idName: 'courseId' | 'campId') =>
  createModel(name, {} as Partial<ReadingPlans>)
    .requests({
      getTodayPlans: (id: number) =>
        $api
          .get<ReadingPlans>('/s/receptions/v2/plans', { query: { [idName]: id }, hideError: true })
          .into((_, reply) => ({ ...reply, plans: (reply.plans ?? []).map(fillPlan) })),
    })
    .actions({ resetPlans: (plans) => ({ ...plans, isAllow: false, plans: [] }) })
    .clearOn(learnerLeft)

/** Today's classes of a reading course. */
export const recommendPlansModel = createPlansModel('recommendPlans', 'courseId')
/** Today's classes of a camp. */
export const lessonPlansModel = createPlansModel('lessonPlans', 'campId')
