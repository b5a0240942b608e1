import { mean, meanBy, pick } from 'es-toolkit'
import { type Context, Hono } from 'hono'
import { ExerciseType } from '../../src/core/constants/classroom'
import { LessonStatus } from '../../src/core/constants/lessons'
import { TaskId } from '../../src/core/constants/taskIds'
import { TestCategoryType, UPGRADE_STATUS_DONE, UPGRADE_TEST_PASS_SCORE } from '../../src/core/constants/tests'
import type { CourseChapter } from '../../src/core/models/courseModel'
import type { StudentTask } from '../../src/core/models/studentTasks'
import type { TestInfo, TestSubmission } from '../../src/core/models/testModel'
import type { LessonProgress, TestSummary } from '../../src/core/models/userLessonModel'
import { moveUp } from '../core/levels'
import type { Learner, OwnCourse, ScoredAnswers } from '../core/records'
import { done, readBody, refuse } from '../core/replies'
import type { Open, SignedIn } from '../core/school'
import { advanceTasks } from '../core/tasks'
import { practices, previews } from '../demo/classTasks'
import { courses } from '../demo/courses'
import { getCourseReview, getCourseTests, getUnitTests } from '../demo/english/tests'
import { getHomework } from '../demo/homework/tasks'
import { findLessonTests, findUnitReview, withExercises } from '../demo/subjectTests'
import { begin, findCourse, findLesson, findOrBegin, needCourse } from './courses'
import { keepHomework, showHomework } from './homework'

type Asked = Context<SignedIn>
const getNumber = (c: Context, name: string) => Number(c.req.param(name))
const getLessons = ({ chapters }: OwnCourse['course']) => chapters.flatMap(({ lessons }) => lessons)
const findOffer = (c: Context) => courses.find(({ id }) => id === getNumber(c, 'id')) ?? refuse(404, 'course.not.found')

/** The questions, the same for everybody. */
export const testSets = new Hono<Open>()
  .get('/courses/lessons/:id/tests', (c) => c.json(findLessonTests(getNumber(c, 'id'), c.req.query('filterBy') === 'preClass')))
  .get('/courses/lessons/:id/reviewTests', (c) => c.json(findUnitReview(getNumber(c, 'id'))))
  .get('/courses/chapters/:id/tests', (c) => c.json(withExercises(getUnitTests(getNumber(c, 'id')), getNumber(c, 'id'))))
  .get('/courses/:id/tests', (c) => c.json(getCourseTests(findOffer(c))))
  .get('/courses/:id/reviewTests', (c) => c.json(getCourseReview(findOffer(c))))

/** Answers come combo by combo; a test is done when there are some to each. */
const keepAnswers = async (c: Asked, name: string, { tests }: TestInfo) => {
  const { testSummary, tests: answers, lessonIds = [], testLessonIds = [] } = (await readBody(c)) as Partial<TestSubmission>
  if (!testSummary || !tests.some(({ id }) => id === answers?.testId)) refuse(400, 'invalid.request')
  const { answers: kept, course } = needCourse(c)
  const scored = {
    ...answers!,
    lessonIds,
    testLessonIds,
    lessonId: getNumber(c, 'lessonId') || 0,
    score: testSummary.score,
    category: testSummary.category,
  }
  kept[name] = [...(kept[name] ?? []).filter(({ testId }) => testId !== scored.testId), scored]
  return summarize(course, kept[name], tests.length)
}

/** Wrong answers name the lessons to learn again, and those whose practice is enough. */
const summarize = (course: OwnCourse['course'], answers: ScoredAnswers[], amount: number): TestSummary => {
  const find = (ids: number[]) =>
    getLessons(course).flatMap((lesson) => (ids.includes(lesson.id) ? [pick(lesson, ['id', 'name'])] : []))
  const weak = answers.flatMap(({ lessonIds }) => lessonIds)
  // A text has a teacher's answer in place of a score.
  const scored = answers.filter(({ category }) => category !== TestCategoryType.Writing)
  return {
    ...Object.fromEntries(answers.map(({ category, score }) => [category, score])),
    progress: Math.round((100 * answers.length) / amount),
    overall: scored.length ? Math.round(meanBy(scored, ({ score }) => score)) : 0,
    lessons: find(weak),
    testLessons: find(answers.flatMap(({ testLessonIds }) => testLessonIds.filter((id) => !weak.includes(id)))),
  }
}

