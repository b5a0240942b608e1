import { isPlainObject, mapValues, omitBy } from 'es-toolkit'
import { TestComboType } from '../constants/tests'

/** The lists that a reply always has, by the names they have everywhere. One that may be missing needs no mention. */
const lists = new Set([
  ...['activities', 'attributes', 'books', 'chapters', 'children', 'evaluation', 'images', 'incomingAppointments', 'lessons'],
  ...['listData', 'metas', 'options', 'plans', 'previewHD', 'productLangNames', 'recommendLessons', 'result', 'results'],
  ...['sentences', 'subTests', 'tabletPages', 'tests', 'trialLessons', 'urls'],
])

/** Numbers and words may stand in a row whose places count. */
const isRow = (list: unknown[]) => list.some((entry) => entry !== null && typeof entry !== 'object')
/** So do the pictures of a story, each at its mark in the text, and the questions of an article, each at its blank. */
const isPlaced = (name: string, { type }: Record<string, unknown>) =>
  name === 'storyTrPic' || (name === 'tests' && type === TestComboType.ClozeCombo)
const keepPlaces = (list: unknown) => (Array.isArray(list) ? list.map((entry) => entry ?? {}) : list)

/**
 * Where nobody has filled in anything, the school writes null. Here a list becomes an empty one, a record that it could not
 * find takes no other away, and everything else is missing, so that no screen has to know a second kind of nothing.
 */
export const fillGaps = (value: unknown): unknown => {
  if (Array.isArray(value)) return (isRow(value) ? value : value.filter((entry) => entry !== null)).map(fillGaps)
  if (!isPlainObject(value)) return value
  const filled = omitBy(value, (content, name) => content === null && !lists.has(String(name)))
  return mapValues(filled, (content, name) =>
    content === null ? [] : fillGaps(isPlaced(String(name), filled) ? keepPlaces(content) : content),
  )
}
