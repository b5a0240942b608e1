import { Hono } from 'hono'
import type { Open } from '../core/school'
import { reachActivities } from '../demo/reach'

/** The courseware of a lesson: all of it, or what was asked for. */
export const reach = new Hono<Open>().get('/courses/lessons/:id/activities', (c) => {
  const activities = reachActivities[Number(c.req.param('id'))] ?? []
  const asked = c.req.query('activityIds')?.split(',').map(Number)
  return c.json({ activities: asked ? activities.filter(({ id }) => asked.includes(id)) : activities })
})
