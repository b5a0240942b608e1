import { learnerLeft } from '@/core/account/tokenModel'
import { CourseSeriesId } from '@/core/constants/courses'
import { IS_STATIC_DATA, STATIC_RECOMMEND_LESSON_DATA } from '@/core/constants/demoData'
import { $api } from '@/core/http'
import { createModel } from '@/core/model/createModel'
import type { LessonSummary } from '@/core/models/courseModel'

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
