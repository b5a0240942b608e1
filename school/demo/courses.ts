import { CocosProd } from '../../src/core/constants/classroom'
import { CourseId, CourseSeriesId } from '../../src/core/constants/courses'
import { LessonStatus } from '../../src/core/constants/lessons'
import { course, learn, lesson, own, review } from './courseBuilder'
import { englishCourses } from './englishCourses'
import { otherCourses } from './otherCourses'
import { subjects } from './subjects'

// The courses that the school offers, and how far the demo learners are in them.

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

export const courses = [
  ...englishCourses,
  mathL3,
  generalL2,
  ...otherCourses,
  ...subjects.flatMap((subject) => subject.courses ?? []),
]

const practised = (overall: number, scores = {}) => ({ testProgress: 100, testSummary: { overall, progress: 100, ...scores } })
const { Done, Booked, None } = LessonStatus
const online = { roomId: 820_001, roomTypeId: 2 }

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
