import { CourseId, CourseSeriesId } from '../../../src/core/constants/courses'
import { LessonStatus } from '../../../src/core/constants/lessons'
import { AppId, BusinessType } from '../../../src/core/constants/subjectIds'
import type { LessonSummary } from '../../../src/core/models/courseModel'
import type { LessonInfo } from '../../../src/core/models/lessonModel'
import { course, learn, own, review } from '../courseBuilder'
import { toSoundPath } from '../english/topics'
import { findEnglishLesson } from '../lessons'
import { listBooks } from '../library'
import { looksLike } from '../people'
import type { Subject } from '../subjects'
import { getStarterTests, toPicture, toSentencePicture, toText } from './tests'

// The starter course, for children who can't read yet.

/** What its words mean. Each has a picture and a recording. */
const meanings = {
  apple: '苹果',
  ball: '球',
  banana: '香蕉',
  bird: '小鸟',
  boots: '靴子',
  bread: '面包',
  bus: '公共汽车',
  cat: '猫',
  dog: '狗',
  drink: '喝',
  duck: '鸭子',
  eat: '吃',
  egg: '鸡蛋',
  flower: '花',
  happy: '开心',
  hat: '帽子',
  hug: '抱一抱',
  ice_cream: '冰淇淋',
  jump: '跳',
  kick: '踢',
  milk: '牛奶',
  rabbit: '兔子',
  rain: '雨',
  run: '跑',
  sad: '难过',
  sing: '唱歌',
  sleep: '睡觉',
  sun: '太阳',
  surprised: '惊讶',
  swim: '游泳',
  teddy: '玩具熊',
  tree: '树',
  umbrella: '雨伞',
  wave: '挥手',
}
type Word = keyof typeof meanings

type Taught = {
  /** What the lesson is for. */
  aim: [english: string, chinese: string]
  story?: [english: string, chinese: string]
  words: Word[]
  sentences: string[]
  facts?: Partial<LessonSummary>
}

/** The picture book of the first lesson, from the library. */
const { id: bookId, name: bookName, logoUri: logo } = listBooks('L1', 0).find(({ name }) => name === 'Jump, Pip!')!
export const jumpPip = { id: bookId, name: bookName, logo }

/** The lessons of the second level, which is taught in full. */
const rainAndSun: Record<string, Taught> = {
  'Duck Weather': {
    aim: ['Say "ball", "duck" and "hat", and that it rains.', '学说 ball、duck、hat，还会说“下雨了”。'],
    story: [
      'It rains, and nobody wants to go out. Only the duck is happy. Tuki puts on his boots and finds out why.',
      '下雨了，谁也不想出门，只有鸭子很开心。Tuki 穿上雨靴，去看看这是为什么。',
    ],
    words: ['ball', 'duck', 'hat', 'rain'],
    sentences: ['It is raining.', 'Put on your boots.', 'I can jump!'],
    facts: { logoAI: { name: 'Duck Weather', uri: toPicture('rain') }, books: [jumpPip] },
  },
  'A Hat for Tuki': {
    aim: ['Say what you put on when the sun shines.', '出太阳了，说说要戴什么、穿什么。'],
    story: [
      'The sun is out, and Tuki needs a hat. This one is too big, that one is too small. Whose hat is just right?',
      '太阳出来了，Tuki 要找一顶帽子。这顶太大，那顶太小，谁的帽子正合适呢？',
    ],
    words: ['sun', 'hat', 'boots'],
    sentences: ['The sun is out.', 'I like my hat.'],
    facts: { logoAI: { name: 'Whose Hat?', uri: toSentencePicture('I like my hat.') } },
  },
  'Splash!': {
    aim: ['Jump, run and swim when you hear it.', '听到 jump、run、swim，就动起来。'],
    words: ['jump', 'run', 'swim', 'kick'],
    sentences: ['I can run.', 'I can swim!'],
    facts: { logoAI: { name: 'One, Two, Three, Jump!', uri: toPicture('swim') } },
  },
  'Under One Umbrella': {
    aim: ['Everything from this unit, in one game.', '玩一个游戏，复习本单元。'],
    words: ['umbrella', 'duck', 'hat', 'jump'],
    sentences: ['It is raining.', 'I like my hat.'],
    facts: { ...review, logoAI: { name: 'Who Is Under It?', uri: toPicture('rain') } },
  },
}
const goodMorning: Record<string, Taught> = {
  'Tuki Is Hungry': {
    aim: ['Ask for an apple, a banana and an egg.', '学会要苹果、香蕉和鸡蛋。'],
    words: ['apple', 'banana', 'egg'],
    sentences: ['An apple, please.', 'Thank you!'],
    facts: { logoAI: { name: 'What Is for Breakfast?', uri: toSentencePicture('An apple, please.') } },
  },
  'One, Two, Three Plates': {
    aim: ['Count to three at the table.', '在餐桌旁数到三。'],
    words: ['bread', 'egg', 'milk'],
    sentences: ['One, two, three!'],
    facts: { logoAI: { name: 'Count with Tuki', uri: toSentencePicture('One, two, three!') } },
  },
  'Milk Moustache': {
    aim: ['Say what you eat and what you drink.', '说说吃什么、喝什么。'],
    words: ['eat', 'ice_cream', 'milk', 'drink'],
    sentences: ['I drink milk.'],
    facts: { logoUri: toPicture('drink'), logoAI: { name: 'Who Drank It?', uri: toPicture('drink') } },
  },
  'The Big Picnic': {
    aim: ['Everything from this unit, in one picnic.', '去野餐，复习本单元。'],
    words: ['apple', 'bread', 'milk', 'egg'],
    sentences: ['An apple, please.', 'I drink milk.'],
    facts: { ...review, logoAI: { name: 'Pack the Basket', uri: toPicture('eat') } },
  },
}

