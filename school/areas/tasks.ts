import { sortBy } from 'es-toolkit'
import { type Context, Hono } from 'hono'
import { ArtTaskId, SpeechTaskId, TaskStatus } from '../../src/core/constants/taskIds'
import { AwardType, CoinType } from '../../src/tablet/mall/ids'
import { bookCoins } from '../core/coins'
import { done, readBody, refuse } from '../core/replies'
import type { SignedIn } from '../core/school'
import { advanceTasks } from '../core/tasks'

const everySubject = '-1'
const findRoom = (c: Context<SignedIn>) => Number(c.req.param('roomId'))

/** What there is to do, and the coins that it earns. What can be taken stands first, then what lapses first. */
export const tasks = new Hono<SignedIn>()
  .get('/s/zcoins/conis', (c) => c.json({ totalLeft: c.var.learner.coins }))
  .get('/s/tasks/studentTasks', (c) => {
    const { appId = everySubject, page = '1', pageSize = '50' } = c.req.query()
    const { tasks, profile } = c.var.learner
    const asked = sortBy(
      tasks.filter((task) => appId === everySubject || task.appId === Number(appId)),
      [({ status }) => -status, 'timeoutAt'],
    )
    const first = (Number(page) - 1) * Number(pageSize)
    const result = asked.slice(first, first + Number(pageSize)).map((task) => ({ ...task, studentId: profile.id }))
    return c.json({ result, total: asked.length })
  })
  /** A task is paid once, and leaves the list with that. */
  .post('/s/tasks/studentTasks/:id/getBonus', (c) => {
    const { learner } = c.var
    const task = learner.tasks.find(({ id }) => id === Number(c.req.param('id'))) ?? refuse(404, 'task.not.found')
    if (task.status !== TaskStatus.Done) refuse(400, 'invalid.request')
    learner.tasks = learner.tasks.filter((other) => other !== task)
    const { courseName, courseNameEn, lessonName } = task.params
    bookCoins(c.var.school, learner, {
      amount: task.bonus,
      type: CoinType.Gain,
      awardType: AwardType.Task,
      taskId: task.taskId,
      courseName,
      courseNameEn,
      lessonName,
    })
    return c.json({ bonus: task.bonus })
  })

  .post('/s/user/videos', async (c) => {
    const { video, watchingTime } = await readBody(c)
    return typeof video === 'string' && Number(watchingTime) > 0 ? done(c) : refuse(400, 'invalid.request')
  })
  .post('/s/progress/paintings/room/:roomId/read', (c) => {
    advanceTasks(c.var.learner, ({ taskId, params }) => taskId === ArtTaskId.Comments && params.roomId === findRoom(c))
    return done(c)
  })
  .post('/s/tasks/keyPointReviewed', async (c) => {
    const { lessonId } = await readBody(c)
    advanceTasks(c.var.learner, ({ taskId, params }) => taskId === SpeechTaskId.KeyPointReview && params.lessonId === lessonId)
    return done(c)
  })
