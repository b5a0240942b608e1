import { TaskStatus } from '../../src/core/constants/taskIds'
import type { Learner, SetTask } from './records'
import type { School } from './school'

export const giveTasks = ({ newId }: School, learner: Learner, tasks: SetTask[]) =>
  learner.tasks.push(...tasks.map((task) => ({ ...task, id: newId() })))

/** Takes back what there is no need to do any more. */
export const dropTasks = (learner: Learner, isAsked: (task: SetTask) => boolean) => {
  learner.tasks = learner.tasks.filter((task) => task.status === TaskStatus.Done || !isAsked(task))
}

/** Moves tasks on that ask for what the learner has just done. A test earns by its score. */
export const advanceTasks = ({ tasks }: Learner, isAsked: (task: SetTask) => boolean, { progress = 100, score = 100 } = {}) => {
  for (const task of tasks) {
    if (task.status === TaskStatus.Done || !isAsked(task)) continue
    task.progress = Math.max(task.progress, progress)
    if (task.progress < 100) continue
    task.status = TaskStatus.Done
    task.bonus = Math.max(task.task.minBonus, Math.round((task.task.maxBonus * score) / 100))
  }
}
