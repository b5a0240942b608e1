/*
 * Holds both sides of homework that a teacher reads: the questions for a lesson, and what the demo
 * learners handed in with the teacher's verdict. `getHomework` turns an entry of the assignments
 * table into tests, and `handIn` turns a list of files into answers. The two meet through ids
 * alone, since both number a task as the lesson id times ten plus its index. `child` uses these
 * pieces to give a learner courses, past classes and tasks, which are worked out only when the
 * current time is passed in.
 */
import { LessonStatus } from '../../src/core/constants/lessons'
import { AppId } from '../../src/core/constants/subjectIds'
import { SpeculativeTaskId, SpeechTaskId } from '../../src/core/constants/taskIds'
import { TestStatus } from '../../src/core/constants/tests'
import type { TestInfo } from '../../src/core/models/testModel'
import {
  type HomeworkEditorNode,
  type HomeworkTest,
  NodeBId,
  NodeName,
  TestGameId,
  TestStage,
} from '../../src/tablet/homework/exercise'
import type { HomeworkRecord } from '../../src/tablet/homework/record'
import type { OwnCourse, ScoredAnswers } from '../core/records'
import { learn, own } from './courseBuilder'
import type { DemoLearner } from './families'
import { recallClasses, toPastRoom } from './pastClasses'
import { speechL1, speechL2 } from './speech'
import type { Subject } from './subjects'
import { recallLesson, setTasks } from './tasks'
import { speculativeL1, thinkingL2 } from './thinking'

// Homework that a teacher answers: what is asked, and what the demo learners have handed in.

type Task = {
  title: string
  question: string[]
  picture: string
  tip?: string
  /** The learner's voice is asked for, where it would be a photo. */
  record?: boolean
  /** A picture to print and to work on. */
  worksheet?: string
}
/**
 * All tasks of a lesson share one `gameId`, which `getHomework` copies into the template of each
 * test.
 */
type Assignment = { gameId: TestGameId; tasks: Task[] }

/**
 * These two ids key both the assignments and the reviews, and are the lessons that each `child`
 * has had. Either one must exist in a course that `findLesson` searches.
 */
const thinkingLesson = 5102
const speechLesson = 3105

/** A speech lesson has one question, which is answered with a video or a voice. */
const speak = (title: string, picture: string, ...question: string[]): Assignment => ({
  gameId: TestGameId.Speech,
  tasks: [{ title, question, picture }],
})
const think = (...tasks: Task[]): Assignment => ({ gameId: TestGameId.Writing, tasks })

/**
 * The order of the tasks is part of the data: it sets their ids, and handed-in files are matched
 * to tasks by the same order. The `undefined` in the type makes callers deal with lessons that
 * have no homework.
 */
const assignments: Record<number, Assignment | undefined> = {
  [thinkingLesson]: {
    gameId: TestGameId.Writing,
    tasks: [
      {
        title: '画一画',
        question: ['下载路线图，画出乌龟和兔子的比赛。', '兔子在哪里睡着了？在那里画一个“Z”。'],
        picture: 'lesson/animals',
        tip: '拍照时，把整张纸都放进画面里。',
        worksheet: '/app/homework/race_map.png',
      },
      {
        title: '说一说',
        question: ['兔子醒来，发现乌龟已经到了终点。', '它会对乌龟说什么？用兔子的声音说三句话。'],
        picture: 'lesson/good_story',
        tip: '先想好再录，不满意可以重来。',
        record: true,
      },
      {
        title: '写一写',
        question: ['明天再比一次，你想改哪条规则？', '写三到五句话，别忘了说明理由。'],
        picture: 'lesson/at_school',
        tip: '不会写的字可以用拼音。',
      },
    ],
  },
  [speechLesson]: {
    gameId: TestGameId.Speech,
    tasks: [
      {
        title: '丢了一只袜子',
        question: [
          '早上起床，你的一只袜子不见了。它去哪儿了？',
          '讲一个一分钟的故事：开头说发生了什么，中间说你怎么找，结尾给大家一个惊喜。',
        ],
        picture: 'lesson/my_family',
      },
    ],
  },
  3101: speak('认识一下', 'homework/question_tell_me', '站到镜头前，说说你叫什么名字，最喜欢做什么。', '说完笑一笑，再说再见。'),
  3201: speak(
    '我的第一次',
    'homework/question_what_next',
    '第一次骑车，第一次做饭，还是第一次上台？选一个讲给老师听。',
    '开始以前你在想什么？后来怎么样了？',
  ),
  3202: speak(
    '看我带来了什么',
    'homework/question_surprise',
    '选一件你喜欢的东西，先藏在身后，再拿到镜头前。',
    '它是什么？从哪里来？你为什么喜欢它？',
  ),
  5101: think({
    title: '河水有多深',
    question: ['老牛说水很浅，松鼠说水很深。它们谁说错了？', '画出小马过河的样子，再写一句理由。'],
    picture: 'lesson/good_story',
  }),
  5201: think({
    title: '三条线索',
    question: ['蛋糕是谁吃的？画出你找到的三条线索。', '哪一条最要紧？在旁边画一颗星。'],
    picture: 'thinking-course/lesson_who_ate_it',
  }),
  5202: think({
    title: '脚印会说话',
    question: ['看看雪地上的脚印。谁先来的？后来发生了什么？', '按先后顺序，讲给老师听。'],
    picture: 'thinking-course/lesson_tracks',
    record: true,
  }),
  5203: think({
    title: '影子变变变',
    question: ['用手和灯做一个影子，把它画下来。', '写一写：它看起来像什么，其实是什么？'],
    picture: 'thinking-course/lesson_shadow',
  }),
}

