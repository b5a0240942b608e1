import { type TestCategoryType, TestComboType, TestQuestionType } from '../../src/core/constants/tests'
import type { TestInfo } from '../../src/core/models/testModel'
import type { StarterOption, StarterQuestion } from '../../src/tablet/starter/test/types'
import { type Combo, toInfo } from './tests'
import { toSoundPath } from './topics'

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
const picture = (name: string) => `/media/starter-word/${name}.svg`
const pond = { bgLogoUri: '/media/starter-test/scene_pond.svg', frontLogoUri: '/media/starter-test/scene_pond_front.svg' }

const word = (name: string, bgColor: string) => ({
  statement: name,
  lottieUri: film(`starter-word/${name}`),
  logoUri: picture(name),
  bgColor,
})
const words = [word('duck', '#FFF0C7'), word('hat', '#D8F1FD'), word('ball', '#FFF0C7')]
const sentences = [
  { statement: 'It is raining.', lottieUri: film('starter-sentence/rain') },
  { statement: 'Put on your boots.', logoUri: picture('put_on') },
  { statement: 'I can jump!', logoUri: picture('jump') },
].map((sentence) => ({ ...sentence, bgLogoUri: garden }))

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
    { word: 'bed', begin: 300, end: 359, areas: [{ x: -229, y: -3, width: 220, height: 105 }] },
  ],
}
const whoCanSwim: Question = {
  type: TestQuestionType.SingleSelection,
  statement: 'Who can swim?',
  bgLogoUri: garden,
  options: [
    { word: 'fish', logoUri: picture('fish'), lottieUri: film('starter-option/swim'), correct: true },
    { word: 'rabbit', logoUri: picture('rabbit'), lottieUri: film('starter-option/jump') },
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
    { word: 'hat', logoUri: picture('hat_alone'), correct: true },
    { word: 'chair', logoUri: picture('chair_alone') },
    { word: 'egg', logoUri: picture('egg_alone') },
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
    { word: 'apple', logoUri: picture('apple_alone'), correct: true, area: mouth },
    { word: 'boots', logoUri: picture('boots_alone'), area: mouth },
    { word: 'banana', logoUri: picture('banana_alone'), correct: true, area: mouth },
  ],
}
const plate = (name: string, x: number, begin: number, end: number): Option => ({
  word: name,
  logoUri: picture(`${name}_alone`),
  correct: true,
  begin,
  end,
  area: { x, y: 0, width: 100, height: 100 },
})
const threePlates: Question = {
  type: TestQuestionType.MultiSelection,
  optionAlign: 'vertical',
  says: 'Three plates! What goes on them?',
  lottieUri: film('starter-scene/table'),
  bgLogoUri: garden,
  sourceAlign: 1,
  optionScale: 1,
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

/** A word is heard, and there is one try. */
const hear = (...[right, ...others]: string[]): Question => ({
  says: right,
  bgLogoUri: '/media/starter-test/question_pool.svg',
  options: [
    { word: right, logoUri: picture(right!), correct: true },
    ...others.map((name) => ({ word: name, logoUri: picture(name) })),
  ],
})

const quiz = combo('quiz', [findInTheRoom, whoCanSwim, whatToPutOn, hungryTuki, threePlates, whoLivesThere, countDucks])
const duckWeather = {
  before: [
    combo('video', [{ videoUri: '/ryv/video/duck_weather.mp4' }]),
    combo('word', words),
    combo('speaking', sentences),
    quiz,
  ],
  after: [
    combo('vocabulary', [hear('duck', 'dog', 'bird'), hear('hat', 'cat', 'boots'), hear('ball', 'bed', 'egg')]),
    combo('reading', [
      { statement: 'Mum jumps in.', logoUri: picture('duck') },
      { statement: 'I can swim!', logoUri: picture('swim') },
    ]),
  ],
}

/** Its film has not been made yet. */
const aHatForTuki = {
  before: [
    combo('video', [{}]),
    combo('word', [word('hat', '#D8F1FD')]),
    combo('speaking', [{ statement: 'I like my hat.', logoUri: picture('hat') }]),
  ],
  after: [
    combo('vocabulary', [hear('sun', 'rain', 'hat'), hear('boots', 'umbrella', 'hat')]),
    combo('reading', [{ statement: 'The sun is out.', logoUri: picture('sun') }]),
  ],
}

/** What goes with a film of a textbook. */
const filmPractice = {
  before: [],
  after: [combo('word', words.slice(0, 2)), combo('speaking', sentences.slice(2)), combo('quiz', [whoCanSwim, countDucks])],
}

const tests: Record<number, { before: Combo[]; after: Combo[] } | undefined> = {
  23501: duckWeather,
  23502: aHatForTuki,
  35201: filmPractice,
}

export const getStarterTests = (lessonId: number, isPreview: boolean): TestInfo | undefined => {
  const found = tests[lessonId]
  const name = { name: String(lessonId), nameEn: '' }
  return found && toInfo(lessonId * 10 + (isPreview ? 1 : 0), name, isPreview ? found.before : found.after)
}
