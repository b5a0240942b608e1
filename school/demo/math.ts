import { chunk, range } from 'es-toolkit'
import { CocosProd } from '../../src/core/constants/classroom'
import { CourseId, CourseSeriesId } from '../../src/core/constants/courses'
import { CLASSROOM_RECORD_TEACHER_TYPE, LessonStatus } from '../../src/core/constants/lessons'
import { BusinessType } from '../../src/core/constants/subjectIds'
import type { LessonInfo } from '../../src/core/models/lessonModel'
import syllabus from '../../src/i18n/locales/chineseOnly/mathSyllabus'
import { course, learn, lesson, own, review } from './courseBuilder'
import type { Subject } from './subjects'

// Math: two levels for each grade, of which those of the last two grades are still being written.

const { Done, Booked, None } = LessonStatus
const business = BusinessType.Math

const toPicture = (name: string) => `/media/math-course/${name}.svg`
const solve = (picture: string, name: string, nameEn: string, sentence: string, facts = {}) =>
  lesson('', name, '', sentence, { nameEn, sentence, logoUri: toPicture(picture), ...facts })

const { MathK12Level1, MathK12Level2, MathK12Level3, MathK12Level12 } = CourseId
const courseIds = [MathK12Level1, MathK12Level2, ...range(MathK12Level3, MathK12Level12 + 1)]
const descriptions = [
  '数到二十，比多比少',
  '一百以内的数，认识人民币',
  '乘法口诀，初识分数',
  '平均分，有余数的除法',
  '量一量，算一算，分一分',
  '平均数、方向和小数',
  '大数、角和平行线',
  '小数和方程',
  '小数乘除，简易方程',
  '因数和倍数，长方体',
  '分数乘除，圆和百分数',
  '比例、圆柱和负数',
]
const toGrade = (number: number) => Math.ceil(number / 2)
const level = (number: number) => {
  const grade = toGrade(number)
  const abbreviation = `${'一二三四五六'[grade - 1]}年级${number % 2 ? '上' : '下'}`
  return {
    id: courseIds[number - 1]!,
    seriesId: CourseSeriesId.MathK12,
    level: number,
    name: `数学 ${abbreviation}`,
    nameEn: `Math, Grade ${grade} ${number % 2 ? 'A' : 'B'}`,
    abbreviation,
    description: descriptions[number - 1],
    logoUri: toPicture(`grade_${grade}`),
    meta: { cocosProd: CocosProd.math },
  }
}

const mathL3 = course(
  business,
  4301,
  { ...level(3), name: '数学 L3', nameEn: 'Math L3' },
  {
    '第一单元 乘法': [
      solve(
        'lesson_solids',
        '数一数，乘一乘',
        'Count and Multiply',
        '把几个相同的数加起来，写成乘法\n说出乘号两边的数是什么意思',
      ),
      solve('lesson_pattern', '二和五的口诀', 'Times 2 and 5', '背熟二和五的口诀\n两个两个、五个五个地数'),
      solve('lesson_left', '三和四的口诀', 'Times 3 and 4', '背熟三和四的口诀\n忘了一句，会从上一句推出来'),
      solve('lesson_solids', '六和七的口诀', 'Times 6 and 7', '背熟六和七的口诀\n用点子图说明六七四十二'),
      solve('lesson_hundreds', '八和九的口诀', 'Times 8 and 9', '背熟八和九的口诀\n用十根手指算出九的口诀'),
      solve('lesson_clock', '钟表上的乘法', 'Multiply on the Clock', '用五的口诀读出几点几分'),
      solve('lesson_coins', '购物小能手', 'A Clever Shopper', '知道买几件一样的东西要多少钱\n算出应该找回多少'),
      solve('lesson_treasure', '方格里的秘密', 'Secrets in the Squares', '用乘法数出一共有多少个方格'),
      solve('lesson_pattern', '巧算乘法', 'Quick Ways to Multiply', '换一换顺序，算得更快', { published: false }),
      solve('lesson_packed', '第一单元复习', 'Unit 1 Review', '把本单元的口诀用起来', review),
    ],
    '第二单元 分数': [
      solve('lesson_sharing', '分蛋糕', 'Sharing a Cake', '认识二分之一和四分之一'),
      solve('lesson_bigger', '谁分得多', 'Who Gets More', '比较两个分数的大小'),
    ],
  },
)

