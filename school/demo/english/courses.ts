import { CourseId, CourseSeriesId } from '../../../src/core/constants/courses'
import { BusinessType } from '../../../src/core/constants/subjectIds'
import type { Course, LessonSummary } from '../../../src/core/models/courseModel'
import type { ActivityCourse } from '../../../src/tablet/english/activityCourse/activityModel'
import { day } from '../../core/clock'
import { lesson as announce, course, review, unpublished } from '../courseBuilder'
import type { TopicContent } from './topicContent'
import { type Topic, topics } from './topics'

// English from the first words on: the levels of the major course, phonics, and the courses of a season.

/** What a lesson teaches stands on it, whatever its name and its picture are. */
const lesson = (topic: Topic, name: string, aim: string, aimCN: string, facts: Partial<LessonSummary> = {}) => {
  const { picture = `lesson/${topic}` }: TopicContent = topics[topic]
  return { ...announce('', name, aim, aimCN, { logoUri: `/media/${picture}.svg`, ...facts }), topic }
}
const teach = (topic: Topic, name: string, facts: Partial<LessonSummary> = {}) => lesson(topic, name, ...topics[topic].aim, facts)
const repeat = (topic: Topic, unit: number) =>
  lesson(topic, `Unit ${unit} Review`, 'Everything from this unit, in one story.', '用一个故事复习本单元的内容。', review)

type Units = Parameters<typeof course>[3]

/** What each level is about, as its card tells. */
const abouts: Record<number, [description: string, descriptionEn: string]> = {
  [-1]: ['认识字母，说出第一批单词', 'Letters and first words'],
  1: ['打招呼，说颜色', 'Hello, colours and family'],
  2: ['从早到晚的一天', 'A day from morning to night'],
  3: ['街道和四季', 'My street, all year round'],
  4: ['每天的生活，远近的世界', 'Everyday life, near and far'],
  5: ['从前的故事，周末的计划', 'Long ago and next weekend'],
  6: ['认识同一个世界', 'One world for all of us'],
  7: ['那时和现在', 'Then and now'],
  8: ['看新闻，说看法', 'The news and what we think'],
  9: ['工作与爱好', 'Work, play and taking part'],
  10: ['我们相信什么', 'What we believe'],
  11: ['语言的力量', 'The power of words'],
  12: ['伟大的想法，明天的世界', 'Great ideas for tomorrow'],
}

/** Lesson ids begin with the level, so that they rise through the levels. */
const base = (level: number, units: Units, facts: Partial<Course> = {}) => {
  const name = level < 0 ? 'Starter' : `L${level}`
  const [description, descriptionEn] = abouts[level]!
  return course(
    BusinessType.English,
    level < 0 ? 1001 : 1001 + 100 * level,
    {
      id: level < 0 ? CourseId.Starter : level,
      seriesId: CourseSeriesId.Base,
      level,
      name: `英语 ${name}`,
      nameEn: `English ${name}`,
      description,
      descriptionEn,
      logoUri: `/media/level-card/base_${level < 0 ? 'starter' : level}.svg`,
      // Grown-ups see it across a page.
      appLogoUri: '/media/adult-course/report_ground.svg',
      ...facts,
    },
    units,
  )
}

const starter = base(-1, {
  'First Words': [
    teach('hello', 'Hello, Tuki', { trial: true }),
    teach('animals', 'Woof and Miaow'),
    teach('songs', 'Clap Your Hands'),
    repeat('hello', 1),
  ],
  'My Toys': [teach('red_kite', 'Red and Blue'), teach('sharing_cake', 'One, Two, Three'), repeat('red_kite', 2)],
})

export const baseL1 = base(1, {
  Hello: [
    teach('alphabet', 'The ABC Song', { trial: true }),
    lesson('hello', 'Hello, Friends', 'Say hello and say your name.', '学会打招呼，说出自己的名字。'),
    lesson('my_family', 'Mum, Dad and Me', 'Name the people at home.', '说出家里有谁。'),
    teach('at_school', 'My Bag'),
    repeat('hello', 1),
  ],
  Colours: [
    teach('fruit', 'Red Apple, Green Pear'),
    lesson('red_kite', 'My Red Kite', 'Say what colour your toys are.', '说说玩具是什么颜色的。'),
    teach('yellow_duck', 'The Yellow Duck'),
    repeat('red_kite', 2),
  ],
})

