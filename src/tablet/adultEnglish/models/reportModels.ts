import { $api } from '@/core/http'
import { createModel } from '@/core/model/createModel'

/** How long the learner had learnt by the time of a class. */
export const studyMinutesModel = createModel('studyMinutes', { minutes: 0 }).requests({
  getStudyMinutes: (beginAt: number) =>
    $api.get<{ minutes: number }>('/s/schools/lessons/minutes', { query: { beginAt } }).into((_, reply) => reply),
})

/** How well a word is known, from 0 to 1. */
export type WordRate = { vocabulary: string; rate: number }

export const wordsInLessonModel = createModel('wordsInLesson', [] as WordRate[]).requests({
  getWordsInLesson: (courseId: number, lessonId: number) =>
    $api
      .get<WordRate[] | undefined>(`/s/progress/courses/${courseId}/lessons/${lessonId}/tests/vocabulary`)
      .into((_, words) => words ?? []),
})
