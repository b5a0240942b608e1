import { TestQuestionType, TestType } from '@/core/constants/tests'
import { type TestCombo, testModel } from '@/core/models/testModel'
import type { TextKey } from '@/i18n'
import type { LottieDocument } from '@/platform/lottie/types'
import bookFilm from '@/static/animated/starter-test/category_book.json'
import quizFilm from '@/static/animated/starter-test/category_quiz.json'
import recordingFilm from '@/static/animated/starter-test/category_recording.json'
import speakingFilm from '@/static/animated/starter-test/category_speaking.json'
import videoFilm from '@/static/animated/starter-test/category_video.json'
import wordFilm from '@/static/animated/starter-test/category_word.json'
import book from '@/static/starter-test/category_book.svg'
import quiz from '@/static/starter-test/category_quiz.svg'
import recording from '@/static/starter-test/category_recording.svg'
import speaking from '@/static/starter-test/category_speaking.svg'
import video from '@/static/starter-test/category_video.svg'
import word from '@/static/starter-test/category_word.svg'
import type { StarterQuestion, StarterRun } from './types'

/** A part of a test. Its names are the same in every language: the children hear them. */
export type StarterCategory = {
  category: string
  title: TextKey
  titleEn: string
  image: number
  film: LottieDocument
  /** It has a score. */
  done?: boolean
}

const watch = { category: 'video', title: 'starter:watch', titleEn: 'Video Time', image: video, film: videoFilm } as const
const listen = { category: 'word', title: 'starter:listen', titleEn: 'Word Time', image: word, film: wordFilm } as const
const speak = {
  category: 'speaking',
  title: 'starter:speak',
  titleEn: 'Speaking Time',
  image: speaking,
  film: speakingFilm,
} as const
const practise = { category: 'quiz', title: 'starter:practise', titleEn: 'Quiz Time', image: quiz, film: quizFilm } as const

/** Before a class. */
export const PREVIEW_CATEGORY_LIST: StarterCategory[] = [watch, listen, speak, practise]
/** After it. */
export const REVIEW_CATEGORY_LIST: StarterCategory[] = [
  { category: 'book', title: 'starter:speak', titleEn: 'Read Time', image: book, film: bookFilm },
  { ...practise, category: 'vocabulary' },
  { category: 'reading', title: 'starter:match', titleEn: 'Speaking Time', image: recording, film: recordingFilm },
]
/** With a textbook of films. */
export const STARTER_VIDEO_CATEGORY_LIST: StarterCategory[] = [listen, speak, practise]

export const findCategory = (category: string) =>
  [...PREVIEW_CATEGORY_LIST, ...REVIEW_CATEGORY_LIST].find((entry) => entry.category === category.toLowerCase())

/** All parts of the test to which a run belongs. */
export const getCombos = ({ lessonId, testType }: StarterRun) => testModel.getCombos(lessonId, testType === TestType.Preview)
export const isOf = (combo: TestCombo, category: string) => combo.category?.toLowerCase() === category.toLowerCase()
export const findCombo = (combos: TestCombo[] = [], category: string) => combos.find((combo) => isOf(combo, category))

const { Part, MultiSelection, SingleSelection, SingleInteractionSelection, SceneSelection } = TestQuestionType
/** What a quiz can ask. */
export const quizTypes = [Part, MultiSelection, SingleSelection, SingleInteractionSelection, SceneSelection] as const
export type QuizType = (typeof quizTypes)[number]
/** These wait until the right thing is found. */
const choices: TestQuestionType[] = [SingleSelection, SingleInteractionSelection]

/** A question that nobody can answer would be a page without a way on. */
export const canBeAsked = (category: string, { type, videoUri, statement, options = [] }: StarterQuestion) => {
  if (category === 'video') return !!videoUri
  if (category === 'speaking' || category === 'reading') return !!statement
  if (category === 'vocabulary') return options.length > 0
  if (category !== 'quiz') return true
  return quizTypes.some((known) => known === type) && (!choices.includes(type) || options.some(({ correct }) => correct))
}

/** Whether there is something to do in a part of the test. */
export const canBeDone = (combos: TestCombo[] = [], category: string, bookId?: number) => {
  if (category.toLowerCase() === 'book') return !!bookId
  const questions = (findCombo(combos, category)?.tests ?? []) as StarterQuestion[]
  return questions.some((question) => canBeAsked(category.toLowerCase(), question))
}

/** The part after the one that was just done. A part that cannot be done is passed over. */
export const findNextCategory = (combos: TestCombo[] = [], category: string) => {
  const isOpen = (combo: TestCombo) => !isOf(combo, 'book') && canBeDone(combos, combo.category)
  // The book has no combo of its own, or comes first.
  const place = category.toLowerCase() === 'book' ? -1 : combos.findIndex((combo) => isOf(combo, category))
  return combos.slice(place + 1).find(isOpen)?.category
}

/** A part opens when the one before it is done, or cannot be done at all. */
export const isUnlocked = (entries: { isDone: boolean; isPossible: boolean }[], index: number) =>
  entries.slice(0, index).findLast(({ isPossible }) => isPossible)?.isDone ?? true
