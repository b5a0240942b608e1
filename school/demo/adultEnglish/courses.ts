import { pick, uniq } from 'es-toolkit'
import { CourseId, CourseSeriesId } from '../../../src/core/constants/courses'
import { BusinessType } from '../../../src/core/constants/subjectIds'
import type { Course, LessonSummary } from '../../../src/core/models/courseModel'
import type { LessonInfo, Word } from '../../../src/core/models/lessonModel'
import { course, type Offer } from '../courseBuilder'
import { toSoundPath } from '../english/topics'
import { words } from '../english/words'
import { adultEnglish, type Lesson } from '../lessons'
import { choose, find, listen, name, type Question, spell } from '../questions'
import { advancedWords } from './advancedWords'
import { everydayWords } from './everydayWords'
import { advancedCourses, baseCourses, lessonContents } from './texts'

// What grown-ups learn: the main course in an edition of their own, and the advanced one.

type CourseText = (typeof baseCourses)[number] | (typeof advancedCourses)[number]

const offer = ({ level, chapters, ...texts }: CourseText, id: number, seriesId: CourseSeriesId, firstLessonId: number) => {
  const kind = seriesId === CourseSeriesId.Base ? 'base' : 'advanced'
  const cover = `/media/adult-course/cover_${level < 0 ? 'starter' : `${kind}_${level}`}.svg`
  let number = 0
  const units = chapters.map(({ name, lessons }) => [
    name,
    lessons.map(({ name: nameEn, picture, ...facts }) => {
      number += 1
      return { ...facts, name: String(number), nameEn, logoUri: `/media/${picture}.svg` }
    }),
  ])
  const facts = { ...texts, id, seriesId, level, logoUri: cover, appLogoUri: cover }
  return { ...course(BusinessType.English, firstLessonId, facts, Object.fromEntries(units)), isForAdults: true }
}

const { Base, AdvancedEnglish } = CourseSeriesId
const base = baseCourses.map((text, index) =>
  offer(text, text.level < 0 ? CourseId.Starter : text.level, Base, 6001 + 10 * index),
)
const advanced = advancedCourses.map((text, index) =>
  offer(text, CourseId.AdvancedEnglishL1 + index, AdvancedEnglish, 6101 + 100 * index),
)
export const adultCourses: Offer[] = [...base, ...advanced]
export const [starter, baseOne, baseTwo, baseThree, baseFour] = base as [Offer, Offer, Offer, Offer, Offer]
export const [advancedOne, advancedTwo] = advanced as [Offer, Offer]

/** A lesson of these courses as classes name it. */
export const findAdultLesson = (lessonId: number): Lesson | undefined => {
  for (const { chapters, ...course } of adultCourses) {
    for (const [chapterIndex, { name: chapterName, lessons }] of chapters.entries()) {
      const found = lessons.find(({ id }) => id === lessonId)
      if (!found) continue
      const facts = { ...adultEnglish, ...pick(course, ['id', 'seriesId', 'name', 'nameEn']) }
      return {
        course: facts,
        wideUri: course.logoUri,
        chapterIndex,
        chapterName,
        ...pick(found, ['id', 'name', 'nameEn', 'logoUri']),
      }
    }
  }
}

type Content = {
  vocabulary?: readonly (Omit<Word, 'id' | 'logoUri'> & { name: string; picture: string })[]
  thinkingMap: readonly { picture: string; content: string }[]
  questions: readonly (readonly string[])[]
}
const contents: Record<string, Content | undefined> = lessonContents

/** The lessons of its unit, which a unit test repeats. */
const listUnit = (lesson: LessonSummary, { chapters }: Course) =>
  chapters.find(({ lessons }) => lessons.some(({ id }) => id === lesson.id))?.lessons ?? []

/** What a lesson teaches. A unit test brings back two words of each lesson. */
const listTaught = <T>(taught: Record<string, readonly T[] | undefined>, lesson: LessonSummary, course: Course) => {
  const lessons = lesson.review ? listUnit(lesson, course) : [lesson]
  return uniq(lessons.flatMap(({ nameEn }) => taught[nameEn]?.slice(0, lesson.review ? 2 : undefined) ?? []))
}

const toPath = (picture: string) => `/media/${picture}.svg`
const listAdvanced = (lesson: LessonSummary, course: Course) =>
  listTaught(advancedWords, lesson, course).map(([name, partOfSpeech, keynote, sentence]) => {
    return { name, picture: `adult-word/${name.replaceAll(' ', '_')}`, partOfSpeech, keynote, sentence }
  })

/** Behind the heading of a class report, where a cover would lose its heads. */
export const reportGround = toPath('adult-course/report_ground')

export const teachAdults = (lesson: LessonSummary, course: Course): Partial<LessonInfo> => {
  const { vocabulary, thinkingMap = [] } = contents[lesson.nameEn] ?? {}
  const advanced = listAdvanced(lesson, course)
  const things = listTaught(everydayWords, lesson, course).map((thing) => {
    const [partOfSpeech, keynote, sentence] = words[thing]!
    return { name: thing, picture: `word/${thing}`, partOfSpeech, keynote, sentence }
  })
  return {
    // Seen only behind the heading of a report.
    coverUri: toPath('adult-course/report_ground_advanced'),
    logoHDUri: course.logoUri,
    vocabulary: (vocabulary ?? (advanced.length ? advanced : things)).map(({ picture, ...word }, id) => ({
      ...word,
      id,
      logoUri: toPath(picture),
      soundUri: toSoundPath(word.name),
    })),
    materials: {
      thinkingMap: thinkingMap.map(({ picture, content }) => ({ content, attachments: [{ uri: toPath(picture) }] })),
    },
  }
}

export const askAdults = (lesson: LessonSummary, course: Course): Question[] => {
  const own = contents[lesson.nameEn]?.questions
  if (own) return own.map(([statement = '', ...choices]) => choose(statement, ...choices))
  const advanced = listAdvanced(lesson, course)
  if (advanced.length) {
    // Every word is asked for beside its picture, in its sentence. One of them is heard first.
    const show = (index: number, question: Question) => {
      return { ...question, logoUri: toPath(advanced[index]!.picture.replace('adult-word', 'mounted')) }
    }
    const listChoices = (index: number) => [0, 1, 2].map((step) => advanced[(index + step) % advanced.length]!.name)
    return [
      show(2, listen(...listChoices(2))),
      ...advanced.map(({ name, sentence }, index) => show(index, choose(sentence.replace(name, '____'), ...listChoices(index)))),
    ]
  }
  const [a, b, c, d] = listTaught(everydayWords, lesson, course) as [string, string, string, string]
  // Heard at first, then read and written.
  return [find(a, b, c), listen(b, c, d), find(d, a, b), name(c, d, a), spell(b), name(a, d, b)]
}
