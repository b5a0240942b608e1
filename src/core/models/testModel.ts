import { learnerLeft } from '../account/tokenModel'
import { noCache } from '../constants/app'
import type { AppId } from '../constants/subjects'
import type { TestCategoryType, TestComboType, TestQuestionType, TestStatus } from '../constants/tests'
import { $api } from '../http'
import { createModel } from '../model/createModel'
import type { TestSummary } from './userLessonModel'

export type TestOption = { id: number; name: string; correct: boolean; soundUri?: string; logoUri?: string }
export type TestDialogue = {
  id: number
  logoUri?: string
  statement: string
  answer: string
  soundUri?: string
  answerSoundUri?: string
}

export type TestQuestion = {
  id: number
  type: TestQuestionType
  logoUri?: string
  soundUri?: string
  statement?: string
  options?: TestOption[]
  enableOptionSound?: boolean
  /** Missing means true. */
  enableOptionText?: boolean
  /** The two labels of a true-or-false question, joined by a slash. */
  trueFalseDisplay?: string
  correct?: boolean
  explanation?: string
  scrambleWords?: string[]
  /** Letters that are to be filled in stand in braces. */
  scrambleAnswer?: string
  script?: string
  dialogues?: TestDialogue[]
  /** Where a wrong answer points back to. */
  refLessons?: { id: number }[]
  refTest?: boolean
  instruction?: string
  instructionEn?: string
}

/** A group of questions, on a card of its own. */
export type TestCombo = {
  id: number
  type: TestComboType
  /** In any letter case. */
  category: string
  tests: TestQuestion[]
  instruction?: string
  instructionEn?: string
  soundUri?: string
  logoUri?: string
  statement?: string
  storyCards?: { text: string; soundUri?: string; logoUri?: string }[]
  countdown?: number
  wordsCount?: number
  referencedPassage?: string
}

export type TestInfo = {
  id: number
  name: string
  nameEn?: string
  tests: TestCombo[]
  /** The app had to leave out whole parts. */
  isShortened?: boolean
  /** The video that a finished test unlocks, and the same one for slow lines. */
  bonusScene?: string[]
  bonusSceneSD?: string[]
  /** The video that comes before a lesson. */
  previewHD?: string[]
  /** The book that goes with a lesson, and the exercises on paper; outside the Chinese regions the English ones. */
  lectureNote?: string
  lectureNoteEn?: string
  workBook?: string
  workBookEn?: string
  /** Exercises of the classroom engine and the newer test pages. */
  testv2?: unknown[]
}

/** What a learner answered: each kind of question writes into it what it needs. */
export type Answer = {
  correct?: boolean
  /** A dialogue has an answer of its own to what is said in it. */
  resultArray?: { correct?: boolean; [detail: string]: unknown }[]
  [detail: string]: unknown
}
type SavedAnswer = Answer & { testId: number }

export type TestRecord = {
  testId: number
  lessonId: number
  subTests: SavedAnswer[]
  status?: TestStatus
  reviewText?: string
  reviewImage?: string
  reviewVoice?: string
}

/** One combo, as it is saved. */
export type TestSubmission = {
  testSummary: { score: number; category: `${TestCategoryType}` | ''; seconds: number; fluency?: number; total?: number }
  tests: { testId: number; subTests: SavedAnswer[]; fluency?: number; roomId?: number; teacherId?: number }
  /** The lessons, and the test lessons, behind wrong answers. */
  lessonIds: number[]
  testLessonIds: number[]
  /** Named by homework alone: neither English tests nor those of the starter course send it. */
  appId?: AppId
}

/** By lesson, and whether they come before its class or after it. */
type State = { testInfo: Record<string, TestInfo | undefined>; testRecords: Record<string, TestRecord[] | undefined> }
const toStage = (isPreview: boolean) => (isPreview ? 'preClass' : 'postClass')
const toKey = (lessonId: number, isPreview: boolean) => `${lessonId}/${toStage(isPreview)}`
const getInfo = (path: string, useThrottle: boolean, query = {}) =>
  $api.get<TestInfo>(path, { query: { ...query, noCache }, throttle: useThrottle ? 300_000 : 0 })
const toLesson = (courseId: number, lessonId: number) => `/s/progress/courses/${courseId}/lessons/${lessonId}`
const getRecords = (courseId: number, lessonId: number, isPreview: boolean) =>
  $api
    .get<TestRecord[]>(`${toLesson(courseId, lessonId)}/${isPreview ? 'preTests' : 'tests'}/last`)
    .into((state: State, records) => {
      state.testRecords[toKey(lessonId, isPreview)] = records
    })

/** The tests of lessons and units, with the answers that were given last. One that comes late stays with its own lesson. */
export const testModel = createModel('test', { testInfo: {}, testRecords: {} } as State)
  .requests({
    getTests: (lessonId: number, isPreview = false, useThrottle = false) =>
      getInfo(`/courses/lessons/${lessonId}/tests`, useThrottle, { filterBy: toStage(isPreview) }).into(
        (state: State, testInfo) => {
          state.testInfo[toKey(lessonId, isPreview)] = testInfo
        },
      ),
    getChapterTest: (chapterId: number, useThrottle = false) => getInfo(`/courses/chapters/${chapterId}/tests`, useThrottle),
    getChapterTestSummary: (courseId: number, chapterId: number) =>
      $api.get<{ testProgress?: number; testSummary?: TestSummary }>(
        `/s/progress/courses/${courseId}/chapters/${chapterId}/testSummary`,
      ),

    getPreTestRecord: (courseId: number, lessonId: number) => getRecords(courseId, lessonId, true),
    getTestRecord: (courseId: number, lessonId: number) => getRecords(courseId, lessonId, false),

    saveTest: (courseId: number, lessonId: number, body: TestSubmission) =>
      $api.post(`${toLesson(courseId, lessonId)}/tests`, { body }),
    savePreviewTest: (courseId: number, lessonId: number, body: Pick<TestSubmission, 'testSummary' | 'tests' | 'appId'>) =>
      $api.post(`${toLesson(courseId, lessonId)}/preTests`, { body }),

    /** Forgets the results, so that the test starts anew. */
    retest: (courseId: number, lessonId: number) => $api.post(`${toLesson(courseId, lessonId)}/retests`),
    resetUpgradeTest: (courseId: number) => $api.post(`/s/progress/courses/${courseId}/courseTests/reset`),
  })
  .methods(({ get, use }) => ({
    getCombos: (lessonId: number, isPreview = false) => get().testInfo[toKey(lessonId, isPreview)]?.tests,
    /** The same for a screen, which is drawn again when they change. */
    useCombos: (lessonId: number, isPreview = false) => use(({ testInfo }) => testInfo[toKey(lessonId, isPreview)]?.tests),
    useRecords: (lessonId: number, isPreview = false) => use(({ testRecords }) => testRecords[toKey(lessonId, isPreview)]),
  }))
  .clearOn(learnerLeft)
