import { learnerLeft } from '../account/tokenModel'
import { IS_STATIC_DATA, STATIC_TASK_DATA } from '../constants/demoData'
import { AppId } from '../constants/subjects'
import { $api } from '../http'
import { createModel } from '../model/createModel'
import { sendReport } from './progressReports'
import { formatStudentTasks, type StudentTask, type TaskItem } from './studentTasks'

const everySubject = -1

/** What the learner has to do, and gets coins for. */
export const taskModel = createModel('task', [] as TaskItem[])
  .requests({
    getList: (status = 1, page = 1, pageSize = 50) =>
      $api
        .get<{ result: StudentTask[] }>('/s/tasks/studentTasks', {
          query: { status, page, pageSize, appId: everySubject },
          hideError: true,
        })
        .into((_, { result = [] }) => formatStudentTasks(IS_STATIC_DATA ? STATIC_TASK_DATA : result)),

    /** Claims the coins of a finished task. */
    getBonus: (id: number) => $api.post(`/s/tasks/studentTasks/${id}/getBonus`),

    // What the learner has seen, so that its task is done.
    markCommentRead: (roomId: number) => $api.post(`/s/progress/paintings/room/${roomId}/read`),
    markKeyPointReview: (lessonId: number, courseId: number, studentId: number, appId = AppId.Speech) =>
      $api.post('/s/tasks/keyPointReviewed', { body: { lessonId, courseId, studentId, appId } }),
  })
  .actions({
    removeTask: (tasks, taskId: number) => tasks.filter((task) => task.taskId !== taskId),
  })
  .methods(() => ({
    /** The time is in seconds. */
    fulfilVideoTask: (video: string, watchingTime: number) =>
      sendReport(`task ${video}`, { path: '/s/user/videos', body: { video, watchingTime } }),
  }))
  .clearOn(learnerLeft)
