import type { AppId } from '@/core/constants/subjects'
import type { ProfileFields } from '../components/profileForm/fields'

/** What a family has answered so far. The numbers are those of `options.ts`. */
export type SurveyAnswers = Partial<ProfileFields> & {
  appId?: AppId
  age?: number
  answer1?: number
  answer2?: number
  answer3?: string
  answer4?: string
  otherTextbooks?: string
}

/** Every step hands on its answers when nothing is missing. */
export type StepProps = { nextHandle(answers: SurveyAnswers): void; appId: AppId; isAdultStyle?: boolean }