/**
 * Lays a task out as one page of nodes. The second task of lesson 5102 has id 51021, a tip and a
 * recording, so its nodes run from 510210, the title, to 510214, the recording.
 */
const write = ({ title, question, picture, tip, record }: Task, id: number): Pick<HomeworkTest, 'editor'> => {
  const uri = `/media/${picture}.svg`
  const { Page, Label, RichText, Image } = NodeBId
  // Tip and recording are left out entirely when a task lacks them, and the nodes behind them move
  // up. The recording is the fifth node in a task with a tip but the fourth in lesson 5202, so
  // tell nodes apart by `name`, not by id.
  const facts: Omit<HomeworkEditorNode, 'id'>[] = [
    { bid: Label, name: NodeName.Title, texts: [{ text: title }] },
    { bid: Image, name: NodeName.QuestionImage, file: { uri } },
    { bid: RichText, name: NodeName.QuestionText, texts: question.map((text) => ({ text })) },
    ...(tip ? [{ bid: Label, name: NodeName.TipText, text: tip }] : []),
    ...(record ? [{ bid: Image, name: NodeName.Record }] : []),
  ]
  // Leaves room for ten nodes a page; an eleventh would take the first node id of the next task.
  const nodes = facts.map((fact, index) => ({ id: id * 10 + index, ...fact }))
  return { editor: { nodes: [{ id, bid: Page, name: 'page', nodes }], uris: [uri] } }
}

/**
 * Finds the lesson together with the course that holds it. The courses are tried in order and the
 * first match wins, so lesson ids must not repeat across them.
 */
const findLesson = (lessonId: number) => {
  for (const course of [speechL1, speechL2, speculativeL1, thinkingL2]) {
    const lesson = course.chapters.flatMap(({ lessons }) => lessons).find(({ id }) => id === lessonId)
    if (lesson) return { course, lesson }
  }
  // Thrown when homework or belongings are asked for, not on load, so a wrong id in the
  // assignments stays unnoticed until then.
  throw new Error(`no course has a lesson ${lessonId}`)
}

/** What a teacher will read, hear and see after a lesson; most lessons have none. */
export const getHomework = (lessonId: number): (Omit<TestInfo, 'testv2'> & { testv2: HomeworkTest[] }) | undefined => {
  const assignment = assignments[lessonId]
  // Has to come before `findLesson`, which would throw for a lesson outside the four courses. Such
  // a lesson simply has no homework.
  if (!assignment) return undefined
  const { gameId, tasks } = assignment
  const { name, nameEn } = findLesson(lessonId).lesson
  const testv2 = tasks.map((task, index): HomeworkTest => {
    // The first task gets the same number as the whole homework, 51020 for lesson 5102. An
    // eleventh task would get 51030, the first number of lesson 5103.
    const id = lessonId * 10 + index
    const form = task.worksheet ? { data: { dowloadImage: { uri: task.worksheet } } } : undefined
    return { id, name: task.title, stage: TestStage.PostClass, template: { gameId }, form, ...write(task, id) }
  })
  return { id: lessonId * 10, name, nameEn, tests: [], testv2 }
}

