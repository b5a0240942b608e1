import { useState } from 'react'
import { BusinessType } from '@/core/constants/subjects'
import { courseListModel } from '@/core/models/courseListModel'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { type UserProfile, userModel } from '@/core/models/userModel'
import { useFetch } from '@/core/useFetch'
import type { CourseLists, ShownCourse } from './chooseCourse'

type Options = {
  /** Shows this course, whatever the learner studies. */
  courseId?: number
  businessType?: BusinessType
  choose(lists: CourseLists, user: Partial<UserProfile>): ShownCourse | undefined
  /** The learner's courses may be those of the last few minutes. */
  useThrottle?: boolean
}

/** Loads a learner's courses and those of the school, and keeps the one that a course page shows. */
export const useShownCourse = ({ courseId, businessType = BusinessType.English, choose, useThrottle }: Options) => {
  const [shownId, setShownId] = useState(courseId)
  const own = userCourseListModel.use()
  const offered = courseListModel.useCourses(businessType)

  const load = async () => {
    await userCourseListModel.getCourseList(useThrottle)
    await courseListModel.getCourseList(true, businessType)
    await userModel.getUserInfo(true)
  }
  const chooseAnew = () => {
    const lists = { own: userCourseListModel.get(), offered: courseListModel.getCourses(businessType) }
    setShownId(courseId ?? choose(lists, userModel.get())?.id)
  }
  const isShown = ({ id }: ShownCourse) => id === shownId
  return {
    ...useFetch(load, chooseAnew),
    // The learner's own record knows more, and may come or go while the page stands.
    course: own.find(isShown) ?? offered.find(isShown),
    showCourse: setShownId,
  }
}
