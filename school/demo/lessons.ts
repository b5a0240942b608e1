import { CocosProd } from '../../src/core/constants/classroom'
import { CourseId, CourseSeriesId } from '../../src/core/constants/courses'
import { minute } from '../core/clock'
import type { Schedule } from '../core/records'

// What the demo learners are taught, by whom, and in which kind of room.

const teacher = (id: number, nickname: string) => ({ id, nickname, headerSmall: '/media/avatars/default_adult.svg' })
const daisy = teacher(31, 'Daisy')
const omar = teacher(32, 'Omar')
const ida = teacher(33, 'Ida')
const lin = teacher(34, 'Lin')
export const teachers = [daisy, omar, ida, lin]

export const rooms = {
  four: { id: 2, name: '1v4' },
  oneToOne: { id: 20, name: '1v1' },
}

/** How the school runs a subject: its id, the classroom's courseware, the entity that accounts its lessons, its picture. */
const english = { appId: 0, cocosProd: CocosProd.english, businessEntityId: 4, picture: 'english' } as const
const art = { appId: 2, cocosProd: CocosProd.art, businessEntityId: 15, picture: 'art' } as const
const speech = { appId: 6, cocosProd: CocosProd.english, businessEntityId: 24, picture: 'speech' } as const
const math = { appId: 16, cocosProd: CocosProd.math, businessEntityId: 34, picture: 'math' } as const
const adultEnglish = { appId: 23, cocosProd: CocosProd.english, businessEntityId: 3, picture: 'other' } as const

const { Base, Art, Speech, MathK12, AdvancedEnglish } = CourseSeriesId
const englishL1 = {
  id: CourseId.BaseLevel1,
  seriesId: Base,
  name: '英语 L1',
  nameEn: 'English L1',
  subject: english,
  teacher: ida,
}
const englishL4 = { ...englishL1, id: CourseId.BaseLevel4, name: '英语 L4', nameEn: 'English L4', teacher: daisy }
const artL2 = { id: CourseId.ArtLevel2, seriesId: Art, name: '美术 L2', nameEn: 'Art L2', subject: art, teacher: lin }
const speechL1 = { id: CourseId.SpeechL1, seriesId: Speech, name: '口才 L1', nameEn: 'Speech L1', subject: speech, teacher: lin }
const mathL3 = { id: CourseId.MathK12Level3, seriesId: MathK12, name: '数学 L3', nameEn: 'Math L3', subject: math, teacher: lin }
const generalL2 = {
  id: CourseId.AdvancedEnglishL2,
  seriesId: AdvancedEnglish,
  name: '通用英语 L2',
  nameEn: 'General L2',
  subject: adultEnglish,
  teacher: omar,
}

type Subject = typeof english | typeof art | typeof speech | typeof math | typeof adultEnglish
type Course = Omit<typeof englishL1, 'subject'> & { subject: Subject }
export type Lesson = ReturnType<typeof lesson>
const lesson = (course: Course, id: number, unit: number, chapterName: string, name: string, nameEn = name) => ({
  course,
  id,
  chapterIndex: unit - 1,
  chapterName,
  name,
  nameEn,
})

export const lessons = {
  hello: lesson(englishL1, 1102, 1, 'Hello', 'Hello, Friends'),
  redKite: lesson(englishL1, 1107, 2, 'Colours', 'My Red Kite'),
  busyWeek: lesson(englishL4, 1407, 3, 'Every Day', 'My Busy Week'),
  rainyDay: lesson(englishL4, 1408, 3, 'Every Day', 'A Rainy Day'),
  flyingFish: lesson(artL2, 2203, 2, '第二单元 大海', '会飞的鱼', 'The Flying Fish'),
  goodStory: lesson(speechL1, 3105, 1, '第一单元 讲故事', '讲一个好故事', 'Tell a Good Story'),
  sharingCake: lesson(mathL3, 4311, 4, '第四单元 分数', '分蛋糕', 'Sharing a Cake'),
  weekend: lesson(generalL2, 6207, 2, 'Free Time', '7', 'Planning a weekend'),
  market: lesson(generalL2, 6208, 2, 'Free Time', '8', 'At the market'),
  letter: lesson(generalL2, 6209, 3, 'Keeping in Touch', '9', 'A letter home'),
}

type Plan = { id: number; roomId: number; beginAt: number; teacher?: typeof daisy; room?: typeof rooms.four }

/** A class with all that its card and the classroom ask for. */
export const planClass = ({ course, ...lesson }: Lesson, { room = rooms.four, ...plan }: Plan): Schedule => {
  const { chapterIndex, chapterName, ...named } = lesson
  const { subject, teacher, ...courseNamed } = course
  const { appId, businessEntityId, cocosProd, picture } = subject
  const logoUri = `/media/appointment-card/${picture}.svg`
  const pictured = { ...named, logoUri, logoHDUri: logoUri, trial: false }
  const chapter = { id: course.id * 100 + chapterIndex }
  return {
    teacher,
    ...plan,
    endAt: plan.beginAt + 30 * minute,
    appId,
    businessEntityId,
    roomType: room,
    roomTypeV2: room,
    course: { ...courseNamed, logoUri, meta: { cocosProd } },
    lesson: { ...pictured, chapterIndex, chapterName, books: [] },
    lessonDetail: { ...pictured, coverUri: logoUri, review: false, previewHD: [], chapter },
  }
}
