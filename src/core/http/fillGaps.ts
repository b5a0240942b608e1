import { isPlainObject, mapValues, omitBy } from 'es-toolkit'

/** The lists that a reply always has, by the names they have everywhere. One that may be missing needs no mention. */
const lists = new Set([
  ...['activities', 'attributes', 'books', 'chapters', 'children', 'evaluation', 'images', 'incomingAppointments', 'lessons'],
  ...['listData', 'metas', 'options', 'plans', 'previewHD', 'productLangNames', 'recommendLessons', 'result', 'results'],
  ...['sentences', 'subTests', 'tabletPages', 'tests', 'trialLessons', 'urls'],
])

/** Numbers and words may stand in a row whose places count; whatever holds more never does. */
const isRow = (list: unknown[]) => list.some((entry) => entry !== null && typeof entry !== 'object')

/**
 * Where nobody has filled in anything, the school writes null. Here a list becomes an empty one, a record that it could not
 * find takes no other away, and everything else is missing, so that no screen has to know a second kind of nothing.
 */
export const fillGaps = (value: unknown): unknown => {
  if (Array.isArray(value)) return (isRow(value) ? value : value.filter((entry) => entry !== null)).map(fillGaps)
  if (!isPlainObject(value)) return value
  const filled = omitBy(value, (content, name) => content === null && !lists.has(String(name)))
  return mapValues(filled, (content) => (content === null ? [] : fillGaps(content)))
}
