export { AppointmentArea } from './AppointmentArea'
export { AppointmentCard } from './AppointmentCard'
