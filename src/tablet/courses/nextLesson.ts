import { sortBy } from 'es-toolkit'
import { isFinishedLesson, LessonStatus } from '@/core/constants/lessons'
import type { LessonProgress } from '@/core/models/userLessonModel'

type Progress = Pick<LessonProgress, 'lessonId' | 'status'>
export type BookedClass = { beginAt: number; lesson: { id: number } }

/**
 * The lesson with which a learner goes on: the first that is booked, else the first to learn again, else the last that is
 * finished. Where the booked classes are known, the one that begins first counts, and a lesson without a class does not.
 * The lessons come in the order in which they are learned.
 */
export const findNextLesson = <T extends Progress>(lessons: T[], classes?: BookedClass[]) => {
  const find = (status: LessonStatus) => lessons.find((lesson) => lesson.status === status)
  const findBooked = (booked: BookedClass[]) => {
    const isBooked = ({ lessonId, status }: T, id: number) => lessonId === id && status === LessonStatus.Booked
    return sortBy(booked, ['beginAt'])
      .map(({ lesson: { id } }) => lessons.find((lesson) => isBooked(lesson, id)))
      .find((lesson) => lesson)
  }
  return (
    (classes ? findBooked(classes) : find(LessonStatus.Booked)) ??
    find(LessonStatus.Reset) ??
    lessons.findLast(({ status }) => isFinishedLesson(status))
  )
}

type Unit = { lessons: { id: number }[] }

/** The unit of a lesson, from 0; -1 where none has it. */
export const findUnit = (units: Unit[], lessonId?: number) =>
  units.findIndex(({ lessons }) => lessons.some(({ id }) => id === lessonId))

/** The unit with which a course opens. */
export const findOpeningUnit = (units: Unit[], lessons: Progress[] = []) =>
  Math.max(0, findUnit(units, findNextLesson(sortBy(lessons, ['lessonId']))?.lessonId))
