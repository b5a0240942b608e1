import { AppId } from '../../src/core/constants/subjectIds'
import type { AppointmentHistoryRecord } from '../../src/core/models/appointmentHistoryModel'
import type { IncomingAppointment } from '../../src/core/models/appointmentModel'
import type { BookProgressRecord } from '../../src/core/models/bookProgressModel'
import type { Consumption } from '../../src/core/models/consumptionModel'
import type { Course } from '../../src/core/models/courseModel'
import type { UserFigurePart } from '../../src/core/models/figurePartsModels'
import type { Membership } from '../../src/core/models/membershipsModel'
import type { StudentTask } from '../../src/core/models/studentTasks'
import type { TestRecord, TestSubmission } from '../../src/core/models/testModel'
import type { LessonProgress, TestSummary } from '../../src/core/models/userLessonModel'
import type { UserProfile } from '../../src/core/models/userModel'
import type { AppointmentFeedback } from '../../src/tablet/adultEnglish/models/feedbackModel'
import type { ProductRecord } from '../../src/tablet/adultEnglish/models/productModels'
import type { MetMaterial } from '../../src/tablet/art/gallery/materialExhibitionModel'
import type { GalleryEntry } from '../../src/tablet/art/gallery/worksExhibitionModel'
import type { PaintingComment } from '../../src/tablet/art/lesson/creationModels'
import type { CampInfo } from '../../src/tablet/camps/campListModel'
import type { ClassScheduleEntry, LocalClass } from '../../src/tablet/english/localClass/localClassModels'
import type { MallAddress } from '../../src/tablet/mall/address/addressModels'
import type { CoinRecord } from '../../src/tablet/mall/coins/coinHistoryModel'
import type { MallOrder } from '../../src/tablet/mall/orders/orderModels'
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
  courses: OwnCourse[]
  coins: number
  /** What is still to be done or to be paid for. */
  tasks: SetTask[]
  /** By subject; missing where there never was one. */
  memberships: Partial<Record<AppId, Omit<Membership, 'serverTime'>>>
  credits: CreditPackage[]
  /** How many are left of other products, by the product's id. */
  products: Record<number, number>
  /** Those of English name no subject. */
  consumptions: (Consumption & { appId?: AppId })[]
  camps: CampInfo[]
  headFrames: UserFigurePart[]
  /** The picture books that have been read. */
  books: BookProgressRecord[]
  /** At an English school near the learner's home. */
  localClasses: LocalClassRecord[]
  pastClasses: PastClass[]
  /** What the learner has painted, what hangs in the gallery of it, and the materials that were used. */
  paintings: Painting[]
  gallery: GalleryEntry[]
  artMaterials: MetMaterial[]
  /** Of the mall: where gifts go, what was ordered, and where the coins came from and went; the newest first. */
  addresses: MallAddress[]
  orders: (MallOrder & Waiting)[]
  coinHistory: CoinRecord[]
  /** What was bought, package by package, where the learner can look it up. */
  packages: LessonPackage[]
  followedTutors: number[]
  /** What the learner said of single classes, by the appointment. */
  classFeedbacks: Record<number, AppointmentFeedback>
  /** Until when the picture books for members are open. */
  libraryUntil: number
}

export type LocalClassRecord = LocalClass & { schedule: ClassScheduleEntry[] }
/** `id`: by which the gallery knows it. */
export type Painting = PaintingComment & Waiting & { id: number }
export type PastClass = AppointmentHistoryRecord &
  Waiting & {
    appId: AppId
    /** The scores that advanced classes have in place of a review. */
    advancedReview?: object
  }
/** `roomTypeId`: the only rooms that a part of a package is for. */
export type LessonPackage = ProductRecord & { roomTypeId?: number; childStudentProducts?: LessonPackage[] }
/** Since when the school's answer, or its parcel, is awaited. */
type Waiting = { waitsSince?: number }

export type SetTask = Omit<StudentTask, 'studentId'>

/** Lesson credits that were bought, or given for a trial. */
export type CreditPackage = { appId: AppId; amount: number; isTrial?: boolean }

/** A course that a learner has, and how far they are in its lessons. */
export type OwnCourse = {
  /** Grown-ups have editions of their own. */
  course: Course & { isForAdults?: boolean }
  active: boolean
  enabled: boolean
  lessons: LessonProgress[]
  /** By test: `tests/1402`, `preTests/1402` or `courseTests`. */
  answers: Record<string, ScoredAnswers[]>
  /** How the tests of chapters went, by chapter. */
  unitTests?: Record<number, Pick<LessonProgress, 'testProgress' | 'testSummary'>>
  /** How the practice before the level's test went. */
  reviewSummary?: TestSummary
}
export type ScoredAnswers = TestRecord &
  Waiting &
  Pick<TestSubmission, 'lessonIds' | 'testLessonIds'> & { score: number; category: string }

/** A planned class, whoever comes to it. */
export type Schedule = Omit<IncomingAppointment, 'scheduleId' | 'status'> & {
  course: { level?: number }
  roomTypeV2: { id: number; name: string }
}

export type Appointment = {
  id: number
  status: number
  schedule: Schedule
  /** The learner came. */
  isAttended?: boolean
  /** Its tasks have been given. */
  isAnnounced?: boolean
  /** The school has booked it, and it costs no credit. */
  isIncluded?: boolean
}

const mainlandCode = 86

/** A child of whom nothing is known but the given facts. */
export const createLearner = (facts: Partial<Profile> & { id: number }): Learner => ({
  profile: {
    appVersion: '4',
    // Everybody begins with English.
    userApps: { [AppId.English]: { level: 0, vip: 0 } },
    level: 0,
    survey: null,
    birthday: '',
    nickname: '',
    localNickname: '',
    gender: 0,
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
  courses: [],
  coins: 0,
  tasks: [],
  memberships: {},
  credits: [],
  products: {},
  consumptions: [],
  camps: [],
  headFrames: [],
  books: [],
  localClasses: [],
  pastClasses: [],
  paintings: [],
  gallery: [],
  artMaterials: [],
  libraryUntil: 0,
  addresses: [],
  orders: [],
  coinHistory: [],
  packages: [],
  followedTutors: [],
  classFeedbacks: {},
})
