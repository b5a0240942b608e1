import { TestCategoryType } from '../../src/core/constants/tests'
import { subjects } from './subjects'
import { free, getLessonTests, getUnitReview, toInfo } from './tests'

// The tests of lessons, of whatever subject. Those that are not taught to children of English bring their own questions.

const findOwn = (lessonId: number, testId: number) => {
  for (const { courses = [], ask } of subjects) {
    for (const course of courses) {
      const lesson = course.chapters.flatMap(({ lessons }) => lessons).find(({ id }) => id === lessonId)
      if (lesson && ask) return toInfo(testId, lesson, [free(TestCategoryType.Vocabulary, ask(lesson, course))])
    }
  }
}

export const findLessonTests = (lessonId: number, isPreview: boolean) =>
  subjects.map((subject) => subject.test?.(lessonId, isPreview)).find((test) => test) ??
  findOwn(lessonId, lessonId * 10 + Number(isPreview)) ??
  getLessonTests(lessonId, isPreview)
export const findUnitReview = (lessonId: number) => findOwn(lessonId, lessonId * 10 + 2) ?? getUnitReview(lessonId)
