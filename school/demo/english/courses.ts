import { CourseId, CourseSeriesId } from '../../../src/core/constants/courses'
import { BusinessType } from '../../../src/core/constants/subjectIds'
import type { Course, LessonSummary } from '../../../src/core/models/courseModel'
import type { ActivityCourse } from '../../../src/tablet/english/activityCourse/activityModel'
import { day } from '../../core/clock'
import { course, lesson, review, unpublished } from '../courseBuilder'
import { type Topic, topics } from './topics'

// English from the first words on: the levels of the major course, phonics, and the courses of a season.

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
    lesson('songs', 'The Alphabet Song', 'Sing the 26 letters.', '唱一唱26个字母。', { trial: true }),
    lesson('hello', 'Hello, Friends', 'Say hello and tell your name.', '学会打招呼，说出自己的名字。'),
    lesson('my_family', 'Mum, Dad and Me', 'Name the people at home.', '说出家里有谁。'),
    teach('at_school', 'My Bag'),
    repeat('hello', 1),
  ],
  Colours: [
    lesson('market', 'Red Apple, Green Pear', 'Name colours and fruit.', '说出颜色和水果。'),
    lesson('red_kite', 'My Red Kite', 'Say which colour your toys have.', '说说玩具是什么颜色的。'),
    lesson('animals', 'The Yellow Duck', 'Name animals and their colours.', '说出动物和它们的颜色。'),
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
  'My Street': [teach('market', 'The Fruit Shop', { trial: true }), teach('at_school', 'The Way to School'), repeat('market', 1)],
  'All Year Round': [teach('rainy_day', 'Four Seasons'), teach('weekend', 'Summer Camp'), repeat('rainy_day', 2)],
})

export const baseL4 = base(4, {
  'Every Day': [
    lesson('hello', 'Good Morning', 'Greet your friends and say how you feel today.', '学会问候朋友，说说今天的心情。', {
      trial: true,
    }),
    lesson(
      'at_school',
      'At School',
      'Name the rooms of a school and what we do there.',
      '说出学校里的地方，以及大家在那里做什么。',
    ),
    lesson('my_family', 'My Family', 'Tell who lives with you and what each of them likes.', '介绍家人，说说他们喜欢什么。'),
    lesson('animals', 'Animals at Home', 'Talk about pets, what they eat and where they sleep.', '聊聊宠物吃什么、睡在哪里。'),
    lesson('market', 'Saturday Market', 'Ask for fruit and vegetables, and say how many.', '学会买水果和蔬菜，并说出数量。'),
    lesson('songs', 'Songs We Sing', 'Sing three songs and clap the long vowels.', '唱三首歌，听到长元音就拍手。'),
    lesson('busy_week', 'My Busy Week', 'Name the days and say what you do on each of them.', '说出一周七天，以及每天做的事。'),
    lesson('rainy_day', 'A Rainy Day', 'Say what the weather is like and what you wear.', '描述天气，说说要穿什么。'),
    lesson('weekend', 'A Free Weekend', 'Make plans with a friend and agree on a time.', '和朋友约定周末的计划和时间。'),
    repeat('red_kite', 1),
    lesson('letter_home', 'A Letter Home', 'Write a short letter.', '写一封短信。', unpublished),
  ],
  'Near and Far': [
    lesson('space', '12', 'Count the planets and say which one is the biggest.', '数一数行星，说出哪一颗最大。'),
    lesson('red_kite', '春天来了', 'Say what changes in spring.', '说说春天里的变化。', { nameEn: 'Spring Is Here' }),
    lesson('flying_fish', 'By the Sea', 'Tell what swims, what flies and what does both.', '说说谁会游、谁会飞，谁两样都会。'),
    lesson('good_story', 'Once upon a Time', 'Retell a story in the right order.', '按顺序复述一个故事。'),
    lesson('animals', 'On the Farm', 'Compare two animals.', '比较两种动物。'),
    lesson('market', 'At the Station', 'Buy a ticket.', '学会买票。', unpublished),
    lesson('letter_home', 'A Letter Home', 'Write to your family about a trip.', '给家人写信，讲讲旅行。'),
    lesson('sharing_cake', 'A Birthday Party', 'Invite your friends and thank them.', '邀请朋友，并表示感谢。'),
    lesson('hello', 'New Friends', 'Ask where somebody comes from.', '问问新朋友来自哪里。'),
    lesson('weekend', 'Camping', 'Say what you need for a night outside.', '说说露营需要带什么。'),
    repeat('space', 2),
  ],
})

/** Twelve lessons: the level test is offered after eight. */
export const baseL5 = base(5, {
  'Long Ago': [
    lesson('good_story', 'When I Was Little', 'Tell what you could do at three.', '说说三岁时会做什么。', { trial: true }),
    lesson('space', 'The First Rocket', 'Tell what happened, and when.', '讲清楚发生了什么，在什么时候。'),
    teach('letter_home', 'Dear Grandpa'),
    teach('songs', 'An Old Song'),
    lesson('animals', 'Who Is Faster?', 'Compare two animals.', '比较两种动物。'),
    teach('my_family', 'My Old Photos'),
    repeat('good_story', 1),
  ],
  'Next Weekend': [
    teach('weekend', 'Let Us Go Camping'),
    teach('rainy_day', 'Will It Rain?'),
    lesson('market', 'Cheaper, Please', 'Compare prices and choose.', '比较价格，再做选择。'),
    teach('sharing_cake', 'A Big Party'),
    repeat('weekend', 2),
  ],
})

