import { AppId } from '../../src/core/constants/subjectIds'
import {
  ArtTaskId,
  MathK12TaskId,
  SpeculativeTaskId,
  SpeechTaskId,
  TASK_OVERDUE_SECONDS,
  TaskId,
  TaskStatus,
} from '../../src/core/constants/taskIds'
import type { Course } from '../../src/core/models/courseModel'
import type { StudentTask } from '../../src/core/models/studentTasks'
import { day, minute } from '../core/clock'
import type { SetTask } from '../core/records'

// What there is to do, and the lessons that it is about.

const names: Record<number, string> = {
  [TaskId.DeviceCheck]: '设备检测',
  [TaskId.Preview]: '课前预习',
  [TaskId.HaveClassOnTime]: '准时上课',
  [TaskId.Practice]: '课后练习',
  [TaskId.UniteReview]: '单元复习',
  [TaskId.UniteTest]: '单元测试',
  [TaskId.UpgradeReview]: '升级复习',
  [TaskId.UpgradeTest]: '升级测试',
  [ArtTaskId.HaveClassOnTime]: '准时上课',
  [ArtTaskId.Submit]: '提交作品',
  [ArtTaskId.Comments]: '查看点评',
  [MathK12TaskId.Preview]: '课前预习',
  [MathK12TaskId.HaveClassOnTime]: '准时上课',
  [MathK12TaskId.Practice]: '课后练习',
  [SpeculativeTaskId.Practice]: '课后练习',
  [SpeechTaskId.Practice]: '课后练习',
  [SpeechTaskId.KeyPointReview]: '重点回顾',
}

export type Params = StudentTask['params']
/** An amount of coins, and how far it is done. */
type Task = [taskId: number, maxBonus: number, params?: Params, progress?: number]

export const setTasks = (now: number, appId: AppId, tasks: Task[]) =>
  tasks.map(
    ([taskId, maxBonus, params = {}, progress = 0]): SetTask => ({
      id: 600 + taskId,
      taskId,
      task: { taskId, name: names[taskId] ?? '', minBonus: maxBonus / 2, maxBonus },
      progress,
      status: progress === 100 ? TaskStatus.Done : TaskStatus.Doing,
      bonus: progress === 100 ? maxBonus : 0,
      params,
      timeoutAt: (params.endAt ?? params.evaluatedAt ?? now + 30 * day) + TASK_OVERDUE_SECONDS,
      appId,
    }),
  )

/** A level ends with a test, for which one gets ready. */
export const setLevelTasks = (now: number, level: Params) =>
  setTasks(now, AppId.English, [
    [TaskId.UpgradeReview, 40, level],
    [TaskId.UpgradeTest, 100, level],
  ])

export const toCourse = ({ id, name, nameEn }: { id: number; name: string; nameEn: string }): Params => ({
  courseId: id,
  courseName: name,
  courseNameEn: nameEn,
})

/** A lesson that was yesterday. */
export const recallLesson = (course: Course, lessonId: number, now: number, facts: Params = {}): Params => {
  const lesson = course.chapters.flatMap(({ lessons }) => lessons).find(({ id }) => id === lessonId)
  const times = { beginAt: now - day, endAt: now - day + 30 * minute }
  return { ...toCourse(course), lessonId, lessonName: lesson?.name, ...times, ...facts }
}
