import { AppId } from '@/core/constants/subjects'
import { appointmentModel, type IncomingAppointment } from '@/core/models/appointmentModel'
import { membershipsModel } from '@/core/models/membershipsModel'
import { productSummaryModel } from '@/core/models/productSummaryModel'
import { userModel } from '@/core/models/userModel'
import { useToday } from '@/core/models/useToday'
import { filterOnlineAppointments, getCurMoment } from '@/core/utils'
import type { PlanLesson, ReadingPlan, ReadingPlans } from './plansModels'
import type { ReadingTimelineEntry } from './readingTimelinesModel'

// A camp shows a class that is booked, or the lesson that today's plan has for the learner. Only what is booked has an id.

export type RecommendedLesson = Pick<ReadingPlan, 'beginAt' | 'endAt'> & { lesson?: PlanLesson }
export type CampItem = IncomingAppointment | RecommendedLesson

export const isBooked = (item: IncomingAppointment | RecommendedLesson | ReadingPlan): item is IncomingAppointment => 'id' in item

/** What comes next in a camp: the class that is booked, else the first one of today's plan that has not ended. */
export const useNextClass = (isOfCamp: (course: IncomingAppointment['course']) => boolean, plans: Partial<ReadingPlans>) => {
  // What is of yesterday goes, also while the line is down.
  useToday()
  const now = getCurMoment(userModel.use((user) => user.timestampDiff))
  const booked = filterOnlineAppointments(appointmentModel.use())?.find(
    ({ appId, course }) => appId === AppId.Reading && isOfCamp(course),
  )
  return booked ?? (plans.isAllow ? plans.plans?.find(({ endAt }) => endAt > now) : undefined)
}

const done = 1

type Rights = { hasFormal: boolean; hasTrial: boolean }

/** Who is on trial takes the trial lesson first. */
export const chooseLesson = (
  { lessons: [lesson] = [], trialLessons: [trialLesson] = [] }: Pick<ReadingPlan, 'lessons' | 'trialLessons'>,
  timelines: Pick<ReadingTimelineEntry, 'lessonId' | 'status'>[],
  { hasFormal, hasTrial }: Rights,
) => {
  if (!lesson || !(hasFormal || hasTrial)) return undefined
  if (!hasTrial || !trialLesson) return lesson
  const isTrialDone = timelines.some(({ lessonId, status }) => lessonId === trialLesson.id && status === done)
  return isTrialDone && hasFormal ? lesson : trialLesson
}

/** What gives the learner the right to read: a membership, and only without one the credits. */
const useReadingRights = (): Rights => {
  membershipsModel.use()
  productSummaryModel.use()
  const [hasFormal, hasTrial] = [membershipsModel.isFormalVip(AppId.Reading), membershipsModel.isTrialVip(AppId.Reading)]
  if (hasFormal || hasTrial) return { hasFormal, hasTrial }
  return {
    hasFormal: productSummaryModel.hasFormalCredit(AppId.Reading),
    hasTrial: productSummaryModel.hasTrialCredit(AppId.Reading),
  }
}

/** For the reading camp. */
export const useRecommendLesson = (
  plan: IncomingAppointment | ReadingPlan | undefined,
  timelines: ReadingTimelineEntry[],
): CampItem | undefined => {
  const rights = useReadingRights()
  if (!plan || isBooked(plan)) return plan
  const { beginAt, endAt } = plan
  return { beginAt, endAt, lesson: chooseLesson(plan, timelines, rights) }
}

/** For the spelling camp, which everyone who is in it may take. */
export const useSpellingRecommendLesson = (plan: IncomingAppointment | ReadingPlan | undefined): CampItem | undefined => {
  if (!plan || isBooked(plan)) return plan
  const { beginAt, endAt, lessons } = plan
  return { beginAt, endAt, lesson: lessons[0] }
}
