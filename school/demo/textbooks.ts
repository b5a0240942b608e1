import { CourseId, CourseSeriesId } from '../../src/core/constants/courses'
import { CLASSROOM_RECORD_TEACHER_TYPE, LessonStatus } from '../../src/core/constants/lessons'
import { AppId, BusinessType } from '../../src/core/constants/subjectIds'
import type { TextbookSeries, TextbookSeriesItem } from '../../src/tablet/textbooks/textbookCourseListModel'
import { TextbookType } from '../../src/tablet/textbooks/textbookTypes'
import { course, learn, own, review } from './courseBuilder'
import { baseL5, englishCourses } from './english/courses'
import { listBooks } from './library'
import type { Subject } from './subjects'

// The library of textbooks. Each is a course: of films, songs, picture books or recorded classes.

const textbook = (id: number, name: string, nameEn: string, units: Parameters<typeof course>[3]) =>
  course(BusinessType.English, 100 * id + 1, { id, seriesId: CourseSeriesId.Vocation, level: 1, name, nameEn }, units)

const toSong = (name: string, file: string) => ({
  name,
  logoUri: `/ryv/songs/${file}.jpg`,
  bonusScene: [`/ryv/songs/${file}.mp4`],
})
const songs = textbook(601, '一路唱歌', 'Songs for the Road', {
  'Off We Go': [
    toSong('Up and Down', 'up_and_down'),
    toSong('Red, Green, Quack', 'red_and_green'),
    toSong('Drip, Drop, Splash', 'drip_drop'),
  ],
  'Home Again': [
    toSong('Touch Your Nose', 'touch_your_nose'),
    toSong('More, Please!', 'more_please'),
    toSong('Good Night, Star', 'winking_star'),
  ],
})

const toFilm = (name: string, file: string) => ({ index: 1, name, uri: `/ryv/video/${file}.mp4` })
const toCounting = (name: string, amount: number) => ({
  name,
  coverUri: `/ryv/video/count_${amount}.jpg`,
  lessonVideo: [toFilm(name, `count_${amount}`)],
})
const questions = textbook(602, '为什么呀', 'Why, Oh Why?', {
  'Wet and Dry': [
    {
      name: 'Who Likes the Rain?',
      coverUri: '/media/lesson/rainy_day.svg',
      lessonVideo: [toFilm('Duck Weather', 'duck_weather')],
    },
    {
      name: 'What Is Up There?',
      coverUri: '/media/lesson/red_kite.svg',
      lessonVideo: [toFilm('Up the Hill', 'day_on_the_hill')],
    },
  ],
  'Count Again': [toCounting('One Balloon', 1), toCounting('Two Balloons', 2), toCounting('Three Balloons', 3)],
})

const library = textbook(603, '睡前绘本', 'Books for the Evening', {
  'One Every Night': listBooks('L12', 0).map(({ id, name, logoUri }) => ({
    name,
    logoUri: logoUri.replace('book-cover', 'book-card'),
    books: [{ id, name, logo: logoUri }],
  })),
})
const paintings = textbook(604, '小画家', 'Little Painters', {
  'Paint and Wait': [{ ...toSong('Red, Green, Quack', 'red_and_green'), ...review }],
})

type Offer = Partial<TextbookSeriesItem>
const item = (type: TextbookType, courseId: number, cover: string, name: string, nameEn: string, facts: Offer = {}) => ({
  type,
  courseId,
  name,
  nameEn,
  logoUrl: `/media/textbook/${cover}.svg`,
  logoUrlEn: `/media/textbook/${cover}.svg`,
  published: true,
  campaignUrl: `/shop/textbooks/${courseId}`,
  sChannel: 'tablet',
  sCid: String(courseId),
  ...facts,
})
const song = (type: TextbookType, cover: string, name: string, nameEn: string) => ({
  type,
  name,
  nameEn,
  logoUrl: `/media/textbook/free_${cover}.svg`,
})

