/*
 * Builds ready-made course lists for pupils at different points of the English levels. Each list
 * is put together from `own`, which ties a course to lesson records, and `learn`, which makes one
 * record from a lesson id, a status and optional facts. Where a level test has been taken, the
 * course also gets answers, worked out from one score per skill and the test's own definitions.
 * Apart from `levelFive`, which takes a count, the exported lists are constants made once on load,
 * so everyone who uses one shares the same objects.
 */
import { range, uniq } from 'es-toolkit'
import { LessonStatus } from '../../src/core/constants/lessons'
import type { Course } from '../../src/core/models/courseModel'
import type { ScoredAnswers } from '../core/records'
import { learn, own } from './courseBuilder'
import { baseL1, baseL2, baseL4, baseL5, baseL12, phonicsL1, phonicsL2, starterL1 } from './englishCourses'
import { getCourseTests } from './tests'

// How far the demo learners are in the English courses.

const practised = (overall: number, scores = {}) => ({ testProgress: 100, testSummary: { overall, progress: 100, ...scores } })
const { Done, Skipped, Booked, Reset, None } = LessonStatus
const online = { roomId: 820_001, roomTypeId: 2 }
const onsite = { roomId: 820_002, roomTypeId: 16 }
/**
 * Relies on lesson ids that follow each other without gaps: `finish(1201, 6)` gives 1201 to 1206.
 * An amount of 0 gives an empty list.
 */
const finish = (firstLessonId: number, amount: number) => range(amount).map((index) => learn(firstLessonId + index, Done, online))

/** A level's test with a score for each skill. What was weak points back to the lessons that it is from. */
const testLevel = (course: Course, scores: Record<string, number>): ScoredAnswers[] => {
  const lessonIds = course.chapters.flatMap(({ lessons }) => lessons.map(({ id }) => id))
  return getCourseTests(course.id, lessonIds).tests.map(({ id: testId, category, tests }) => {
    // A category that is missing from `scores` counts as 0 and lands in the lowest band, so a
    // misspelt skill shows up as a bad result, not as an error.
    const score = scores[category] ?? 0
    // Several questions may refer to one lesson, which must be listed once. A question without
    // `refLessons` adds nothing.
    const asked = uniq(tests.flatMap(({ refLessons = [] }) => refLessons.map(({ id }) => id)))
    const answers = { testId, lessonId: 0, subTests: [], category, score }
    // At most one of the two lists is filled. In `levelFourFailed`, reading at 41 fills
    // `lessonIds`, while grammar at 55 fills `testLessonIds`; from 80 upwards both stay empty.
    return { ...answers, lessonIds: score < 50 ? asked : [], testLessonIds: score >= 50 && score < 80 ? asked : [] }
  })
}

/** A child in the middle of the fourth level. */
export const levelFour = [
  own(
    baseL4,
    [
      learn(1401, Done, {
        ...online,
        ...practised(78, { listening: 92, grammar: 58, vocabulary: 85, reading: 74, pronunciation: 81 }),
        preTestProgress: 100,
        preTestSummary: { overall: 87.6, progress: 100 },
      }),
      learn(1402, Done, { ...online, testProgress: 40 }),
      learn(1403, Skipped, online),
      learn(1404, Done, { ...onsite, ...practised(95, { listening: 95, vocabulary: 95 }) }),
      learn(1405, Reset, online),
      learn(1406, None),
      learn(1407, Booked),
    ],
    true,
  ),
  own(phonicsL2, [learn(2501, Done, { ...online, testProgress: 60 }), learn(2502, Booked)], true),
]
export const levelOne = [own(baseL1, [learn(1101, Done, online), learn(1102, Booked)], true)]

/** All kinds of lessons, over seven units; phonics is open, but not begun. */
export const levelTwo = [
  own(baseL1, finish(1101, 9)),
  own(
    baseL2,
    [
      ...finish(1201, 6),
      learn(1207, Skipped),
      learn(1208, Reset, online),
      learn(1209, None),
      learn(1210, Booked),
      learn(1213, Booked),
    ],
    true,
  ),
  own(phonicsL1, []),
]
/** The level test is offered after eight of its twelve lessons. */
export const levelFive = (finished: number) => [
  own(baseL4, finish(1401, 9)),
  own(baseL5, [...finish(1501, finished), learn(1501 + finished, Booked)], true),
]
export const levelTwelve = [own(baseL12, finish(2201, 9), true)]

/**
 * The overall score of 59 that goes with these is their mean, (70 + 45 + 62 + 59) / 4. `practised`
 * does not work it out, so change both together.
 */
const weakUnit = {
  listening: 70,
  grammar: 45,
  vocabulary: 62,
  reading: 59,
  testLessons: [
    { id: 1407, name: '12' },
    { id: 1402, name: '3' },
    { id: 1405, name: '7' },
  ],
}
/** All of the fourth level, and how its tests went. */
const testedFour = (scores: Record<string, number>, isActive: boolean) => {
  const lessons = [...finish(1401, 9), learn(1410, Done, { ...online, ...practised(59, weakUnit) }), ...finish(1412, 5)]
  // `answers` follows the spread, so it replaces any answers that `own` has set.
  return { ...own(baseL4, lessons, isActive), answers: { courseTests: testLevel(baseL4, scores) } }
}
export const levelFourFailed = [testedFour({ vocabulary: 72, grammar: 55, spelling: 62, reading: 41 }, true)]
/**
 * The passed level is handed over as inactive, which leaves the next one as the active course.
 * Grammar at 78 is still below 80, so its lessons are listed in `testLessonIds`.
 */
export const levelFourPassed = [
  testedFour({ vocabulary: 96, grammar: 78, spelling: 85, reading: 92 }, false),
  own(baseL5, [], true),
]
export const levelTwelvePassed = [
  {
    ...own(baseL12, finish(2201, 9), true),
    answers: { courseTests: testLevel(baseL12, { vocabulary: 95, grammar: 72, spelling: 88, reading: 90 }) },
  },
]
export const starterSeries = [own(starterL1, [learn(801, Done, online), learn(802, Booked)], true)]
