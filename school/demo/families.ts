/*
 * Puts together the table of demo accounts, each with its login, a description, the account's
 * facts and at least one learner. A learner is layered by object spreads: first who the person is,
 * then the levels and apps from `learns`, then courses, classes and belongings, where a later
 * layer wins over an earlier one. `studiesEnglish` does this in one call for learners who take
 * English alone. Families that belong to a single subject are declared with that subject and
 * joined on at the end of the table.
 */
import { AppId } from '../../src/core/constants/subjectIds'
import type { Account, OwnCourse, Profile } from '../core/records'
import { elenasStudies } from './adultEnglish'
import { artTwo } from './art/courses'
import { type Belongings, cicisThings, leosThings, momosThings, nonosThings, yayasThings } from './belongings'
import { readingOne, spelling } from './camps'
import {
  levelFive,
  levelFour,
  levelFourFailed,
  levelFourPassed,
  levelOne,
  levelOneAhead,
  levelTwelve,
  levelTwelvePassed,
  levelTwo,
  starterSeries,
} from './english/learners'
import { oneToOneFour } from './english/oneToOne'
import { findEnglishLesson, type Lesson, lessons, rooms } from './lessons'
import { mathThree } from './math'
import { learns, looksLike } from './people'
import { reachOne } from './reach'
import { speechOne } from './speech'
import { subjects } from './subjects'
import { speculativeOne } from './thinking'

/**
 * Facts of the profile are optional, but the intersection makes `id`, `age` and `diamonds`
 * required again. Classes and courses may be left out, as the homework learners do: their courses
 * come out of `belongings`.
 */
export type DemoLearner = Partial<Profile> & {
  id: number
  age: number
  diamonds: number
  courses?: OwnCourse[]
  nextClass?: Lesson
  tomorrow?: Lesson
  /** Those without an hour of their own follow on the next evenings. */
  later?: PlannedClass[]
  /**
   * May be a function of the current time, for things whose dates must be counted back from the
   * moment of use.
   */
  belongings?: Belongings
}
/**
 * `room` takes one of the values of `rooms`, not its key, so a room that is not in that table does
 * not compile.
 */
type PlannedClass = { lesson: Lesson; room: (typeof rooms)[keyof typeof rooms]; status?: number; inHours?: number }
/**
 * `login` and `account` are written separately and nothing derives one from the other. A mobile
 * login has no country code while the account's number starts with 86, and the login `ayse`
 * belongs to the username `ayse@turkey`. Change both together.
 */
export type Family = {
  /** What to type on the login page, and who is behind it. */
  login: string
  about: string
  /**
   * The learners stand beside the account, not in it, and a password is not accepted here: the
   * compiler rejects either one in these literals.
   */
  account: Omit<Account, 'password' | 'learners'>
  /**
   * The tuple type rules out a family without learners, so the first one can be read without a
   * check. `map` returns a plain array, which is why `five` needs its cast.
   */
  learners: [DemoLearner, ...DemoLearner[]]
}

/**
 * Spread into `learns` after the level, as in `learns(4, ...everySubject)`, so that a new id here
 * reaches all three children of the first family.
 */
const everySubject = [0, 2, 6, 10, 16, 18, 19]

const { hello, redKite, busyWeek, rainyDay, smokingHouse, goodStory, littleStar, sharingCake, redApples, bigPig } = lessons
const momo = { id: 100_101, nickname: 'Momo', localNickname: '莫莫', age: 7, diamonds: 1234, ...looksLike('girl') }
const leo = { id: 100_102, nickname: 'Leo', localNickname: '乐乐', age: 9, diamonds: 860, ...looksLike('boy') }
const yaya = { id: 100_103, nickname: 'Yaya', age: 5, diamonds: 95, ...looksLike('girl') }
const elena = { id: 100_201, nickname: 'Elena', appVersion: '', oneOnOne: true, age: 34, diamonds: 0, ...looksLike('adult') }
/**
 * Takes age, looks, `appVersion` and `oneOnOne` from `elena`, so a change there changes this
 * learner too. The id has to be set again, or two learners would share one.
 */