/**
 * As the key of a `Record`, this obliges each set of reviews to have a text for both outcomes.
 */
type Verdict = TestStatus.Resubmit | TestStatus.Review
/** What teachers say when they have read a homework, or when they ask for another one. */
const reviews: Record<number, Record<Verdict, Partial<HomeworkRecord>> | undefined> = {
  [thinkingLesson]: {
    [TestStatus.Review]: {
      reviewText:
        '路线图画得很清楚，连兔子的呼噜都画出来了！录音里，你先叹气再说话，一听就知道兔子有多后悔。作文有规则，也有理由，结尾还有西瓜，老师读完都想参加比赛了。只有一个错别字：“雨伞”的“伞”，上面是伞面，下面是伞柄，看图就记住啦。',
      reviewVoice: '/app/homework/new_rules_review.mp3',
      reviewImage: '/app/homework/new_rules_marked.jpg',
      accuracy: 2,
      logic: 3,
      language: 3,
    },
    [TestStatus.Resubmit]: {
      reviewText: '你的想法很有意思，可惜照片只拍到了半张纸，后面两句老师看不见。把纸放平，从正上方再拍一张，好吗？',
    },
  },
  [speechLesson]: {
    [TestStatus.Review]: {
      reviewText:
        '原来袜子是去给小猫当睡袋了，这个结尾太妙了！你站得很直，眼睛一直看着我们。找袜子的那一段说得有点快，每找一个地方就停一下，听的人会更着急，故事也就更好听。',
      reviewVoice: '/app/homework/lost_sock_review.mp3',
      standingPosture: 3,
      pronunciation: 3,
      emotion: 3,
      accuracy: 2,
      fluency: 2,
      logic: 3,
      language: 2,
    },
    [TestStatus.Resubmit]: {
      reviewText: '故事的开头很吸引人！不过录音到“我打开冰箱”就停了，老师好想知道冰箱里有什么。请把故事讲完，再交一次吧。',
    },
  },
}

/**
 * Stands in for a lesson without an entry in `reviews`. The choice is made for the lesson, not for
 * each verdict, so an entry there replaces both texts.
 */
const usualReview: Record<Verdict, Partial<HomeworkRecord>> = {
  [TestStatus.Review]: {
    reviewText: '老师看完啦！你先想清楚，再一步一步说出来，这样很好。下次再多说一个“因为”，你的想法就更有力量了。',
    accuracy: 3,
    logic: 2,
    language: 2,
  },
  [TestStatus.Resubmit]: { reviewText: '你的想法刚开了个头，老师还想知道后来呢。请把它说完，再交一次吧。' },
}
/**
 * The verdict is returned as `status` along with the text, so that spreading the result over a
 * homework also moves it on from waiting. For `Resubmit` the shown reviews hold a text but no
 * marks.
 */
export const getReview = (lessonId: number, status: Verdict): Partial<HomeworkRecord> => ({
  ...(reviews[lessonId] ?? usualReview)[status],
  status,
})

/** A homework as the school keeps it. Files are named by their paths. */
export const handIn = (lessonId: number, files: string[], review: Partial<HomeworkRecord> = {}): ScoredAnswers => {
  // File and task are paired by index: three files for lesson 5102 answer 51020, 51021 and 51022.
  // The number of files is not compared with the number of tasks.
  const subTests = files.map((result, index) => ({ testId: lessonId * 10 + index, result }))
  const unscored = { score: 100, category: '', lessonIds: [], testLessonIds: [] }
  // `review` is spread last, so its `status` wins over `WaitReview`. When it is undefined the
  // default empty object applies, and the homework keeps waiting.
  return { testId: lessonId * 10, lessonId, subTests, status: TestStatus.WaitReview, ...unscored, ...review }
}

const map = '/app/homework/my_race_map.jpg'
const voice = '/app/homework/sorry_tortoise.mp3'
const rules = '/app/homework/new_rules.jpg'
/**
 * Handed in instead of `rules` by the learner who has to try again. The `Resubmit` text for this
 * lesson speaks of a photo with half the sheet, so picture and text belong together.
 */
