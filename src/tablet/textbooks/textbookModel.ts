import { isEqual } from 'es-toolkit'
import { learnerLeft } from '@/core/account/tokenModel'
import { $api } from '@/core/http'
import { createModel } from '@/core/model/createModel'

/** The textbook of a course. A status of 0 opens it to the learner. */
export type TextbookEntry = { courseId: number; status: number }

export const textbookModel = createModel('textbook', [] as TextbookEntry[])
  .requests({
    getTextbookList: () =>
      $api
        .get<{ results: TextbookEntry[] }>('/s/textbooks', { throttle: 300_000 })
        .into((known, { results = [] }) => (isEqual(known, results) ? known : results)),
  })
  .clearOn(learnerLeft)