export const mathL5 = course(business, 4501, level(5), {
  '第一章 量一量': [
    solve('lesson_clock', '还差两分钟', 'Two Minutes to Go', '会看时、分、秒，算出经过的时间。'),
    solve('lesson_second', '一秒有多长', 'How Long Is a Second?', '用拍手和眨眼感受一秒、一分。'),
    solve('lesson_how_tall', '谁长高了', 'Who Has Grown?', '用厘米和毫米量出身高。'),
    solve('lesson_longer', '比尺子还长', 'Longer Than My Ruler', '认识分米和米，选对长度单位。'),
    solve('lesson_road', '一千米走多久', 'How Far Is a Kilometre?', '认识千米，估一估路有多远。'),
    solve('lesson_balance', '一只猫等于几个苹果', 'One Cat, How Many Apples?', '利用天平，比较谁轻谁重。'),
    solve('lesson_feather', '羽毛和大象', 'A Feather and an Elephant', '分清克、千克和吨。'),
    solve('lesson_treasure', '去奶奶家', 'On the Way to Grandma', '看懂时刻表，安排路线和时间。'),
    solve('lesson_packed', '出发前的清单', 'Ready to Go', '准备一次旅行，复习时间、长度和质量。', review),
  ],
  '第二章 算一算': [
    solve('lesson_hundreds', '几百加几百', 'Hundreds at Once', '口算整百、整十数的加减法。'),
    solve('lesson_balance', '先估后算', 'Guess First', '先估一估，再算出准确的得数。'),
    solve('lesson_borrow', '向邻居借一个十', 'Borrow a Ten', '会算连续退位的减法。'),
    solve('lesson_how_tall', '谁是谁的几倍', 'How Many Times as Tall?', '用“倍”比较两个数量。'),
    solve('lesson_solids', '一层六块积木', 'Six in Each Layer', '用乘法很快数出一大堆积木。'),
    solve('lesson_pattern', '彩旗一共几面', 'How Many Flags?', '会算两位数乘一位数。'),
    solve('lesson_zero', '零站在中间', 'Zero in the Middle', '会算中间或末尾有零的乘法。'),
    solve('lesson_left', '还剩几块', 'What Is Left?', '用两步计算解决问题。'),
    solve('lesson_treasure', '哪一步走错了', 'One Wrong Turn', '学会验算，找出算错的一步。'),
  ],
  '第三章 拼一拼，分一分': [
    solve('lesson_four_sides', '四条边的朋友', 'Friends with Four Sides', '说出长方形和正方形的特点。'),
    solve('lesson_around', '绕一圈有多远', 'Once Around', '算出长方形和正方形的周长。'),
    solve('lesson_mirror', '山在水里', 'A Mountain in the Lake', '找出对称图形，画出对称轴。'),
    solve('lesson_pattern', '下一面是什么旗', 'Which Flag Comes Next?', '发现规律，接着往下排。'),
    solve('lesson_sharing', '六个人，一个派', 'One Pie, Six Forks', '平均分，认识几分之一。'),
    solve('lesson_bigger', '哪一块更大', 'Which Piece Is Bigger?', '比较二分之一、三分之一和六分之一。'),
    solve('lesson_eaten', '吃掉了几分之几', 'How Much Is Gone?', '会算同分母分数的简单加减法。'),
    solve('lesson_solids', '小鸟看到的积木', 'Seen from Above', '从上面、前面和侧面观察同一堆积木。'),
    solve('lesson_hoops', '又爱唱歌又爱画画', 'Singers Who Paint', '用画圈的办法，重复的只数一次。'),
  ],
})

/** What each picture is good for, by words in the title of a topic. The first that fits is taken. */
const pictures = Object.entries({
  clock: /钟表|时间/,
  coins: /人民币|购物|盈亏/,
  hens: /鸡兔/,
  queue: /排队|间隔|植树|方阵|过河/,
  grid: /数独|数阵|数字谜|填数|新运算/,
  matches: /火柴|智巧|三角形|多边形|角的/,
  around: /周长|面积/,
  mirror: /翻转|运动/,
  solids: /立体|正方体|观察/,
  four_sides: /图形|平行/,
  hoops: /分类|重叠|抽屉/,
  treasure: /迷宫|路线|位置|一笔画/,
  road: /行程/,
  balance: /代换|天平|称|轻重|质量|方程|次品/,
  how_tall: /年龄|比多少|和差/,
  pattern: /规律|周期|等差|染色|找不同/,
  borrow: /退位/,
  left: /剩余|余数|还原/,
  longer: /小数/,
  sharing: /除|分数|分与合|分一分|平均|移多补少|归一/,
  zero: /数的认识|的数|单数|大数|因数|质数|页码/,
  packed: /条件|搭配|方案|假设|枚举|排列|推理|策略|两步/,
  hundreds: /./,
})
const texts: Record<string, string | undefined> = syllabus.courseIntro
/** The other levels teach what the syllabus has for their half of the grade. */
const followSyllabus = (number: number) => {
  const lessons = range(1, 6).flatMap((area) => {
    const stem = `level_${toGrade(number)}_type_${area}_module`
    const topics = range(1, 20).filter((topic) => texts[`${stem}_${topic}_title`])
    const half = Math.ceil(topics.length / 2)
    return (number % 2 ? topics.slice(0, half) : topics.slice(half)).map((topic) => {
      const title = texts[`${stem}_${topic}_title`]!
      // A number in front would be taken for the lesson's own.
      const name = /^\d/.test(title) ? `学会${title}` : title
      const points = texts[`${stem}_${topic}_content`]!.replaceAll(/^\d\./gm, '')
      const [picture] = pictures.find(([, words]) => words.test(title))!
      return solve(`lesson_${picture}`, name, name, points)
    })
  })
  const chapters = chunk(lessons, 9).map((taught, index) => [`第${'一二三'[index]}章`, taught])
  return course(business, 4001 + 100 * number, level(number), Object.fromEntries(chapters))
}
const unwritten = range(9, 13).map((number) => course(business, 0, { ...level(number), published: false }, {}))