/** Seven short units: more than the tabs show at a time. */
export const baseL2 = base(2, {
  'Good Morning': [teach('hello', 'Wake Up, Sun', { trial: true }), teach('busy_week', 'What Day Is It?'), repeat('hello', 1)],
  'My Room': [teach('my_family', 'Who Is at Home?'), teach('songs', 'A Piano for Leo'), repeat('my_family', 2)],
  'Pets and Birds': [teach('animals', 'My Cat Can Jump'), teach('flying_fish', 'Two Small Fish'), repeat('animals', 3)],
  'In My Bag': [teach('at_school', 'Is This Your Pencil?'), teach('good_story', 'My First Book'), repeat('at_school', 4)],
  'Yum, Yum': [teach('market', 'An Apple, Please'), teach('sharing_cake', 'Cake for Everyone'), repeat('market', 5)],
  'Sun and Rain': [teach('rainy_day', 'Where Is My Umbrella?'), teach('red_kite', 'Up, Up, Up'), repeat('rainy_day', 6)],
  'Good Night': [teach('space', 'Ten Little Stars'), teach('letter_home', 'Sleep Well, Grandma'), repeat('space', 7)],
})

const baseL3 = base(3, {
  'My Street': [teach('market', 'The Corner Shop', { trial: true }), teach('at_school', 'Time for School'), repeat('market', 1)],
  'All Year Round': [teach('rainy_day', 'Four Seasons'), teach('weekend', 'Summer Camp'), repeat('rainy_day', 2)],
})

export const baseL4 = base(4, {
  'Every Day': [
    lesson('hello', 'Good Morning', 'Greet your friends and say how you feel today.', '学会问候朋友，说说今天的心情。', {
      trial: true,
    }),
    teach('at_school', 'At School'),
    teach('my_family', 'My Family'),
    teach('animals', 'Animals at Home'),
    lesson('market', 'Saturday Market', 'Ask for what you want, and say how many.', '学会说出想买什么、买几个。'),
    lesson('songs', 'Songs We Sing', 'Sing three songs and clap the long vowels.', '唱三首歌，听到长元音就拍手。'),
    lesson('busy_week', 'My Busy Week', 'Name the days and say what you do on each of them.', '说出一周七天，以及每天做的事。'),
    lesson('rainy_day', 'A Rainy Day', 'Say what the weather is like and what you wear.', '描述天气，说说要穿什么。'),
    teach('free_weekend', 'A Free Weekend'),
    repeat('busy_week', 1),
    lesson('letter_home', 'A Letter Home', 'Write a short letter.', '写一封短信。', unpublished),
  ],
  'Near and Far': [
    lesson('space', 'Eight Planets', 'Say what is in the sky, and how many.', '说说天上有什么，有多少。'),
    lesson(
      'red_kite',
      '春天来了',
      'Say what flies in the spring sky, and in which colours.',
      '说说春天的天空里飞着什么，是什么颜色。',
      { nameEn: 'Spring Is Here' },
    ),
    lesson('flying_fish', 'By the Sea', 'Say what swims, what flies and what does both.', '说说谁会游、谁会飞，谁两样都会。'),
    lesson('good_story', 'Once upon a Time', 'Retell a story in the right order.', '按顺序复述一个故事。'),
    teach('farm', 'On the Farm'),
    lesson('market', 'At the Station', 'Buy a ticket.', '学会买票。', unpublished),
    lesson('letter_home', 'A Letter Home', 'Write to your family about a trip.', '给家人写信，讲讲旅行。'),
    lesson('sharing_cake', 'A Birthday Party', 'Invite your friends and thank them.', '邀请朋友，并表示感谢。'),
    teach('new_friends', 'New Friends'),
    lesson('weekend', 'Camping', 'Say what you need for a night outside.', '说说露营需要带什么。'),
    repeat('space', 2),
  ],
})

/** Twelve lessons: the level test is offered after eight. */
export const baseL5 = base(5, {
  'Long Ago': [
    teach('when_i_was_little', 'When I Was Little', { trial: true }),
    teach('first_rocket', 'The First Man in Space'),
    teach('dear_grandpa', 'Dear Grandpa'),
    teach('old_song', 'An Old Song'),
    teach('who_is_faster', 'Who Is Faster?'),
    teach('old_photos', 'My Old Photos'),
    repeat('when_i_was_little', 1),
  ],
  'Next Weekend': [
    teach('next_camping', "Let's Go Camping"),
    teach('will_it_rain', 'Will It Rain?'),
    teach('cheaper_please', 'Cheaper, Please'),
    teach('big_party', 'A Big Party'),
    repeat('will_it_rain', 2),
  ],
})

/** The levels above are only outlined, with what this one teaches: nobody new begins there. */
export const highestLevel = baseL5.level

