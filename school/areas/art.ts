import { pick } from 'es-toolkit'
import { type Context, Hono } from 'hono'
import { WORKS_STATUS } from '../../src/core/constants/lessons'
import { ArtTaskId } from '../../src/core/constants/taskIds'
import type { Submission } from '../../src/tablet/art/lesson/creationModels'
import { done, readBody, refuse } from '../core/replies'
import type { Open, SignedIn } from '../core/school'
import { advanceTasks } from '../core/tasks'
import { artCovers } from '../demo/art/covers'
import { listMet, materialCategories } from '../demo/art/materials'
import { teachers } from '../demo/lessons'

/** The house of materials is the same for everybody, and so are the covers of lessons, which are drawn when they are asked for. */
export const artMaterials = new Hono<Open>()
  .get('/courses/art/galleries', (c) => c.json(materialCategories))
  .get('/media/art-cover/:file{\\w+\\.svg}', (c) => {
    const cover = artCovers(c.req.param('file').replace('.svg', '')) ?? refuse(404, 'file.not.found')
    return c.body(cover, 200, { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=600' })
  })

type Asked = Context<SignedIn>
const readNumber = (c: Asked, name: string) => Number(c.req.param(name))
const findWork = (c: Asked) => c.var.learner.paintings.find(({ roomId }) => roomId === readNumber(c, 'roomId'))

const texts = ['painting', 'paintingName', 'paintingIntro'] as const
const numbers = ['lessonId', 'teacherId', 'courseId', 'paintingStyle', 'paintingIntroDuration'] as const

/** A class that the learner was in takes a work; whoever missed it has none. It lies with the teacher at once. */
const readWork = async (c: Asked) => {
  const roomId = readNumber(c, 'roomId')
  const attended = c.var.learner.pastClasses.find((past) => past.roomId === roomId && !past.isAbsent)
  const body = await readBody(c)
  const isWhole = texts.every((key) => typeof body[key] === 'string') && numbers.every((key) => Number(body[key] ?? 0) >= 0)
  if (!attended || !isWhole || !body.painting || Number(body.roomId) !== roomId) refuse(400, 'invalid.request')
  const work = pick(body, ['roomId', ...texts, ...numbers]) as Submission
  return { ...work, status: WORKS_STATUS.TEACHER_DRAFT, waitsSince: c.var.school.clock.now() }
}
const submit = (c: Asked) => {
  const { learner } = c.var
  const roomId = readNumber(c, 'roomId')
  const past = learner.pastClasses.find((other) => other.roomId === roomId)
  if (past) past.worksReviewStatus = WORKS_STATUS.TEACHER_DRAFT
  advanceTasks(learner, ({ taskId, params }) => taskId === ArtTaskId.Submit && params.roomId === roomId)
  return done(c)
}

export const art = new Hono<SignedIn>()
  .get('/s/lessons/:lessonId/studentWorkReview/latest', (c) => {
    const { pastClasses } = c.var.learner
    const latest = pastClasses.find(({ lesson }) => lesson.id === readNumber(c, 'lessonId'))
    if (!latest) return c.json({})
    const { roomId, isAbsent, teacherId, worksReviewStatus, lesson } = latest
    return c.json({ lessonId: lesson.id, roomId, isAbsent, teacherId, status: worksReviewStatus ?? WORKS_STATUS.STUDENT_DRAFT })
  })
  .get('/s/progress/paintings/room/:roomId', (c) => c.json(findWork(c) ?? {}))
  .post('/s/progress/paintings/room/:roomId', async (c) => {
    if (findWork(c)) refuse(400, 'invalid.request')
    c.var.learner.paintings.push({ id: c.var.school.newId(), ...(await readWork(c)) })
    return submit(c)
  })
  .post('/s/progress/paintings/rooms/:roomId', async (c) => {
    const work = findWork(c) ?? refuse(404, 'work.not.found')
    Object.assign(work, await readWork(c))
    return submit(c)
  })
  .get('/s/teachers/:id', (c) =>
    c.json(teachers.find(({ id }) => id === readNumber(c, 'id')) ?? refuse(404, 'teacher.not.found')),
  )

  .get('/s/gallery/paintings', (c) => {
    const { gallery } = c.var.learner
    const [page, pageSize] = [Number(c.req.query('page') ?? 1), Number(c.req.query('pageSize') ?? 9)]
    const first = (page - 1) * pageSize
    return c.json({ result: gallery.slice(first, first + pageSize), page, pageSize, total: gallery.length })
  })
  .put('/s/gallery/paintings/:id', async (c) => {
    const entry = c.var.learner.gallery.find(({ id }) => id === readNumber(c, 'id')) ?? refuse(404, 'painting.not.found')
    const frame = Number((await readBody(c)).frame)
    if (!Number.isInteger(frame) || frame < 0 || frame > 7) refuse(400, 'invalid.request')
    entry.frame = frame
    return done(c)
  })
  .get('/s/progress/workCollection/:id', (c) =>
    c.json(c.var.learner.paintings.find(({ id }) => id === readNumber(c, 'id')) ?? refuse(404, 'painting.not.found')),
  )
  .get('/s/gallery/materials', (c) => c.json([...c.var.learner.artMaterials, ...listMet(c.var.learner.courses)]))
