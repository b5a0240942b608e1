import { books as drawnBooks } from '../../../art/books'
import { toCard } from '../../../art/books/card'
import type { Book } from '../../../art/books/record'
import type { BookRecord, PageRecord, ShelvedBook } from '../../../src/tablet/library/bookModels'
import { getWordCollection } from '../../../src/tablet/library/words'
import { day } from '../../core/clock'
import { bookNames, campBooks } from '../camps/books'
import { toSoundPath } from '../english/topics'
import bookTimes from './times.json'

// The picture books of the school: `art/books` has their stories and pictures, `media/makeBooks.ts` records them.

/** Curly quotation marks and line breaks are not spoken. */
export const toSpokenText = (text: string) => text.replace(/[“”]/g, '').replace(/\s+/g, ' ')

const times = bookTimes as unknown as Record<string, [begin: number, end: number][] | undefined>
/** One sentence has not been timed yet. */
const untimed = 'Good night!'

const toPages = (name: string, { pages }: Book) =>
  pages.map(
    ({ sentences }, index): PageRecord => ({
      logoUri: `/media/book-page/${name}_${index}.svg`,
      sentences: sentences.map(({ englishSentence, config }) => {
        const text = toSpokenText(englishSentence)
        const words = getWordCollection(englishSentence).flat()
        const timeBase = times[text]?.map(([begin, end], word) => ({ name: words[word]!, begin: `${begin}`, end: `${end}` }))
        return { englishSentence, englishAudio: toSoundPath(text), config, ...(text !== untimed && { timeBase }) }
      }),
    }),
  )

/** Some are for members, and two came this week. */
const forMembers = new Set(['go_little_boat', 'slow_race', 'star_in_my_boot', 'chalk_door', 'night_train', 'behind_the_clock'])
const fresh = ['tuki_hides', 'who_moved_the_snowman']

const entries = Object.entries(drawnBooks)
const firstId = 40_001
/** Those of the shelf, and those of the reading camp. */
export const allBooks: Record<string, Book> = { ...drawnBooks, ...campBooks }
/** A page is named after its book and its number: "tuki_hides_2". */
export const findPagePicture = (file: string) => {
  const [, name = '', index] = file.match(/^(\w+)_(\d+)$/) ?? []
  return allBooks[name]?.pages[Number(index)]?.picture
}
export const findCoverPicture = (file: string) => allBooks[file]?.cover
/** As a textbook shows it. */
export const findCardPicture = (file: string) => {
  const book = drawnBooks[file]
  return book && toCard(file, book)
}

const shelve = ([name, book]: [string, Book], index: number, now: number): ShelvedBook => ({
  id: firstId + index,
  name: book.name,
  logoUri: `/media/book-cover/${name}.svg`,
  vip: forMembers.has(name),
  relatedAt: fresh.includes(name) ? now : now - (20 + 9 * index) * day,
})

/** A level has its own books, and those of the levels before. */
export const listBooks = (level: string, now: number) => {
  const last = level === 'Starter' ? -1 : Number(level.replace('L', ''))
  return entries.flatMap((entry, index) => (entry[1].level <= last ? [shelve(entry, index, now)] : []))
}

/** A lesson of the reading camp has a book that bears its number. */
export const findBook = (id: number, now: number): BookRecord | undefined => {
  const name = bookNames[id] ?? entries[id - firstId]?.[0]
  const book = name && allBooks[name]
  if (!book) return undefined
  return {
    ...shelve([name, book], 0, now),
    id,
    introductionMedia: toSoundPath(toSpokenText(book.summary)),
    introductionScript: book.summary,
    tabletPages: toPages(name, book),
  }
}
