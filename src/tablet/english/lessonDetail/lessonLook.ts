import { CourseId, CourseSeriesId } from '@/core/constants/courses'
import type { LessonInfo } from '@/core/models/lessonModel'
import { getLessonName } from '@/core/utils'
import { countryIsTrOrOthers } from '@/i18n'

// How a lesson looks, which its course decides.

const { Phonics, NationalPhonics, DailySpelling, TrainCamp } = CourseSeriesId
const aboutSounds: (CourseSeriesId | undefined)[] = [Phonics, NationalPhonics, DailySpelling, TrainCamp]

/** Lessons about the sounds of letters have neither a story nor an aim. */
export const isPhonicsLesson = ({ chapter }: LessonInfo) =>
  aboutSounds.includes(chapter?.course.seriesId) && chapter?.course.id !== CourseId.SightWords

/** Some countries know lessons only by their English names, which no cover of the school carries. */
const hasOwnName = ({ nameEn }: LessonInfo) => countryIsTrOrOthers() && !!nameEn

/** A subject's lessons are called what the school calls them, be it a bare number. */
export const getTitle = (lesson: LessonInfo) => {
  const isSubject = lesson.chapter?.course.seriesId === CourseSeriesId.Subject
  return (hasOwnName(lesson) && lesson.nameEn) || (isSubject ? lesson.name : getLessonName(lesson.name))
}

/** The app draws a cover where the school has none. */
export const hasDrawnCover = (lesson: LessonInfo) => hasOwnName(lesson) || !lesson.coverUri

export const getPageColor = (lesson: LessonInfo) => {
  if (!hasDrawnCover(lesson) && lesson.themeColor) return lesson.themeColor
  return isPhonicsLesson(lesson) && !hasOwnName(lesson) ? '#7BA3CA' : '#9BD5F3'
}