const baseL6 = base(6, {
  'One World': [
    teach('first_rocket', 'Our Blue Planet', { trial: true }),
    teach('dear_grandpa', 'Pen Friends'),
    teach('next_camping', 'Over the Mountains'),
    teach('old_song', 'Songs from Everywhere'),
    repeat('first_rocket', 1),
  ],
})

/** The higher levels, which no demo learner has reached, are told in short. */
const higher = (level: number, [first, second]: [string, string], facts?: Partial<Course>) =>
  base(
    level,
    {
      [first]: [
        teach('when_i_was_little', 'A Strange Story', { trial: true }),
        teach('big_party', 'Too Much to Do'),
        repeat('when_i_was_little', 1),
      ],
      [second]: [teach('first_rocket', 'Far Away'), teach('old_photos', 'The Art of Colour'), repeat('first_rocket', 2)],
    },
    facts,
  )

export const baseL12 = base(12, {
  'Great Ideas': [
    teach('first_rocket', 'To the Moon and Back', { trial: true }),
    teach('next_camping', 'A School without Walls'),
    repeat('first_rocket', 1),
  ],
  'People and Stories': [
    teach('when_i_was_little', 'A Hero of Our Time'),
    teach('dear_grandpa', 'Letters That Changed the World'),
    repeat('when_i_was_little', 2),
  ],
  Tomorrow: [teach('will_it_rain', 'Saving the Sea'), teach('old_photos', 'Goodbye and Hello'), repeat('will_it_rain', 3)],
})

const newStarter = (level: 1 | 2, units: Units) =>
  course(
    BusinessType.English,
    801 + 50 * (level - 1),
    {
      id: level === 1 ? CourseId.StarterNewLevel1 : CourseId.StarterNewLevel2,
      seriesId: CourseSeriesId.Starter,
      level,
      name: `启蒙 L${level}`,
      nameEn: `Starter L${level}`,
      description: level === 1 ? '和 Tuki 一起开口说' : '边玩边说英语',
      descriptionEn: level === 1 ? 'First words with Tuki' : 'Playing in English',
      logoUri: `/media/level-card/starter_${level}.svg`,
    },
    units,
  )
export const starterL1 = newStarter(1, {
  'Tuki and Me': [teach('hello', 'Who Is Tuki?', { trial: true }), teach('songs', 'Sing with Tuki'), repeat('hello', 1)],
  'Small and Big': [teach('animals', 'Small Cat, Big Dog'), teach('red_kite', 'A Big Red Kite'), repeat('animals', 2)],
})
const starterL2 = newStarter(2, {
  "Let's Play": [
    teach('weekend', 'Catch the Ball', { trial: true }),
    teach('sharing_cake', 'Happy Birthday'),
    repeat('weekend', 1),
  ],
})

const sounds: Record<number, [description: string, descriptionEn: string]> = {
  1: ['短元音', 'Short vowels'],
  2: ['长元音和双辅音', 'Long vowels and digraphs'],
  3: ['三个辅音在一起', 'Three sounds together'],
  4: ['不发音的字母', 'Letters that say nothing'],
}
const phonics = (level: number, id: number, firstLessonId: number, units: Units) => {
  const [description, descriptionEn] = sounds[level]!
  return course(
    BusinessType.English,
    firstLessonId,
    {
      id,
      seriesId: CourseSeriesId.Phonics,
      level,
      name: `自然拼读 L${level}`,
      nameEn: `Phonics L${level}`,
      description,
      descriptionEn,
      appLogoUri: `/media/course-card/phonics_${level}.svg`,
    },
    units,
  )
}
export const phonicsL1 = phonics(1, CourseId.PhonicsLevel1, 2401, {
  'Short vowels': [
    lesson('short_a', 'Cat and Hat', 'Short a', '短元音 a'),
    lesson('short_e', 'Ten Hens', 'Short e', '短元音 e'),
    lesson('short_i', 'Big Fish', 'Short i', '短元音 i'),
    lesson('short_o', 'Hot Dog', 'Short o', '短元音 o'),
    lesson('short_u', 'Fun in the Sun', 'Short u', '短元音 u'),
  ],
})
export const phonicsL2 = phonics(2, CourseId.PhonicsLevel2, 2501, {
  'Long vowels': [
    lesson('long_a', 'Rain and Snail', 'ai and ay', 'ai 和 ay 的发音'),
    lesson('long_e', 'Sheep and Seal', 'ee and ea', 'ee 和 ea 的发音'),
    lesson('long_i', 'Kite and Light', 'i_e and igh', 'i_e 和 igh 的发音'),
    lesson('long_o', 'Boat and Snow', 'oa and ow', 'oa 和 ow 的发音'),
    lesson('long_u', 'Flute and Moon', 'u_e and oo', 'u_e 和 oo 的发音'),
  ],
  Digraphs: [
    lesson('sh', 'Ship and Fish', 'sh at both ends', 'sh 在词首和词尾'),
    lesson('ch', 'Cheese and Lunch', 'ch at both ends', 'ch 在词首和词尾'),
    lesson('th', 'Three and Moth', 'th at both ends', 'th 在词首和词尾'),
  ],
})
const phonicsL3 = phonics(3, CourseId.PhonicsLevel3, 2601, {
  'Three together': [
    lesson('spl_spr', 'Splash', 'spl and spr', 'spl 和 spr 的发音'),
    lesson('str', 'String', 'str', 'str 的发音'),
  ],
})
const phonicsL4 = phonics(4, 17, 2701, {
  'Silent letters': [
    lesson('kn', 'Knock, Knock', 'k before n', 'n 前面的 k'),
    lesson('wr', 'Write It', 'w before r', 'r 前面的 w'),
  ],
})

