import type { Course, LessonSummary } from '@/core/models/courseModel'
import type { Song } from '@/core/models/songModel'
import type { LessonProgress } from '@/core/models/userLessonModel'
import { getWholeUrl } from '@/core/utils'
import { getRootUrl } from '@/core/utils/url'
import { isVideoType, TextbookType } from './textbookTypes'

/** A film, a recorded class or a picture book of a textbook. */
export type TextbookListItem = {
  name: string
  logoUri?: string
  courseId?: number
  lessonId?: number
  review?: boolean
  videoUri?: string
  /** Which film of its lesson it is. */
  index?: number
  bookId?: number
  isBook?: boolean
  hidePractice?: boolean
  hidePreviewPractice?: boolean
  /** Its practice is that of children who can't read yet. */
  isStarterTest?: boolean
  /** Begins a unit. */
  isFirst?: boolean
}
/** The same, with what the learner has done of it. */
export type LearnedItem = TextbookListItem & {
  testProgress?: number
  preTestProgress?: number
  isVideoWatched?: boolean
  videoTime?: number
  watchTime?: number
}

/** So many picture books make a unit. */
const booksInUnit = 30

type Found = { lesson: LessonSummary; isFirst: boolean }
const toItem = (type: TextbookType, { lesson, isFirst }: Found, index: number): TextbookListItem => {
  const { name, bonusScene, books, review } = lesson
  const isBook = type === TextbookType.Book
  const isVideo = type === TextbookType.Video
  const isSong = type === TextbookType.Song
  return {
    name: type === TextbookType.Classroom ? name : `${index + 1}. ${name}`,
    logoUri: lesson.logoHDUri || lesson.logoUri,
    isFirst: isBook ? index % booksInUnit === 0 : isFirst,
    ...((isVideo || isSong) && { videoUri: bonusScene?.[0] }),
    ...(isBook && { isBook, bookId: books?.[0]?.id }),
    hidePractice: isBook || isSong || (isVideo && review),
    hidePreviewPractice: isVideo,
    isStarterTest: isVideo,
  }
}
const toFilms = ({ lesson, isFirst }: Found): TextbookListItem[] =>
  (lesson.lessonVideo ?? []).map(({ name, uri, index }, place) => ({
    name,
    logoUri: lesson.coverUri || lesson.logoHDUri,
    videoUri: uri,
    index,
    isFirst: isFirst && place === 0,
    hidePractice: true,
  }))

/** What a course holds as a textbook of this type. */
export const listItems = ({ id: courseId, chapters }: Course, type: TextbookType): TextbookListItem[] => {
  const lessons = chapters
    .flatMap((chapter) => chapter.lessons.map((lesson, index): Found => ({ lesson, isFirst: index === 0 })))
    .filter(({ lesson }) => lesson.published && !(type === TextbookType.Book && lesson.trial))
  return lessons.flatMap((found, index) => {
    const items = type === TextbookType.ThinkingVideo ? toFilms(found) : [toItem(type, found, index)]
    return items.map((item) => ({ ...item, courseId, lessonId: found.lesson.id, review: found.lesson.review }))
  })
}

export const toSongItem = ({ name, image, uri }: Song): TextbookListItem => ({
  name,
  logoUri: image,
  videoUri: uri,
  hidePractice: true,
})

export const addProgress = (items: TextbookListItem[], progress: LessonProgress[] = []): LearnedItem[] =>
  items.map((item) => {
    const { testProgress, preTestProgress, videos } = progress.find(({ lessonId }) => lessonId === item.lessonId) ?? {}
    const { isVideoWatched, videoTime, watchTime } = videos?.find(({ idx }) => Number(idx) === Number(item.index ?? 0)) ?? {}
    return { ...item, testProgress, preTestProgress, isVideoWatched, videoTime, watchTime }
  })

/** Where units begin, and where the learner was last, in columns. */
export const findColumns = (items: LearnedItem[], type: TextbookType) => {
  const toColumn = (index: number) => (isVideoType(type) ? Math.floor(index / 2) : index)
  return {
    units: items.flatMap(({ isFirst }, index) => (isFirst ? [toColumn(index)] : [])),
    last: toColumn(
      Math.max(
        0,
        items.findLastIndex(({ isVideoWatched }) => isVideoWatched),
      ),
    ),
  }
}

/** A film that was left within its last seconds begins anew. */
export const getStartTime = ({ videoTime = 0, watchTime = 0 }: LearnedItem) => (videoTime - watchTime > 5 ? watchTime : 0)

/** The player may have added something to the address. */
export const findByVideo = (items: LearnedItem[], url: string) =>
  items.find(({ videoUri }) => videoUri && getWholeUrl(videoUri) === getRootUrl(url))
