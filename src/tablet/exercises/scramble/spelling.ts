import { LETTER_SEPARATE, PUNCTUATION, SCRAMBLE_SEPARATE, TestQuestionType, WORD_SEPARATE } from '@/core/constants/tests'
import type { Answer, TestQuestion } from '@/core/models/testModel'

// Statement and answer are cut into places that lie one above the other. A blank of the statement takes one piece, and
// the blanks are numbered as they are read.

/** What lies in a blank; nothing once it has been taken back. */
export type Slot = { id?: number; word?: string; index?: number }

export const isBlank = (place?: string) => place === SCRAMBLE_SEPARATE

/** Stands for a phrase while the text around it is cut. */
const phraseMark = (index: number) => String.fromCharCode(0xe000 + index)
/** Between a phrase and a word that touches it, as in "you?" where "?" is a piece of its own. */
const seam = /[^\s,.;?!](?=[\ue000-\uf8ff])|[\ue000-\uf8ff](?=[^\s,.;?!])/g
/** Somebody typed it before a full stop, or twice. It is no place. */
const strayBlank = /\s+(?=[\s,.;?!])/g

const hidePhrases = (text: string, phrases: string[]) =>
  phrases
    .reduce((hidden, phrase, index) => hidden.replaceAll(phrase, phraseMark(index)), text.trim())
    .replace(seam, '$& ')
    .replace(strayBlank, '')

/** The words of a sentence. A phrase stays whole, and a punctuation mark leaves an empty place. */
export const getSpellingSplitArray = (text = '', phrases: string[] = []) => {
  if (!text) return []
  const places = hidePhrases(text, phrases).split(WORD_SEPARATE)
  return places.map((place) => phrases.find((_, index) => place === phraseMark(index)) ?? place)
}
/** The marks that belong into the empty places. */
export const getSpellingPunctuations = (text = '', phrases: string[] = []): string[] =>
  hidePhrases(text, phrases).match(PUNCTUATION) ?? []

/** Pieces that are more or less than one word, such as "ice cream" and "?". A long one may hold a short one. */
const getPhrases = ({ scrambleWords = [], scrambleAnswer = '' }: TestQuestion) =>
  scrambleWords
    .filter((word) => WORD_SEPARATE.test(word) && scrambleAnswer.includes(word))
    .sort((one, other) => other.length - one.length)

export const getPlaces = (question: TestQuestion) => {
  const { type, statement = '', scrambleAnswer = '' } = question
  if (type === TestQuestionType.WordScramble) {
    return {
      places: statement.trim() ? statement.trim().split(WORD_SEPARATE) : [],
      answers: scrambleAnswer.split(LETTER_SEPARATE).filter(Boolean),
      marks: [],
    }
  }
  const phrases = getPhrases(question)
  return {
    places: getSpellingSplitArray(statement, phrases),
    answers: getSpellingSplitArray(scrambleAnswer, phrases),
    marks: getSpellingPunctuations(statement, phrases),
  }
}

const countFilled = (slots: Slot[]) => slots.filter(({ id }) => id !== undefined).length
export const isFull = (slots: Slot[], places: string[]) => countFilled(slots) >= places.filter(isBlank).length

export const hasPieces = (question: TestQuestion) => {
  const { length } = question.scrambleWords ?? []
  return length > 0 && length >= getPlaces(question).places.filter(isBlank).length
}

/** How many blanks come before a place, which is the number of the blank that stands there. */
export const getBlank = (places: string[], index: number) => places.slice(0, index).filter(isBlank).length

/** Every blank has to hold what the answer has there, letter for letter. */
export const spellingAllCorrect = (slots: Slot[], places: string[], answers: string[]) =>
  places.every((place, index) => (isBlank(place) ? slots[getBlank(places, index)]?.word : place) === answers[index])

/** Takes a piece back from where it lies, or puts it into the first empty blank. */
export const movePiece = (slots: Slot[], id: number, word: string) => {
  const next = [...slots]
  const placed = slots.findIndex((slot) => slot.id === id)
  const empty = slots.findIndex((slot) => slot.id === undefined)
  const index = empty < 0 ? slots.length : empty
  if (placed < 0) next[index] = { id, word, index }
  else next[placed] = {}
  return next
}

export const getSlots = (answer?: Answer) => (answer?.words ?? []) as Slot[]
