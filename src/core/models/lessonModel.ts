import { noCache } from '../constants/app'
import type { CocosProd } from '../constants/classroom'
import type { CourseId, CourseSeriesId } from '../constants/courses'
import { $api } from '../http'
import { createModel } from '../model/createModel'

// Pictures, sounds and films are paths on the resource server. A text has an English variant beside the Chinese one.

export type Word = {
  id: number
  name: string
  logoUri: string
  soundUri?: string
  /** A key of `PART_OF_SPEECH`. */
  partOfSpeech?: string
  /** What it means, in Chinese. */
  keynote?: string
  sentence?: string
  /** Art lessons bring their words' pictures and films in this way. */
  attachments?: { name: string; uri: string }[]
}

/** When each word is heard, in seconds. */
export type WordTime = { name: string; begin: number | string; end: number | string }
export type Sentence = { name?: string; sentence: string; soundUri?: string; timeBase?: WordTime[] }
export type Dialog = { logoUri?: string; sentences?: Sentence[] }

/** A piece of grammar, a skill or a thinking map: a text with pictures. */
export type LessonMaterial = { title?: string; content?: string; attachments?: { uri: string; name?: string }[] }
/** The letters that are heard alike stand between asterisks. */
export type PhonicsCard = { text: string; logoUri?: string; soundUri?: string }
type OneOrMore<T> = T | T[]

export type LessonInfo = {
  id: number
  /** A bare number is the lesson's number. */
  name: string
  nameEn?: string
  /** What the lesson is for. */
  description?: string
  descriptionCN?: string
  coverUri?: string
  coverHDUri?: string
  titleUri?: string
  logoHDUri?: string
  themeColor?: string
  trial?: boolean
  /** Repeats its unit. */
  review?: boolean
  grammar?: string
  grammarEn?: string
  culture?: string
  cultureEn?: string
  /** A line for each sentence. */
  sentence?: string
  story?: string
  storyEn?: string
  previewHD?: string[]
  vocabulary?: Word[]
  dialogs?: Dialog[]
  plotTitleUri?: string
  plotEn?: string
  plotPicUri?: string
  plotPics?: string[]
  /** Speech lessons: where it helps, and what it trains. */
  scenario?: string
  ability?: string
  /** The story for Turkey and for countries without an edition of their own, with a mark where each picture goes. */
  storyTr?: string
  storyTrPic?: { uri: string }[]
  materials?: {
    grammar?: OneOrMore<LessonMaterial>
    skill?: OneOrMore<LessonMaterial>
    thinkingMap?: OneOrMore<LessonMaterial>
    phonics?: { title?: string; cards?: PhonicsCard[] }
  }
  /** The activities that a learner may open after the lesson. */
  keyActivityIds?: number[]
  baseUri?: string
  demoUris?: { name: string; uri: string }[][]
  picForDemoUri?: string
  picForCommentUri?: string
  picForMateriaUri?: string
  chapter?: {
    id: number
    course: { id: CourseId; seriesId: CourseSeriesId; level: number; meta?: { cocosProd?: CocosProd } | null }
  }
}

type Lessons = Record<number, LessonInfo | undefined>

/**
 * What lessons teach, by their id: a lesson that answers late never shows in place of another. It is the same for every
 * learner, so nobody's leaving ends it.
 */
export const lessonModel = createModel('lesson', {} as Lessons)
  .requests({
    getLesson: (lessonId: number, useThrottle = true) =>
      $api
        .get<LessonInfo>(`/courses/lessons/${lessonId}`, { query: { noCache }, throttle: useThrottle ? 600_000 : 0 })
        .into((lessons: Lessons, lesson) => {
          const { chapter } = lesson
          lessons[lessonId] = { ...lesson, chapter: chapter && { ...chapter, course: { ...chapter.course } } }
        }),
  })
  .methods(({ use }) => ({
    useLesson: (lessonId: number) => use((lessons) => lessons[lessonId]),
  }))
