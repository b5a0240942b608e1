import { range } from 'es-toolkit'
import {
  USER_PRODUCT_STATUS_LOCK,
  USER_PRODUCT_STATUS_REFUNDED,
  USER_PRODUCT_STATUS_REFUNDING,
} from '../../../src/core/constants/credits'
import { LessonStatus } from '../../../src/core/constants/lessons'
import { AppId } from '../../../src/core/constants/subjectIds'
import type { Consumption } from '../../../src/core/models/consumptionModel'
import { day, hour } from '../../core/clock'
import type { Learner, LessonPackage, OwnCourse, PastClass } from '../../core/records'
import type { Belongings } from '../belongings'
import { learn, own } from '../courseBuilder'
import type { Family } from '../families'
import { planClass, rooms } from '../lessons'
import { recallClass } from '../pastClasses'
import {
  advancedOne,
  advancedTwo,
  baseFour,
  baseOne,
  baseThree,
  baseTwo,
  findAdultLesson,
  reportGround,
  starter,
} from './courses'
import { advancedReport, classReport, groupReport } from './texts'
import { tutors } from './tutors'

// Two grown-ups: Elena has just begun, Vera has been here for a while.

const { Done, Skipped, None } = LessonStatus
const practised = (overall: number, scores = {}) => ({ testProgress: 100, testSummary: { overall, progress: 100, ...scores } })
const fair = practised(78, { vocabulary: 90, grammar: 70, listening: 85, reading: 62, pronunciation: 83 })

type Past = { id: number; lessonId: number; ago: number; isAlone?: boolean; tutorId: number; facts?: Partial<PastClass> }
const noReview = { recordText: '', pronunciation: '', grammar: '', vocabulary: '', notes: '' }
const write = (texts: object) => ({ id: 1, overall: '', participation: '', ...noReview, ...texts })

const snapshots = [1, 2].map((number) => `/media/tutor/snapshot_${number}.svg`)

/** One of every kind: rated or not, too old to be, missed, and not yet written about. */
const past: Past[] = [
  {
    id: 1,
    lessonId: 6206,
    ago: 3 * hour,
    isAlone: true,
    tutorId: 32,
    facts: { advancedReview: { ...advancedReport, images: snapshots } },
  },
  { id: 4, lessonId: 6205, ago: 18 * hour, isAlone: true, tutorId: 39 },
  { id: 2, lessonId: 6035, ago: day, tutorId: 31, facts: { review: write(groupReport) } },
  { id: 3, lessonId: 6035, ago: 2 * day, isAlone: true, tutorId: 35, facts: { review: write(classReport) } },
  { id: 5, lessonId: 6034, ago: 5 * day, tutorId: 31, facts: { review: write({ overall: 'Good', participation: '2' }) } },
  { id: 6, lessonId: 6033, ago: 8 * day, tutorId: 34, facts: { isAbsent: true } },
  { id: 7, lessonId: 6032, ago: 11 * day, tutorId: 31, facts: { review: write({ ...groupReport, overall: 'Excellent' }) } },
  { id: 8, lessonId: 6031, ago: 20 * day, tutorId: 34, facts: { review: write({ ...groupReport, participation: '1' }) } },
]
/** Classes begin on the half hour. */
const toStart = (time: number) => time - (time % (hour / 2))
const toRoomId = (id: number) => 840_000 + id

const takePastClasses = (now: number) =>
  past.map(({ id, lessonId, ago, isAlone, tutorId, facts }): PastClass => {
    const room = isAlone ? rooms.oneToOne : rooms.four
    const teacher = tutors.find((tutor) => tutor.id === tutorId)!
    const plan = { id: 95_000 + id, roomId: toRoomId(id), beginAt: toStart(now - ago), teacher, room }
    const past = recallClass(plan.id, planClass(findAdultLesson(lessonId)!, plan), facts)
    return { ...past, lesson: { ...past.lesson, logoHDUri: reportGround } }
  })

const call = (cn: string, en: string) => ({
  name: cn,
  productLangNames: [
    { lang: 'zh-cn', name: cn },
    { lang: 'en', name: en },
  ],
})