const { EnglishSong, EnglishSongL1, EnglishSongL2, Classroom, Video, Book, ThinkingVideo, Song } = TextbookType
const notOnSale = { published: false }
/** What is taught in Chinese has a cover for those who read English, too. */
const inEnglish = (cover: string) => ({ logoUrlEn: `/media/textbook/${cover}_en.svg` })
/** Everything that the library shows. Where something is bought is a path of the school's. */
export const textbookSeries: TextbookSeries[] = [
  { name: '儿歌', nameEn: 'Songs', isFree: true, listData: [song(EnglishSong, 'songs', '唱唱跳跳', 'Sing and Jump')] },
  {
    name: '拼读',
    nameEn: 'Phonics',
    isFree: true,
    listData: [
      song(EnglishSongL1, 'phonics', '拼读歌 L1', 'Phonics Songs L1'),
      song(EnglishSongL2, 'phonics_2', '拼读歌 L2', 'Phonics Songs L2'),
    ],
  },
  {
    name: '启蒙',
    nameEn: 'Starter',
    listData: [item(Video, CourseId.EnlightenSong, 'first_book', '启蒙儿歌', 'Starter Songs')],
  },
  {
    name: '综合英语',
    nameEn: 'English',
    listData: [1, 2, 3, 4, 5].map((level) =>
      item(Classroom, level, `book_${level}`, `综合英语 L${level}`, `English L${level}`, level === 3 ? notOnSale : {}),
    ),
  },
  {
    name: '思考',
    nameEn: 'Thinking',
    listData: [item(ThinkingVideo, questions.id, 'ideas_book', questions.name, questions.nameEn)],
  },
  { name: '歌谣', nameEn: 'Rhymes', listData: [item(Song, songs.id, 'song_book', songs.name, songs.nameEn)] },
  { name: '绘本', nameEn: 'Books', listData: [item(Book, library.id, 'story_book', library.name, library.nameEn)] },
  {
    name: '考试',
    nameEn: 'Exams',
    listData: [
      item(Video, 0, 'exam_book', '考前冲刺', 'Ready for the Exam', { courseId: undefined, enabled: true, forbidden: true }),
      item(Video, 605, 'talk_book', '口语考试', 'The Speaking Exam', { campaignUrl: '' }),
    ],
  },
  {
    name: '美术',
    nameEn: 'Art',
    appId: AppId.Art,
    listData: [item(Video, paintings.id, 'paint_book', paintings.name, paintings.nameEn, inEnglish('paint_book'))],
  },
  {
    name: '数学',
    nameEn: 'Math',
    appId: AppId.Math,
    listData: [item(Video, 606, 'tower_book', '积木与图形', 'Blocks and Shapes', { ...notOnSale, ...inEnglish('tower_book') })],
  },
]

const { Done } = LessonStatus
const online = { roomId: 820_001, roomTypeId: 2 }
const { chinese, foreign } = CLASSROOM_RECORD_TEACHER_TYPE

/** What a child has already: recorded classes of a level, and films of which some have been watched. */
export const ownTextbooks = [
  own(baseL5, [learn(1501, Done, online), learn(1502, Done, online)]),
  own(questions, [learn(60203, LessonStatus.None, { videos: [{ idx: 1, isVideoWatched: true, videoTime: 10, watchTime: 10 }] })]),
]

/** Of the levels that are sold as textbooks, every lesson has been recorded. */
const classrooms = textbookSeries.flatMap(({ listData }) => listData.filter(({ type }) => type === Classroom))
const recorded = englishCourses
  .filter(({ id }) => classrooms.some(({ courseId }) => courseId === id))
  .flatMap(({ chapters }) => chapters.flatMap(({ lessons }) => lessons))

export const textbooksSubject: Subject = {
  courses: [songs, questions, library, paintings],
  recordings: {
    ...Object.fromEntries(recorded.map(({ id }) => [id, [{ teacherType: foreign, videoIndex: 0 }]])),
    1501: [
      { teacherType: foreign, videoIndex: 0 },
      { teacherType: chinese, videoIndex: 1 },
    ],
  },
}
