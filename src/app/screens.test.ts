import { ActionType, TASK_LIST_ALL } from '@/core/constants/tasks'
import { screens } from './screens'

test('every task leads to a screen that there is', () => {
  const names = screens.map(([name]): unknown => name)
  const routes = Object.values(TASK_LIST_ALL).flatMap((task) =>
    task?.actionType === ActionType.Navigation ? [task.actionResult] : [],
  )
  expect(routes.length).toBeGreaterThan(10)
  expect(routes.filter((route) => !names.includes(route))).toEqual([])
})
