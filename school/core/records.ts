import type { IncomingAppointment } from '../../src/core/models/appointmentModel'
import type { UserProfile } from '../../src/core/models/userModel'
import type { KeptPassword } from './passwords'

// What the school keeps. All that belongs to a learner hangs on the learner, so nobody can reach what is not theirs.

export type Account = {
  /** With the dialling code in front. */
  mobile?: string
  email?: string
  username?: string
  password?: KeptPassword
  /** A frozen account opens again when its owner insists. */
  state?: 'frozen' | 'banned'
  /** The children of a family; the first is entered when none is named. */
  learners: [Learner, ...Learner[]]
}

/** The number belongs to the account, the time to the reply. */
export type Profile = Omit<UserProfile, 'mobile' | 'timestamp' | 'timestampDiff'>

export type Learner = {
  profile: Profile
  diamonds: number
  /** What single classes earned, by room. */
  diamondsInRooms: Record<number, number>
  appointments: Appointment[]
}

/** A planned class, whoever comes to it. */
export type Schedule = Omit<IncomingAppointment, 'scheduleId' | 'status'>

export type Appointment = { id: number; status: number; schedule: Schedule }

const mainlandCode = 86

/** A child of whom nothing is known but the given facts. */
export const createLearner = (facts: Partial<Profile> & { id: number }): Learner => ({
  profile: {
    appVersion: '4',
    userApps: {},
    level: 0,
    survey: null,
    birthday: '',
    nickname: '',
    localNickname: '',
    gender: 1,
    headerSmall: '',
    headerLarge: '',
    registeredAt: 0,
    vip: 0,
    countryId: 0,
    areaCode: facts.countryId || mainlandCode,
    oneOnOne: null,
    phonicsLevel: null,
    locationId: null,
    vacation: null,
    ...facts,
  },
  diamonds: 0,
  diamondsInRooms: {},
  appointments: [],
})
