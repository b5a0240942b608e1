import { TestCategoryType, TestComboType, TestQuestionType } from '../../src/core/constants/tests'
import type { TestQuestion } from '../../src/core/models/testModel'
import type { PlacementQuestionSet } from '../../src/tablet/placement/placementModels'
import { levelTwo } from './english/learners'
import { toSoundPath } from './english/topics'
import { findEnglishLesson } from './lessons'
import { beginner, newcomersThings } from './newcomers'
import { choose, find, judge, listen, name, order, type Question, readAloud, reply, spell } from './questions'
import type { Subject } from './subjects'

// How the school finds the level of somebody new.

/** Sentences that are heard, of which one tells about the picture. */
const describe = (picture: string, ...sentences: string[]): Question => ({
  type: TestQuestionType.AudioOptions,
  logoUri: `/media/${picture}.svg`,
  options: sentences.map((sentence, id) => ({ id, name: sentence, correct: id === 0, soundUri: toSoundPath(sentence) })),
})
/** A riddle that is heard, and pictures to answer it with. */
const solve = (riddle: string, ...words: string[]): Question => ({ ...find(...words), soundUri: toSoundPath(riddle) })

/** From the first words to fine differences. Whoever has a whole set right gets the next one. */
const stages: [flag: string, ...questions: Question[]][] = [
  ['L1A', listen('dog', 'duck', 'bird'), name('bus', 'boat', 'ball'), find('apple', 'cake', 'ball')],
  [
    'L2A',
    { ...judge('Tuki is happy.', false, 'Tuki is sad.'), logoUri: '/media/starter-word/sad.svg' },
    spell('fish'),
    choose('I have two ____.', 'dogs', 'dog', 'a dog'),
  ],
  [
    'L4A',
    choose('She ____ milk every morning.', 'drinks', 'drink', 'drinking'),
    order('Can you help me with my kite?'),
    reply('What time do you get up?', 'I get up at seven.'),
  ],
  [
    'L5A',
    describe('starter-word/brush_teeth', 'He is brushing his teeth.', 'He is washing his hair.', 'He is eating an ice cream.'),
    choose('We ____ to the zoo yesterday.', 'went', 'go', 'gone'),
    readAloud('The wind was strong, and my hat flew into the lake.'),
  ],
  [
    'L7A',
    choose('If it ____ tomorrow, we will stay at home.', 'rains', 'will rain', 'rained'),
    judge('"I have lived here for ten years." This person still lives here.', true),
    spell('mountain'),
  ],
  [
    'L8A',
    choose('This bread ____ by my grandfather this morning.', 'was baked', 'has baked', 'was baking'),
    order('The old bridge was built a hundred years ago.'),
    reply('Have you ever slept in a tent?', 'Yes, I have, and it rained all night.'),
  ],
  [
    'L10A',
    choose('If I had known that you were ill, I ____ you some soup.', 'would have brought', 'will bring', 'had brought'),
    judge('"Hardly anybody came to the concert." The hall was full.', false, '"Hardly anybody" means almost nobody.'),
    readAloud('Although the road was long, nobody wanted to turn back.'),
  ],
  [
    'L12A',
    solve('You open it when it rains, and forget it when the sun comes out.', 'umbrella', 'camera', 'suitcase'),
    choose('Not until the lights went out ____ how many stars there were.', 'did we notice', 'we noticed', 'we did notice'),
    order('Never have I seen so many stars.'),
  ],
]

export const placementSets = stages.map(([flag, ...questions], index): PlacementQuestionSet => {
  const tests = questions.map((question, place): TestQuestion => ({ ...question, id: 10 * (index + 1) + place }))
  return {
    id: index + 1,
    flag,
    tests: { id: 70 + index, type: TestComboType.FreeCombo, category: TestCategoryType.Grammar, tests },
  }
})

/** The level of a child by what the family has answered: the highest textbook, else how long it has learnt. */
export const findEnglishLevel = ({ answer2 = 0, answer4 = '' }: Record<string, unknown>) => {
  const levels = String(answer4)
    .split(',')
    .map(Number)
    .map((id) => (id > 16 ? Math.min(id, 20) - 16 : id > 10 ? id - 10 : id > 6 ? 2 * (id - 6) : id))
  return Math.min(Math.max(1, Number(answer2), ...levels), 12)
}

export const placementSubject: Subject = {
  families: [
    {
      login: '13800000014',
      about: 'China: Fafa, who is new, and Lulu, who has found her level',
      account: { mobile: '8613800000014' },
      learners: [
        { id: 102_301, nickname: 'Fafa', age: 7, diamonds: 0, gender: 0, ...beginner, belongings: newcomersThings },
        {
          id: 102_302,
          nickname: 'Lulu',
          localNickname: '露露',
          age: 8,
          diamonds: 30,
          level: 2,
          courses: levelTwo,
          nextClass: findEnglishLesson(1210),
        },
      ],
    },
    {
      login: '2025550114',
      about: 'USA: Tess, who is new',
      account: { mobile: '12025550114' },
      learners: [
        {
          id: 102_303,
          nickname: 'Tess',
          countryId: 1,
          areaCode: 1,
          age: 9,
          diamonds: 0,
          gender: 0,
          ...beginner,
          belongings: newcomersThings,
        },
      ],
    },
  ],
}
