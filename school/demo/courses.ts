import { CocosProd } from '../../src/core/constants/classroom'
import { CourseId, CourseSeriesId } from '../../src/core/constants/courses'
import { LessonStatus } from '../../src/core/constants/lessons'
import { course, learn, lesson, own, review, unpublished } from './courseBuilder'
import { otherCourses } from './otherCourses'

// The courses that the school offers, and how far the demo learners are in them.

const baseL4 = course(
  '',
  1401,
  {
    id: CourseId.BaseLevel4,
    seriesId: CourseSeriesId.Base,
    level: 4,
    name: '英语 L4',
    nameEn: 'English L4',
    description: '聊一聊每天的生活，讲一讲远近的世界',
    descriptionEn: 'Everyday life, and the world near and far',
  },
  {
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
      lesson('songs', 'Songs We Sing', 'Sing three songs and clap the long vowels.'),
      lesson('busy_week', 'My Busy Week', 'Name the days and say what you do on each of them.', '说出一周七天，以及每天做的事。'),
      lesson('rainy_day', 'A Rainy Day', 'Say what the weather is like and what you wear.', '描述天气，说说要穿什么。'),
      lesson('weekend', 'A Free Weekend', 'Make plans with a friend and agree on a time.', '和朋友约定周末的计划和时间。'),
      lesson('red_kite', 'Unit 1 Review', 'Everything from this unit, in one story.', '用一个故事复习本单元的内容。', review),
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
      lesson('space', 'Unit 2 Review', 'Everything from this unit, in one story.', '用一个故事复习本单元的内容。', review),
    ],
  },
)

const phonicsL2 = course(
  '',
  2501,
  { id: CourseId.PhonicsLevel2, seriesId: CourseSeriesId.Phonics, level: 2, name: '自然拼读 L2', nameEn: 'Phonics L2' },
  {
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
  },
)

const mathL3 = course(
  'mathK12',
  4301,
  {
    id: CourseId.MathK12Level3,
    seriesId: CourseSeriesId.MathK12,
    level: 3,
    name: '数学 L3',
    nameEn: 'Math L3',
    meta: { cocosProd: CocosProd.math },
  },
  {
    '第一单元 乘法': [
      ...[
        '数一数，乘一乘',
        '二和五的口诀',
        '三和四的口诀',
        '六和七的口诀',
        '八和九的口诀',
        '钟表上的乘法',
        '购物小能手',
        '方格里的秘密',
        '巧算乘法',
      ].map((name, index) =>
        lesson(index % 2 ? 'market' : 'at_school', name, '', '', { sentence: `第 ${index + 1} 课的重点\n例题与练习` }),
      ),
      lesson('space', '第一单元复习', '', '', { ...review, sentence: '把本单元的口诀用起来' }),
    ],
    '第二单元 分数': [
      lesson('sharing_cake', '分蛋糕', '', '', { nameEn: 'Sharing a Cake', sentence: '认识二分之一和四分之一' }),
      lesson('weekend', '谁分得多', '', '', { nameEn: 'Who Gets More', sentence: '比较两个分数的大小' }),
    ],
  },
)

const generalL2 = course(
  '',
  6201,
  {
    id: CourseId.AdvancedEnglishL2,
    seriesId: CourseSeriesId.AdvancedEnglish,
    level: 2,
    name: '通用英语 L2',
    nameEn: 'General L2',
  },
  {
    'New in Town': [
      lesson('hello', '1', 'Introduce yourself to a neighbour'),
      lesson('at_school', '2', 'Ask the way'),
      lesson('my_family', '3', 'Talk about where you come from'),
      lesson('songs', '4', 'Say what you like'),
      lesson('good_story', '5', 'Unit test', '', review),
    ],
    'Free Time': [
      lesson('work_week', '6', 'Talk about your week'),
      lesson('weekend', '7', 'Plan a weekend'),
      lesson('market', '8', 'Shop at the market'),
      lesson('letter_home', '9', 'Write a letter home'),
      lesson('space', '10', 'Unit test', '', review),
    ],
  },
)

export const courses = [baseL4, phonicsL2, mathL3, generalL2, ...otherCourses]

const practised = (overall: number, scores = {}) => ({ testProgress: 100, testSummary: { overall, progress: 100, ...scores } })
const { Done, Skipped, Booked, Reset, None } = LessonStatus
const online = { roomId: 820_001, roomTypeId: 2 }
const onsite = { roomId: 820_002, roomTypeId: 16 }

/** A child in the middle of the fourth level. */
export const levelFour = [
  own(
    baseL4,
    [
      learn(1401, Done, {
        ...online,
        ...practised(78, { listening: 92, grammar: 58, vocabulary: 85, reading: 74, pronunciation: 81 }),
        preTestProgress: 100,
        preTestSummary: { overall: 87.6, progress: 100 },
      }),
      learn(1402, Done, { ...online, testProgress: 40 }),
      learn(1403, Skipped, online),
      learn(1404, Done, { ...onsite, ...practised(95, { listening: 95, vocabulary: 95 }) }),
      learn(1405, Reset, online),
      learn(1406, None),
      learn(1407, Booked),
    ],
    true,
  ),
  own(phonicsL2, [learn(2501, Done, { ...online, testProgress: 60 }), learn(2502, Booked)], true),
]

export const mathThree = own(mathL3, [learn(4301, Done, online), learn(4310, None, practised(90)), learn(4311, Booked)], true)

/** An adult with one failed unit test and one passed by a hair. */
export const generalTwo = [
  own(
    generalL2,
    [
      learn(6201, Done, online),
      learn(6205, Done, practised(59, { listening: 70, grammar: 45, vocabulary: 62, reading: 59 })),
      learn(6207, Booked),
      learn(6210, Done, practised(60, { listening: 70, grammar: 46, vocabulary: 64, reading: 60 })),
    ],
    true,
  ),
]
