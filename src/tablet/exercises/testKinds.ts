import { TestType } from '@/core/constants/tests'
import { type TestInfo, type TestRecord, type TestSubmission, testModel } from '@/core/models/testModel'
import { upgradeModel } from '@/core/models/upgradeModel'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { type TestSummary, userLessonModel } from '@/core/models/userLessonModel'
import { userModel } from '@/core/models/userModel'
import type { TextKey } from '@/i18n'
import type { RouteParams } from '../routes'
import { unitReviewModel, upgradeReviewModel } from './reviewTestModels'

/** Whose test it is. The tests of a whole course need no lesson. */
export type TestPlace = { courseId: number; lessonId: number }
type TestHome = Omit<RouteParams['TestPage'], keyof TestPlace> & TestPlace

type ResultPage = 'UnitTestResultPage' | 'UpgradeTestResultPage' | 'GradeTestResultPage'
type Route = { [N in ResultPage]: { name: N; params: RouteParams[N] } }[ResultPage]

/** Where the school keeps a kind of test. Records are the answers that were given last. */
type Shelf = {
  getTests(place: TestPlace): Promise<{ response: TestInfo }>
  getSummary(place: TestPlace): Promise<TestSummary | undefined>
  getRecords?(place: TestPlace): Promise<TestRecord[]>
  save(place: TestPlace, submission: TestSubmission, amountOfCombos: number): Promise<unknown>
}

type TestKind = Shelf & {
  /** Stands behind the name of the lesson, or of the course. */
  title: TextKey
  /** In the series that are taught in stages. */
  stageTitle?: TextKey
  isAboutCourse?: boolean
  /** Shows no right or wrong, and each part can be done only once. */
  isExam?: boolean
  /** What takes the place of the test when its last part is done. */
  openResult?(test: TestHome, levelBefore?: number): Route
}

const getLesson = async ({ courseId, lessonId }: TestPlace) =>
  (await userLessonModel.getLesson(courseId, lessonId, false)).response
const getCourse = async ({ courseId }: TestPlace) => (await upgradeModel.getUpgradeTestSummary(courseId)).response
const withTotal = ({ testSummary }: TestSubmission, total: number) => ({ testSummary: { ...testSummary, total } })

const practice: Shelf = {
  getTests: ({ lessonId }) => testModel.getTests(lessonId),
  getSummary: async (place) => (await getLesson(place)).testSummary,
  getRecords: async ({ courseId, lessonId }) => (await testModel.getTestRecord(courseId, lessonId)).response,
  save: ({ courseId, lessonId }, submission) =>
    testModel.saveTest(courseId, lessonId, { ...submission, lessonIds: [], testLessonIds: [] }),
}

const unitTest: Shelf = {
  ...practice,
  save: ({ courseId, lessonId }, submission) => testModel.saveTest(courseId, lessonId, submission),
}

const preview: Shelf = {
  getTests: ({ lessonId }) => testModel.getTests(lessonId, true),
  getSummary: async (place) => (await getLesson(place)).preTestSummary,
  getRecords: async ({ courseId, lessonId }) => (await testModel.getPreTestRecord(courseId, lessonId)).response,
  save: ({ courseId, lessonId }, { testSummary, tests, appId }) =>
    testModel.savePreviewTest(courseId, lessonId, { testSummary, tests, appId }),
}

const unitReview: Shelf = {
  getTests: ({ lessonId }) => unitReviewModel.getTests(lessonId),
  getSummary: async (place) => {
    const { reviewTestSummary, reviewTestProgress = 0 } = await getLesson(place)
    return reviewTestSummary && { ...reviewTestSummary, progress: reviewTestProgress }
  },
  save: ({ courseId, lessonId }, submission, total) => unitReviewModel.saveTest(courseId, lessonId, withTotal(submission, total)),
}

const courseTest: Shelf = {
  getTests: ({ courseId }) => upgradeModel.getTests(courseId),
  getSummary: async (place) => (await getCourse(place)).summary,
  // The school answers with a list, or with a single record.
  getRecords: async ({ courseId }) => [(await upgradeModel.getTestRecord(courseId)).response].flat(),
  save: ({ courseId }, submission) => upgradeModel.saveTest(courseId, submission),
}

const courseReview: Shelf = {
  getTests: ({ courseId }) => upgradeReviewModel.getTests(courseId),
  getSummary: async (place) => (await getCourse(place)).reviewSummary,
  save: ({ courseId }, submission, total) => upgradeReviewModel.saveTest(courseId, withTotal(submission, total)),
}

const aboutCourse = { isAboutCourse: true }

export const testKinds: Record<TestType, TestKind> = {
  [TestType.Normal]: { ...practice, title: 'lesson:test' },
  [TestType.Preview]: { ...preview, title: 'lesson:preTest' },
  [TestType.Unit]: {
    ...unitTest,
    title: 'lesson:unitTest',
    stageTitle: 'lesson:stageTest',
    isExam: true,
    openResult: ({ courseId, lessonId, seriesId, isAdultStyle }) => ({
      name: 'UnitTestResultPage',
      params: { courseId, lessonId, seriesId, isAdultStyle },
    }),
  },
  [TestType.UnitReview]: { ...unitReview, title: 'lesson:unitReview', stageTitle: 'lesson:stageReview' },
  [TestType.Upgrade]: {
    ...courseTest,
    ...aboutCourse,
    title: 'majorCourse:upgradeTest',
    isExam: true,
    openResult: ({ courseId, appId, isActiveCourse }, lastUserLevel) => {
      // Whoever has passed has moved up, and may study another course.
      userModel.getUserInfo()
      userCourseListModel.getCourseList(false)
      return {
        name: 'UpgradeTestResultPage',
        params: { courseId, appId, isActiveCourse, lastUserLevel, justFinished: true },
      }
    },
  },
  [TestType.UpgradeReview]: { ...courseReview, ...aboutCourse, title: 'majorCourse:upgradeReview' },
  [TestType.TrainCamp]: { ...courseTest, ...aboutCourse, title: 'test:trainCampTest', isExam: true },
  [TestType.TrainCampReview]: { ...courseReview, ...aboutCourse, title: 'test:trainCampReview' },
  [TestType.Grade]: {
    ...courseTest,
    ...aboutCourse,
    title: 'majorCourse:gradeTest',
    isExam: true,
    openResult: ({ courseId }) => ({ name: 'GradeTestResultPage', params: { courseId } }),
  },
  [TestType.GradeReview]: { ...courseReview, ...aboutCourse, title: 'majorCourse:gradeReview' },
}
