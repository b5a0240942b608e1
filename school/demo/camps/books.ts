import { openCampBook } from '../../../art/books/camp'
import { campCovers } from '../../../art/books/camp/covers'
import type { Book } from '../../../art/books/record'
import { lessons } from '../../../art/pictures/lessons'
import type { Picture } from '../../../art/svg'
import { readingL1, readingL2 } from './index'

const drawings: Record<string, Record<string, Picture | undefined>> = { lesson: lessons, 'camp-cover': campCovers }
const taught = [readingL1, readingL2].flatMap(({ chapters }) => chapters).flatMap((chapter) => chapter.lessons)

/** The books that only the reading camp has, by a name for their files. */
export const campBooks: Record<string, Book> = {}
/** What is read in each lesson of the camp, by the lesson's number. */
export const bookNames: Record<number, string | undefined> = {}

for (const { id, name, description, logoUri } of taught) {
  const [picture = '', folder = ''] = logoUri.replace('.svg', '').split('/').reverse()
  const cover = drawings[folder]?.[picture]
  // Some are read more than once.
  const known = Object.keys(campBooks).find((other) => campBooks[other]?.name === name)
  const bookName = known ?? (cover ? `camp_${id}` : picture)
  bookNames[id] = bookName
  if (cover && !known) campBooks[bookName] = openCampBook({ name, level: 1, summary: description, cover })
}
