import { difference, union } from 'es-toolkit'
import {
  STORAGE_VOCABULARY_CHAPTER_LESSON,
  STORAGE_VOCABULARY_CHAPTER_WORD,
  STORAGE_VOCABULARY_KEY_WORD_GUIDE,
  storage,
} from '@/core/storage'

// The words of a lesson are hidden until a learner touches them, or asks for all. The device remembers both for the whole
// unit, and tells once that there is a way to see all.

type Lesson = { id: number; chapterId?: number; wordIds: number[]; isFinished: boolean }
export type KeyWords = {
  lesson: Lesson
  /** The words of the unit that were touched. */
  opened: number[]
  /** The lessons of the unit that show all their words. */
  revealed: number[]
  showsAll: boolean
  isHintDue: boolean
  /** Touches since the page came; many where a word was open already. */
  touches: number
}

const load = <T>(key: string, id?: string) => storage.load<T>(key, id).catch(() => undefined)
const loadList = async (key: string, chapterId?: number) =>
  chapterId ? ((await load<number[]>(key, String(chapterId))) ?? []) : []

/** A lesson whose words are all open shows them all, and is remembered for it. */
const settle = (words: KeyWords): KeyWords => {
  const { lesson, opened, revealed } = words
  const showsAll = words.showsAll || (lesson.wordIds.length > 0 && !difference(lesson.wordIds, opened).length)
  return { ...words, showsAll, revealed: showsAll ? union(revealed, [lesson.id]) : difference(revealed, [lesson.id]) }
}

export const readKeyWords = async (lesson: Lesson): Promise<KeyWords> => {
  const [isHintKnown, opened, revealed] = await Promise.all([
    load(STORAGE_VOCABULARY_KEY_WORD_GUIDE),
    loadList(STORAGE_VOCABULARY_CHAPTER_WORD, lesson.chapterId),
    loadList(STORAGE_VOCABULARY_CHAPTER_LESSON, lesson.chapterId),
  ])
  const words = {
    lesson,
    opened,
    revealed,
    showsAll: lesson.isFinished || revealed.includes(lesson.id),
    isHintDue: !isHintKnown,
    touches: opened.some((id) => lesson.wordIds.includes(id)) ? 10 : 0,
  }
  const settled = settle(words)
  saveKeyWords(words, settled)
  return settled
}

/** Whoever is new is shown where to begin, and after the first word that there is a way to see all. */
export const getHints = ({ lesson, opened, showsAll, isHintDue, touches }: KeyWords) => {
  const isLearning = isHintDue && !showsAll && !lesson.isFinished
  return {
    breathes: isLearning && !opened.some((id) => lesson.wordIds.includes(id)),
    pointsAtSwitch: isLearning && touches === 1,
  }
}

export const touchWord = (words: KeyWords, wordId: number): KeyWords => {
  const touches = words.touches + 1
  const isHintDue = words.isHintDue && (words.lesson.isFinished || touches !== 2)
  return settle({ ...words, touches, isHintDue, opened: union(words.opened, [wordId]) })
}

/** Hiding them closes only this lesson's words again. */
export const showAll = (words: KeyWords, showsAll: boolean): KeyWords => {
  const { breathes, pointsAtSwitch } = getHints(words)
  const opened = showsAll ? words.opened : difference(words.opened, words.lesson.wordIds)
  return settle({ ...words, showsAll, opened, isHintDue: words.isHintDue && !breathes && !pointsAtSwitch })
}

/** Keeps on the device what has changed. */
export const saveKeyWords = (before: KeyWords, after: KeyWords) => {
  const { chapterId } = after.lesson
  const saveList = (key: string, last: number[], list: number[]) => {
    if (chapterId && last.join() !== list.join()) storage.save({ key, id: String(chapterId), data: list, expires: null })
  }
  saveList(STORAGE_VOCABULARY_CHAPTER_WORD, before.opened, after.opened)
  saveList(STORAGE_VOCABULARY_CHAPTER_LESSON, before.revealed, after.revealed)
  if (before.isHintDue && !after.isHintDue) storage.note(STORAGE_VOCABULARY_KEY_WORD_GUIDE)
}
