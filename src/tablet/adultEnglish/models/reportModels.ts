import { learnerLeft } from '@/core/account/tokenModel'
import { $api } from '@/core/http'
import { createModel } from '@/core/model/createModel'

type Minutes = Record<number, number | undefined>

/** How long the learner had learnt by the time of a class, by that time. */
export const studyMinutesModel = createModel('studyMinutes', {} as Minutes)
  .requests({
    getStudyMinutes: (beginAt: number) =>
      $api.get<{ minutes: number }>('/s/schools/lessons/minutes', { query: { beginAt } }).into((known: Minutes, { minutes }) => {
        known[beginAt] = minutes
      }),
  })
  .clearOn(learnerLeft)

/** How well a word is known, from 0 to 1. */
export type WordRate = { vocabulary: string; rate: number }
type Words = Record<number, WordRate[] | undefined>

/** The words of lessons, by the lesson's id. */
export const wordsInLessonModel = createModel('wordsInLesson', {} as Words)
  .requests({
    getWordsInLesson: (courseId: number, lessonId: number) =>
      $api
        .get<WordRate[] | undefined>(`/s/progress/courses/${courseId}/lessons/${lessonId}/tests/vocabulary`)
        .into((lessons: Words, words) => {
          lessons[lessonId] = words
        }),
  })
  .clearOn(learnerLeft)
