import { sortBy, uniq, uniqBy } from 'es-toolkit'
import { PluginId } from '@/core/constants/courseware'
import type { BookPlugin } from '@/core/models/bookFiles'
import type { LessonActivity } from '../lessonActivityModel'

// A page of courseware, as it was laid out in the school's editor. All lengths are units of a canvas of 2060 × 1166.

export type TextWord = { text: string; fontFamily?: string; textColor?: string }
/** Where something is heard in a sound, in seconds; empty for all of it. */
export type Span = [begin: number, end: number] | []
export type TextGroup = { line: number; words: TextWord[]; audioDuration?: Span; textColor?: string }
export type SoundDuration = { id: number | string; beginAt: number | string; endAt: number | string }

export type PagePlugin = Omit<BookPlugin, 'plugins'> & {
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
  plugins?: PagePlugin[] | Record<string, PagePlugin>
}

export const getPages = ({ editors }: LessonActivity) =>
  Object.values(editors.metas).map((page) => Object.values(page) as PagePlugin[])

/** The film of an activity: the last one that its pages show. */
export const findVideo = (activity: LessonActivity) =>
  getPages(activity)
    .flat()
    .findLast(({ pluginId, videoUri }) => pluginId === PluginId.VideoPlayer && videoUri)?.videoUri

/** A sound of a page, with the spans at which something lights up. */
export type PageSound = { soundUri: string; spans: Span[] }

export const isForTeacher = ({ mark }: PagePlugin) => !!mark?.includes('teacher')
export const getChildren = ({ pluginId, plugins }: PagePlugin) =>
  pluginId === PluginId.Container ? Object.values(plugins ?? {}) : []

/** The pictures that a page keeps from learners, by their ids: the teacher's notes name them. */
export const findHiddenIds = (page: PagePlugin[]) =>
  page
    .flatMap((element) => [element, ...getChildren(element)])
    .flatMap((element) => (isForTeacher(element) ? (element.linkIds ?? []) : []))

/** Whether learners get to see a picture on a page. */
export const hasPicture = (page: PagePlugin[]) => {
  const hiddenIds = findHiddenIds(page)
  const isShown = (element: PagePlugin) => !isForTeacher(element)
  return page
    .filter(isShown)
    .flatMap((element) => [
      element,
      ...getChildren(element).filter((child) => isShown(child) && child.pluginId === PluginId.Image),
    ])
    .some(({ pluginId, id, logoUri, bgUri }) =>
      pluginId === PluginId.Image
        ? logoUri && !(id !== undefined && hiddenIds.includes(id))
        : pluginId === PluginId.Container && bgUri,
    )
}

/** Pictures that speak do so from back to front, in place of all else. */
export const findPictureSounds = (page: PagePlugin[]) =>
  uniq(
    sortBy(page, [({ z }) => z ?? Number.POSITIVE_INFINITY])
      .flatMap((element) => [element, ...getChildren(element)])
      .flatMap(({ pluginId, soundUri }) => (pluginId === PluginId.Image && soundUri ? [soundUri] : [])),
  )

/** What can sound on a page: a box comes before what lies in it, and a teacher's box keeps its own to itself. */
const listSounding = (page: PagePlugin[]) =>
  page.flatMap((element) => [element, ...(isForTeacher(element) ? [] : getChildren(element))]).filter(({ soundUri }) => soundUri)

/** What is read aloud on a page, one after the other. */
export const findPageSounds = (page: PagePlugin[]): PageSound[] => {
  const pictureSounds = findPictureSounds(page)
  if (pictureSounds.length) return pictureSounds.map((soundUri) => ({ soundUri, spans: [] }))
  const sounds = new Map<string, Span[]>()
  for (const { pluginId, soundUri = '', groups = [] } of listSounding(page)) {
    if (pluginId === PluginId.Sound) continue
    sounds.set(soundUri, [
      ...(sounds.get(soundUri) ?? []),
      ...groups.flatMap(({ audioDuration }) => (audioDuration ? [audioDuration] : [])),
    ])
  }
  return [...sounds].map(([soundUri, spans]) => ({ soundUri, spans: uniqBy(spans, String) }))
}

export type Chant = { soundUri: string; durations: SoundDuration[] }
/** The song of a page. */
export const findChant = (page: PagePlugin[]): Chant | undefined => {
  const { soundUri, durations = [] } = listSounding(page).findLast(({ pluginId }) => pluginId === PluginId.Sound) ?? {}
  return soundUri ? { soundUri, durations } : undefined
}

/** The text that is sung at a time: it stays until the next one begins. 0 for none. */
export const findSungId = ({ durations }: Chant, time: number) => {
  const isOver = time > Number(durations.at(-1)?.endAt ?? 0)
  return (!isOver && durations.findLast(({ beginAt }) => Number(beginAt) <= time)?.id) || 0
}

/** Words that are heard together. */
export type Segment = { audioDuration: Span; words: TextWord[] }

/** The lines of a text, each cut where another span of its sound begins. */
export const toLines = (groups: TextGroup[]) => {
  const lines: Segment[][] = []
  let lastSpan = ''
  for (const { line, words, audioDuration, textColor } of groups) {
    lines[line - 1] ??= []
    const segments = lines[line - 1]!
    if (audioDuration && String(audioDuration) !== lastSpan) {
      lastSpan = String(audioDuration)
      segments.push({ audioDuration, words: [] })
    }
    if (words.length && !segments.length) segments.push({ audioDuration: audioDuration ?? [], words: [] })
    segments.at(-1)?.words.push(...words.map((word) => ({ ...word, textColor })))
  }
  return lines.filter(Boolean)
}