/** Of a practice before an exam only the scores are kept. */
const addScore = async (c: Asked, summary: TestSummary = {}): Promise<TestSummary> => {
  const { testSummary } = (await readBody(c)) as Partial<TestSubmission>
  const { category, score, total } = testSummary ?? refuse(400, 'invalid.request')
  const { progress: _, overall: __, ...scores } = { ...summary, [category]: score }
  const all = Object.values(scores).filter((value) => typeof value === 'number')
  return { ...scores, overall: Math.round(mean(all)), progress: Math.round((100 * all.length) / (total || all.length)) }
}

/** Moves the tasks on that ask for a test. Those of units and levels earn by the score. */
const payTasks = (
  learner: Learner,
  { progress, overall }: TestSummary,
  isAbout: (params: StudentTask['params']) => boolean,
  taskIds: number[],
) => {
  const isScored = taskIds.includes(TaskId.UniteTest) || taskIds.includes(TaskId.UpgradeTest)
  const isAsked = (task: Learner['tasks'][number]) => taskIds.includes(task.taskId) && isAbout(task.params)
  advanceTasks(learner, isAsked, { progress, ...(isScored && { score: overall }) })
}

const keepResult = (lesson: LessonProgress, summary: TestSummary, isPreview: boolean) => {
  const { progress = 0 } = summary
  Object.assign(
    lesson,
    isPreview ? { preTestProgress: progress, preTestSummary: summary } : { testProgress: progress, testSummary: summary },
  )
}

const saveLessonTest = (isPreview: boolean) => async (c: Asked) => {
  const { learner } = c.var
  const lessonId = getNumber(c, 'lessonId')
  const homework = !isPreview && getHomework(lessonId)
  if (homework) return keepHomework(c, homework)
  const summary = await keepAnswers(c, `${isPreview ? 'preTests' : 'tests'}/${lessonId}`, findLessonTests(lessonId, isPreview))
  keepResult(findOrBegin(c), summary, isPreview)
  const isAbout = (params: StudentTask['params']) => params.lessonId === lessonId
  payTasks(learner, summary, isAbout, isPreview ? previews : practices)
  if (!isPreview) payTasks(learner, summary, isAbout, [TaskId.UniteTest])
  return done(c)
}

const summarizeCourse = ({ course, answers }: OwnCourse) => {
  const { tests } = getCourseTests(course)
  const given = answers.courseTests ?? []
  return given.length ? summarize(course, given, tests.length) : undefined
}

