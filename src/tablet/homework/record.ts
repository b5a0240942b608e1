import { isEqual, pick } from 'es-toolkit'
import { TestStatus } from '@/core/constants/tests'
import type { TestRecord, TestSubmission } from '@/core/models/testModel'

/** What a teacher gives up to three stars for, in the order in which it is shown. */
export const criteria = ['standingPosture', 'pronunciation', 'emotion', 'accuracy', 'fluency', 'logic', 'language'] as const
type Criterion = (typeof criteria)[number]

/** What the learner handed in, and what the teacher says to it. */
export type HomeworkRecord = TestRecord & Partial<Record<Criterion, number>>

/** By test: the address of the file that was handed in, and whatever else the school keeps with it. */
export type HomeworkAnswers = Record<number, { result: string; [detail: string]: unknown }>

export const findHomework = (records: HomeworkRecord[], firstTestId: number, lessonId: number) =>
  records.find(({ testId }) => testId === firstTestId) ?? records.find((record) => record.lessonId === lessonId)

/** An entry without a file is no answer. */
export const getAnswers = (record?: HomeworkRecord): HomeworkAnswers =>
  Object.fromEntries(
    (record?.subTests ?? []).flatMap(({ testId, result, ...details }) =>
      typeof result === 'string' && result ? [[testId, { ...details, result }]] : [],
    ),
  )

export const hasAnswers = (record: HomeworkRecord, given: HomeworkAnswers) => {
  const known = getAnswers(record)
  return Object.entries(given).every(([testId, { result }]) => known[Number(testId)]?.result === result)
}

const readReview = (record?: HomeworkRecord) => record && pick(record, ['status', 'reviewText', 'reviewVoice', 'reviewImage'])

/** Whether the teacher has had the last word, or asks for another answer in words that the learner has not seen. */
export const isAnswered = (record: HomeworkRecord, seen?: HomeworkRecord) =>
  record.status === TestStatus.Review || (record.status === TestStatus.Resubmit && !isEqual(readReview(record), readReview(seen)))

type Room = { roomId?: number; teacherId?: number }

/** All answers of a homework are handed in together, in the order of their tests. */
export const createHomework = (answers: HomeworkAnswers, seconds: number, { roomId, teacherId }: Room = {}) => {
  const subTests = Object.entries(answers)
    .map(([testId, answer]) => ({ ...answer, testId: Number(testId) }))
    .sort((a, b) => a.testId - b.testId)
  return {
    testSummary: { score: 100, category: '', seconds: Math.trunc(seconds) },
    tests: { testId: subTests[0]?.testId ?? 0, roomId, teacherId, subTests },
    lessonIds: [],
    testLessonIds: [],
  } satisfies TestSubmission
}