/** Twice a week a class, and once a credit that lapsed. */
const takeClasses = (now: number, lessonIds: number[]): Consumption[] => {
  const { name: productName, productLangNames } = call('60次学习包', '60 Lessons')
  const paid = { lessonCount: 1, productName, productLangNames }
  const taken = lessonIds.map((lessonId, index): Consumption => {
    const { course, ...lesson } = findAdultLesson(lessonId)!
    const known = past[index]?.lessonId === lessonId ? past[index] : undefined
    const id = 95_001 + index
    const beginAt = toStart(now - (known?.ago ?? 3 * (index + 1) * day))
    const appointment = { id, beginAt, roomTypeV2: rooms.oneToOne, course }
    const times = { createdAt: beginAt - 2 * day, scheduleBeginAt: beginAt }
    return { ...paid, ...times, appointmentId: id, statusText: '已完成', lesson, course, appointment }
  })
  const lapsed = { appointmentId: 0, createdAt: now - 70 * day, scheduleBeginAt: 0, statusText: '已过期' }
  return [...taken, { ...paid, ...lapsed, lesson: null, course: null, appointment: null }]
}

type Sold = {
  name: [cn: string, en: string]
  from: number
  to: number
  count: number
  used?: number
  left?: number
  status?: number
  exclusiveForStudentId?: number
}
/** Days are counted from today. What is held by booked classes belongs to the package in use. */
const sell = (opening: number, packages: Sold[]) => {
  const now = toStart(opening)
  return packages.map(({ name: [cn, en], from, to, count, used = 0, left = count - used, ...facts }, index): LessonPackage => {
    const times = { createdAt: now + Math.min(from, -1) * day, validStartAt: now + from * day, validFinishAt: now + to * day }
    const counts = { lessonCount: count, lessonCountUsed: used, lessonCountLeft: left, lessonCountFrozen: 0 }
    const id = 3001 + index
    return {
      id,
      productId: 40 + index,
      mainProductId: 0,
      useLimitVip: false,
      status: 0,
      ...facts,
      ...call(cn, en),
      ...times,
      ...counts,
    }
  })
}

const veraId = 102_801
const verasPackages = (now: number) => {
  const [main, ...others] = sell(now, [
    { name: ['60次学习包', '60 Lessons'], from: -80, to: 285, count: 60, used: 8 },
    { name: ['暑期加油包', 'Summer Extra'], from: 30, to: 120, count: 12 },
    { name: ['商务英语包', 'Business English'], from: -20, to: 160, count: 10, status: USER_PRODUCT_STATUS_REFUNDING },
    {
      name: ['老友礼包', 'Gift from a Friend'],
      from: -5,
      to: 60,
      count: 2,
      status: USER_PRODUCT_STATUS_LOCK,
      exclusiveForStudentId: veraId,
    },
    { name: ['入门体验包', 'First Steps'], from: -120, to: 20, count: 5, used: 5 },
    { name: ['冬季学习包', 'Winter Lessons'], from: -300, to: -90, count: 20, used: 17 },
    { name: ['听力专项包', 'Listening'], from: -200, to: 40, count: 8, status: USER_PRODUCT_STATUS_REFUNDED },
    { name: ['30次学习包', '30 Lessons'], from: -210, to: 150, count: 30, used: 12, left: 0, status: 3 },
  ]) as [LessonPackage, ...LessonPackage[]]
  const part = (id: number, room: typeof rooms.four, cn: string, en: string, count: number, used: number): LessonPackage => {
    return {
      ...main,
      ...call(cn, en),
      id,
      productId: id,
      roomTypeId: room.id,
      lessonCount: count,
      lessonCountUsed: used,
      lessonCountLeft: count - used,
    }
  }
  const parts = [
    part(61, rooms.four, '四人小班课', 'Classes for Four', 40, 5),
    part(62, rooms.oneToOne, '一对一课', 'One to One', 20, 3),
  ]
  return [{ ...main, childStudentProducts: parts }, ...others]
}

const verasThings: Belongings = (now) => ({
  credits: [{ appId: AppId.English, amount: 65 }],
  consumptions: takeClasses(now, [...past.map(({ lessonId }) => lessonId), 6204, 6203, 6202, 6201]),
  packages: verasPackages(now),
  pastClasses: takePastClasses(now),
  diamondsInRooms: Object.fromEntries(past.map(({ id }) => [toRoomId(id), 4 + ((id * 5) % 9)])),
  classFeedbacks: {
    95003: { teacherRating: 5, review: 'We laughed a lot, and I found my suitcase in English. See you next week!' },
    95007: { teacherRating: 4, review: '' },
  },
  followedTutors: [32, 35],
})

