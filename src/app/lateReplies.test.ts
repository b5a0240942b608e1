import { TestType } from '@/core/constants/tests'
import { bookProgressModel } from '@/core/models/bookProgressModel'
import { reachLessonReviewModel } from '@/core/models/reachLessonReviewModel'
import { testModel } from '@/core/models/testModel'
import { testSummaryModel } from '@/core/models/testSummaryModel'
import { upgradeModel } from '@/core/models/upgradeModel'
import { loadTest } from '@/tablet/exercises/loadTest'
import { answerWith } from '@/testing/school'

const lesson = '/s/progress/courses/1/lessons/2'
const exam = { testType: TestType.Unit, courseId: 1, lessonId: 2 }
const review = '/s/inclass/reviews/reach/rooms'
const toSummary = (courseId: number) => `/s/progress/courses/${courseId}/courseTests/summary`

test.each([
  {
    name: 'the questions before a class',
    late: 'preClass',
    replies: { '/courses/lessons/2/tests': [{ body: { tests: [{ id: 1 }] } }, { body: { tests: [{ id: 2 }] } }] },
    ask: () => testModel.getTests(2, true),
    askNext: () => testModel.getTests(2),
    read: () => testModel.getCombos(2),
    expected: [{ id: 2 }],
  },
  {
    name: 'the review before an exam',
    late: 'reviewTests',
    replies: {
      '/courses/lessons/2/reviewTests': { body: {} },
      '/courses/lessons/2/tests': { body: {} },
      [lesson]: { body: { testSummary: { grammar: 80 }, reviewTestSummary: {} } },
    },
    ask: () => loadTest({ ...exam, testType: TestType.UnitReview }),
    askNext: () => loadTest(exam),
    read: () => testSummaryModel.getTest(exam).testSummary,
    expected: { grammar: 80 },
  },
  {
    name: 'the report of a class',
    late: `${review}/1`,
    replies: { [`${review}/1`]: { body: { remark: 'Speak up' } }, [`${review}/2`]: { body: { remark: 'Well done' } } },
    ask: () => reachLessonReviewModel.getLessonReview(1),
    askNext: () => reachLessonReviewModel.getLessonReview(2),
    read: () => reachLessonReviewModel.get()[2],
    expected: { remark: 'Well done' },
  },
  {
    name: 'the test of a level',
    late: toSummary(1),
    replies: { [toSummary(1)]: { body: { courseId: 1 } }, [toSummary(2)]: { body: { courseId: 2 } } },
    ask: () => upgradeModel.getUpgradeTestSummary(1),
    askNext: () => upgradeModel.getUpgradeTestSummary(2),
    read: () => upgradeModel.get().upgradeSummary[2],
    expected: { courseId: 2 },
  },
  {
    name: 'a book',
    late: 'ids=1',
    replies: { '/s/progress/books': [{ body: [] }, { body: [{ bookId: 2 }] }] },
    ask: () => bookProgressModel.getBookProgress('1'),
    askNext: () => bookProgressModel.getBookProgress('2'),
    read: () => bookProgressModel.get(),
    expected: [{ bookId: 2 }],
  },
])(
  'what comes late of $name does not take the place of the next one',
  async ({ late, replies, ask, askNext, read, expected }) => {
    answerWith(replies as Parameters<typeof answerWith>[0])
    const answer = globalThis.fetch
    let arrive = () => {}
    const arrival = new Promise<void>((resolve) => {
      arrive = resolve
    })
    globalThis.fetch = async (...question) => {
      const reply = await answer(...question)
      if (String(question[0]).includes(late)) await arrival
      return reply
    }
    const first = ask()
    await askNext()
    arrive()
    await first
    expect(read()).toEqual(expected)
  },
)
