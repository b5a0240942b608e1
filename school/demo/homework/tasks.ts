import { CourseSeriesId } from '../../../src/core/constants/courses'
import type { Course, LessonSummary } from '../../../src/core/models/courseModel'
import type { TestInfo } from '../../../src/core/models/testModel'
import {
  type HomeworkEditorNode,
  type HomeworkTest,
  NodeBId,
  NodeName,
  TestGameId,
  TestStage,
} from '../../../src/tablet/homework/exercise'
import { speechSubject } from '../speech'
import { thinkingSubject } from '../thinking'

// What is asked after lessons in speech, and in reading and thinking. A teacher answers to it.

type Task = {
  title: string
  question: string[]
  /** A drawing of the app, or a path. */
  picture: string
  tip?: string
  /** The learner's voice is asked for, where it would be a photo. */
  record?: boolean
  /** A picture to print and to work on. */
  worksheet?: string
}
type Assignment = { gameId: TestGameId; tasks: Task[] }

export const thinkingLesson = 5102
export const speechLesson = 3105

/** A speech lesson has one question, which is answered with a video or a voice. */
const speak = (title: string, picture: string, ...question: string[]): Assignment => ({
  gameId: TestGameId.Speech,
  tasks: [{ title, question, picture }],
})
const think = (...tasks: Task[]): Assignment => ({ gameId: TestGameId.Writing, tasks })

const assignments: Record<number, Assignment | undefined> = {
  [thinkingLesson]: {
    gameId: TestGameId.Writing,
    tasks: [
      {
        title: '画一画',
        question: ['下载路线图，画出乌龟和兔子的比赛。', '兔子在哪里睡着了？在那里画一个“Z”。'],
        picture: 'homework/question_race',
        tip: '拍照时，把整张纸都放进画面里。',
        worksheet: '/app/homework/race_map.png',
      },
      {
        title: '说一说',
        question: ['兔子醒来，发现乌龟已经到了终点。', '它会对乌龟说什么？用兔子的声音说三句话。'],
        picture: 'homework/question_too_late',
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
  3206: speak(
    '气球飞走以后',
    '/ryv/video/day_on_the_hill.mp4',
    '看完短片，接着往下讲：气球后来飞到了哪里？',
    '第一句话就要让听众想知道后来的事。',
  ),
  5101: think({
    title: '河水有多深',
    question: ['老牛说水很浅，松鼠说水很深。它们谁说错了？', '画出小马过河的样子，再写一句理由。'],
    picture: 'thinking-course/lesson_little_horse',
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

const write = ({ title, question, picture, tip, record }: Task, id: number): Pick<HomeworkTest, 'editor'> => {
  const { Page, Label, RichText, Image, Video } = NodeBId
  const isVideo = picture.endsWith('.mp4')
  const uri = picture.startsWith('/') ? picture : `/media/${picture}.svg`
  const facts: Omit<HomeworkEditorNode, 'id'>[] = [
    { bid: Label, name: NodeName.Title, texts: [{ text: title }] },
    { bid: isVideo ? Video : Image, name: isVideo ? NodeName.QuestionVideo : NodeName.QuestionImage, file: { uri } },
    { bid: RichText, name: NodeName.QuestionText, texts: question.map((text) => ({ text })) },
    ...(tip ? [{ bid: Label, name: NodeName.TipText, text: tip }] : []),
    ...(record ? [{ bid: Image, name: NodeName.Record }] : []),
  ]
  const nodes = facts.map((fact, index) => ({ id: id * 10 + index, ...fact }))
  return { editor: { nodes: [{ id, bid: Page, name: 'page', nodes }], uris: [uri] } }
}

/** Other lessons ask for what they are about. */
const askForAim = ({ seriesId }: Course, { name, descriptionCN, logoUri }: LessonSummary) =>
  seriesId === CourseSeriesId.Speech
    ? speak(name, logoUri, descriptionCN, '先练一遍，再用一分钟讲给老师听。')
    : think({ title: name, question: [descriptionCN, '把你的想法画下来或者写下来。'], picture: logoUri })

const courses = [speechSubject, thinkingSubject].flatMap((subject) => subject.courses ?? [])
const findLesson = (lessonId: number) =>
  courses
    .flatMap((course) => course.chapters.flatMap(({ lessons }) => lessons.map((lesson) => ({ course, lesson }))))
    .find(({ lesson }) => lesson.id === lessonId)

/** What a teacher will read, hear and see after a lesson in speech or in thinking. */
export const getHomework = (lessonId: number): (Omit<TestInfo, 'testv2'> & { testv2: HomeworkTest[] }) | undefined => {
  const taught = findLesson(lessonId)
  if (!taught) return undefined
  const { gameId, tasks } = assignments[lessonId] ?? askForAim(taught.course, taught.lesson)
  const { name, nameEn } = taught.lesson
  const testv2 = tasks.map((task, index): HomeworkTest => {
    const id = lessonId * 10 + index
    const form = task.worksheet ? { data: { dowloadImage: { uri: task.worksheet } } } : undefined
    return { id, name: task.title, stage: TestStage.PostClass, template: { gameId }, form, ...write(task, id) }
  })
  return { id: lessonId * 10, name, nameEn, tests: [], testv2 }
}
