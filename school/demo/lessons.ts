import { pick } from 'es-toolkit'
import { CocosProd } from '../../src/core/constants/classroom'
import { CourseId, CourseSeriesId } from '../../src/core/constants/courses'
import type { Course as CatalogueCourse } from '../../src/core/models/courseModel'
import { minute } from '../core/clock'
import type { Schedule } from '../core/records'
import { englishCourses } from './english/courses'

// What the demo learners are taught, by whom, and in which kind of room.

const teacher = (id: number, nickname: string) => ({ id, nickname, headerSmall: `/media/avatars/${nickname.toLowerCase()}.svg` })
const daisy = teacher(31, 'Daisy')
const omar = teacher(32, 'Omar')
const ida = teacher(33, 'Ida')
const lin = teacher(34, 'Lin')
export const teachers = [daisy, omar, ida, lin]

export const rooms = {
  four: { id: 2, name: '1v4' },
  oneToOne: { id: 20, name: '1v1' },
  hybrid: { id: 15, name: 'hybrid' },
  recorded: { id: 23, name: 'recorded' },
  nine: { id: 24, name: '1v9' },
}

/** How the school runs a subject: its id, the classroom's courseware, the entity that accounts its lessons. */
const english = { appId: 0, cocosProd: CocosProd.english, businessEntityId: 4 }
const art = { appId: 2, cocosProd: CocosProd.art, businessEntityId: 15 }
const speech = { appId: 6, cocosProd: CocosProd.english, businessEntityId: 24 }
const piano = { appId: 10, cocosProd: CocosProd.piano, businessEntityId: 28 }
const math = { appId: 16, cocosProd: CocosProd.math, businessEntityId: 34 }
const speculative = { appId: 18, cocosProd: CocosProd.speculative, businessEntityId: 36 }
const reading = { appId: 19, cocosProd: CocosProd.english, businessEntityId: 37 }

const { Base, Art, Speech, Piano, MathK12, Speculative, Reading, DailySpelling } = CourseSeriesId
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
const speculativeL1 = {
  id: CourseId.SpeculativeLevel1,
  seriesId: Speculative,
  name: '阅读思辨 L1',
  nameEn: 'Reading and Thinking L1',
  subject: speculative,
  teacher: lin,
}
/** Grown-ups learn English too, on an account of its own. */
export const adultEnglish = { subject: { ...english, businessEntityId: 3 }, teacher: omar }

const pianoL1 = { id: 390, seriesId: Piano, name: '钢琴陪练', nameEn: 'Piano Tutoring', subject: piano, teacher: lin }
const readingL1 = {
  id: CourseId.ReadingLevel1,
  seriesId: Reading,
  name: '绘本伴读 L1',
  nameEn: 'Picture Books L1',
  subject: reading,
  teacher: ida,
}
const spellingL1 = { ...readingL1, id: 360, seriesId: DailySpelling, name: '每日拼读 L1', nameEn: 'Daily Spelling L1' }

type Course = typeof englishL1 & { level?: number }
export type Lesson = ReturnType<typeof lesson> & {
  /** A wide picture, where the lesson's own is none. */
  wideUri?: string
  /** It repeats its unit. */
  review?: boolean
}
const lesson = (course: Course, id: number, picture: string, unit: number, chapterName: string, name: string, nameEn = name) => ({
  course,
  id,
  logoUri: `/media/${picture.includes('/') ? picture : `lesson/${picture}`}.svg`,
  chapterIndex: unit - 1,
  chapterName,
  name,
  nameEn,
})

const taughtLike: Partial<Record<CourseSeriesId, Course>> = {
  [Art]: artL2,
  [Speech]: speechL1,
  [MathK12]: mathL3,
  [Speculative]: speculativeL1,
  [Piano]: pianoL1,
}
/** A lesson of one of these courses, by its number, with what its class needs. */
export const findLesson = (courses: CatalogueCourse[], lessonId: number): Lesson => {
  for (const course of courses) {
    for (const [chapterIndex, { name: chapterName, lessons }] of course.chapters.entries()) {
      const found = lessons.find(({ id }) => id === lessonId)
      const named = pick(course, ['id', 'seriesId', 'name', 'nameEn', 'level'])
      const facts = { ...(taughtLike[course.seriesId] ?? englishL1), ...named }
      if (found)
        return { course: facts, chapterIndex, chapterName, ...pick(found, ['id', 'name', 'nameEn', 'logoUri', 'review']) }
    }
  }
  throw new Error(`no course has a lesson ${lessonId}`)
}
export const findEnglishLesson = (lessonId: number) => findLesson(englishCourses, lessonId)

type CampLesson = { id: number; name: string; logoUri: string }
/** A lesson of a camp, whose courses stand in the catalogue. */
export const toCampLesson = (course: Omit<Course, 'subject' | 'teacher'>, { id, name, logoUri }: CampLesson): Lesson => ({
  course: { ...readingL1, ...pick(course, ['id', 'seriesId', 'name', 'nameEn']) },
  id,
  logoUri,
  chapterIndex: 0,
  chapterName: '',
  name,
  nameEn: name,
})

export const lessons = {
  hello: lesson(englishL1, 1102, 'hello', 1, 'Hello', 'Hello, Friends'),
  redKite: lesson(englishL1, 1107, 'red_kite', 2, 'Colours', 'My Red Kite'),
  busyWeek: lesson(englishL4, 1407, 'busy_week', 1, 'Every Day', 'My Busy Week'),
  rainyDay: lesson(englishL4, 1408, 'rainy_day', 1, 'Every Day', 'A Rainy Day'),
  smokingHouse: lesson(artL2, 2303, 'art-course/lesson_our_house', 2, '第一单元 蜡笔', '冒烟的小房子', 'Smoke from the Chimney'),
  goodStory: lesson(speechL1, 3105, 'good_story', 1, '第一单元 讲故事', '讲一个好故事', 'Tell a Good Story'),
  littleStar: lesson(pianoL1, 1001, 'songs', 1, '', '小星星', 'Little Star'),
  sharingCake: lesson(mathL3, 4311, 'sharing_cake', 2, '第二单元 分数', '分蛋糕', 'Sharing a Cake'),
  redApples: lesson(readingL1, 7104, 'camp-cover/ten_red_apples', 1, 'Week 1', 'Ten Red Apples'),
  bigPig: lesson(spellingL1, 7503, 'camp-cover/pig_digs', 1, 'Week 1', 'pig, big, dig'),
}

type Plan = { id: number; roomId: number; beginAt: number; teacher?: typeof daisy; room?: typeof rooms.four }

/** A class with all that its card and the classroom ask for. */
export const planClass = ({ course, ...lesson }: Lesson, { room = rooms.four, ...plan }: Plan): Schedule => {
  const { chapterIndex, chapterName, wideUri, review = false, ...named } = lesson
  const { subject, teacher, ...courseNamed } = course
  const { appId, businessEntityId, cocosProd } = subject
  const { logoUri } = lesson
  const pictured = { ...named, logoHDUri: wideUri ?? logoUri, trial: false }
  // Every lesson of the reading camp has a picture book, which bears its id.
  const books = course.seriesId === Reading ? [{ id: lesson.id }] : []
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
    lesson: { ...pictured, chapterIndex, chapterName, books },
    lessonDetail: { ...pictured, coverUri: logoUri, review, previewHD: [], chapter },
  }
}
