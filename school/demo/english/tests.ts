import { CourseSeriesId } from '../../../src/core/constants/courses'
import { TestCategoryType, TestComboType } from '../../../src/core/constants/tests'
import type { Course, LessonSummary } from '../../../src/core/models/courseModel'
import type { TestCombo, TestInfo } from '../../../src/core/models/testModel'
import { find, listen, name, order, type Question, readAloud, reply, spell } from '../questions'
import { englishCourses } from './courses'
import { clozes, pictureQuestions, recordings, storyQuestions, writings } from './readings'
import type { TopicContent } from './topicContent'
import { findTopic, type Topic, topics, toSoundPath } from './topics'

// What learners are asked before and after their lessons. The questions follow from what a lesson teaches.

const { Listening, Vocabulary, Grammar, Reading, Pronunciation, Fluency, Writing, Comprehension, Application } = TestCategoryType

export type Combo = Omit<TestCombo, 'id' | 'tests'> & { tests: Question[] }
export const free = (category: TestCategoryType, tests: Question[]): Combo => ({ type: TestComboType.FreeCombo, category, tests })

const getSentences = ({ talks = [] }: TopicContent) => talks.flat().map(([, sentence]) => sentence)
/** Too long a sentence is no fun to put together, and around "and" or "or" the words can change places. */
const getShort = (topic: TopicContent) =>
  getSentences(topic).filter((sentence) => /^(\S+ ){2,6}\S+$/.test(sentence) && !/ (and|or) /.test(sentence))
/** What somebody is asked in the lesson, and the answer. */
const getPairs = ({ talks = [] }: TopicContent) =>
  talks.flatMap(([first, second]) => (first && second ? [[first[1], second[1]] as const] : []))

const toWords = ({ words }: TopicContent) => words as [string, string, string, string, string]

const ask = {
  listening: (topic: TopicContent) => {
    const [a, b, c, d, e] = toWords(topic)
    return [find(a, b, c), listen(d, e, a), find(c, d)]
  },
  vocabulary: (topic: TopicContent) => {
    const [a, b, c, d, e] = toWords(topic)
    return [name(b, c, d), spell(a), name(e, a, c, b)]
  },
  grammar: (topic: TopicContent) => getShort(topic).slice(0, 2).map(order),
  pronunciation: (topic: TopicContent, logoUri?: string) => [
    ...getSentences(topic)
      .slice(0, 2)
      .map((sentence) => readAloud(sentence, logoUri)),
    ...getPairs(topic)
      .slice(0, 1)
      .map(([question, answer]) => reply(question, answer)),
  ],
}

