import { pick } from 'es-toolkit'
import { CourseId, CourseSeriesId } from '../../../src/core/constants/courses'
import { MaterialTypeId, PluginId } from '../../../src/core/constants/courseware'
import { LessonStatus } from '../../../src/core/constants/lessons'
import { AppId, BusinessType } from '../../../src/core/constants/subjectIds'
import type { LessonSummary } from '../../../src/core/models/courseModel'
import type { LessonInfo, Word } from '../../../src/core/models/lessonModel'
import type { PagePlugin, Span, TextGroup } from '../../../src/tablet/reach/book/pages'
import type { LessonActivity } from '../../../src/tablet/reach/lessonActivityModel'
import { course, learn, own, unpublished } from '../courseBuilder'
import { toSoundPath } from '../english/topics'
import { words } from '../english/words'
import { findEnglishLesson, type Lesson, rooms } from '../lessons'
import { learns, looksLike } from '../people'
import { choose, find, judge, listen, order, type Question, spell } from '../questions'
import type { Subject } from '../subjects'
import { ownTextbooks } from '../textbooks'
import { dictionary, reachLessons, reachMaterials, reachUnit, sceneDialogs } from './content'
import { chantPath, type ReachReading, reachReadings, toReadingPath } from './readings'
import times from './times.json'

// The reach course: its levels, what their lessons teach, the courseware that belongs to them, and a child who follows it.

type Scene = 'sea' | 'space' | 'jungle' | 'snow'
const toPicture = (kind: string, scene: Scene) => `/media/reach-lesson/${kind}_${scene}.svg`
const adventure = (scene: Scene, name: string, nameEn: string, description: string, descriptionCN: string, facts = {}) => ({
  name,
  nameEn,
  description,
  descriptionCN,
  logoUri: toPicture('lesson', scene),
  ...facts,
})

/** The dictionary's lesson is no part of a course that anybody sees. */
const dictionaryId = 4472
const names = { name: '拓展', nameEn: 'Reach' }
const level = (level: number, id: CourseId, units: Parameters<typeof course>[3], covers: Scene[], facts = {}) => {
  const { name, nameEn, firstLessonId, ...others } = {
    ...names,
    firstLessonId: 8001,
    seriesId: CourseSeriesId.Reach,
    abbreviation: `L${level}`,
    ...facts,
  }
  const made = course(
    BusinessType.English,
    firstLessonId + 100 * level,
    { id, level, name: `${name} L${level}`, nameEn: `${nameEn} L${level}`, ...others },
    units,
  )
  const chapters = made.chapters.map((unit, index) => ({ ...unit, logoUri: toPicture('unit', covers[index] ?? 'sea') }))
  return { ...made, chapters }
}

const reachL1 = level(
  1,
  CourseId.ReachL1,
  {
    'Living Things': [
      adventure('jungle', '1', 'Who Lives Here?', 'Match animals and their homes.', '说说小动物住在哪里。'),
      adventure('sea', '2', 'In the Sea', 'Say what lives in the water.', '说说水里有谁。'),
    ],
    'Earth and Sky': [
      adventure('snow', '3', 'Why Does It Snow?', 'Follow a drop of water.', '跟着一滴水去旅行。'),
      adventure('space', '4', 'Day and Night', 'Say why it gets dark.', '说说天为什么会黑。'),
    ],
  },
  ['jungle', 'space'],
)

const reachL2 = level(
  2,
  CourseId.ReachL2,
  {
    'Close to Home': [
      adventure('jungle', '1', 'The Path Behind the House', 'Say where things are.', '说说东西在哪里。'),
      adventure('jungle', '2', 'A Bridge of Ropes', 'Tell others what to do.', '告诉别人该怎么做。'),
      adventure('snow', '3', 'The First Snow', 'Say what you like best.', '说说最喜欢什么。'),
    ],
    [reachUnit.name]: reachUnit.lessons.map(({ scene, ...lesson }) => ({ logoUri: toPicture('lesson', scene), ...lesson })),
    'Under the Stars': [
      adventure('space', '16', 'A Letter to the Moon', 'Write to somebody far away.', '给远方的人写一封信。'),
      adventure('space', '17', 'The Moon Answers', 'Read between the lines.', '读出字里行间的意思。'),
    ],
    'Words from A to Z': [{ name: 'A–Z', id: dictionaryId, ...unpublished }],
  },
  ['jungle', 'sea', 'space', 'snow'],
)

const reachL3 = level(
  3,
  CourseId.ReachL3,
  {
    'Big Questions': [
      adventure('space', '1', 'Is Mars Cold?', 'Find out what nobody told you.', '自己去找答案。'),
      adventure('sea', '2', 'How Deep Is Deep?', 'Compare what you cannot see.', '比一比看不见的东西。'),
    ],
  },
  ['sea'],
)
const reachL4 = level(4, CourseId.ReachL4, {}, [], unpublished)

