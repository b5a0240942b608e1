import { mean, pick, range, uniq } from 'es-toolkit'
import { LessonStatus } from '../../../src/core/constants/lessons'
import type { Course } from '../../../src/core/models/courseModel'
import type { ScoredAnswers } from '../../core/records'
import { learn, own } from '../courseBuilder'
import { findEnglishLesson } from '../lessons'
import { answerTests, writeText } from './answers'
import { baseL1, baseL2, baseL4, baseL5, baseL12, phonicsL1, phonicsL2, starterL1 } from './courses'
import { praise } from './readings'
import { getCourseTests, getLessonTests } from './tests'
import { toSoundPath } from './topics'

// How far the demo learners are in the English courses.

const practised = (overall: number, scores = {}) => ({ testProgress: 100, testSummary: { overall, progress: 100, ...scores } })
const { Done, Skipped, Booked, Reset, None } = LessonStatus
const online = { roomId: 820_001, roomTypeId: 2 }
const onsite = { roomId: 820_002, roomTypeId: 16 }
const finish = (firstLessonId: number, amount: number) => range(amount).map((index) => learn(firstLessonId + index, Done, online))

/** A level's test with a score for each skill. What was weak points back to the lessons that it is from. */
const testLevel = (course: Course, scores: Record<string, number>): ScoredAnswers[] => {
  const info = getCourseTests(course)
  return answerTests(info, scores).map((answers) => {
    const { tests = [] } = info.tests.find(({ id }) => id === answers.testId) ?? {}
    const asked = uniq(tests.flatMap(({ refLessons = [] }) => refLessons.map(({ id }) => id)))
    const { score } = answers
    return { ...answers, lessonIds: score < 50 ? asked : [], testLessonIds: score >= 50 && score < 80 ? asked : [] }
  })
}

/** Practices that are done, half done, and done but for one part. */
const helloScores = { listening: 92, grammar: 58, vocabulary: 85, reading: 74, pronunciation: 81 }
const halfScores = { listening: 67, vocabulary: 100 }
const familyScores = { listening: 100, vocabulary: 67, grammar: 100, reading: 50 }
const practises = (scores: Record<string, number>, progress: number) => ({
  testProgress: progress,
  testSummary: { ...scores, overall: Math.round(mean(Object.values(scores))), progress },
})
const answerLesson = (lessonId: number, scores: Record<string, number>) => ({
  [`tests/${lessonId}`]: answerTests(getLessonTests(lessonId, false), scores),
})

/** A child in the middle of the fourth level. */
export const levelFour = [
  own(
    baseL4,
    [
      learn(1401, Done, {
        ...online,
        ...practises(helloScores, 100),
        preTestProgress: 100,
        preTestSummary: { overall: 87.6, progress: 100, vocabulary: 100, fluency: 75 },
      }),
      learn(1402, Done, { ...online, ...practises(halfScores, 40) }),
      learn(1403, Skipped, { ...online, ...practises(familyScores, 80) }),
      learn(1404, Done, { ...onsite, ...practised(95, { listening: 95, vocabulary: 95 }) }),
      learn(1405, Reset, online),
      learn(1406, None),
      learn(1407, Booked),
    ],
    true,
    { ...answerLesson(1401, helloScores), ...answerLesson(1402, halfScores), ...answerLesson(1403, familyScores) },
  ),
  own(phonicsL2, [learn(2501, Done, { ...online, testProgress: 60 }), learn(2502, Booked)], true),
]
/** The first class is still to come. */
export const levelOneAhead = [own(baseL1, [learn(1101, Booked), learn(1102, Booked)], true)]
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
/** A unit's exam that waits for its last part. */
const examScores = { listening: 75, grammar: 100, reading: 50, pronunciation: 75 }
const almostExamined = learn(1410, Done, { ...online, ...practises(examScores, 80) })

/** The level test is offered after eight of its twelve lessons. */
export const levelFive = (finished: number) => [
  own(baseL4, [...finish(1401, 9), almostExamined], false, answerLesson(1410, examScores)),
  own(baseL5, [...finish(1501, finished), learn(1501 + finished, Booked)], true),
]
export const levelTwelve = [own(baseL12, finish(2201, 9), true)]

const weakUnit = {
  listening: 70,
  grammar: 45,
  vocabulary: 62,
  reading: 59,
  testLessons: [1402, 1405, 1407].map((id) => pick(findEnglishLesson(id), ['id', 'name'])),
}
/** One text that the teacher has read, and one that still lies on the desk. */
const texts = {
  'tests/1407': writeText(
    getLessonTests(1407, false),
    'On Sunday I sleep late. I eat cake with my grandma.\nThen I play with my dog.',
    {
      reviewText: 'What a lovely Sunday! All three sentences are right. Next time, tell me what your dog is called.',
      reviewVoice: toSoundPath(praise),
      reviewImage: '/media/lesson/sharing_cake.svg',
    },
  ),
  'tests/1418': writeText(getLessonTests(1418, false), 'Dear Mum,\nI am in a tent. There is a small frog. See you soon!'),
}

/** All of the fourth level, and how its tests went. What was failed in the level's test is to be learned again. */
const testedFour = (scores: Record<string, number>, isActive: boolean) => {
  const courseTests = testLevel(baseL4, scores)
  const failed = courseTests.flatMap(({ lessonIds = [] }) => lessonIds)
  const lessons = [
    ...finish(1401, 9),
    learn(1410, Done, { ...online, ...practised(59, weakUnit) }),
    ...finish(1412, 5),
    ...finish(1418, 5),
  ].map((lesson) => (failed.includes(lesson.lessonId) ? { ...lesson, status: Reset } : lesson))
  return own(baseL4, lessons, isActive, { courseTests, ...texts })
}
export const levelFourFailed = [testedFour({ listening: 58, vocabulary: 66, grammar: 55, reading: 41, pronunciation: 60 }, true)]
export const levelFourPassed = [
  testedFour({ listening: 88, vocabulary: 96, grammar: 78, reading: 92, pronunciation: 85 }, false),
  own(baseL5, [], true),
]
export const levelTwelvePassed = [
  {
    ...own(baseL12, finish(2201, 9), true),
    answers: { courseTests: testLevel(baseL12, { listening: 88, vocabulary: 95, grammar: 72, reading: 90, pronunciation: 88 }) },
  },
]
export const starterSeries = [own(starterL1, [learn(801, Done, online), learn(802, Booked)], true), own(baseL1, [], true)]
