import { CourseSeriesId } from '@/core/constants/courses'
import { LessonStatus } from '@/core/constants/lessons'
import type { Course } from '@/core/models/courseModel'
import type { LessonProgress } from '@/core/models/userLessonModel'
import { buildArtUnits, chooseArtCourse, getArtLevels } from './artUnits'

const { Done, Booked, Reset, None } = LessonStatus

type Lesson = number | [id: number, facts: object]
const toCourse = (...units: Lesson[][]) =>
  ({
    chapters: units.map((lessons, id) => ({
      id,
      lessons: lessons.map((lesson) => {
        const [lessonId, facts] = typeof lesson === 'number' ? [lesson, {}] : lesson
        return { id: lessonId, published: true, trial: false, ...facts }
      }),
    })),
  }) as unknown as Course
const trial = (id: number): Lesson => [id, { trial: true }]
const learn = (...lessons: [id: number, status: LessonStatus][]) =>
  lessons.map(([lessonId, status]) => ({ lessonId, status })) as LessonProgress[]
const newcomer = { progress: [], bookedLessons: [], hasTrialPack: false }

test('a trial pack has lessons of its own; what is withdrawn or unpublished never shows', () => {
  const course = toCourse([trial(1), trial(4657), trial(4661), 2257], [2, [3, { published: false }]], [[4, { published: false }]])
  const list = (hasTrialPack: boolean) =>
    buildArtUnits(course, { ...newcomer, hasTrialPack }).units.map(({ lessons }) => lessons.map(({ id }) => id))
  expect(list(false)).toEqual([[1], [2]])
  expect(list(true)).toEqual([[4657, 4661], [2]])
})

const whole = toCourse([trial(1)], [11, 12], [21, 22], [31])
test.each([
  ['nothing learnt', whole, newcomer, 1, 0],
  ['a unit begun', whole, { ...newcomer, progress: learn([11, Done]) }, 1, 1],
  ['a unit finished', whole, { ...newcomer, progress: learn([12, Done]) }, 2, 2],
  ['the last lesson of a unit booked', whole, { ...newcomer, progress: learn([12, Booked]), bookedLessons: [12] }, 2, 2],
  ['a booking that has passed', whole, { ...newcomer, progress: learn([12, Booked]) }, 1, 1],
  ['a lesson to repeat', whole, { ...newcomer, progress: learn([22, Reset]) }, 1, 1],
  ['all done', whole, { ...newcomer, progress: learn([31, Done]) }, 3, 3],
  ['an edition that is open', whole, { ...newcomer, progress: learn([12, Done]), version: '2' }, 1000, 2],
  ['only a trial', toCourse([trial(1)]), { ...newcomer, progress: learn([1, None]) }, 0, 0],
])('%s: the last open unit, and the one shown first', (_, course, learner, lastOpen, opening) => {
  expect(buildArtUnits(course, learner)).toMatchObject({ lastOpen, opening })
})

test('the course is of the learner’s level, or of the highest that is taught', () => {
  const offer = (id: number, level: number, published = true) =>
    ({ id, level, published, seriesId: CourseSeriesId.Art }) as Course
  const offered = [offer(1, 1), offer(2, 2), offer(3, 3, false)]
  const own = offered.map((course) => ({ ...course, enabled: true })) as never[]
  const choose = (level: number, mine = own) => chooseArtCourse({ own: mine, offered }, level)?.id
  expect([choose(1), choose(2), choose(3), choose(2, []), choose(1, own.slice(1))]).toEqual([1, 2, 2, 1, 2])
})

test('a level that is still being made is not on offer, one without an abbreviation is', () => {
  const levels = [{ id: 1, abbreviation: 'L1' }, { id: 2 }, { id: 3, abbreviation: 'L3 dev' }]
  const catalogue = levels.map((level) => ({ ...level, level: level.id, seriesId: CourseSeriesId.Art }) as Course)
  expect(getArtLevels(catalogue, CourseSeriesId.Art).map(({ id }) => id)).toEqual([1, 2])
})
