/*
 * Works out which lesson to show and loads it in two stages. The first settles the course, loads
 * what findPlace reads and sets place; the second follows place and loads the lesson with its
 * materials. The course, progress and lesson list are all looked up through place, so it is the
 * state to change when moving about. Choosing a lesson replaces its lessonId alone and so needs no
 * new course load.
 */
import { useState } from 'react'
import type { CourseSeriesId } from '@/core/constants/courses'
import { MaterialTypeId } from '@/core/constants/courseware'
import { appointmentModel } from '@/core/models/appointmentModel'
import { courseListModel } from '@/core/models/courseListModel'
import { courseModel } from '@/core/models/courseModel'
import { lessonModel } from '@/core/models/lessonModel'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { userCourseModel } from '@/core/models/userCourseModel'
import { userLessonModel } from '@/core/models/userLessonModel'
import { useAsyncLoad } from '@/core/useFetch'
import { filterOnlineAppointments } from '@/core/utils'
import {
  getActiveCourseId,
  getChapterIndexByLessonId,
  getCurrentChapterIndex,
  getInitialLessonId,
  getLessonIdByChapterIndex,
} from '../../courses/currentLesson'
import { useFreshCourse } from '../../courses/useFreshProgress'
import { lessonActivityModel } from '../lessonActivityModel'

export type ReachCourseParams = {
  seriesId: CourseSeriesId
  /** A level and a unit that the learner has chosen. */
  courseId?: number
  chapterIndex?: number
}

/** What is open: a lesson in a unit of a level. */
type Place = { courseId: number; chapterIndex: number; lessonId?: number }

/**
 * Reads the models directly and waits for nothing, so loadCourse must have finished for this
 * course. Without a chosen unit it goes from lesson to unit; with one it goes from unit to lesson.
 */
const findPlace = (courseId: number, chosenUnit?: number): Place => {
  const course = courseModel.get()[courseId]
  const progress = userCourseModel.get()[courseId]
  const classes = filterOnlineAppointments(appointmentModel.get())
  const lessonId = getInitialLessonId(progress ?? [], classes)
  // Compares with undefined because 0 is a valid choice, the first unit; a plain truth test would
  // ignore it.
  if (course && lessonId && chosenUnit === undefined) {
    return { courseId, chapterIndex: getChapterIndexByLessonId(course, lessonId), lessonId }
  }
  // Also reached without a chosen unit when the course or an initial lesson is lacking. The
  // lessonId may then be undefined, which the hook reports as isEmpty.
  const chapterIndex = chosenUnit ?? getCurrentChapterIndex(course, progress)
  return { courseId, chapterIndex, lessonId: getLessonIdByChapterIndex(course, progress, chapterIndex, classes) }
}

const loadCourse = async (courseId: number) => {
  await courseModel.getCourse(courseId)
  await userCourseModel.course(courseId)
  await appointmentModel.getAppointment()
}

/**
 * Both lists are awaited first, because getActiveCourseId is given what the models hold at that
 * moment.
 */
const findLearnersCourse = async (seriesId: CourseSeriesId) => {
  await courseListModel.getCourseList()
  await userCourseListModel.getCourseList()
  return getActiveCourseId(courseListModel.getCourses(), userCourseListModel.get(), seriesId)
}

const { Video, Chant, ErrorChecking, PictureBook } = MaterialTypeId
/**
 * Activities of other kinds, or without a template, are filtered out by this list, so they never
 * reach the material buttons.
 */
const shownMaterials = [Video, Chant, ErrorChecking, PictureBook]

const loadLesson = async ({ courseId, lessonId }: Place) => {
  if (!lessonId) return
  // How far the learner is in it may come later, or not at all.
  userLessonModel.getLesson(courseId, lessonId)
  const { response: lesson } = await lessonModel.getLesson(lessonId)
  // Without key activities there is nothing to ask for, so the second request is skipped.
  if (!lesson.keyActivityIds) return { lesson, materials: [] }
  const { response } = await lessonActivityModel.getActivityById(lessonId, lesson.keyActivityIds)
  return { lesson, materials: response.activities.filter(({ template }) => shownMaterials.includes(template?.id)) }
}

/** Opens a course where its learner goes on, or where they want to go. */
export const useReachCourse = ({ seriesId, courseId, chapterIndex }: ReachCourseParams) => {
  const [place, setPlace] = useState<Place>()
  const course = courseModel.use((courses) => (place ? courses[place.courseId] : undefined))
  const progress = userCourseModel.use((courses) => (place ? courses[place.courseId] : undefined))
  useFreshCourse(place?.courseId)

  const opening = useAsyncLoad(
    [courseId, chapterIndex],
    async () => {
      // The learner's own course is looked up until a place is set, and a given courseId still
      // wins over it. Later runs without a courseId yield no id and leave the place as it is.
      const own = place ? undefined : await findLearnersCourse(seriesId)
      const id = courseId ?? own
      // Another unit of the open level is there at once.
      if (id && id !== place?.courseId) await loadCourse(id)
      // The id goes on to findPlace. If course 7 is open and unit index 2 of it is chosen,
      // loadCourse is skipped and findPlace(7, 2) works from the loaded models.
      return id
    },
    (id) => id && setPlace(findPlace(id, chapterIndex)),
  )

  const [shown, setShown] = useState<Awaited<ReturnType<typeof loadLesson>>>()
  const reading = useAsyncLoad([place?.courseId, place?.lessonId], async () => place && loadLesson(place), setShown)

  const isLoading = opening.loading || reading.loading
  return {
    course,
    progress,
    /** The last lesson that has come; another one may be on its way. */
    shown,
    lessonId: place?.lessonId,
    lessons: course?.chapters[place?.chapterIndex ?? 0]?.lessons.filter(({ published }) => published) ?? [],
    // Keeps the chapterIndex, so the id should be of a lesson in the open unit. Before there is a
    // place it does nothing.
    chooseLesson: (lessonId: number) => setPlace((last) => last && { ...last, lessonId }),
    isLoading,
    /** Nothing has been published here yet. */
    isEmpty: opening.ready && !isLoading && !place?.lessonId,
    hasFailed: opening.netError || reading.netError,
    retry: opening.netError ? opening.onRetryFetch : reading.onRetryFetch,
  }
}
