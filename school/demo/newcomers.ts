import { AppId } from '../../src/core/constants/subjectIds'
import { TaskId } from '../../src/core/constants/taskIds'
import type { Learner } from '../core/records'
import { firstSteps } from './adultEnglish'
import { setTasks } from './tasks'

/** Whoever is new may look into the first level. Their own is found by a survey. */
export const beginner = { level: 1, survey: null }

/** Nobody knows yet who it is: a child finds the device test, a grown-up can book a first class. */
export const newcomersThings = (now: number): Partial<Learner> => ({
  ...firstSteps(now),
  tasks: setTasks(now, AppId.English, [[TaskId.DeviceCheck, 20]]),
})
