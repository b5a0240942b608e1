import { LessonStatus } from '../../../src/core/constants/lessons'
import { AppId } from '../../../src/core/constants/subjectIds'
import { SpeculativeTaskId, SpeechTaskId } from '../../../src/core/constants/taskIds'
import { TestStatus } from '../../../src/core/constants/tests'
import type { Course } from '../../../src/core/models/courseModel'
import type { HomeworkRecord } from '../../../src/tablet/homework/record'
import type { OwnCourse, ScoredAnswers } from '../../core/records'
import { learn, own } from '../courseBuilder'
import type { DemoLearner } from '../families'
import { recallClasses, toPastRoom } from '../pastClasses'
import { speechL1 } from '../speech'
import type { Subject } from '../subjects'
import { recallLesson, setTasks } from '../tasks'
import { speculativeL1 } from '../thinking'
import { getHomework, speechLesson, thinkingLesson } from './tasks'

// What the demo learners have handed in, and what teachers say to it.

type Verdict = TestStatus.Resubmit | TestStatus.Review
/** What teachers say when they have read a homework, or when they ask for another one. */
const reviews: Record<number, Record<Verdict, Partial<HomeworkRecord>> | undefined> = {
  [thinkingLesson]: {
    [TestStatus.Review]: {
      reviewText:
        '路线图画得很清楚，连兔子的呼噜都画出来了！录音里，你先叹气再说话，一听就知道兔子有多后悔。作文有规则，也有理由，结尾还有西瓜，老师读完都想参加比赛了。只有一个错别字：“雨伞”的“伞”，上面是伞面，下面是伞柄，看图就记住啦。',
      reviewVoice: '/app/homework/new_rules_review.mp3',
      reviewImage: '/app/homework/new_rules_marked.jpg',
      pronunciation: 3,
      emotion: 3,
      accuracy: 2,
      fluency: 3,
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

/** It has a score for everything, since what the app leaves out hangs on the answer. */
const usualReview: Record<Verdict, Partial<HomeworkRecord>> = {
  [TestStatus.Review]: {
    reviewText: '老师看完啦！你先想清楚，再一步一步说出来，这样很好。下次再多说一个“因为”，你的想法就更有力量了。',
    standingPosture: 3,
    pronunciation: 3,
    emotion: 3,
    accuracy: 3,
    fluency: 2,
    logic: 2,
    language: 2,
  },
  [TestStatus.Resubmit]: { reviewText: '你的想法刚开了个头，老师还想知道后来呢。请把它说完，再交一次吧。' },
}
export const getReview = (lessonId: number, status: Verdict): Partial<HomeworkRecord> => ({
  ...(reviews[lessonId] ?? usualReview)[status],
  status,
})

/** A homework as the school keeps it. Files are named by their paths. */
export const handIn = (lessonId: number, files: string[], review: Partial<HomeworkRecord> = {}): ScoredAnswers => {
  const subTests = files.map((result, index) => ({ testId: lessonId * 10 + index, result }))
  const unscored = { score: 100, category: '', lessonIds: [], testLessonIds: [] }
  return { testId: lessonId * 10, lessonId, subTests, status: TestStatus.WaitReview, ...unscored, ...review }
}

const map = '/app/homework/my_race_map.jpg'
const voice = '/app/homework/sorry_tortoise.mp3'
const rules = '/app/homework/new_rules.jpg'
const half = '/app/homework/new_rules_half.jpg'
const story = '/app/homework/lost_sock.mp4'
const begun = '/app/homework/lost_sock_begun.mp3'

/** Without a verdict it still lies on the teacher's desk. */
type HandedIn = { files: string[]; verdict?: Verdict }
type Child = Pick<DemoLearner, 'id' | 'nickname' | 'localNickname' | 'age' | 'gender'>

/** A child who has had both lessons, and what became of their homework. */
const child = (facts: Child, thinking?: HandedIn, speech?: HandedIn): DemoLearner => ({
  ...facts,
  diamonds: 60,
  level: 1,
  userApps: { [AppId.Speech]: { level: 1, vip: 1 }, [AppId.Speculative]: { level: 1, vip: 1 } },
  belongings: (now) => {
    const listTaught = ({ chapters }: Course, last: number) =>
      chapters.flatMap(({ lessons }) => lessons.map(({ id }) => id)).filter((id) => id <= last)
    const study = (course: Course, lessonId: number, homework?: HandedIn): OwnCourse => {
      const given = homework && handIn(lessonId, homework.files, homework.verdict && getReview(lessonId, homework.verdict))
      const progress = homework ? { testProgress: 100 } : {}
      const lessons = listTaught(course, lessonId).map((id) =>
        learn(id, LessonStatus.Done, { roomId: toPastRoom(id), ...(id === lessonId && progress) }),
      )
      return own(course, lessons, true, given ? { [`tests/${lessonId}`]: [given] } : {})
    }
    return {
      pastClasses: [
        ...recallClasses(now, speechL1, listTaught(speechL1, speechLesson).reverse()),
        ...recallClasses(now, speculativeL1, listTaught(speculativeL1, thinkingLesson).reverse()),
      ],
      courses: [study(speechL1, speechLesson, speech), study(speculativeL1, thinkingLesson, thinking)],
      tasks: [
        ...setTasks(now, AppId.Speech, [
          [SpeechTaskId.Practice, 20, recallLesson(speechL1, speechLesson, now), speech ? 100 : 0],
        ]),
        ...setTasks(now, AppId.Speculative, [
          [SpeculativeTaskId.Practice, 20, recallLesson(speculativeL1, thinkingLesson, now), thinking ? 100 : 0],
        ]),
      ],
    }
  },
})

const { Resubmit, Review } = TestStatus
export const homeworkSubject: Subject = {
  test: (lessonId, isPreview) => (isPreview ? undefined : getHomework(lessonId)),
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
