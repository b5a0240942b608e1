import { Hono } from 'hono'
import { UserFigurePartStatus } from '../../src/core/constants/figureParts'
import { done, readBody, refuse } from '../core/replies'
import type { SignedIn } from '../core/school'
import { planHeadFrames } from '../demo/headFrames'

/** Frames around a learner's head in class: those there are, and those that a learner has. */
export const figures = new Hono<SignedIn>()
  .get('/s/figures/parts', (c) => c.json(planHeadFrames(c.var.school.clock.now())))
  .get('/s/figures/parts/mine', (c) => c.json(c.var.learner.headFrames))
  .post('/s/figures/parts/mine/:id/obtain', (c) => {
    const frame = c.var.learner.headFrames.find(({ id }) => id === Number(c.req.param('id'))) ?? refuse(404, 'not.found')
    if (frame.status !== UserFigurePartStatus.Unreceived) refuse(400, 'invalid.request')
    frame.status = UserFigurePartStatus.Received
    return done(c)
  })
  .post('/s/figures/me', async (c) => {
    const { ornamentId } = await readBody(c)
    const { headFrames } = c.var.learner
    const own = headFrames.some(({ partId, status }) => partId === ornamentId && status === UserFigurePartStatus.Received)
    if (ornamentId !== 0 && !own) refuse(400, 'invalid.request')
    for (const frame of headFrames) frame.isPutOn = frame.partId === ornamentId
    return done(c)
  })
