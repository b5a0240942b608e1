import type { Account, Profile } from '../core/records'
import { type Lesson, lessons } from './lessons'

export type DemoLearner = Partial<Profile> & {
  id: number
  age: number
  diamonds: number
  nextClass: Lesson
  tomorrow: Lesson
}
type Family = {
  /** What to type on the login page, and who is behind it. */
  login: string
  about: string
  account: Omit<Account, 'password' | 'learners'>
  learners: [DemoLearner, ...DemoLearner[]]
}

const looksLike = (avatar: 'girl' | 'boy' | 'adult') => {
  const picture = `/media/avatars/default_${avatar}.svg`
  return { gender: avatar === 'boy' ? 1 : 2, headerSmall: picture, headerLarge: picture }
}
const learns = (level: number, ...appIds: number[]) => ({
  level,
  userApps: Object.fromEntries(appIds.map((appId) => [appId, { level, vip: 1 }])),
})
const everySubject = [0, 2, 6, 10, 16, 18, 19]

const { hello, redKite, busyWeek, rainyDay, flyingFish, goodStory, sharingCake, weekend, market } = lessons
const momo = { id: 100_101, nickname: 'Momo', localNickname: '莫莫', age: 7, diamonds: 1234, ...looksLike('girl') }
const leo = { id: 100_102, nickname: 'Leo', localNickname: '乐乐', age: 9, diamonds: 860, ...looksLike('boy') }
const yaya = { id: 100_103, nickname: 'Yaya', localNickname: '丫丫', age: 5, diamonds: 95, ...looksLike('girl') }
const elena = { id: 100_201, nickname: 'Elena', appVersion: '', oneOnOne: true, age: 34, diamonds: 0, ...looksLike('adult') }
const mina = { id: 100_301, nickname: 'Mina', countryId: 82, age: 8, diamonds: 410, ...looksLike('girl') }
const ayse = { id: 100_401, nickname: 'Ayse', countryId: 90, age: 10, diamonds: 300, ...looksLike('girl') }
const nini = { id: 100_501, nickname: 'Nini', localNickname: '妮妮', age: 6, diamonds: 70, ...looksLike('girl') }
const toto = { id: 100_601, nickname: 'Toto', localNickname: '多多', age: 8, diamonds: 20, ...looksLike('boy') }

export const families: Family[] = [
  {
    login: '13800000001',
    about: 'China: a family with Momo, Leo and Yaya',
    account: { mobile: '8613800000001' },
    learners: [
      { ...momo, ...learns(4, ...everySubject), nextClass: busyWeek, tomorrow: flyingFish },
      { ...leo, ...learns(4, ...everySubject), nextClass: sharingCake, tomorrow: rainyDay },
      { ...yaya, ...learns(1, ...everySubject), nextClass: redKite, tomorrow: goodStory },
    ],
  },
  {
    login: '13800000002',
    about: 'China: Elena, an adult who learns English',
    account: { mobile: '8613800000002' },
    learners: [{ ...elena, ...learns(2, 23), nextClass: weekend, tomorrow: market }],
  },
  {
    login: 'mina@example.com',
    about: 'Korea: Mina',
    account: { email: 'mina@example.com' },
    learners: [{ ...mina, ...learns(4, 0, 6), nextClass: busyWeek, tomorrow: rainyDay }],
  },
  {
    login: 'ayse',
    about: 'Turkey: Ayse',
    account: { username: 'ayse@turkey' },
    learners: [{ ...ayse, ...learns(1, 0), nextClass: hello, tomorrow: redKite }],
  },
  {
    login: '13800000003',
    about: 'China: closed by its owner, who may open it again',
    account: { mobile: '8613800000003', state: 'frozen' },
    learners: [{ ...nini, ...learns(1, 0), nextClass: hello, tomorrow: redKite }],
  },
  {
    login: '13800000004',
    about: 'China: banned by the school',
    account: { mobile: '8613800000004', state: 'banned' },
    learners: [{ ...toto, ...learns(1, 0), nextClass: hello, tomorrow: redKite }],
  },
]
