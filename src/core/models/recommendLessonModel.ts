import { learnerLeft } from '../account/tokenModel'
import { CourseSeriesId } from '../constants/courses'
import { IS_STATIC_DATA, STATIC_RECOMMEND_LESSON_DATA } from '../constants/demoData'
import { $api } from '../http'
import { createModel } from '../model/createModel'
import type { LessonSummary } from './courseModel'

export type RecommendedCourse = {
  id: number
  level: number
  seriesId: CourseSeriesId
  name: string
  nameEn: string
  recommendLessons: Pick<LessonSummary, 'id' | 'name' | 'trial' | 'logoUri' | 'description' | 'descriptionCN'>[]
}

/** The course of the main series that the school recommends. */
export const recommendLessonModel = createModel('recommendLesson', {} as Partial<RecommendedCourse>)
  .requests({
    getLessons: () =>
      $api.get<RecommendedCourse[]>('/s/recommendation/lessons').into((last: Partial<RecommendedCourse>, courses) => {
        if (IS_STATIC_DATA) return STATIC_RECOMMEND_LESSON_DATA
        return courses.find(({ seriesId }) => seriesId === CourseSeriesId.Base) ?? last
      }),
  })
  .clearOn(learnerLeft)
