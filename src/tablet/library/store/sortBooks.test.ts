import type { ShelvedBook } from '../bookModels'
import { toStoreLevel } from './levels'
import { sortBooks } from './sortBooks'

const book = (name: string, vip: boolean, relatedAt?: number): ShelvedBook => ({ id: 0, name, logoUri: '', vip, relatedAt })

test('the newest book stands first, and those for members behind the others for who is none', () => {
  const books = [book('oldest', true), book('older', false, 10), book('newest', true, 20), book('as old', false, 10)]
  const list = (isMember: boolean) => sortBooks(books, isMember).map(({ name }) => name)
  expect(list(true)).toEqual(['newest', 'older', 'as old', 'oldest'])
  expect(list(false)).toEqual(['older', 'as old', 'newest', 'oldest'])
})

test.each([
  [undefined, -1],
  [0, -1],
  [-1, -1],
  [3, 3],
  [9, 6],
])('a learner at level %p finds books of level %i', (level, found) => expect(toStoreLevel(level)).toBe(found))