/** What learners answered, and what that changes. */
export const testResults = new Hono<SignedIn>()
  .post('/s/progress/courses/:id/lessons/:lessonId/preTests', saveLessonTest(true))
  .post('/s/progress/courses/:id/lessons/:lessonId/tests', saveLessonTest(false))
  .post('/s/progress/courses/:id/lessons/:lessonId/reviewTests', async (c) => {
    const lesson = findOrBegin(c)
    lesson.reviewTestSummary = await addScore(c, lesson.reviewTestSummary)
    lesson.reviewTestProgress = lesson.reviewTestSummary.progress ?? 0
    payTasks(c.var.learner, lesson.reviewTestSummary, ({ lessonId }) => lessonId === lesson.lessonId, [TaskId.UniteReview])
    return done(c)
  })
  .post('/s/progress/courses/:id/courseReviewTests', async (c) => {
    const found = needCourse(c)
    found.reviewSummary = await addScore(c, found.reviewSummary)
    payTasks(c.var.learner, found.reviewSummary, ({ courseId }) => courseId === found.course.id, [TaskId.UpgradeReview])
    return done(c)
  })
  .get('/s/progress/courses/:id/lessons/:lessonId/:kind{preTests|tests}/last', (c) => {
    const records = findCourse(c)?.answers[`${c.req.param('kind')}/${c.req.param('lessonId')}`] ?? []
    return c.json(getHomework(getNumber(c, 'lessonId')) ? showHomework(c, records) : records)
  })
  .post('/s/progress/courses/:id/lessons/:lessonId/retests', (c) => {
    const lesson = findLesson(c) ?? refuse(404, 'lesson.not.found')
    lesson.testProgress = 0
    delete lesson.testSummary
    delete needCourse(c).answers[`tests/${lesson.lessonId}`]
    return done(c)
  })
  /** The classroom engine tells how an exercise went; it knows the lesson or the chapter, and not always the course. */
  .post('/s/exercises', async (c) => {
    const { exerciseType, lessonId, chapterId, score } = await readBody(c)
    const isAsked = ({ id, lessons }: CourseChapter) => id === chapterId || lessons.some((lesson) => lesson.id === lessonId)
    const found = c.var.learner.courses.find(({ course }) => course.chapters.some(isAsked)) ?? refuse(404, 'course.not.found')
    const summary = { overall: Number(score), progress: 100 }
    if (exerciseType === ExerciseType.Unit) {
      found.unitTests = { ...found.unitTests, [Number(chapterId)]: { testProgress: 100, testSummary: summary } }
      return done(c)
    }
    const isPreview = exerciseType === ExerciseType.Preview
    keepResult(begin(found, Number(lessonId)), summary, isPreview)
    payTasks(c.var.learner, summary, (params) => params.lessonId === lessonId, isPreview ? previews : practices)
    return done(c)
  })
  /** A unit without a test of its own is done with the lesson that repeats it. */
  .get('/s/progress/courses/:id/chapters/:chapterId/testSummary', (c) => {
    const found = findCourse(c)
    const chapter = found?.course.chapters.find(({ id }) => id === getNumber(c, 'chapterId'))
    const reviewId = chapter?.lessons.find(({ review }) => review)?.id
    const { testProgress = 0, testSummary } =
      found?.unitTests?.[getNumber(c, 'chapterId')] ?? found?.lessons.find(({ lessonId }) => lessonId === reviewId) ?? {}
    return c.json({ testProgress, testSummary })
  })

  .get('/s/progress/courses/:id/courseTests', (c) => c.json(findCourse(c)?.answers.courseTests ?? []))
  .post('/s/progress/courses/:id/courseTests', async (c) => {
    const found = needCourse(c)
    const summary = await keepAnswers(c, 'courseTests', getCourseTests(found.course))
    payTasks(c.var.learner, summary, (params) => params.courseId === found.course.id, [TaskId.UpgradeTest])
    const { progress, overall = 0, lessons = [] } = summary
    if (progress === 100 && overall >= UPGRADE_TEST_PASS_SCORE) moveUp(c.var.learner, found)
    else if (progress === 100) {
      const isWeak = ({ lessonId }: LessonProgress) => lessons.some(({ id }) => id === lessonId)
      for (const lesson of found.lessons.filter(isWeak)) lesson.status = LessonStatus.Reset
    }
    return done(c)
  })
  .post('/s/progress/courses/:id/courseTests/reset', (c) => {
    delete needCourse(c).answers.courseTests
    return done(c)
  })
  .get('/s/progress/courses/:id/courseTests/summary', (c) => {
    const found = findCourse(c)
    if (!found) return c.json({})
    const summary = summarizeCourse(found)
    return c.json({
      courseId: found.course.id,
      courseTestStatus: summary?.progress === 100 ? UPGRADE_STATUS_DONE : 0,
      summary,
      reviewSummary: found.reviewSummary,
    })
  })
  /** Words a minute, read by others at this level. */
  .get('/s/progress/courses/:id/courseTests/fluency', (c) => c.json({ fluency: 30 + 8.1 * (findCourse(c)?.course.level ?? 0) }))
  /** After a failed test too, when the family wants to go on. */
  .post('/s/user/upgrade', async (c) => {
    const { courseId } = await readBody(c)
    const found = c.var.learner.courses.find(({ course }) => course.id === courseId) ?? refuse(404, 'course.not.found')
    moveUp(c.var.learner, found)
    return done(c)
  })
