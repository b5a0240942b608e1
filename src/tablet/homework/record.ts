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
