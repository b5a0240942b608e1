/*
 * Maps each task id to its pictures, its text keys and the action of a press. Small builders make
 * an action first and then wrap it into a banner or a row, and the results are collected in one
 * table per subject. These tables are offered in two ways: merged under the task id alone, and
 * separately by subject. All of it is built once at load, and the demo switch decides then whether
 * the survey is included.
 */
import accountCode from '@/static/code/account.svg'
import appointment from '@/static/task/class.svg'
import deviceCheck from '@/static/task/device_check.svg'
import doneImage from '@/static/task/done.svg'
import keyPoints from '@/static/task/key_points.svg'
import practice from '@/static/task/practice.svg'
import preview from '@/static/task/preview.svg'
import surveyBanner from '@/static/task/survey.svg'
import unitReview from '@/static/task/unit_review.svg'
import unitTest from '@/static/task/unit_test.svg'
import upgradeReview from '@/static/task/upgrade_review.svg'
import upgradeTest from '@/static/task/upgrade_test.svg'
import { CourseSeriesId } from './courses'
import { IS_STATIC_DATA } from './demoData'
import { AppId } from './subjects'
import {
  ActionType,
  ArtTaskId,
  MathK12TaskId,
  MathTaskId,
  OtherTaskId,
  SpeculativeTaskId,
  SpeechTaskId,
  TaskId,
  TaskPerformance,
} from './taskIds'
import { TestType } from './tests'

// The school names a learner's task only by its id. How it looks and what a press does stands here.

export * from './taskIds'

/** What a screen is opened with, or a popover says. The school adds which lesson it is about. */
type ActionParams = {
  testType?: TestType
  appId?: AppId
  seriesId?: CourseSeriesId
  defaultTabKey?: number
  fromTask?: boolean
  title?: 'task:codeTitle2'
}
/**
 * `actionType` tells how to read `actionResult`: a screen's name for a navigation, a picture's
 * number for a popover. Entering a class or a test leaves it empty, and a test is told by
 * `testType` in the parameters.
 */
type Action = { actionType: ActionType; actionResult: string | number; actionParams: ActionParams }
const open = (actionResult: string, actionParams = {}): Action => ({
  actionType: ActionType.Navigation,
  actionResult,
  actionParams,
})
const exercise = (testType: TestType): Action => ({
  actionType: ActionType.EnterTest,
  actionResult: '',
  actionParams: { testType },
})
const enterClass: Action = { actionType: ActionType.EnterClassroom, actionResult: '', actionParams: {} }

/**
 * The `const` type parameters keep the title and subtitle as exact text keys, from which `Entry`
 * later draws its unions. The action's fields are spread flat into the item, not nested.
 */
const strip = <const T extends string, const S extends string>(image: number, title: T, subtitle: S, action: Action) => ({
  type: TaskPerformance.Strip,
  image,
  title,
  subtitle,
  ...action,
})
const line = <const T extends string, const S extends string>(image: number, title: T, subtitle: S, action: Action) => ({
  type: TaskPerformance.Line,
  image,
  doneImage,
  title,
  subtitle,
  buttonTitle: 'task:go' as const,
  ...action,
})

/**
 * One object, shared by the English, art and both math tables.
 */
const haveClass = line(appointment, 'task:haveClassOnTimeTitle', 'task:haveClassOnTimeSubtitle', enterClass)
/**
 * Only the action differs by subject: English opens a screen, while math starts the exercise in
 * the classroom engine.
 */
const prepare = (action: Action) => line(preview, 'task:previewTitle', 'task:previewSubtitle', action)
const practise = (action: Action) => line(practice, 'task:practiceTitle', 'task:practiceSubtitle', action)
const openTest = (testType: TestType) => open('TestPage', { testType })

/** Comes only with the demo data; a school has its own ways to a placement. */
const survey = {
  1: strip(
    surveyBanner,
    'task:gradeSurveyTitle',
    'task:gradeSurveySubtitle',
    open('PlacementSurveyPage', { appId: AppId.English }),
  ),
}

