import { TestQuestionType } from '../../src/core/constants/tests'
import type { TestQuestion } from '../../src/core/models/testModel'
import { toSoundPath } from './english/topics'

// One line for each question of the demo's tests. The first choice is the right one; the app mixes them.

export type Question = Omit<TestQuestion, 'id'>

const toPicture = (word: string) => `/media/word/${word}.svg`
const toOptions = (names: string[], describe: (name: string) => object = () => ({})) =>
  names.map((name, id) => ({ id, name, correct: id === 0, ...describe(name) }))

export const choose = (statement: string, ...choices: string[]): Question => ({
  type: TestQuestionType.TextOptions,
  statement,
  options: toOptions(choices),
})
/** A word is heard, and found among pictures. */
export const find = (...words: string[]): Question => ({
  type: TestQuestionType.PictureOptions,
  soundUri: toSoundPath(words[0]!),
  enableOptionText: false,
  options: toOptions(words, (word) => ({ logoUri: toPicture(word), soundUri: toSoundPath(word) })),
})
/** A picture has a name that can be read. */
export const name = (...words: string[]): Question => ({
  type: TestQuestionType.TextOptions,
  logoUri: toPicture(words[0]!),
  statement: 'What can you see?',
  options: toOptions(words, (word) => ({ soundUri: toSoundPath(word) })),
})
/** A picture has a name that can be heard. */
export const listen = (...words: string[]): Question => ({
  type: TestQuestionType.AudioOptions,
  logoUri: toPicture(words[0]!),
  options: toOptions(words, (word) => ({ soundUri: toSoundPath(word) })),
})
export const judge = (statement: string, correct: boolean, explanation?: string): Question => ({
  type: TestQuestionType.TrueFalse,
  trueFalseDisplay: 'True/False',
  statement,
  correct,
  explanation,
})

/** Every third place comes first, so that no piece lies where it belongs. */
const mix = (pieces: string[]) => [0, 1, 2].flatMap((start) => pieces.filter((_, index) => index % 3 === 2 - start))

/** A sentence to put together. */
export const order = (sentence: string): Question => ({
  type: TestQuestionType.SentenceScramble,
  statement: sentence.replace(/[\w']+/g, '__'),
  scrambleWords: mix(sentence.match(/[\w']+/g)!),
  scrambleAnswer: sentence,
})
/** A word that has lost all letters but the first ones. */
export const spell = (word: string): Question => {
  const start = word.slice(0, Math.ceil(word.length / 3))
  const letters = [...word.slice(start.length)]
  return {
    type: TestQuestionType.WordScramble,
    logoUri: toPicture(word),
    soundUri: toSoundPath(word),
    statement: [start, ...letters.map(() => '__')].join(' '),
    scrambleWords: mix(letters),
    scrambleAnswer: [start, ...letters].map((piece) => `{${piece}}`).join(''),
  }
}

export const readAloud = (sentence: string, logoUri?: string): Question => ({
  type: TestQuestionType.Recognition,
  statement: sentence,
  logoUri,
  soundUri: toSoundPath(sentence),
})
export const reply = (question: string, answer: string): Question => ({
  type: TestQuestionType.Dialogue,
  dialogues: [{ id: 1, statement: question, soundUri: toSoundPath(question), answer, answerSoundUri: toSoundPath(answer) }],
})
