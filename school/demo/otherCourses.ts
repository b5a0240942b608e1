import { CocosProd } from '../../src/core/constants/classroom'
import { CourseId, CourseSeriesId } from '../../src/core/constants/courses'
import { LessonStatus } from '../../src/core/constants/lessons'
import { BusinessType } from '../../src/core/constants/subjectIds'
import { course, learn, lesson, own } from './courseBuilder'

// A course for each subject that has none in `courses.ts`, and how far a child is in it.

const { Done, Skipped, Booked } = LessonStatus

const oneToOneL4 = course(
  BusinessType.English,
  9401,
  { id: CourseId.OneToOneLevel4, seriesId: CourseSeriesId.EnglishOneToOne, level: 4, name: '一对一 L4', nameEn: 'One to One L4' },
  {
    'About Me': [
      lesson('my_family', '1', 'Tell about a person you like.'),
      lesson('weekend', '2', 'Say what you do in your free time.'),
    ],
    'Out and About': [
      lesson('market', '3', 'Buy something to eat.'),
      lesson('space', '4', 'Tell about a place you want to see.'),
    ],
  },
)

const reachL1 = course(
  BusinessType.English,
  8101,
  { id: CourseId.ReachL1, seriesId: CourseSeriesId.Reach, level: 1, name: '英语拓展 L1', nameEn: 'Reach L1' },
  {
    'Living Things': [
      lesson('animals', 'Who Lives Here?', 'Match animals and their homes.'),
      lesson('flying_fish', 'In the Sea', 'Tell what lives in the water.'),
    ],
    'Earth and Sky': [
      lesson('rainy_day', 'Why Does It Rain?', 'Follow a drop of water.'),
      lesson('space', 'Day and Night', 'Tell why it gets dark.'),
    ],
  },
)

const artL2 = course(
  BusinessType.Art,
  2301,
  {
    id: CourseId.ArtLevel2,
    seriesId: CourseSeriesId.Art,
    level: 2,
    name: '美术 L2',
    nameEn: 'Art L2',
    meta: { cocosProd: CocosProd.art },
  },
  {
    '第一单元 天空': [
      lesson('red_kite', '风筝飞呀飞', '', '用冷暖色画出天空和风筝。', { trial: true }),
      lesson('rainy_day', '下雨天的伞', '', '用点和线画出不同的雨。'),
    ],
    '第二单元 大海': [
      lesson('flying_fish', '会飞的鱼', '', '抓住鱼的特征，给它添上翅膀。', { nameEn: 'The Flying Fish' }),
      lesson('animals', '章鱼的新帽子', '', '学会安排画面的大小和位置。'),
    ],
  },
)

const speechL1 = course(
  BusinessType.English,
  3101,
  { id: CourseId.SpeechL1, seriesId: CourseSeriesId.Speech, level: 1, name: '口才 L1', nameEn: 'Speech L1' },
  {
    '第一单元 讲故事': [
      lesson('hello', '大声说你好', '', '站直，看着对方，把名字说清楚。', { trial: true }),
      lesson('my_family', '介绍我的家', '', '用三句话介绍家人。'),
      lesson('animals', '小动物会说话', '', '用声音扮演不同的动物。'),
      lesson('songs', '绕口令真好玩', '', '慢慢说清楚，再一点点加快。'),
      lesson('good_story', '讲一个好故事', '', '讲清楚开头、中间和结尾。', { nameEn: 'Tell a Good Story' }),
    ],
    '第二单元 说想法': [
      lesson('sharing_cake', '我喜欢，因为', '', '说出喜好，再给一个理由。'),
      lesson('weekend', '我们来商量', '', '听完别人的话，再说自己的。'),
    ],
  },
)

const speculativeL1 = course(
  BusinessType.Speculative,
  5101,
  {
    id: CourseId.SpeculativeLevel1,
    seriesId: CourseSeriesId.Speculative,
    level: 1,
    name: '阅读思辨 L1',
    nameEn: 'Reading and Thinking L1',
    meta: { cocosProd: CocosProd.speculative },
  },
  {
    '第一单元 谁对谁错': [
      lesson('good_story', '小马过河', '', '听了别人的话，还要自己试一试。'),
      lesson('animals', '龟兔赛跑', '', '说说兔子为什么输了。'),
    ],
    '第二单元 为什么': [
      lesson('rainy_day', '雨从哪里来', '', '从文中找到答案。'),
      lesson('space', '月亮跟我走', '', '提出一个自己的问题。'),
    ],
  },
)

const readingL1 = course(
  BusinessType.English,
  7101,
  { id: CourseId.ReadingLevel1, seriesId: CourseSeriesId.Reading, level: 1, name: '绘本伴读 L1', nameEn: 'Picture Books L1' },
  {
    'Week 1': [
      lesson('hello', 'Hello, Sun'),
      lesson('animals', 'Where Is My Cat?'),
      lesson('my_family', 'Grandma Is Coming'),
      lesson('market', 'Ten Red Apples'),
      lesson('songs', 'Clap, Clap, Clap'),
      lesson('red_kite', 'Up, Up, Up'),
      lesson('sharing_cake', 'One for You'),
    ],
    'Week 2': [
      lesson('rainy_day', 'Splash!'),
      lesson('flying_fish', 'Little Fish, Big Sea'),
      lesson('at_school', 'My First Day'),
      lesson('space', 'Good Night, Moon Rabbit'),
      lesson('weekend', 'A Tent in the Garden'),
      lesson('letter_home', 'A Card for Dad'),
      lesson('good_story', 'The End?'),
    ],
  },
)

const dailySpelling = course(
  BusinessType.English,
  7501,
  { id: 360, seriesId: CourseSeriesId.DailySpelling, level: 1, name: '每日拼读 L1', nameEn: 'Daily Spelling L1' },
  {
    'Week 1': [
      lesson('animals', 'cat, hat, bat'),
      lesson('weekend', 'ten, pen, hen'),
      lesson('flying_fish', 'pig, big, dig'),
      lesson('at_school', 'dog, log, fog'),
      lesson('red_kite', 'sun, run, fun'),
    ],
    'Week 2': [
      lesson('market', 'bag, tag, wag'),
      lesson('my_family', 'bed, red, fed'),
      lesson('songs', 'sit, hit, kit'),
      lesson('rainy_day', 'pot, hot, dot'),
      lesson('sharing_cake', 'cup, pup, up'),
    ],
  },
)

export const otherCourses = [oneToOneL4, reachL1, artL2, speechL1, speculativeL1, readingL1, dailySpelling]

const online = { roomId: 820_001, roomTypeId: 2 }

export const artTwo = own(artL2, [learn(2301, Done, online), learn(2302, Done, online), learn(2303, Booked)], true)
export const speechOne = own(speechL1, [learn(3101, Done, online), learn(3102, Skipped), learn(3105, Booked)], true)
export const speculativeOne = own(speculativeL1, [learn(5101, Done, online)], true)
export const readingOne = own(readingL1, [learn(7101, Done, online), learn(7102, Done, online), learn(7103, Done, online)], true)
export const spelling = own(dailySpelling, [learn(7501, Done, online), learn(7502, Done, online)], true)
export const oneToOneFour = own(oneToOneL4, [learn(9401, Done, online)])
export const reachOne = own(reachL1, [learn(8101, Done, online)])
