import { BusinessType } from '../constants/subjects'
import { $api } from '../http'
import { createModel } from '../model/createModel'
import { fillNames } from '../utils/names'
import type { Course } from './courseModel'

type Catalogue = Partial<Record<BusinessType, Course[]>>
const nothing: Course[] = []

/** The courses that the school offers, by business: a page of one subject keeps its own whatever another one loads. */
export const courseListModel = createModel('courseList', {} as Catalogue)
  .requests({
    getCourseList: (useThrottle = true, businessType = BusinessType.English) =>
      $api
        .get<Course[]>('/courses', { query: { businessType }, throttle: useThrottle ? 600_000 : 0 })
        .into((catalogue: Catalogue, courses) => {
          catalogue[businessType] = courses.map(fillNames)
        }),
  })
  .methods(({ get, use }) => ({
    getCourses: (businessType = BusinessType.English) => get()[businessType] ?? nothing,
    /** The same for a screen, which is drawn again when they change. */
    useCourses: (businessType = BusinessType.English) => use((catalogue) => catalogue[businessType] ?? nothing),
  }))
