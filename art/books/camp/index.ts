import type { Page } from '../record'
import { toPages } from '../tell'
import { indoors } from './indoors'
import { outdoors } from './outdoors'

/** What the books say that only the reading camp has, by their titles. */
export const campPages: Record<string, Page[] | undefined> = Object.fromEntries(
  Object.entries({ ...outdoors, ...indoors }).map(([name, told]) => [
    name,
    toPages({ x: 400, y: 90, width: 1250, size: 88 }, told),
  ]),
)