/** A page for every two or three sentences. */
const toPages = (story: string) => story.split('\n').flatMap((part) => part.match(/.{1,110}(?:[.!?]"?(?= |$))|.+/g) ?? [])

/** These have a picture for each of their four pages; the others show that of the lesson. */
const illustrated: Topic[] = ['hello', 'busy_week']

const getStory = (lesson: LessonSummary, key: Topic, story: string, tests: Question[]): Combo => {
  const getPicture = (index: number) => (illustrated.includes(key) ? `/media/story-page/${key}_${index + 1}.svg` : lesson.logoUri)
  return {
    type: TestComboType.StoryBookCombo,
    category: Reading,
    storyCards: toPages(story).map((text, index) => ({ text: text.trim(), logoUri: getPicture(index) })),
    tests,
  }
}

const getCourseLessons = ({ chapters }: Course) => chapters.flatMap(({ lessons }) => lessons)
const starterLessons = englishCourses.filter(({ seriesId }) => seriesId === CourseSeriesId.Starter).flatMap(getCourseLessons)
/** They can't read yet: they hear, and say it themselves. */
const isForBeginners = (lesson?: LessonSummary) => starterLessons.some(({ id }) => id === lesson?.id)
const suits = (lesson: LessonSummary | undefined, { category }: Combo) =>
  category === Listening || category === Pronunciation || !isForBeginners(lesson)

/** After a lesson. */
const practise = (lesson: LessonSummary): Combo[] => {
  const key = findTopic(lesson)
  if (!key) return []
  const topic: TopicContent = topics[key]
  const [questions, cloze, writing] = [storyQuestions[key], clozes[key], writings[key]]
  const [recording, seen] = [recordings[key], pictureQuestions[key]]
  const combos = [
    free(Listening, ask.listening(topic)),
    free(Vocabulary, ask.vocabulary(topic)),
    cloze ? { ...cloze, type: TestComboType.ClozeCombo, category: Grammar } : free(Grammar, ask.grammar(topic)),
    topic.story && questions && getStory(lesson, key, topic.story, questions),
    recording && {
      type: TestComboType.AudioCombo,
      category: Comprehension,
      logoUri: lesson.logoUri,
      soundUri: toSoundPath(recording.text),
      tests: recording.tests,
    },
    seen && { type: TestComboType.PictureCombo, category: Application, logoUri: lesson.logoUri, tests: seen },
    free(Pronunciation, ask.pronunciation(topic, lesson.logoUri)),
    writing && { ...writing, type: TestComboType.WritingCombo, category: Writing },
  ]
  return combos
    .filter((combo) => !!combo)
    .filter((combo) => suits(lesson, combo))
    .filter(({ type, tests }) => type === TestComboType.WritingCombo || tests.length)
}

/** Before a lesson: its words with their pictures, and its sentences to read in one go. */
const preview = (lesson: LessonSummary): Combo[] => {
  const key = findTopic(lesson)
  if (!key) return []
  const topic: TopicContent = topics[key]
  const [a, b, c, d] = toWords(topic)
  const cards = topic.words.map((word) => ({ text: word, logoUri: `/media/story/${word}.svg`, soundUri: toSoundPath(word) }))
  const sentences = getSentences(topic)
    .slice(0, 3)
    .map((sentence) => readAloud(sentence, lesson.logoUri))
  return [
    { type: TestComboType.SoundStoryBookCombo, category: Vocabulary, storyCards: cards, tests: [find(a, b, c), find(d, a)] },
    ...(sentences.length ? [free(Fluency, sentences)] : []),
  ]
}

/** An exam asks a little of each lesson. Wrong answers point back to it: after a unit to its practice, after a level to all of it. */
const examine = (lessons: LessonSummary[], isLevel = false): Combo[] => {
  const taught = lessons.flatMap((lesson) => {
    const key = lesson.review ? undefined : findTopic(lesson)
    return key ? [{ id: lesson.id, key, topic: topics[key] as TopicContent }] : []
  })
  const pointTo = (id: number, question: Question, refTest: boolean) => ({ ...question, refLessons: [{ id }], refTest })
  const collect = (category: TestCategoryType, getQuestion: (topic: TopicContent) => Question | undefined) => {
    const questions = taught.flatMap(({ id, topic }) => {
      const question = getQuestion(topic)
      return question ? [pointTo(id, question, !isLevel)] : []
    })
    return free(category, questions.slice(0, 4))
  }
  const told = taught.find(({ key, topic }) => topic.story && storyQuestions[key])
  const statement = told?.topic.story ?? ''
  const reading: Combo = {
    type: TestComboType.TextCombo,
    category: Reading,
    statement,
    countdown: 60,
    wordsCount: statement.split(/\s+/).length,
    tests: (told && storyQuestions[told.key])?.map((question) => pointTo(told.id, question, true)) ?? [],
  }
  return [
    collect(Listening, (topic) => ask.listening(topic)[0]),
    collect(Vocabulary, (topic) => ask.vocabulary(topic)[0]),
    collect(Grammar, (topic) => ask.grammar(topic)[0]),
    reading,
    collect(Pronunciation, (topic) => ask.pronunciation(topic)[0]),
  ].filter((combo) => combo.tests.length && suits(lessons[0], combo))
}

/** Ids follow from the lesson's, so that saved answers find their questions. */
export const toInfo = (
  id: number,
  title: { name: string; nameEn: string },
  combos: Combo[],
  extras: Partial<TestInfo> = {},
): TestInfo => ({
  id,
  name: title.name,
  nameEn: title.nameEn,
  tests: combos.map(({ tests, ...combo }, index) => {
    const comboId = id * 10 + index
    return { ...combo, id: comboId, tests: tests.map((question, number) => ({ ...question, id: comboId * 10 + number })) }
  }),
  testv2: [],
  ...extras,
})

const findChapter = (lessonId: number) =>
  englishCourses.flatMap(({ chapters }) => chapters).find(({ lessons }) => lessons.some(({ id }) => id === lessonId))
const findLesson = (lessonId: number) => findChapter(lessonId)?.lessons.find(({ id }) => id === lessonId)
const nothing = { name: '', nameEn: '' }

const extras = {
  previewHD: ['/ryv/video/count_1.mp4'],
  bonusScene: ['/ryv/video/day_on_the_hill.mp4'],
}

/** What stands before a lesson and after it. A lesson that repeats its unit ends with an exam. */
export const getLessonTests = (lessonId: number, isPreview: boolean): TestInfo => {
  const lesson = findLesson(lessonId)
  if (!lesson) return toInfo(lessonId, nothing, [])
  if (isPreview) {
    const notes = `/app/lecture-notes/${lessonId}`
    return toInfo(lessonId * 10 + 1, lesson, preview(lesson), { ...extras, lectureNote: notes, lectureNoteEn: notes })
  }
  const book = `/app/workbooks/${lessonId}`
  const papers = isForBeginners(lesson) ? extras : { ...extras, workBook: book, workBookEn: book }
  return toInfo(lessonId * 10, lesson, lesson.review ? examine(findChapter(lessonId)!.lessons) : practise(lesson), papers)
}
/** The same questions as in the exam, to practise with. */
export const getUnitReview = (lessonId: number) =>
  toInfo(lessonId * 10 + 2, findLesson(lessonId) ?? nothing, examine(findChapter(lessonId)?.lessons ?? []), extras)
export const getUnitTests = (chapterId: number) => toInfo(chapterId, nothing, [])

export const getCourseTests = (course: Course) => toInfo(course.id * 10, course, examine(getCourseLessons(course), true))
export const getCourseReview = (course: Course) => toInfo(course.id * 10 + 2, course, examine(getCourseLessons(course), true))