/** What each chapter of level 5 trains: a way to think, and what one can do with it. */
const goals = [
  ['用同一个标准比较不同的东西\n先估计，再测量', '会选合适的工具和单位\n能把测量的过程说给别人听'],
  ['把难算的数变成好算的数\n换一种算法来检验', '能看出哪一步算错了\n会用计算解决买东西的问题'],
  ['按顺序观察，不重复、不遗漏\n从几个例子里找出规律', '会动手拼一拼、折一折\n能用图画说明自己的想法'],
] as const
const catAndApples: Partial<LessonInfo> = {
  coverHDUri: toPicture('lesson_ground'),
  sentence: '知道天平平衡时两边一样重\n会用苹果的个数表示猫的重量',
  grammar: '用同一个标准比较不同的东西\n从“一只猫等于四个苹果”推出两只猫等于几个',
  culture: '先猜一猜，再动手验证\n把发现说给别人听',
}

const elephantAndFeather: Partial<LessonInfo> = { coverHDUri: toPicture('feather_ground') }

const practised = (overall: number) => ({ testProgress: 100, testSummary: { overall, progress: 100 } })
const prepared = (overall: number) => ({ preTestProgress: 100, preTestSummary: { overall, progress: 100 } })
const online = { roomId: 820_001, roomTypeId: 2 }

export const mathThree = own(mathL3, [learn(4301, Done, online), learn(4310, None, practised(90)), learn(4311, Booked)], true)
/** The first chapter is done, the test of the second almost. */
export const mathFive = {
  ...own(
    mathL5,
    [
      ...range(4501, 4506).map((id) => learn(id, Done, { ...online, ...prepared(100), ...practised(95) })),
      learn(4506, Done, { ...online, ...prepared(80), testProgress: 60, videos: [{ idx: 1, isVideoWatched: true }] }),
      ...range(4507, 4509).map((id) => learn(id, Done, { ...online, ...practised(88) })),
      learn(4509, None, practised(92)),
      ...range(4510, 4513).map((id) => learn(id, Done, online)),
      learn(4513, Booked),
    ],
    true,
  ),
  unitTests: {
    [mathL5.chapters[0]!.id]: practised(87.9),
    [mathL5.chapters[1]!.id]: { ...practised(70), testProgress: 99 },
  },
}

/** A lesson may have been recorded in parts. */
const recorded = (...parts: number[]) =>
  parts.map((videoIndex) => ({ teacherType: CLASSROOM_RECORD_TEACHER_TYPE.chinese, videoIndex }))

const courses = [...[1, 2].map(followSyllabus), mathL3, followSyllabus(4), mathL5, ...[6, 7, 8].map(followSyllabus), ...unwritten]

export const mathSubject: Subject = {
  courses,
  teach: ({ id, sentence, logoUri }, { chapters }) => {
    const chapter = chapters.findIndex(({ lessons }) => lessons.some((other) => other.id === id))
    const [grammar, culture] = chapters === mathL5.chapters ? goals[chapter]! : []
    return {
      coverUri: logoUri,
      sentence,
      grammar,
      culture,
      ...(id === 4506 && catAndApples),
      ...(id === 4507 && elephantAndFeather),
    }
  },
  exercises: [
    ...courses.flatMap(({ chapters }) =>
      chapters.flatMap(({ lessons }) => lessons.flatMap(({ id, published }) => (published ? id : []))),
    ),
    ...[mathL3, mathL5].flatMap(({ chapters }) => chapters[0]!.id),
    mathL5.chapters[1]!.id,
  ],
  recordings: { 4501: recorded(0), 4502: recorded(2, 1), 4503: recorded(1, 2, 3, 4), 4506: recorded(1, 2, 3), 4513: recorded(1) },
}
