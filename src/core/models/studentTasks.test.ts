import { i18n, setCountryByStorage, setLanguage } from '@/i18n'
import { AppId } from '../constants/subjects'
import { ActionType, ArtTaskId, MathTaskId, OtherTaskId, TASK_LIST, TaskId } from '../constants/tasks'
import { TestType } from '../constants/tests'
import { formatStudentTasks, formatTaskSubtitle, type StudentTask } from './studentTasks'

const now = new Date('2026-03-05T18:30:00').getTime() / 1000
const day = 86_400

beforeEach(async () => {
  setCountryByStorage('CN')
  await setLanguage('cn')
})

const record = (taskId: number, params: StudentTask['params'] = {}, bonus = 0): StudentTask => ({
  id: 70 + taskId,
  studentId: 1,
  taskId,
  task: { taskId, name: '', minBonus: 5, maxBonus: 20 },
  progress: 40,
  status: 1,
  bonus,
  params,
  timeoutAt: 0,
  appId: AppId.English,
})
const format = (...task: Parameters<typeof record>) => formatStudentTasks([record(...task)])[0]

test('the last course of a series ends with a grade test, and the next task is an upgrade test again', () => {
  const tests = [record(TaskId.UpgradeTest, { courseId: 12 }), record(TaskId.UpgradeTest, { courseId: 5 })]
  expect(formatStudentTasks(tests)).toMatchObject([
    { title: 'task:gradeTestTitle', actionParams: { courseId: 12, testType: TestType.Grade } },
    { title: 'task:upgradeTestTitle', actionParams: { courseId: 5, testType: TestType.Upgrade } },
  ])
  expect(TASK_LIST[TaskId.UpgradeTest].actionParams).toEqual({ testType: TestType.Upgrade })
})

test('a task shows when the app knows its kind and the country offers its subject', () => {
  const known = [TaskId.Practice, ArtTaskId.Submit, OtherTaskId.FirstBook, MathTaskId.Practice, 3].map((id) => record(id))
  const getIds = () => formatStudentTasks(known).map(({ taskId }) => taskId)
  expect(getIds()).toEqual([TaskId.Practice, ArtTaskId.Submit])
  setCountryByStorage('KR')
  expect(getIds()).toEqual([TaskId.Practice])
})

test.each([
  ['a class: when it begins', TaskId.HaveClassOnTime, { beginAt: now, endAt: 9 }, '03-05 18:30 Lesson 7'],
  ['a class without a time', TaskId.HaveClassOnTime, {}, 'Lesson 7'],
  ['a practice: two days after its end', TaskId.Practice, { beginAt: 9, endAt: now - 2 * day }, '03-05 18:30 前完成 Lesson 7'],
  ['a work: two days after its review', ArtTaskId.Comments, { evaluatedAt: now - 2 * day }, '03-05 18:30 前查看 Lesson 7'],
])('the subtitle of %s', (_, taskId, params, subtitle) => {
  const item = format(taskId, { ...params, lessonName: '7' })!
  expect(i18n.t(item.subtitle, formatTaskSubtitle(item)).trim()).toBe(subtitle)
})

test('a subtitle speaks the language of the interface', async () => {
  const item = format(TaskId.Practice, {
    endAt: now - 2 * day,
    lessonName: '12',
    courseName: '英语 L4',
    courseNameEn: 'English L4',
  })!
  expect(formatTaskSubtitle(item)).toMatchObject({ lesson: 'Lesson 12', course: '英语 L4' })
  await setLanguage('en')
  expect(formatTaskSubtitle(item)).toMatchObject({ time: 'Mar 5 18:30', course: 'English L4' })
})

test('tests pay by their result, every other task what it promises', () => {
  expect([format(TaskId.UniteTest), format(TaskId.UpgradeTest, {}, 80), format(TaskId.Practice)]).toMatchObject([
    { bonus: 0 },
    { bonus: 80 },
    { bonus: 20 },
  ])
})

test('a task may be done on a page of its own', () => {
  expect(format(TaskId.Preview, { lessonId: 23501, route: 'StarterCoursePage' })).toMatchObject({
    title: 'task:previewTitle',
    actionType: ActionType.Navigation,
    actionResult: 'StarterCoursePage',
    actionParams: { lessonId: 23501 },
  })
})