/** Advanced English for children. Grown-ups have an edition of their own. */
const advancedCourses = (
  [
    [
      'First Steps',
      'jungle',
      ['The Wrong Turn', 'Say that you are lost.', '迷路了，学会求助。'],
      ['Nobody Is Lost', 'Explain the way.', '学会指路。'],
    ],
    [
      'Deep Water',
      'sea',
      ['A Voice on the Radio', 'Pass on a message.', '学会转达消息。'],
      ['The Longest Minute', 'Tell a story with a surprise.', '讲一个有惊喜的故事。'],
    ],
    [
      'Far Away',
      'space',
      ['Is That a Satellite?', 'Say how sure you are.', '说说你有多肯定。'],
      ['Earth Calling', 'Ask polite questions.', '有礼貌地提问。'],
    ],
    [
      'White Nights',
      'snow',
      ['The Last Cabin', 'Persuade a friend.', '学会说服朋友。'],
      ['Snowed In', 'Agree on rules.', '一起定规则。'],
    ],
    [
      'One World',
      'sea',
      ['What the Whale Knows', 'Give your opinion, and reasons.', '说出观点和理由。'],
      ['Your Turn', 'Give a short talk.', '做一次小演讲。'],
    ],
  ] as const
).map(([unit, scene, ...lessons], index) =>
  level(
    index + 1,
    CourseId.AdvancedEnglishL1 + index,
    {
      [unit]: lessons.map(([nameEn, description, descriptionCN], place) =>
        adventure(scene, String(place + 1), nameEn, description, descriptionCN),
      ),
    },
    [scene],
    { name: '进阶英语', nameEn: 'Advanced English', seriesId: CourseSeriesId.AdvancedEnglish, firstLessonId: 8501 },
  ),
)

/** What lessons without a text of their own teach: words that a picture shows. */
const sceneWords = {
  jungle: ['tree', 'leaf', 'bird', 'dog', 'tent', 'flower'],
  snow: ['snowman', 'mountain', 'tree', 'dog', 'sun'],
}
const toWord = (word: Omit<Word, 'id'>, index: number): Word => ({ id: index + 1, soundUri: toSoundPath(word.name), ...word })
const findWord = (name: string) => {
  const [partOfSpeech, keynote, sentence] = words[name]!
  return { name, partOfSpeech, keynote, sentence, logoUri: `/media/story/${name}.svg` }
}

const speak = (dialogs: (typeof sceneDialogs)['snow']) =>
  dialogs.map(({ logoUri, sentences }) => ({
    logoUri,
    sentences: sentences.map((line) => ({ ...line, soundUri: toSoundPath(line.sentence) })),
  }))

const themeColors: Record<Scene, string> = { sea: '#2F86B4', space: '#4A4896', jungle: '#5DAF62', snow: '#8DBBE8' }
const findScene = ({ logoUri }: LessonSummary) => (logoUri.match(/lesson_(\w+)/)?.[1] ?? 'sea') as Scene
/** The lessons whose contents are written out. */
const [deepBlue, starCamp] = ['Deep Blue: Down We Go', 'Star Camp: Wide Awake']

const teach = (lesson: LessonSummary): Partial<LessonInfo> => {
  if (lesson.id === dictionaryId) {
    return {
      vocabulary: dictionary.map(([name, partOfSpeech, keynote, sentence, picture], index) =>
        toWord({ name, partOfSpeech, keynote, sentence, logoUri: `/media/${picture}.svg` }, index),
      ),
    }
  }
  const scene = findScene(lesson)
  const look = { coverUri: lesson.logoUri, titleUri: toPicture('title', scene), themeColor: themeColors[scene] }
  if (scene === 'jungle' || scene === 'snow') {
    return { ...look, vocabulary: sceneWords[scene].map(findWord).map(toWord), dialogs: speak(sceneDialogs[scene]) }
  }
  const { vocabulary, dialogs, materials } = reachLessons[scene]
  const taught = {
    ...look,
    vocabulary: vocabulary.map(toWord),
    dialogs: speak(dialogs),
  }
  const activities = reachActivities[lesson.id]
  if (!activities) return taught
  const { title, cards } = materials.phonics
  const phonics = { title, cards: cards?.map((card) => ({ ...card, soundUri: toSoundPath(card.text.replaceAll('*', '')) })) }
  return {
    ...taught,
    materials: { ...materials, phonics },
    keyActivityIds: activities.map(({ id }) => id),
  }
}

