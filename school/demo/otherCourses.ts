import { CourseId, CourseSeriesId } from '../../src/core/constants/courses'
import { LessonStatus } from '../../src/core/constants/lessons'
import { BusinessType } from '../../src/core/constants/subjectIds'
import { course, learn, lesson, own } from './courseBuilder'

// A course for each subject that has none in `courses.ts`, and how far a child is in it.

const { Done } = LessonStatus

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

export const otherCourses = [oneToOneL4, readingL1, dailySpelling]

const online = { roomId: 820_001, roomTypeId: 2 }

export const readingOne = own(readingL1, [learn(7101, Done, online), learn(7102, Done, online), learn(7103, Done, online)], true)
export const spelling = own(dailySpelling, [learn(7501, Done, online), learn(7502, Done, online)], true)
export const oneToOneFour = own(oneToOneL4, [learn(9401, Done, online)])
