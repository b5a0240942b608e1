import { noCache } from '@/core/constants/app'
import { $api } from '@/core/http'
import { createModel } from '@/core/model/createModel'

/** Something to think about after a lesson. `logos` are paths on the resource server. */
export type LessonHomework = { lessonId: number; content?: string; logos?: string[] }

/** By the lesson's id. It is the same for every learner, so nobody's leaving ends it. */
export const lessonHomeworkModel = createModel('lessonHomework', {} as Record<number, LessonHomework | undefined>).requests({
  getHomework: (lessonId: number) =>
    $api
      .get<LessonHomework[]>(`/courses/lessons/${lessonId}/homework`, { query: { noCache }, hideError: true })
      .into((homeworks: Record<number, LessonHomework | undefined>, [homework]) => {
        homeworks[lessonId] = homework
      }),
})