/** What is there for everybody who would like to try. */
export const firstSteps = (now: number): Partial<Learner> => ({
  courses: [own(advancedOne, [])],
  credits: [{ appId: AppId.English, amount: 3, isTrial: true }],
  packages: sell(now, [{ name: ['体验课', 'Trial Lessons'], from: 0, to: 30, count: 3 }]),
})

const elenasThings: Belongings = (now) => ({
  credits: [
    { appId: AppId.English, amount: 60 },
    { appId: AppId.English, amount: 2, isTrial: true },
  ],
  consumptions: takeClasses(now, [6202, 6201, ...range(6021, 6029).reverse()]),
  packages: sell(now, [
    { name: ['60次学习包', '60 Lessons'], from: -80, to: 285, count: 60, used: 11 },
    { name: ['体验课', 'Trial Lessons'], from: -90, to: 275, count: 2 },
  ]),
})

const takeAll = ({ chapters }: OwnCourse['course'], status: LessonStatus) =>
  chapters.flatMap(({ lessons }) => lessons).map(({ id }) => learn(id, status, { roomTypeId: 2 }))

const inRoom = (id: number) => ({ roomId: toRoomId(id), roomTypeId: 2 })

/** An adult with one failed unit test and one passed by a hair. */
const elenasCourses = [
  own(baseTwo, [learn(6021, Done)], true),
  own(
    advancedTwo,
    [
      learn(6201, Done, { roomId: 820_001 }),
      learn(6203, LessonStatus.Booked),
      learn(6205, Done, practised(59, { listening: 70, grammar: 45, vocabulary: 62, reading: 59 })),
      learn(6206, LessonStatus.Booked),
      learn(6207, LessonStatus.Booked),
      learn(6208, LessonStatus.Booked),
      learn(6209, LessonStatus.Booked),
      learn(6210, Done, practised(60, { listening: 70, grammar: 46, vocabulary: 64, reading: 60 })),
    ],
    true,
  ),
]

const findLesson = (lessonId: number) => findAdultLesson(lessonId)!
export const elenasStudies = {
  courses: elenasCourses,
  belongings: elenasThings,
  nextClass: findLesson(6207),
  tomorrow: findLesson(6208),
  // A class for one can be cancelled until a day before.
  later: [
    { lesson: findLesson(6209), room: rooms.four, inHours: 3 },
    { lesson: findLesson(6203), room: rooms.oneToOne, inHours: 23 },
    { lesson: findLesson(6206), room: rooms.oneToOne, inHours: 25 },
  ],
}

const verasCourses = [
  own(starter, takeAll(starter, Skipped)),
  own(baseOne, takeAll(baseOne, Done)),
  own(baseTwo, takeAll(baseTwo, Done).slice(0, 6)),
  own(
    baseThree,
    [
      learn(6031, Done, { ...inRoom(8), ...fair }),
      learn(6032, Done, { ...inRoom(7), ...fair, preTestProgress: 100, preTestSummary: { overall: 92, progress: 100 } }),
      learn(6033, Skipped),
      learn(6034, Done, inRoom(5)),
      learn(6035, Done, { ...inRoom(2), ...fair, preTestProgress: 100, preTestSummary: { overall: 88, progress: 100 } }),
      learn(6036, None),
    ],
    true,
  ),
  { ...own(baseFour, []), enabled: false },
  own(advancedOne, takeAll(advancedOne, Done)),
  own(
    advancedTwo,
    [...takeAll(advancedTwo, Done).slice(0, 5), learn(6206, Done, { ...inRoom(1), ...fair }), learn(6207, LessonStatus.Booked)],
    true,
  ),
]

const picture = '/media/avatars/default_adult.svg'
export const adultFamilies: Family[] = [
  {
    login: '13800000020',
    about: 'China: Vera, an adult who has learnt for a while and books her lessons herself',
    account: { mobile: '8613800000020' },
    learners: [
      {
        id: veraId,
        nickname: 'Vera',
        appVersion: '',
        oneOnOne: true,
        age: 41,
        diamonds: 120,
        gender: 2,
        headerSmall: picture,
        headerLarge: picture,
        level: 3,
        userApps: { [AppId.English]: { level: 3, vip: 1 } },
        courses: verasCourses,
        later: [{ lesson: findLesson(6207), room: rooms.oneToOne }],
        belongings: verasThings,
      },
    ],
  },
]