/** What the other levels begin with. */
const helloTuki: Record<string, Taught> = {
  'Wave to Tuki': {
    aim: ['Say hello and goodbye.', '学会打招呼和说再见。'],
    words: ['wave', 'sad', 'happy'],
    sentences: ['Hello, Tuki!'],
    facts: { logoAI: { name: 'Who Says Hello?', uri: toSentencePicture('Hello, Tuki!') } },
  },
  'Woof and Miaow': {
    aim: ['Call a dog and a cat.', '叫一叫小狗和小猫。'],
    words: ['dog', 'cat'],
    sentences: ['This is my dog.'],
    facts: { logoAI: { name: 'Who Says Woof?', uri: toSentencePicture('This is my dog.') } },
  },
  'Good Night, Teddy': {
    aim: ['Say good night.', '学会说晚安。'],
    words: ['sleep', 'teddy', 'hug'],
    sentences: ['Good night, Teddy!'],
    facts: { logoAI: { name: 'Teddy Can’t Sleep', uri: toSentencePicture('Good night, Teddy!') } },
  },
}
const inTheGarden: Record<string, Taught> = {
  'Who Is in the Tree?': {
    aim: ['Say who lives in the garden.', '说说花园里住着谁。'],
    words: ['tree', 'bird', 'rabbit'],
    sentences: ['A bird is in the tree.'],
    facts: { logoAI: { name: 'Who Is Singing?', uri: toSentencePicture('A bird is in the tree.') } },
  },
  'A Flower for Mum': {
    aim: ['Give something to somebody.', '学会送人礼物。'],
    words: ['flower', 'surprised'],
    sentences: ['A flower for you!'],
    facts: { logoAI: { name: 'Which One Is for Mum?', uri: toSentencePicture('A flower for you!') } },
  },
}
const offWeGo: Record<string, Taught> = {
  'The Singing Bus': {
    aim: ['Sing on the way.', '一路唱着歌。'],
    words: ['bus', 'sing'],
    sentences: ['The bus can sing.'],
    facts: { logoAI: { name: 'Beep, Beep, La La La!', uri: toSentencePicture('The bus can sing.') } },
  },
}

const units: Record<string, Record<string, Taught>[]> = {}
const level = (
  number: 1 | 2 | 3 | 4,
  id: CourseId,
  [description, descriptionEn]: [string, string],
  taught: Record<string, Record<string, Taught>>,
  published = true,
) => {
  units[id] = Object.values(taught)
  let count = 0
  const toLesson = ([nameEn, { aim, words, facts }]: [string, Taught]) => {
    count += 1
    const [description, descriptionCN] = aim
    return { name: String(count), nameEn, description, descriptionCN, logoUri: toPicture(words[0]!), ...facts }
  }
  return course(
    BusinessType.English,
    100 * id + 1,
    {
      id,
      seriesId: CourseSeriesId.Enlighten,
      level: number,
      name: `启蒙 L${number}`,
      nameEn: `Starter L${number}`,
      abbreviation: `S${number}`,
      description,
      descriptionEn,
      published,
      logoUri: `/media/level-card/starter_${number % 2 || 2}.svg`,
    },
    Object.fromEntries(Object.entries(taught).map(([name, lessons]) => [name, Object.entries(lessons).map(toLesson)])),
  )
}

