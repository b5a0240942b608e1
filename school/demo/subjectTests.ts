import { TestCategoryType } from '../../src/core/constants/tests'
import type { TestInfo } from '../../src/core/models/testModel'
import { free, getLessonTests, getUnitReview, toInfo } from './english/tests'
import type { Question } from './questions'
import { subjects } from './subjects'

// The tests of lessons, of whatever subject. Those that are not taught to children of English bring their own questions.

const all = (questions: Question[]) => questions
/** The first half of what a lesson asks is for the time before its class, the rest for afterwards. */
const share = (isPreview: boolean) => (questions: Question[]) => {
  const half = Math.ceil(questions.length / 2)
  return isPreview ? questions.slice(0, half) : questions.slice(half)
}
const findOwn = (lessonId: number, testId: number, select = all) => {
  for (const { courses = [], ask } of subjects) {
    for (const course of courses) {
      const lesson = course.chapters.flatMap(({ lessons }) => lessons).find(({ id }) => id === lessonId)
      if (lesson && ask) return toInfo(testId, lesson, [free(TestCategoryType.Vocabulary, select(ask(lesson, course)))])
    }
  }
}

/** Exercises that come as they are to whatever plays them. */
export const withExercises = (test: TestInfo, id: number): TestInfo =>
  subjects.some(({ exercises }) => exercises?.includes(id)) ? { ...test, testv2: [{ id }] } : test

export const findLessonTests = (lessonId: number, isPreview: boolean) =>
  withExercises(
    subjects.map((subject) => subject.test?.(lessonId, isPreview)).find((test) => test) ??
      findOwn(lessonId, lessonId * 10 + Number(isPreview), share(isPreview)) ??
      getLessonTests(lessonId, isPreview),
    lessonId,
  )
export const findUnitReview = (lessonId: number) => findOwn(lessonId, lessonId * 10 + 2) ?? getUnitReview(lessonId)