/** What is asked before an adventure, and the second half after it. */
const questions: Record<Scene, Question[]> = {
  sea: [
    find('fish', 'camera', 'light'),
    listen('light', 'fish', 'camera'),
    spell('camera'),
    choose('Yesterday the whale ____ its tail.', 'waved', 'wave', 'waving'),
    choose('The fish looked ____ to see us.', 'surprised', 'surprise', 'surprises'),
    order('Were you afraid of the whale?'),
  ],
  space: [
    find('planet', 'star', 'rocket'),
    listen('tent', 'mountain', 'star'),
    spell('planet'),
    choose('The sun is ____ than the moon.', 'bigger', 'big', 'the biggest'),
    choose('Which star is the ____ of all?', 'brightest', 'brighter', 'bright'),
    judge('Every star is a sun.', true),
  ],
  jungle: [
    find('leaf', 'bird', 'tree'),
    listen('flower', 'tent', 'dog'),
    spell('bird'),
    choose('The bridge goes ____ the river.', 'over', 'into', 'between'),
    choose('Look, footprints! Somebody ____ here yesterday.', 'was', 'is', 'will be'),
    order('Please do not look down.'),
  ],
  snow: [
    find('snowman', 'mountain', 'umbrella'),
    listen('sun', 'tree', 'dog'),
    spell('mountain'),
    choose('Hold on ____!', 'tight', 'tall', 'late'),
    choose('The snow ____ in the sun.', 'melts', 'melt', 'melting'),
    judge('"Who has the brake?" Somebody wants to go faster.', false, 'With a brake you stop.'),
  ],
}

// Courseware. The editor measures from the middle of a thing, and its pages begin 282 units to the left of what shows.

const [pageWidth, pageHeight, pageOffset] = [2060, 1166, 282]
type Box = [left: number, top: number, width: number, height: number]
const placeIn = ([left, top, width, height]: Box, outerHeight: number, offset = 0) => ({
  x: left + width / 2 + offset,
  y: outerHeight - top - height / 2,
  width,
  height,
})
const place = (box: Box) => placeIn(box, pageHeight, pageOffset)

const image = (logoUri: string, box: Box, facts: Partial<PagePlugin> = {}): PagePlugin => ({
  pluginId: PluginId.Image,
  logoUri,
  ...place(box),
  z: 1,
  ...facts,
})
const ground = (name: string) =>
  image(`/media/reach-lesson/${name}.svg`, [0, 0, pageWidth, pageHeight], { background: true, z: undefined })
const text = (box: Box, fontSize: number, facts: Partial<PagePlugin>): PagePlugin => ({
  pluginId: PluginId.Text,
  ...place(box),
  z: 3,
  fontSize,
  lineHeight: fontSize * 1.45,
  fontFamily: 'VAGRoundedStd-Light',
  textColor: '0x282B31',
  ...facts,
})

/** Breaks a reading into lines of so many letters. The first word of a paragraph is indented. */
const breakLines = (name: ReachReading, lineLength: number, isIndented: boolean): TextGroup[] => {
  const spans = times[name] as Span[]
  const groups: TextGroup[] = []
  let [line, length, sentence] = [0, 0, 0]
  for (const paragraph of reachReadings[name]) {
    line += 1
    length = 0
    if (isIndented) groups.push({ line, words: [{ text: ' ' }] })
    for (const said of paragraph) {
      const audioDuration = spans[sentence++]
      for (const word of said.split(' ')) {
        if (length + word.length > lineLength) {
          line += 1
          length = 0
        }
        length += word.length + 1
        const last = groups.at(-1)
        if (last?.line === line && last.audioDuration === audioDuration) last.words.push({ text: word })
        else groups.push({ line, words: [{ text: word }], audioDuration })
      }
    }
  }
  return groups
}

const storyPage = (name: ReachReading, scene: Scene): PagePlugin[] => [
  image(toPicture('unit', scene), [0, 0, 893, pageHeight]),
  text([960, 100, 960, 960], 48, { soundUri: toReadingPath(name), groups: breakLines(name, 46, true) }),
]

