import { act, fireEvent, render, renderHook, screen } from '@testing-library/react'
import { learnerLeft, tokenModel } from '@/core/account/tokenModel'
import { AppId } from '@/core/constants/subjects'
import { ActionType, TaskId, TaskStatus } from '@/core/constants/tasks'
import { deviceBus, TaskEventType } from '@/core/events'
import { formatStudentTasks, type StudentTask, type TaskItem } from '@/core/models/studentTasks'
import { taskModel } from '@/core/models/taskModel'
import { userLessonModel } from '@/core/models/userLessonModel'
import { userModel } from '@/core/models/userModel'
import { setCountryByStorage, setLanguage } from '@/i18n'
import { answerWith } from '@/testing/school'
import { OverlayHost } from '../../components/overlay'
import { TaskCard } from '.'
import { TaskLineRow } from './TaskLineRow'
import { useTaskProgress } from './useTaskProgress'

const list = '/s/tasks/studentTasks'
const record = (taskId: TaskId, facts: Partial<StudentTask> = {}): StudentTask => ({
  id: 70 + taskId,
  studentId: 1,
  taskId,
  task: { taskId, name: '', minBonus: 5, maxBonus: 20 },
  progress: 0,
  status: TaskStatus.Doing,
  bonus: 0,
  params: {},
  timeoutAt: 0,
  appId: AppId.English,
  ...facts,
})
const toItem = (...args: Parameters<typeof record>) => formatStudentTasks([record(...args)])[0]!

beforeAll(() => setLanguage('cn'))
beforeEach(() => {
  setCountryByStorage('CN')
  jest.useFakeTimers()
})
afterEach(() => jest.useRealTimers())
const wait = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms))
const press = async (name: string) => {
  fireEvent.click(screen.getByRole('button', { name }))
  await wait(20)
}

test('the button to try again stays under the finger while the app itself asks who is learning', async () => {
  answerWith({ '/s/user': { isLost: true } })
  tokenModel.sync({ access_token: 'a', refresh_token: 'r', expires_in: 0 })
  render(<TaskCard />)
  await act(() => userModel.getUserInfo().catch(() => {}) as Promise<void>)
  const button = screen.getByRole('button', { name: '刷新重试' })
  act(() => void userModel.getUserInfo())
  expect(button.isConnected).toBe(true)
  await wait()
})

test('whoever signs in next does not hear that nobody knew the one before', async () => {
  answerWith({ '/s/user': { isLost: true } })
  const ask = () => act(() => userModel.getUserInfo().catch(() => {}) as Promise<void>)
  const login = { access_token: 'a', refresh_token: 'r', expires_in: 0 }
  tokenModel.sync(login)
  render(<TaskCard />)
  await ask()
  act(() => {
    tokenModel.clear()
    learnerLeft.emit()
  })
  await ask()
  act(() => {
    tokenModel.sync(login)
    userModel.getUserInfo()
  })
  expect(screen.queryByRole('button', { name: '刷新重试' })).toBeNull()
  await wait()
})

test('the card tells of a failure and tries again, keeps its rows through later ones, and greets a visitor', async () => {
  const tasks = { body: { result: [record(TaskId.DeviceCheck), record(TaskId.Practice)] } }
  answerWith({ '/s/user': { body: { id: 1 } }, [list]: [{ status: 500, body: {} }, tasks, { isLost: true }] })
  tokenModel.sync({ access_token: 'a', refresh_token: 'r', expires_in: 0 })
  render(<TaskCard />)
  await act(async () => void (await userModel.getUserInfo()))
  await act(() => taskModel.getList().catch(() => {}) as Promise<void>)
  expect(screen.queryByText('待办任务为空')).toBeNull()
  await press('刷新重试')
  expect(screen.queryByText('完成课后练习')).not.toBeNull()

  await act(async () => deviceBus.emit('EVENT_EXIT_CLASSROOM'))
  await act(async () => deviceBus.emit('EVENT_TASK_LIST_UPDATE', TaskEventType.WatchVideo))
  expect(screen.queryByText('设备检测')).not.toBeNull()
  await act(async () => deviceBus.emit('EVENT_TASK_LIST_UPDATE', TaskEventType.DeviceTest))
  expect(screen.queryByText('设备检测')).toBeNull()
  expect(screen.queryByText('完成课后练习')).not.toBeNull()

  await act(async () => tokenModel.clear())
  expect(screen.queryByText('WELCOME')).not.toBeNull()
})

test('what was answered on this tablet counts at once, and a finished test brings the tasks anew', async () => {
  const lesson = (progress: number) => ({ body: { lessonId: 7, testSummary: { progress } } })
  const school = answerWith({ [list]: { body: { result: [] } }, '/s/progress/courses/4/lessons/7': [lesson(40), lesson(100)] })
  const item = toItem(TaskId.Practice, { params: { courseId: 4, lessonId: 7 } })
  const { result } = renderHook(() => useTaskProgress(item))
  const answer = () => act(async () => void (await userLessonModel.getLesson(4, 7, false)))
  await answer()
  expect(result.current).toBe(40)
  await answer()
  await wait(2999)
  expect(school.count(list)).toBe(0)
  await wait(1)
  expect(school.count(list)).toBe(1)
})

const showRow = (item: TaskItem) => {
  const onPress = jest.fn()
  render(
    <>
      <TaskLineRow item={item} hasDivider={false} coinPosition={{ x: 200, y: 50 }} onPress={onPress} />
      <OverlayHost />
    </>,
  )
  return onPress
}

test('coins are paid once, and stay to be had where the school says that it has not paid', async () => {
  const bonus = `${list}/77/getBonus`
  const school = answerWith({ [bonus]: [{ status: 500, body: {} }, { body: {} }], [list]: { body: { result: [] } } })
  const onPress = showRow(toItem(TaskId.Practice, { status: TaskStatus.Done }))
  await press('领取')
  expect([school.count(list), school.count('/s/zcoins/conis')]).toEqual([1, 1])
  await press('领取')
  await press('领取')
  expect([school.count(bonus), school.count(list), school.count('/s/zcoins/conis')]).toEqual([2, 2, 2])
  expect(onPress).not.toHaveBeenCalled()
})

test('a done task that pays nothing leads to its page; one that asks to scan shows a code', async () => {
  const onPress = showRow(toItem(TaskId.UniteTest, { status: TaskStatus.Done }))
  await press('领取')
  expect(onPress).toHaveBeenCalled()

  const scan = { actionType: ActionType.Popover, actionResult: 1, actionParams: { title: 'task:codeTitle2' } } as const
  showRow({ ...toItem(TaskId.Practice), ...scan })
  await press('前往')
  expect(screen.queryAllByText('关注公众号, 立即约课')).not.toHaveLength(0)
})
