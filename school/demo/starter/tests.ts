import { type TestCategoryType, TestComboType, TestQuestionType } from '../../../src/core/constants/tests'
import type { TestInfo } from '../../../src/core/models/testModel'
import type { StarterOption, StarterQuestion } from '../../../src/tablet/starter/test/types'
import { type Combo, toInfo } from '../english/tests'
import { toSoundPath } from '../english/topics'

// What children are asked who can't read yet. Frames, areas and points are those of the animations.

type Option = Partial<StarterOption>
type Question = Partial<Omit<StarterQuestion, 'options'>> & {
  /** What is heard; without it the statement. */
  says?: string
  options?: Option[]
}

const toOption = (option: Option, id: number): StarterOption => ({
  id: id + 1,
  correct: false,
  ...(option.word && { soundUri: toSoundPath(option.word) }),
  ...option,
})
const combo = (category: `${TestCategoryType}`, questions: Question[]) =>
  ({
    type: TestComboType.FreeCombo,
    category: category as TestCategoryType,
    tests: questions.map(({ says, options = [], ...question }) => {
      const heard = says ?? question.statement
      return {
        type: TestQuestionType.Recognition,
        ...(heard && { soundUri: toSoundPath(heard) }),
        ...question,
        options: options.map(toOption),
      }
    }),
  }) as unknown as Combo

const garden = '/media/starter-test/question_garden.svg'
const film = (name: string) => `/media/animated/${name}.json`
export const toPicture = (name: string) => `/media/starter-word/${name}.svg`
export const toText = (name: string) => name.replace('_', ' ')
const pond = { bgLogoUri: '/media/starter-test/scene_pond.svg', frontLogoUri: '/media/starter-test/scene_pond_front.svg' }

const toWord = (name: string): Question => ({ statement: toText(name), logoUri: toPicture(name), bgLogoUri: garden })
const words = ['duck', 'hat', 'ball'].map((name) => ({ ...toWord(name), lottieUri: film(`starter-word/${name}`) }))

/** Sentences that a word's picture shows as well. The others have one of their own, which is named after them. */
const shownByWord: Partial<Record<string, string>> = {
  'Put on your boots.': 'put_on',
  'I can jump!': 'jump',
  'I can run.': 'run',
  'I can swim!': 'swim',
  'I drink milk.': 'drink',
}
export const toSentencePicture = (sentence: string) => {
  const word = shownByWord[sentence]
  const name = sentence
    .toLowerCase()
    .replace(/[^a-z ]/g, '')
    .replaceAll(' ', '_')
  return word ? toPicture(word) : `/media/starter-sentence/${name}.svg`
}
const toSentence = (statement: string): Question => ({
  statement,
  bgLogoUri: garden,
  ...(statement === 'It is raining.' ? { lottieUri: film('starter-sentence/rain') } : { logoUri: toSentencePicture(statement) }),
})

const findInTheRoom: Question = {
  type: TestQuestionType.Part,
  says: 'Where is it? Listen and touch!',
  logoUri: '/media/starter-test/scene_room.svg',
  lottieUri: film('starter-scene/room'),
  bgLogoUri: garden,
  lineColor: '#FF7A59',
  options: [
    { word: 'ball', begin: 0, end: 59, areas: [{ x: -186, y: 114, width: 52, height: 52 }] },
    { word: 'cat', begin: 120, end: 179, areas: [{ x: 157, y: 110, width: 74, height: 65 }] },
    // Its word has to find room on the wall.
    { word: 'lamp', begin: 180, end: 239, areas: [{ x: 132, y: -38, width: 64, height: 68 }] },
  ],
}
const whoCanSwim: Question = {
  type: TestQuestionType.SingleSelection,
  statement: 'Who can swim?',
  bgLogoUri: garden,
  options: [
    { word: 'fish', logoUri: toPicture('fish'), lottieUri: film('starter-option/swim'), correct: true },
    { word: 'rabbit', logoUri: toPicture('rabbit'), lottieUri: film('starter-option/jump') },
  ],
}
const whatToPutOn: Question = {
  type: TestQuestionType.SingleInteractionSelection,
  bgSoundUri: toSoundPath('The sun is out. What can Tuki put on?'),
  statement: 'A hat!',
  lottieUri: film('starter-scene/big-hat'),
  bgLogoUri: garden,
  sourceAlign: 1,
  area: { x: 0, y: -110 },
  options: [
    { word: 'hat', logoUri: toPicture('hat_alone'), correct: true },
    { word: 'chair', logoUri: toPicture('chair_alone') },
    { word: 'egg', logoUri: toPicture('egg_alone') },
  ],
}