/** Courses that run for a few weeks: those of the winter promotion, and those around one theme. */
const seasonal = (id: number, name: string, nameEn: string, lessons: [Topic, string][], seriesId = CourseSeriesId.Subject) =>
  course(
    BusinessType.English,
    id * 100 + 1,
    { id, seriesId, level: 1, name, nameEn },
    { [nameEn]: lessons.map(([topic, title]) => teach(topic, title)) },
  )
const seasonalCourses = [
  seasonal(176, '寒假拼读课', 'Winter Phonics', [
    ['short_a', 'cat, hat, mat'],
    ['sh', 'fish, dish, wish'],
    ['ng', 'sing, ring, king'],
  ]),
  seasonal(
    177,
    '寒假科学课',
    'Winter Science',
    [
      ['rainy_day', 'What Is the Weather Like?'],
      ['space', 'The Sky at Night'],
    ],
    CourseSeriesId.Science,
  ),
  seasonal(178, '寒假绘本课', 'Winter Picture Books', [
    ['good_story', 'The Star and the Little House'],
    ['sharing_cake', 'A Gift for Tuki'],
  ]),
  seasonal(CourseId.WinterReadingMidLevel, '中级阅读课', 'Intermediate Reading', [
    ['letter_home', 'A Letter from the Sea'],
    ['weekend', 'A Noise on the Mountain'],
  ]),
]

/** Every unit is a place of its own. */
const theme = (id: number, name: string, nameEn: string, places: Record<string, [Topic, string]>) =>
  course(
    BusinessType.English,
    id * 100 + 1,
    { id, seriesId: CourseSeriesId.Subject, level: 1, name, nameEn },
    Object.fromEntries(Object.entries(places).map(([place, [topic, title]]) => [place, [teach(topic, title)]])),
  )
const themeCourses = [
  theme(501, '海洋之旅', 'Under the Sea', {
    Beach: ['letter_home', 'A Star from the Beach'],
    Reef: ['flying_fish', 'Fish of All Colours'],
    Harbour: ['market', 'Lunch at the Harbour'],
  }),
  theme(502, '太空之旅', 'Into Space', { Earth: ['red_kite', 'Looking Up'], Moon: ['space', 'One Small Step'] }),
  theme(503, '音乐之旅', 'All about Music', { Stage: ['songs', 'Our First Concert'] }),
]

/** The newest comes first in the season. */
const seasons = [
  { name: 'sea', backgroundColor: '#43B2E8' },
  { name: 'space', backgroundColor: '#504DA8' },
  { name: 'music', backgroundColor: '#FFD9E4' },
]
export const recommendThemes = (now: number) =>
  themeCourses.map((theme, index): ActivityCourse => {
    const { name, backgroundColor } = seasons[index]!
    const ground = `/media/theme-course/${name}.svg`
    return {
      id: 7001 + index,
      courseId: theme.id,
      title: theme.name,
      icon: `/media/theme-course/${name}_icon.svg`,
      beginAt: now - (index + 1) * 7 * day,
      backgroundColor,
      pc: ground,
      pad: ground,
    }
  })

export const englishCourses = [
  starter,
  baseL1,
  baseL2,
  baseL3,
  baseL4,
  baseL5,
  baseL6,
  higher(7, ['Then and Now', 'If I Were You']),
  higher(8, ['In the News', 'Side by Side']),
  higher(9, ['Work and Play', 'Taking Part']),
  higher(10, ['What We Believe', 'What We Can Change']),
  higher(11, ['Words and Power', 'The Long View'], unpublished),
  baseL12,
  starterL1,
  starterL2,
  phonicsL1,
  phonicsL2,
  phonicsL3,
  phonicsL4,
  ...seasonalCourses,
  ...themeCourses,
]