const starterL2 = level(2, CourseId.StarterLevel2, ['下雨天、大晴天和早餐', 'Rain, sun and breakfast'], {
  'Rain and Sun': rainAndSun,
  'Good Morning, Tummy': goodMorning,
})
const starterL1 = level(1, CourseId.StarterLevel1, ['打招呼，说晚安', 'Hello and good night'], { 'Hello, Tuki': helloTuki })
/** Films with practice, as a textbook. */
const films = course(
  '',
  35201,
  { id: CourseId.EnlightenSong, seriesId: CourseSeriesId.Vocation, level: 1, name: '启蒙儿歌', nameEn: 'Starter Songs' },
  {
    'Sing and Play': [
      { name: 'Quack, Quack, Croak!', logoUri: '/ryv/songs/five_ducks.jpg', bonusScene: ['/ryv/songs/five_ducks.mp4'] },
      { name: 'All of Us', logoUri: '/ryv/songs/up_and_down.jpg', bonusScene: ['/ryv/songs/up_and_down.mp4'], ...review },
    ],
  },
)
const courses = [
  films,
  starterL1,
  starterL2,
  level(3, CourseId.StarterLevel3, ['花园里的朋友', 'Friends in the garden'], { 'In the Garden': inTheGarden }),
  level(4, CourseId.StarterLevel4, ['出发去旅行', 'Off we go'], { 'On the Road': offWeGo }, false),
]

/** Lessons are numbered through their course. */
const findTaught = (lessonId: number) =>
  units[Math.floor(lessonId / 100)]?.flatMap((unit) => Object.values(unit))[(lessonId % 100) - 1]

const teach = ({ id }: LessonSummary): Partial<LessonInfo> => {
  const found = findTaught(id)
  if (!found) return {}
  const { story, words, sentences } = found
  return {
    story: story?.[1],
    storyEn: story?.[0],
    sentence: sentences.join('\n'),
    vocabulary: words.map((word, index) => {
      const name = toText(word)
      return { id: index, name, logoUri: toPicture(word), soundUri: toSoundPath(name), keynote: meanings[word] }
    }),
  }
}

const { Done, Skipped, Reset, Booked } = LessonStatus
const online = { roomId: 820_001, roomTypeId: 2 }
const scored = (progress: number, scores: object) => ({ progress, ...scores })

const startsEnglish = { level: 1, userApps: { [AppId.English]: { level: 1, vip: 1 } } }

/** The class that comes next. */
const inClass = findEnglishLesson(1102)
const { id, name, nameEn, seriesId } = starterL2
const underOneUmbrella = {
  ...inClass,
  course: { ...inClass.course, id, name, nameEn, seriesId },
  id: 23504,
  chapterIndex: 0,
  chapterName: 'Rain and Sun',
  name: '4',
  nameEn: 'Under One Umbrella',
  logoUri: toPicture('umbrella'),
}

/** A child of five in the middle of the second level. */
const levels = [
  own(starterL1, [learn(21401, Done, online), learn(21402, Done, online), learn(21403, Done, online)]),
  own(
    starterL2,
    [
      learn(23501, Done, online),
      learn(23502, Skipped, {
        preTestProgress: 100,
        preTestSummary: scored(100, { video: 100, word: 100, speaking: 67, overall: 89 }),
        testProgress: 100,
        testSummary: scored(100, { vocabulary: 67, reading: 34, overall: 51 }),
      }),
      learn(23503, Reset, online),
      learn(23504, Booked),
    ],
    true,
  ),
  own(films, []),
]

export const starterSubject: Subject = {
  courses,
  teach,
  test: (lessonId, isPreview) => getStarterTests(lessonId, isPreview, findTaught(lessonId)),
  families: [
    {
      login: '13800000011',
      about: 'China: Doudou, who learns with the starter course, and Tangtang, who has not begun',
      account: { mobile: '8613800000011' },
      learners: [
        {
          id: 102_001,
          nickname: 'Doudou',
          localNickname: '豆豆',
          age: 5,
          diamonds: 40,
          ...looksLike('girl'),
          ...startsEnglish,
          courses: levels,
          nextClass: underOneUmbrella,
          belongings: () => ({ coins: 30 }),
        },
        { id: 102_002, nickname: 'Tangtang', localNickname: '糖糖', age: 5, diamonds: 0, ...looksLike('boy'), ...startsEnglish },
      ],
    },
  ],
}
