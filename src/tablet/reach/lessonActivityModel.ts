import { noCache } from '@/core/constants/app'
import type { MaterialTypeId } from '@/core/constants/courseware'
import { $api } from '@/core/http'
import { createModel } from '@/core/model/createModel'
import type { ReachBook } from '@/core/models/bookFiles'

/** A piece of courseware: a film, a song, a book or a text. Its pages are those of `book/pages.ts`. */
export type LessonActivity = ReachBook & { id: number; template: { id: MaterialTypeId } }

type Reply = { activities: LessonActivity[] }
const ask = (lessonId: number, query = {}) =>
  $api.get<Reply>(`/courses/lessons/${lessonId}/activities`, { query: { ...query, noCache } })

/** The activities of lessons, by the lesson's id. They are the same for every learner, so nobody's leaving ends them. */
export const lessonActivityModel = createModel('lessonActivity', {} as Record<number, Reply | undefined>).requests({
  getActivity: (lessonId: number) =>
    ask(lessonId).into((lessons: Record<number, Reply | undefined>, reply) => {
      lessons[lessonId] = reply
    }),

  /** Some of them. One alone is no list to keep. */
  getActivityById: (lessonId: number, activityIds: number[] = []) =>
    ask(lessonId, { activityIds: activityIds.join(',') }).into((lessons: Record<number, Reply | undefined>, reply) => {
      if (activityIds.length > 1) lessons[lessonId] = reply
    }),
})