const baseL6 = base(6, {
  'One World': [
    teach('space', 'Our Blue Planet', { trial: true }),
    teach('letter_home', 'Pen Friends'),
    teach('weekend', 'Over the Mountains'),
    teach('songs', 'Songs from Everywhere'),
    repeat('space', 1),
  ],
})

/** The higher levels, which no demo learner has reached, are told in short. */
const higher = (level: number, [first, second]: [string, string], facts?: Partial<Course>) =>
  base(
    level,
    {
      [first]: [
        teach('good_story', 'A Strange Story', { trial: true }),
        teach('busy_week', 'Too Much to Do'),
        repeat('good_story', 1),
      ],
      [second]: [teach('space', 'Far Away'), teach('red_kite', 'The Art of Colour'), repeat('space', 2)],
    },
    facts,
  )

export const baseL12 = base(12, {
  'Great Ideas': [
    teach('space', 'To the Moon and Back', { trial: true }),
    teach('at_school', 'A School without Walls'),
    repeat('space', 1),
  ],
  'People and Stories': [
    teach('good_story', 'A Hero of Our Time'),
    teach('letter_home', 'Letters That Changed the World'),
    repeat('good_story', 2),
  ],
  Tomorrow: [teach('flying_fish', 'Saving the Sea'), teach('hello', 'Goodbye and Hello'), repeat('flying_fish', 3)],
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
  'Let Us Play': [
    teach('weekend', 'Catch the Ball', { trial: true }),
    teach('sharing_cake', 'Happy Birthday'),
    repeat('weekend', 1),
  ],
})

const sounds: Record<number, [description: string, descriptionEn: string]> = {
  1: ['短元音', 'Short vowels'],
  2: ['长元音和双辅音', 'Long vowels and blends'],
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
    lesson('animals', 'Cat and Hat', 'Short a', '短元音 a'),
    lesson('my_family', 'Ten Hens', 'Short e', '短元音 e'),
    lesson('flying_fish', 'Big Fish', 'Short i', '短元音 i'),
    lesson('hello', 'Hot Dog', 'Short o', '短元音 o'),
    lesson('red_kite', 'Fun in the Sun', 'Short u', '短元音 u'),
  ],
})
export const phonicsL2 = phonics(2, CourseId.PhonicsLevel2, 2501, {
  'Long vowels': [
    lesson('rainy_day', 'Rain and Snail', 'ai and ay', 'ai 和 ay 的发音'),
    lesson('animals', 'Sheep and Seal', 'ee and ea', 'ee 和 ea 的发音'),
    lesson('red_kite', 'Kite and Light', 'i_e and igh', 'i_e 和 igh 的发音'),
    lesson('letter_home', 'Boat and Snow', 'oa and ow', 'oa 和 ow 的发音'),
    lesson('songs', 'Flute and Moon', 'u_e and oo', 'u_e 和 oo 的发音'),
  ],
  Blends: [
    lesson('flying_fish', 'Ship and Fish', 'sh at both ends', 'sh 在词首和词尾'),
    lesson('sharing_cake', 'Cheese and Lunch', 'ch at both ends', 'ch 在词首和词尾'),
    lesson('good_story', 'Three and Moth', 'th at both ends', 'th 在词首和词尾'),
  ],
})
const phonicsL3 = phonics(3, CourseId.PhonicsLevel3, 2601, {
  'Three together': [
    lesson('rainy_day', 'Splash', 'spl and spr', 'spl 和 spr 的发音'),
    lesson('songs', 'String', 'str', 'str 的发音'),
  ],
})
const phonicsL4 = phonics(4, 17, 2701, {
  'Silent letters': [
    lesson('good_story', 'Knock, Knock', 'k before n', 'n 前面的 k'),
    lesson('busy_week', 'Write It', 'w before r', 'r 前面的 w'),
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
    ['animals', 'cat, hat, mat'],
    ['flying_fish', 'fish, dish, wish'],
    ['songs', 'sing, ring, king'],
  ]),
  seasonal(
    177,
    '寒假科学课',
    'Winter Science',
    [
      ['rainy_day', 'Why Does It Snow?'],
      ['space', 'Why Is It Dark So Early?'],
    ],
    CourseSeriesId.Science,
  ),
  seasonal(178, '寒假绘本课', 'Winter Picture Books', [
    ['good_story', 'The Snowman Who Was Hot'],
    ['sharing_cake', 'A Gift for Tuki'],
  ]),
  seasonal(CourseId.WinterReadingMidLevel, '中级阅读课', 'Intermediate Reading', [
    ['letter_home', 'A Card from the Snow'],
    ['weekend', 'The Last Mountain'],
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
    Beach: ['weekend', 'A Day at the Beach'],
    Reef: ['flying_fish', 'Fish of All Colours'],
    Harbour: ['market', 'At the Fish Market'],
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
