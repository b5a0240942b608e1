import { PluginId } from '@/core/constants/courseware'
import type { BookPlugin } from '@/core/models/bookFiles'
import type { LessonActivity } from '../lessonActivityModel'

// A page of courseware, as it was laid out in the school's editor. All lengths are units of a canvas of 2060 × 1166.

export type TextWord = { text: string; fontFamily?: string; textColor?: string }
/** Where something is heard in a sound, in seconds; empty for all of it. */
export type Span = [begin: number, end: number] | []
export type TextGroup = { line: number; words: TextWord[]; audioDuration?: Span; textColor?: string }
export type SoundDuration = { id: number | string; beginAt: number | string; endAt: number | string }

export type PagePlugin = BookPlugin & {
  id?: number | string
  /** The middle, from the left and from below. */
  x?: number
  y?: number
  z?: number
  width?: number
  height?: number
  rotation?: number
  scale?: number
  /** A picture that fills what it lies in. */
  background?: boolean
  bg?: { color?: string; opacity?: number }
  mark?: string | string[]
  linkIds?: (number | string)[]
  words?: TextWord[]
  groups?: TextGroup[]
  fontSize?: number
  lineHeight?: number
  fontFamily?: string
  textColor?: string
  durations?: SoundDuration[]
  videoUri?: string
  plugins?: PagePlugin[]
}

export const getPages = ({ editors }: LessonActivity) =>
  Object.values(editors.metas).map((page) => Object.values(page) as PagePlugin[])

/** The film of an activity: the last one that its pages show. */
export const findVideo = (activity: LessonActivity) =>
  getPages(activity)
    .flat()
    .findLast(({ pluginId, videoUri }) => pluginId === PluginId.VideoPlayer && videoUri)?.videoUri
