import { maxBy } from 'es-toolkit'
import { CourseSeriesId } from '@/core/constants/courses'
import { isFinishedLesson, LessonStatus } from '@/core/constants/lessons'
import type { Course, CourseChapter, LessonSummary } from '@/core/models/courseModel'
import type { LessonProgress } from '@/core/models/userLessonModel'
import type { CourseLists, ShownCourse } from '../../courses/chooseCourse'
import { getLevels } from '../../courses/levelList/levels'

/** The trial lessons of whoever has the trial pack; all others have the remaining ones. */
const packLessons = new Set([4657, 4658, 4659, 4660, 4661])
/** It was taken back, and stays in the catalogue for those who had it. */
const withdrawnLesson = 2257

/** In some editions of the course every unit is open. */
const everyUnit = 1000

export type ArtLesson = LessonSummary & { status: LessonStatus }
export type ArtUnit = Omit<CourseChapter, 'lessons'> & { lessons: ArtLesson[] }

type Learner = {
  progress: LessonProgress[]
  /** Lessons whose class is still to come. */
  bookedLessons: number[]
  hasTrialPack: boolean
  /** Of the learner's edition, if it has one. */
  version?: string
}

const isShown = ({ id, trial, published }: LessonSummary, hasTrialPack: boolean) =>
  published && id !== withdrawnLesson && (!trial || packLessons.has(id) === hasTrialPack)

/** What a learner sees of a course, how far the units are open, and which of them shows first. The first one is for trying. */
export const buildArtUnits = ({ chapters }: Course, { progress, bookedLessons, hasTrialPack, version }: Learner) => {
  /** A class that was booked counts for as long as it is to come. */
  const getStatus = (lessonId: number) => {
    if (bookedLessons.includes(lessonId)) return LessonStatus.Booked
    const status = progress.find((lesson) => lesson.lessonId === lessonId)?.status
    return !status || status === LessonStatus.Booked ? LessonStatus.None : status
  }
  const units = chapters
    .map((chapter): ArtUnit => {
      const shown = chapter.lessons.filter((lesson) => isShown(lesson, hasTrialPack))
      return { ...chapter, lessons: shown.map((lesson) => ({ ...lesson, status: getStatus(lesson.id) })) }
    })
    .filter(({ lessons }) => lessons.length)

  const isReached = ({ status }: ArtLesson) => isFinishedLesson(status) || status === LessonStatus.Booked
  const last = units.length - 1
  const furthest = units.findLastIndex(({ lessons }) => lessons.some(isReached))
  const lastLesson = units[furthest]?.lessons.at(-1)
  const reached = furthest < 0 ? 1 : lastLesson && isReached(lastLesson) ? furthest + 1 : furthest
  const goingOn = Math.max(0, Math.min(reached, last))
  return { units, lastOpen: version ? everyUnit : goingOn, opening: progress.length ? goingOn : 0 }
}

export const isUnitFinished = (unit?: ArtUnit) => !!unit && unit.lessons.every(({ status }) => isFinishedLesson(status))

/** The course of the learner's own level, or of the highest that there is. */
export const chooseArtCourse = ({ own, offered }: CourseLists, level = 0): ShownCourse | undefined => {
  const catalogue = offered.filter(({ seriesId }) => seriesId === CourseSeriesId.Art)
  const enabled = own.filter((course) => course.seriesId === CourseSeriesId.Art && course.enabled)
  if (!enabled.length) return catalogue[0]
  const top = maxBy(
    catalogue.filter(({ published }) => published),
    (course) => course.level,
  )
  const taught = top ? Math.min(level, top.level) : level
  return enabled.find((course) => course.level === taught) ?? top
}

/** The levels on offer, the lowest first. Those still being made are for the school's own eyes. */
export const getArtLevels = (catalogue: Course[], seriesId: CourseSeriesId) =>
  getLevels(catalogue, seriesId).filter(({ abbreviation }) => !abbreviation?.includes('dev'))