const { chant, book, text: exercise } = reachMaterials
const chantPage: PagePlugin[] = [
  ground('page_chant'),
  ...chant.lines.map((line, index) =>
    text([545, 173 + 100 * index, 900, 100], 54, { id: index + 1, words: [{ text: line }], fontFamily: 'VAGRoundedStd-Bold' }),
  ),
  {
    pluginId: PluginId.Sound,
    soundUri: chantPath,
    durations: times.chant.map(([beginAt, endAt], index) => ({ id: index + 1, beginAt: beginAt!, endAt: endAt! })),
  },
]
const bookPages = book.pages.map(({ logoUri, sentences }): PagePlugin[] => [
  image(logoUri, [0, 0, pageWidth, 900]),
  ...sentences.map((sentence, index) =>
    text([160, 925 + 74 * index, 1660, 70], 63, {
      words: [{ text: sentence }],
      soundUri: toSoundPath(sentence),
      lineHeight: 80,
      fontFamily: 'KidprintMTStd',
    }),
  ),
])
const answersId = 71
const exercisePage: PagePlugin[] = [
  ground('page_text'),
  {
    pluginId: PluginId.Container,
    ...place([620, 90, 820, 110]),
    z: 2,
    bg: { color: '0xFFE9A8' },
    plugins: [
      {
        ...text([0, 0, 0, 0], 60, { words: [{ text: exercise.title }], fontFamily: 'VAGRoundedStd-Bold' }),
        ...placeIn([168, 14, 600, 82], 110),
      },
    ],
  },
  text([560, 253, 900, 676], 56, {
    soundUri: toReadingPath('day_at_the_sea'),
    groups: breakLines('day_at_the_sea', 60, false),
    // The paper is ruled, and the app takes ten units off the lines of this font.
    lineHeight: 122.66,
  }),
  // Only the teacher's screen shows the answers, and the tick that belongs to them.
  text([560, 310, 900, 700], 34, {
    mark: 'teacher',
    linkIds: [answersId],
    words: exercise.lines.map(({ right }) => ({ text: `${right}\n` })),
    textColor: '0xE50113',
  }),
  image('/media/reach/done.svg', [1500, 110, 70, 70], { id: answersId }),
]

const { Video, Chant, PictureBook, ErrorChecking } = MaterialTypeId
const activity = (id: number, kind: MaterialTypeId, ...metas: PagePlugin[][]): LessonActivity => ({
  id,
  template: { id: kind },
  editors: { metas },
})
const findId = (name: string) => reachL2.chapters.flatMap(({ lessons }) => lessons).find(({ nameEn }) => nameEn === name)?.id ?? 0

/** What learners may open after a lesson, by its id. */
export const reachActivities: Record<number, LessonActivity[] | undefined> = {
  [findId(deepBlue)]: [
    activity(9001, Video, [{ pluginId: PluginId.VideoPlayer, videoUri: '/ryv/video/day_on_the_hill.mp4' }]),
    activity(9002, Chant, chantPage),
    activity(9003, PictureBook, ...bookPages),
    activity(9004, ErrorChecking, storyPage('deep_blue', 'sea'), exercisePage),
  ],
  [findId(starCamp)]: [activity(9005, ErrorChecking, storyPage('star_camp', 'space'))],
}

const { Done, Skipped, Reset, Booked } = LessonStatus
const online = { roomId: 820_001, roomTypeId: 2 }
const practised = (overall: number) => ({ overall, progress: 100, vocabulary: overall, listening: overall })

/** Of a child who also follows other courses. */
export const reachOne = own(reachL1, [learn(8101, Done, online)])

const [, farFromHome] = reachL2.chapters
const ids = farFromHome!.lessons.map(({ id }) => id)
const inTheMiddle = own(
  reachL2,
  [
    learn(8201, Done, online),
    learn(8202, Done, online),
    learn(8203, Skipped),
    learn(ids[0]!, Done, {
      ...online,
      preTestProgress: 100,
      preTestSummary: practised(92),
      testProgress: 100,
      testSummary: practised(84),
    }),
    learn(ids[1]!, Done, online),
    learn(ids[2]!, Skipped),
    learn(ids[3]!, Reset, online),
    learn(ids[4]!, Booked),
    learn(ids[5]!, Booked),
  ],
  true,
)

/** A class of the unit, as it can be booked. */
const toClass = (index: number): Lesson => {
  const { course: english } = findEnglishLesson(1401)
  return {
    course: { ...english, ...pick(reachL2, ['id', 'seriesId', 'name', 'nameEn']) },
    chapterIndex: 1,
    chapterName: farFromHome!.name,
    ...pick(farFromHome!.lessons[index]!, ['id', 'name', 'nameEn', 'logoUri']),
  }
}

export const reachSubject: Subject = {
  courses: [reachL1, reachL2, reachL3, reachL4, ...advancedCourses],
  teach,
  ask: (lesson) => questions[findScene(lesson)],
  families: [
    {
      login: '13800000012',
      about: 'China: Wenwen, who follows the reach course, and Dada, who learns advanced English',
      account: { mobile: '8613800000012' },
      learners: [
        {
          id: 102_101,
          nickname: 'Wenwen',
          localNickname: '文文',
          age: 10,
          diamonds: 560,
          ...looksLike('girl'),
          ...learns(5, AppId.English),
          courses: [inTheMiddle, ...ownTextbooks],
          nextClass: toClass(4),
          later: [{ lesson: toClass(5), room: rooms.hybrid }],
        },
        {
          id: 102_102,
          nickname: 'Dada',
          localNickname: '达达',
          age: 12,
          diamonds: 210,
          ...looksLike('boy'),
          ...learns(8, AppId.English),
          courses: [own(advancedCourses[1]!, [learn(8701, Done, online)], true)],
        },
      ],
    },
  ],
}
