/*
 * Supplies made-up tasks and a recommended lesson, with a switch that is on only if the
 * environment variable is exactly `1`. Each task is put together from a kind, a lesson and a time
 * span, and the times are counted from the moment the module loads, so the demo does not go stale
 * between starts.
 */
import { CourseId, CourseSeriesId } from './courses'
import { AppId } from './subjects'
import { ArtTaskId, MathK12TaskId, OtherTaskId, TaskId } from './taskIds'

// A home full of tasks, to look at without a school that sets them.

export const IS_STATIC_DATA = process.env.EXPO_PUBLIC_DEMO_DATA === '1'

const day = 86_400
/**
 * Unix time in whole seconds, read once; the times below stay fixed while the app runs.
 */
const today = Math.floor(Date.now() / 1000)

/**
 * The task id doubles as the record's id, so a kind may stand in the list only once. The smallest
 * bonus is half the largest: 20 gives 10 to 20.
 */
const task = (taskId: number, name: string, maxBonus: number, params = {}, appId = AppId.English) => ({
  id: taskId,
  studentId: 1,
  taskId,
  task: { taskId, name, minBonus: maxBonus / 2, maxBonus },
  progress: 0,
  status: 0,
  bonus: 0,
  params,
  timeoutAt: today + 7 * day,
  appId,
})

const lesson = {
  courseId: CourseId.BaseLevel4,
  lessonId: 1407,
  lessonName: 'My Busy Week',
  courseName: '英语 L4',
  courseNameEn: 'English L4',
}
const work = {
  courseId: CourseId.ArtLevel2,
  lessonId: 2203,
  lessonName: '会飞的鱼',
  courseName: '美术 L2',
  courseNameEn: 'Art L2',
}
const sum = {
  courseId: CourseId.MathK12Level3,
  lessonId: 4311,
  lessonName: '分蛋糕',
  courseName: '数学 L3',
  courseNameEn: 'Math L3',
}
/**
 * Starts 24 hours after loading and lasts 1800 seconds, half an hour.
 */
const ahead = { beginAt: today + day, endAt: today + day + 1800 }
/**
 * Ended 23.5 hours before loading, which is within the two days of `TASK_OVERDUE_SECONDS`.
 */
const past = { beginAt: today - day, endAt: today - day + 1800 }

export const STATIC_TASK_DATA = [
  task(1, '分级问卷', 20),
  task(TaskId.DeviceCheck, '设备检测', 20),
  task(3, '上课指南', 10),
  task(OtherTaskId.FirstBook, '预约第一节课', 20),
  task(TaskId.Preview, '课前预习', 10, { ...lesson, ...ahead }),
  task(TaskId.HaveClassOnTime, '准时上课', 20, { ...lesson, ...ahead }),
  task(TaskId.Practice, '课后练习', 20, { ...lesson, ...past }),
  task(TaskId.UniteReview, '单元复习', 20, { ...lesson, ...past }),
  task(TaskId.UniteTest, '单元测试', 40, { ...lesson, ...past }),
  task(TaskId.UpgradeReview, '升级复习', 40, { ...lesson, ...past }),
  task(TaskId.UpgradeTest, '升级测试', 100, { ...lesson, ...past }),
  task(ArtTaskId.Submit, '提交作品', 20, { ...work, ...past }, AppId.Art),
  task(ArtTaskId.Comments, '查看点评', 10, { ...work, ...past, evaluatedAt: today, roomId: 810_003 }, AppId.Art),
  task(MathK12TaskId.Preview, '课前预习', 10, { ...sum, ...ahead }, AppId.Math),
  task(MathK12TaskId.HaveClassOnTime, '准时上课', 20, { ...sum, ...ahead }, AppId.Math),
  task(MathK12TaskId.Practice, '课后练习', 20, { ...sum, ...past }, AppId.Math),
]

export const STATIC_RECOMMEND_LESSON_DATA = {
  id: CourseId.BaseLevel2,
  level: 2,
  seriesId: CourseSeriesId.Base,
  name: '英语 L2',
  nameEn: 'English L2',
  recommendLessons: [
    {
      id: 1202,
      name: 'My Toys',
      trial: true,
      logoUri: '/media/lesson/red_kite.svg',
      description: 'Say what you play with and what you like best.',
      descriptionCN: '说说你玩什么，最喜欢什么。',
    },
  ],
}