const deniz = { ...elena, id: 100_402, nickname: 'Deniz', countryId: 90 }
const mina = { id: 100_301, nickname: 'Mina', countryId: 82, age: 8, diamonds: 410, ...looksLike('girl') }
const ayse = { id: 100_401, nickname: 'Ayse', countryId: 90, age: 10, diamonds: 300, ...looksLike('girl') }
const nini = { id: 100_501, nickname: 'Nini', localNickname: '妮妮', age: 6, diamonds: 70, ...looksLike('girl') }
const toto = { id: 100_601, nickname: 'Toto', localNickname: '多多', age: 8, diamonds: 20, ...looksLike('boy') }

/** More children than the app lets a family choose from at a time. */
const five = ['Anan', 'Bibi', 'Coco', 'Didi', 'Emmy'].map((nickname, index) => ({
  ...looksLike(index % 2 ? 'boy' : 'girl'),
  ...learns(2, 0, 16),
  id: 100_701 + index,
  nickname,
  age: 12 - index,
  diamonds: 10 * index,
  courses: levelOne,
  nextClass: redKite,
  tomorrow: hello,
})) as Family['learners']

/**
 * The look follows from the id: 100_903 is odd and gives a girl, 100_902 is even and gives a boy,
 * so a new id may change the picture. Diamonds are ten times the age, 60 at the age of 6. The two
 * lesson ids are not compared with `courses`: `levelFive(7)` books lesson 1508, and the caller has
 * to pass 1508 as the next lesson itself.
 */
const studiesEnglish = (
  id: number,
  nickname: string,
  age: number,
  level: number,
  courses: OwnCourse[],
  nextLessonId: number,
  tomorrowsLessonId: number,
): DemoLearner => ({
  ...looksLike(id % 2 ? 'girl' : 'boy'),
  ...learns(level, 0),
  id,
  nickname,
  age,
  diamonds: 10 * age,
  courses,
  nextClass: findEnglishLesson(nextLessonId),
  tomorrow: findEnglishLesson(tomorrowsLessonId),
})

/** A child of every subject. */
const momosCourses = [...levelFour, mathThree, artTwo, speechOne, speculativeOne, readingOne, spelling, reachOne]
/**
 * `rainyDay` is planned twice, in different rooms and once with a status, so a lesson alone does
 * not identify an entry of this list.
 */
const momosWeek = [
  { lesson: redApples, room: rooms.nine, inHours: 2 },
  { lesson: littleStar, room: rooms.oneToOne, inHours: 3 },
  { lesson: bigPig, room: rooms.nine, inHours: 4 },
  { lesson: sharingCake, room: rooms.oneToOne },
  { lesson: goodStory, room: rooms.recorded },
  { lesson: rainyDay, room: rooms.hybrid },
  { lesson: rainyDay, room: rooms.four, status: 3 },
]

/**
 * For the first learner `learns` is called twice on purpose. Setting `userApps` replaces the whole
 * object from the spread before it, so the other subjects have to be spread in again before the
 * Art entry is set to level 2; without that, Art would be the only app left. The order of the
 * entries inside that object matters too, because the Art entry must come last to win. At the end
 * of the table, a subject without families adds nothing.
 */