const half = '/app/homework/new_rules_half.jpg'
const story = '/app/homework/lost_sock.mp4'
/**
 * The unfinished counterpart of `story`; the `Resubmit` text for the speech lesson says where this
 * recording breaks off.
 */
const begun = '/app/homework/lost_sock_begun.mp3'

/** Without a verdict it still lies on the teacher's desk. */
type HandedIn = { files: string[]; verdict?: Verdict }
/**
 * `DemoLearner` is imported as a type only, so this module does not load the families at run time.
 */
type Child = Pick<DemoLearner, 'id' | 'nickname' | 'localNickname' | 'age' | 'gender'>

/** A child who has had both lessons, and what became of their homework. */
const child = (facts: Child, thinking?: HandedIn, speech?: HandedIn): DemoLearner => ({
  ...facts,
  diamonds: 60,
  level: 1,
  userApps: { [AppId.Speech]: { level: 1, vip: 1 }, [AppId.Speculative]: { level: 1, vip: 1 } },
  belongings: (now) => {
    const recall = (lessonId: number) => recallLesson(findLesson(lessonId).course, lessonId, now)
    const study = (lessonId: number, homework?: HandedIn): OwnCourse => {
      const { course } = findLesson(lessonId)
      // Stays undefined without homework. With homework but no verdict, `handIn` receives
      // undefined as its review and falls back to its default.
      const given = homework && handIn(lessonId, homework.files, homework.verdict && getReview(lessonId, homework.verdict))
      const progress = homework ? { testProgress: 100 } : {}
      // The course is done up to and including the given lesson, judged by comparing ids, so ids
      // have to rise in teaching order. Only the lesson itself gets `testProgress`; for the others
      // `false` is spread, which adds nothing.
      const lessons = course.chapters
        .flatMap(({ lessons }) => lessons)
        .filter(({ id }) => id <= lessonId)
        .map(({ id }) => learn(id, LessonStatus.Done, { roomId: toPastRoom(id), ...(id === lessonId && progress) }))
      // Answers are kept under a key per lesson, such as `tests/5102`, as a list with one
      // homework. Without homework no key is added.
      return own(course, lessons, true, given ? { [`tests/${lessonId}`]: [given] } : {})
    }
    // Both lessons count as past classes whether or not homework was handed in. The practice tasks
    // follow the homework, at 100 once files exist, even if they have to be done again, and
    // otherwise at 0.
    return {
      pastClasses: [speechLesson, thinkingLesson].flatMap((id) => recallClasses(now, findLesson(id).course, [id])),
      courses: [study(speechLesson, speech), study(thinkingLesson, thinking)],
      tasks: [
        ...setTasks(now, AppId.Speech, [[SpeechTaskId.Practice, 20, recall(speechLesson), speech ? 100 : 0]]),
        ...setTasks(now, AppId.Speculative, [[SpeculativeTaskId.Practice, 20, recall(thinkingLesson), thinking ? 100 : 0]]),
      ],
    }
  },
})

const { Resubmit, Review } = TestStatus
/**
 * In each `child` call the thinking homework comes before the speech homework. Both have the same
 * type, so swapping them compiles but files the answers under the wrong lesson.
 */
export const homeworkSubject: Subject = {
  families: [
    {
      login: '13800000019',
      about: 'China: homework that is open (Tongtong), handed in (Beibei), to be done again (Dongdong) and answered (Nannan)',
      account: { mobile: '8613800000019' },
      learners: [
        child({ id: 102_701, nickname: 'Tongtong', localNickname: '彤彤', age: 7, gender: 2 }),
        child(
          { id: 102_702, nickname: 'Beibei', localNickname: '贝贝', age: 8, gender: 1 },
          { files: [map, voice, rules] },
          { files: [story] },
        ),
        child(
          { id: 102_703, nickname: 'Dongdong', localNickname: '冬冬', age: 8, gender: 1 },
          { files: [map, voice, half], verdict: Resubmit },
          { files: [begun], verdict: Resubmit },
        ),
        child(
          { id: 102_704, nickname: 'Nannan', localNickname: '楠楠', age: 9, gender: 2 },
          { files: [map, voice, rules], verdict: Review },
          { files: [story], verdict: Review },
        ),
      ],
    },
  ],
}
