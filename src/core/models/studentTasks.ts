import dayjs from 'dayjs'
import { countryIsTrOrOthers, formatField, getAppIdsFromCountry, isEn, isTh, isTr } from '@/i18n'
import { CLASS_GUIDE_MP4, CLASS_GUIDE_MP4_EN, CLASS_GUIDE_MP4_OTHER } from '../config'
import { WORKS_STATUS } from '../constants/lessons'
import type { AppId } from '../constants/subjects'
import {
  ActionType,
  ArtTaskId,
  MathK12TaskId,
  TASK_LIST_BY_APPID,
  TASK_OVERDUE_SECONDS,
  TaskId,
  type TaskListItem,
  type TaskTable,
} from '../constants/tasks'
import { TestType } from '../constants/tests'
import { getLessonName, isGradeCourseId } from '../utils'

// The school tells what a learner has to do, the app how that looks. Here the two come together.

/** A task as the school sends it. Times are Unix seconds. */
export type StudentTask = {
  id: number
  studentId: number
  taskId: number
  task: { taskId: number; name: string; minBonus: number; maxBonus: number }
  /** From 0 to 100. */
  progress: number
  status: number
  bonus: number
  params: {
    beginAt?: number
    endAt?: number
    evaluatedAt?: number
    courseId?: number
    lessonId?: number
    lessonName?: string
    courseName?: string
    courseNameEn?: string
    roomId?: number
    /** The page on which it is done, where that is not the usual one of its kind. */
    route?: string
  }
  timeoutAt: number
  appId: AppId
}

export type TaskItem = TaskListItem &
  Pick<StudentTask, 'id' | 'appId' | 'taskId' | 'status' | 'progress' | 'bonus'> & {
    actionParams: StudentTask['params']
    subtitleParams: { timeUnix: number; lesson: string; courseName: string; courseNameEn: string }
    /** The film that a task asks to watch, by language. */
    videoUrl?: Record<string, string | undefined>
  }

const isOneOf = (taskId: number, ...ids: number[]) => ids.includes(taskId)
const isClass = (taskId: number) =>
  isOneOf(taskId, TaskId.HaveClassOnTime, ArtTaskId.HaveClassOnTime, MathK12TaskId.HaveClassOnTime)

/** When the class begins, or until when the task can be done. */
const getTime = ({ taskId, params: { beginAt = 0, endAt, evaluatedAt } }: StudentTask) =>
  isClass(taskId) ? beginAt : (endAt || evaluatedAt || 0) + TASK_OVERDUE_SECONDS

/** The last course of a series ends with a test of another name. */
const getGradeTest = ({ taskId, params }: StudentTask) => {
  if (!isGradeCourseId(params.courseId)) return undefined
  if (taskId === TaskId.UpgradeTest) return { title: 'task:gradeTestTitle', testType: TestType.Grade } as const
  if (taskId === TaskId.UpgradeReview) return { title: 'task:gradeReviewTitle', testType: TestType.GradeReview } as const
}

/** What the page of an art work wants to know of it. */
const getWork = ({ taskId, params }: StudentTask) => {
  if (!isOneOf(taskId, ArtTaskId.Submit, ArtTaskId.Comments)) return undefined
  const status = taskId === ArtTaskId.Comments ? WORKS_STATUS.COMMENT_READY : WORKS_STATUS.STUDENT_DRAFT
  return { creationStatusData: { ...params, isAbsent: false, status } }
}

/** How a class goes. */
const classGuide = { url: CLASS_GUIDE_MP4, urlEn: CLASS_GUIDE_MP4_EN, urlOther: CLASS_GUIDE_MP4_OTHER }

const toTaskItem = (entry: TaskListItem, record: StudentTask): TaskItem => {
  const { id, appId, taskId, status, progress } = record
  const { route, ...params } = record.params
  const { title = entry.title, ...gradeTest } = getGradeTest(record) ?? {}
  return {
    ...entry,
    id,
    appId,
    taskId,
    status,
    progress,
    title,
    // What these two pay depends on the result.
    bonus: isOneOf(taskId, TaskId.UniteTest, TaskId.UpgradeTest) ? record.bonus : record.task.maxBonus,
    actionParams: { ...entry.actionParams, ...gradeTest, ...getWork(record), ...params },
    subtitleParams: {
      timeUnix: getTime(record),
      lesson: countryIsTrOrOthers() ? 'Lesson' : getLessonName(params.lessonName),
      courseName: params.courseName ?? '',
      courseNameEn: params.courseNameEn ?? '',
    },
    ...(route && { actionType: ActionType.Navigation, actionResult: route }),
    ...(entry.actionType === ActionType.Video && { videoUrl: classGuide }),
  }
}

/** The tasks that the app knows and the learner's country offers. */
export const formatStudentTasks = (records: StudentTask[]) => {
  const table: TaskTable = Object.assign({}, ...getAppIdsFromCountry().map((appId) => TASK_LIST_BY_APPID[appId]))
  return records.flatMap(({ params = {}, ...record }) => {
    const entry = table[record.taskId]
    return entry ? [toTaskItem(entry, { ...record, params })] : []
  })
}

/** The values of a task's subtitle. */
export const formatTaskSubtitle = ({ subtitleParams }: Pick<TaskItem, 'subtitleParams'>) => {
  const { timeUnix } = subtitleParams
  const format = isTr() || isEn() || isTh() ? 'MMM D HH:mm' : 'MM-DD HH:mm'
  return {
    ...subtitleParams,
    course: subtitleParams[formatField('courseName', false)],
    ...(timeUnix && { time: dayjs.unix(timeUnix).format(format) }),
  }
}
