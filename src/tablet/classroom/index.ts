export { Classroom } from './Classroom'
export type { ClassroomOptions } from './ClassroomView'
export { EnterClassRetryPage } from './EnterClassRetryPage'
export { canEnterClassroom, enterClassroom, getAppointmentOptions } from './enterClassroom'