export const families: Family[] = [
  {
    login: '13800000001',
    about: 'China: a family with Momo, Leo and Yaya',
    account: { mobile: '8613800000001' },
    learners: [
      {
        ...momo,
        ...learns(4, ...everySubject),
        userApps: { ...learns(4, ...everySubject).userApps, [AppId.Art]: { level: 2, vip: 1 } },
        courses: momosCourses,
        nextClass: busyWeek,
        tomorrow: smokingHouse,
        later: momosWeek,
        belongings: momosThings,
      },
      {
        ...leo,
        ...learns(4, ...everySubject),
        courses: [...levelFour, mathThree, oneToOneFour, readingOne],
        nextClass: sharingCake,
        tomorrow: rainyDay,
        belongings: leosThings,
      },
      {
        ...yaya,
        ...learns(1, ...everySubject),
        courses: [...levelOne, speechOne],
        nextClass: redKite,
        tomorrow: goodStory,
        belongings: yayasThings,
      },
    ],
  },
  {
    login: '13800000002',
    about: 'China: Elena, an adult who learns English',
    account: { mobile: '8613800000002' },
    learners: [
      {
        ...elena,
        ...learns(2, 23),
        ...elenasStudies,
      },
    ],
  },
  {
    login: 'mina@example.com',
    about: 'Korea: Mina',
    account: { email: 'mina@example.com' },
    learners: [{ ...mina, ...learns(4, 0, 6), courses: levelFour, nextClass: busyWeek, tomorrow: rainyDay }],
  },
  {
    login: 'ayse',
    about: 'Turkey: Ayse',
    account: { username: 'ayse@turkey' },
    learners: [{ ...ayse, ...learns(1, 0), courses: levelOne, nextClass: hello, tomorrow: redKite }],
  },
  {
    login: 'deniz',
    about: 'Turkey: Deniz, an adult who learns English',
    account: { username: 'deniz@turkey' },
    learners: [{ ...deniz, ...learns(2, 23), ...elenasStudies }],
  },
  {
    login: '13800000003',
    about: 'China: closed by its owner, who may open it again',
    account: { mobile: '8613800000003', state: 'frozen' },
    learners: [{ ...nini, ...learns(1, 0), courses: levelOne, nextClass: hello, tomorrow: redKite }],
  },
  {
    login: '13800000004',
    about: 'China: banned by the school',
    account: { mobile: '8613800000004', state: 'banned' },
    learners: [{ ...toto, ...learns(1, 0), courses: levelOne, nextClass: hello, tomorrow: redKite }],
  },
  {
    login: '13800000005',
    about: 'China: a family of five children',
    account: { mobile: '8613800000005' },
    learners: five,
  },
  {
    login: '13800000006',
    about: 'China: Bobo and Cici near the end of a level, Dudu at the end of the last one',
    account: { mobile: '8613800000006' },
    learners: [
      studiesEnglish(100_801, 'Bobo', 9, 5, levelFive(7), 1508, 1509),
      { ...studiesEnglish(100_802, 'Cici', 9, 5, levelFive(8), 1509, 1510), belongings: cicisThings },
      studiesEnglish(100_803, 'Dudu', 14, 12, levelTwelve, 2208, 2209),
    ],
  },
  {
    login: '13800000007',
    about:
      'China: Nono, who also goes to a local school and has not begun phonics, Keke in the Starter series, and Sisi before her first class',
    account: { mobile: '8613800000007' },
    learners: [
      { ...studiesEnglish(100_901, 'Nono', 7, 2, levelTwo, 1210, 1213), belongings: nonosThings },
      studiesEnglish(100_902, 'Keke', 4, 1, starterSeries, 802, 803),
      studiesEnglish(100_903, 'Sisi', 6, 1, levelOneAhead, 1101, 1102),
    ],
  },
  {
    login: '13800000008',
    about: 'China: three who did the test of a level: Gigi, who failed, Pepe, who passed, and Wawa, who passed the last one',
    account: { mobile: '8613800000008' },
    learners: [
      studiesEnglish(101_001, 'Gigi', 8, 4, levelFourFailed, 1407, 1408),
      studiesEnglish(101_002, 'Pepe', 9, 5, levelFourPassed, 1501, 1502),
      studiesEnglish(101_003, 'Wawa', 15, 12, levelTwelvePassed, 2208, 2209),
    ],
  },
  ...subjects.flatMap((subject) => subject.families ?? []),
]