/** English. Its pictures also stand for the kinds of tests on the course pages. */
export const TASK_LIST = {
  ...(IS_STATIC_DATA && survey),
  [TaskId.DeviceCheck]: strip(deviceCheck, 'userCenter:deviceCheck', 'task:deviceCheckSubtitle', open('DeviceTestPage')),
  [TaskId.Preview]: prepare(openTest(TestType.Preview)),
  [TaskId.HaveClassOnTime]: haveClass,
  [TaskId.Practice]: practise(openTest(TestType.Normal)),
  [TaskId.UniteReview]: line(unitReview, 'task:uniteReviewTitle', 'task:uniteReviewSubtitle', openTest(TestType.UnitReview)),
  [TaskId.UniteTest]: line(unitTest, 'task:uniteTestTitle', 'task:practiceSubtitle', openTest(TestType.Unit)),
  [TaskId.UpgradeReview]: line(
    upgradeReview,
    'task:upgradeReviewTitle',
    'task:upgradeReviewSubtitle',
    openTest(TestType.UpgradeReview),
  ),
  [TaskId.UpgradeTest]: line(upgradeTest, 'task:upgradeTestTitle', 'task:upgradeTestSubtitle', openTest(TestType.Upgrade)),
}

/**
 * Handing in a work and reading the comments on it lead to the same tab of the lesson.
 */
const openWork = open('LessonDetailPage', { defaultTabKey: 2, seriesId: CourseSeriesId.Art })
const artTasks = {
  [ArtTaskId.HaveClassOnTime]: haveClass,
  [ArtTaskId.Submit]: line(upgradeTest, 'artTask:submitTitle', 'artTask:submitSubTitle', openWork),
  [ArtTaskId.Comments]: line(unitTest, 'artTask:commentsTitle', 'artTask:commentsSubTitle', openWork),
}
const mathTasks = {
  [MathK12TaskId.HaveClassOnTime]: haveClass,
  [MathK12TaskId.Preview]: prepare(exercise(TestType.Preview)),
  [MathK12TaskId.Practice]: practise(exercise(TestType.Normal)),
}
/**
 * Speech and speculative practice go to this screen, which is also given the subject.
 */
const openNewTest = (appId: AppId) => open('TestPageV2', { appId, testType: TestType.Normal })
const speculativeTasks = { [SpeculativeTaskId.Practice]: practise(openNewTest(AppId.Speculative)) }
const speechTasks = {
  [SpeechTaskId.Practice]: practise(openNewTest(AppId.Speech)),
  [SpeechTaskId.KeyPointReview]: line(
    keyPoints,
    'speechTask:plotReviewTitle',
    'artTask:commentsSubTitle',
    open('LessonDetailPage', { seriesId: CourseSeriesId.Speech, fromTask: true }),
  ),
}
/**
 * Merged into `allTasks` only. `TASK_LIST_BY_APPID` gives the K12 tasks for math, so these ids are
 * found just through `TASK_LIST_ALL`.
 */
const firstMathTasks = {
  [MathTaskId.HaveClassOnTime]: haveClass,
  [MathTaskId.Preview]: prepare(exercise(TestType.Preview)),
  [MathTaskId.Practice]: practise(exercise(TestType.Normal)),
}
const otherTasks = {
  [OtherTaskId.FirstBook]: line(appointment, 'task:firstBookTitle', 'task:firstBookSubtitle', {
    actionType: ActionType.Popover,
    actionResult: accountCode,
    actionParams: { title: 'task:codeTitle2' },
  }),
}

/**
 * Merged by number, so a later table would silently replace an entry with the same id. The id
 * enums do not overlap now, and a new one must keep it so.
 */
const allTasks = {
  ...TASK_LIST,
  ...artTasks,
  ...firstMathTasks,
  ...mathTasks,
  ...speculativeTasks,
  ...speechTasks,
  ...otherTasks,
}
/**
 * The survey is present only with demo data, which makes its entry possibly undefined in the type;
 * `NonNullable` removes that before the titles are read.
 */
type Entry = NonNullable<(typeof allTasks)[keyof typeof allTasks]>
export type TaskListItem = Action & {
  type: TaskPerformance
  image: number
  /** Takes the picture's place once the task is done. */
  doneImage?: number
  /**
   * Admits two titles that no entry here bears, besides those drawn from the tables.
   */
  title: Entry['title'] | 'task:gradeTestTitle' | 'task:gradeReviewTitle'
  subtitle: Entry['subtitle']
  buttonTitle?: 'task:go'
}
/**
 * The `undefined` makes callers deal with a task id that the app does not know.
 */
export type TaskTable = Record<number, TaskListItem | undefined>

/** By task id, for the coin history. */
export const TASK_LIST_ALL: TaskTable = allTasks
/**
 * Partial, since piano, reading and adult English have no table; the lookup by subject can fail
 * before the one by task id does.
 */
export const TASK_LIST_BY_APPID: Partial<Record<AppId, TaskTable>> = {
  [AppId.English]: TASK_LIST,
  [AppId.Art]: artTasks,
  [AppId.Math]: mathTasks,
  [AppId.Speculative]: speculativeTasks,
  [AppId.Speech]: speechTasks,
}
