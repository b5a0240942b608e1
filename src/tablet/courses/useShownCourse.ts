import { useRef, useState } from 'react'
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
  /** Learner and courses may be those of the last few minutes. */
  useThrottle?: boolean
}

/** Loads a learner's courses and those of the school, and keeps the one that a course page shows. */
export const useShownCourse = ({ courseId, businessType = BusinessType.English, choose, useThrottle = true }: Options) => {
  const [shownId, setShownId] = useState(courseId)
  const own = userCourseListModel.use()
  const offered = courseListModel.useCourses(businessType)

  /** By the school's own word. It is enough to ask somebody without a level for it, whatever becomes of the courses. */
  const [isLearnerKnown, setIsLearnerKnown] = useState(false)
  const isLater = useRef(false)

  const load = async () => {
    await userModel.getUserInfo(useThrottle)
    setIsLearnerKnown(true)
    // What is loaded again had failed, or a survey has brought new courses.
    const isFresh = !useThrottle || isLater.current
    isLater.current = true
    await Promise.all([userCourseListModel.getCourseList(!isFresh), courseListModel.getCourseList(true, businessType)])
  }
  const chooseAnew = () => {
    const lists = { own: userCourseListModel.get(), offered: courseListModel.getCourses(businessType) }
    setShownId(courseId ?? choose(lists, userModel.get())?.id)
  }
  const isShown = ({ id }: ShownCourse) => id === shownId
  return {
    ...useFetch(load, chooseAnew),
    isLearnerKnown,
    // The learner's own record knows more, and may come or go while the page stands.
    course: own.find(isShown) ?? offered.find(isShown),
    showCourse: setShownId,
  }
}
