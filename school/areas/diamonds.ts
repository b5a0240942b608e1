import { Hono } from 'hono'
import type { SignedIn } from '../core/school'

export const diamonds = new Hono<SignedIn>()
  .get('/s/diamonds', (c) => c.json({ diamond: c.var.learner.diamonds }))
  .get('/s/diamonds/rooms/:id', (c) => c.json({ diamonds: c.var.learner.diamondsInRooms[Number(c.req.param('id'))] ?? 0 }))
