import artCourse from '@/static/appointment-card/art.svg'
import readingCamp from '@/static/appointment-card/camp_reading.svg'
import spellingCamp from '@/static/appointment-card/camp_spelling.svg'
import readingCampTop from '@/static/appointment-card/camp_top_reading.svg'
import spellingCampTop from '@/static/appointment-card/camp_top_spelling.svg'
import englishCourse from '@/static/appointment-card/english.svg'
import mathCourse from '@/static/appointment-card/math.svg'
import otherCourse from '@/static/appointment-card/other.svg'
import pianoCourse from '@/static/appointment-card/piano.svg'
import readingCourse from '@/static/appointment-card/reading.svg'
import speechCourse from '@/static/appointment-card/speech.svg'
import accountCode from '@/static/code/account.svg'
import parentsAppCode from '@/static/code/parents_app.svg'
import { AppId } from './subjectIds'

// How the home draws a class, by its subject.

export const APPOINTMENT_CARD_COLOR: Partial<Record<AppId, string>> & { default: string } = {
  default: '#69D68A',
  [AppId.Art]: '#59D8B3',
  [AppId.English]: '#7AC4FD',
  [AppId.Math]: '#FAC837',
  [AppId.Speech]: '#FCA15B',
  [AppId.Piano]: '#999BFF',
  [AppId.Reading]: '#FAC837',
}

export const APPOINTMENT_CARD_BG: Partial<Record<AppId, number>> & { default: number } = {
  default: otherCourse,
  [AppId.Art]: artCourse,
  [AppId.English]: englishCourse,
  [AppId.Math]: mathCourse,
  [AppId.Speech]: speechCourse,
  [AppId.Piano]: pianoCourse,
  [AppId.Reading]: readingCourse,
}

export const APPOINTMENT_CAMP_CARD_COLOR = { reading: '#FAC837', spelling: '#68D68A' }
export const APPOINTMENT_CAMP_CARD_BG = { reading: readingCamp, spelling: spellingCamp }
export const APPOINTMENT_CAMP_CARD_TOP_BG = { reading: readingCampTop, spelling: spellingCampTop }

/** What an empty appointment card offers to scan. */
export const APPOINTMENT_QR_CODE = { miniProgram: parentsAppCode, officialAccount: accountCode }
