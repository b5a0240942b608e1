import type { Subject } from '../subjects'
import { adultCourses, askAdults, teachAdults } from './courses'
import { adultFamilies } from './learners'

export { findAdultLesson } from './courses'
export { elenasStudies, firstSteps } from './learners'
export { writeReport } from './reports'
export { wordRates } from './texts'
export { listClassTimes, listFeedbacks, listSlots, type Tutor, tutors } from './tutors'

export const adultEnglishSubject: Subject = {
  courses: adultCourses,
  teach: teachAdults,
  ask: askAdults,
  families: adultFamilies,
}
