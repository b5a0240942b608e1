/** @jest-environment node */
import { createVisitor } from './visitor'

beforeEach(() => jest.spyOn(console, 'log').mockImplementation())

const findFiles = (value: unknown): string[] =>
  Object.entries((value ?? {}) as object).flatMap(([key, inner]) =>
    typeof inner === 'string' ? (/(Uri|workBook|lectureNote)$/.test(key) ? [inner] : []) : findFiles(inner),
  )

test('every file that a test names is there', async () => {
  const { ask } = createVisitor()
  const courses: { id: number; chapters: { lessons: { id: number }[] }[] }[] = (await ask('GET', '/courses')).body
  const lessons = courses.flatMap(({ chapters }) => chapters.flatMap((chapter) => chapter.lessons))
  const paths = [
    ...courses.map(({ id }) => `/courses/${id}/tests`),
    ...lessons.flatMap(({ id }) => [`/courses/lessons/${id}/tests`, `/courses/lessons/${id}/tests?filterBy=preClass`]),
  ]
  const sets = await Promise.all(
    paths.map((path) => {
      const [pathname = '', filterBy] = path.split('?filterBy=')
      return ask('GET', pathname, { query: filterBy ? { filterBy } : {} })
    }),
  )
  const files = [...new Set(sets.flatMap(({ body }) => findFiles(body)))]
  expect(files.length).toBeGreaterThan(80)
  const replies = await Promise.all(files.map(async (file) => [file, (await ask('GET', file)).status]))
  expect(replies.filter(([, status]) => status !== 200)).toEqual([])
})
