import { orderBy, partition } from 'es-toolkit'
import type { ShelvedBook } from '../bookModels'

/** The newest first. Who is no member finds the books for members behind the others. */
export const sortBooks = (books: ShelvedBook[], isMember: boolean) => {
  const sorted = orderBy(books, [({ relatedAt = 0 }) => relatedAt], ['desc'])
  return isMember ? sorted : partition(sorted, ({ vip }) => !vip).flat()
}