const mouth = { x: -57, y: -17, width: 160, height: 160 }
/** The boots are not for eating: they are never asked for. */
const hungryTuki: Question = {
  type: TestQuestionType.MultiSelection,
  says: 'Tuki is hungry!',
  lottieUri: film('starter-scene/hungry'),
  bgLogoUri: garden,
  sourceAlign: 1,
  optionScale: 0.4,
  lottieDuration: { start: { begin: 0, end: 26 }, success: { begin: 26, end: 120 }, fail: { begin: 122, end: 179 } },
  options: [
    { word: 'apple', logoUri: toPicture('apple_alone'), correct: true, area: mouth },
    { word: 'boots', logoUri: toPicture('boots_alone'), area: mouth },
    { word: 'banana', logoUri: toPicture('banana_alone'), correct: true, area: mouth },
  ],
}
/** The plate, and the air above it from which the scene's own food comes down. */
const plate = (name: string, x: number, begin: number, end: number): Option => ({
  word: name,
  logoUri: toPicture(`${name}_alone`),
  correct: true,
  begin,
  end,
  area: { x, y: -78, width: 100, height: 160 },
})
const threePlates: Question = {
  type: TestQuestionType.MultiSelection,
  optionAlign: 'vertical',
  says: 'Three plates! What goes on them?',
  lottieUri: film('starter-scene/table'),
  bgLogoUri: garden,
  sourceAlign: 1,
  optionScale: 1.7,
  lottiePlayAt: 'over',
  options: [plate('apple', -180, 0, 49), plate('banana', -50, 50, 99), plate('egg', 80, 100, 179)],
}

/** Each stays where it lives: the way leads nowhere. */
const lives = (name: string, animal: string, x: number, y: number): Option => ({
  word: name,
  lottieUri: film(`starter-pond/${animal}`),
  point: { x, y },
  away: { x, y },
})
const whoLivesThere: Question = {
  type: TestQuestionType.SceneSelection,
  says: 'Who lives in the pond?',
  ...pond,
  options: [lives('frog', 'frog', -440, 224), lives('fish', 'fish', 430, 190), lives('duck', 'duckling', -60, 260)],
}
/** Whichever duck is touched first is number one, and they line up. */
const duckling = (name: string, x: number, y: number, awayX: number): Option => ({
  word: name,
  lottieUri: film('starter-pond/duckling'),
  point: { x, y },
  away: { x: awayX, y: 130 },
})
const countDucks: Question = {
  type: TestQuestionType.SceneSelection,
  optionPlaySequence: 'random',
  optionMoveMode: 'straight',
  says: 'How many ducks? Touch and count!',
  ...pond,
  options: [duckling('one', -500, 250, -260), duckling('two', 40, 300, 0), duckling('three', 500, 220, 260)],
}

/** The first is the right one; where it stands follows from its letters, so that no place is always right. */
const toOptions = (names: string[]): Option[] => {
  const shift = names[0]!.length % names.length
  return [...names.slice(shift), ...names.slice(0, shift)].map((name) => ({
    word: toText(name),
    logoUri: toPicture(name),
    correct: name === names[0],
  }))
}
/** A word is heard, and there is one try. */
const hear = (...names: string[]): Question => ({
  says: toText(names[0]!),
  bgLogoUri: '/media/starter-test/question_pool.svg',
  options: toOptions(names),
})
/** A word is heard, and found however long it takes. */
const find = (...names: string[]): Question => ({
  type: TestQuestionType.SingleSelection,
  statement: toText(names[0]!),
  bgLogoUri: garden,
  options: toOptions(names),
})

const quiz = combo('quiz', [findInTheRoom, whoCanSwim, whatToPutOn, hungryTuki, threePlates, whoLivesThere, countDucks])
const duckWeather = {
  before: [
    combo('video', [{ videoUri: '/ryv/video/duck_weather.mp4' }]),
    combo('word', words),
    combo('speaking', ['It is raining.', 'Put on your boots.', 'I can jump!'].map(toSentence)),
    quiz,
  ],
  after: [
    combo('vocabulary', [hear('duck', 'dog', 'bird'), hear('hat', 'cat', 'boots'), hear('ball', 'bed', 'egg')]),
    combo('reading', ['Mum jumps in.', 'I can swim!'].map(toSentence)),
  ],
}

type Taught = { words: string[]; sentences: string[] }
/** What any other lesson asks follows from its words and sentences. */
const practise = ({ words, sentences }: Taught, film?: string) => {
  const toSay = sentences.map(toSentence)
  const getOthers = (name: string) => [...words, 'umbrella', 'teddy'].filter((other) => other !== name)
  return {
    before: [
      combo('video', [{ videoUri: film }]),
      combo('word', words.slice(0, 3).map(toWord)),
      combo('speaking', toSay),
      combo(
        'quiz',
        words.slice(0, 2).map((name) => find(name, getOthers(name)[0]!)),
      ),
    ],
    after: [
      combo(
        'vocabulary',
        words.slice(0, 2).map((name, index) => hear(name, ...getOthers(name).slice(1 + index, 3 + index))),
      ),
      combo('reading', toSay.slice(0, 1)),
    ],
  }
}

/** What goes with a film of a textbook. */
const filmPractice = {
  before: [],
  after: [
    combo('word', words.slice(0, 2)),
    combo('speaking', [toSentence('I can jump!')]),
    combo('quiz', [whoCanSwim, countDucks]),
  ],
}

const withoutFilm = 23502
/** `taught` is what the lesson is about. */
export const getStarterTests = (lessonId: number, isPreview: boolean, taught?: Taught): TestInfo | undefined => {
  const own = { 23501: duckWeather, 35201: filmPractice }[lessonId]
  const film = lessonId === withoutFilm ? undefined : `/ryv/video/count_${(lessonId % 3) + 1}.mp4`
  const found = own ?? (taught && practise(taught, film))
  const name = { name: String(lessonId), nameEn: '' }
  return found && toInfo(lessonId * 10 + (isPreview ? 1 : 0), name, isPreview ? found.before : found.after)
}
