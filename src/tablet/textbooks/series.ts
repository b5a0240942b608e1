import { partition } from 'es-toolkit'
import type { AppId } from '@/core/constants/subjects'
import type { TextbookSeries } from './textbookCourseListModel'
import type { TextbookEntry } from './textbookModel'

/** What is free or open to the learner comes first. */
export const arrangeSeries = (series: TextbookSeries[], textbooks: TextbookEntry[]): TextbookSeries[] => {
  const open = new Set(textbooks.flatMap(({ courseId, status }) => (status === 0 ? [courseId] : [])))
  const marked = series.map(({ listData, ...facts }) => ({
    ...facts,
    listData: listData.map((item) => (item.courseId ? { ...item, enabled: open.has(item.courseId) } : item)),
  }))
  return partition(
    marked,
    ({ isFree, listData }) => isFree || listData.some(({ courseId }) => courseId && open.has(courseId)),
  ).flat()
}

/** The way from one tile to the next, and from the end of a section to the tiles of the following one. */
const [pitch, gap] = [216, 96]
const freeWidth = 508
/** How wide the tiles of a section are, in design units. */
export const getTilesWidth = ({ isFree, listData }: TextbookSeries) =>
  isFree ? freeWidth : pitch * Math.ceil(listData.length / 2) - (pitch - 192)
export const getSectionWidth = (series: TextbookSeries) => getTilesWidth(series) + gap

/** How far each section is from the first one. */
export const listDistances = (series: TextbookSeries[]) => {
  let next = 0
  return series.map((section) => {
    const distance = next
    next += getSectionWidth(section)
    return distance
  })
}

/** The section of a subject, else the first one with a textbook of the learner's. The second one is in sight anyway. */
export const findFirstChoice = (series: TextbookSeries[], appId?: AppId) => {
  const found = series.findIndex((section) =>
    appId === undefined ? section.listData.some(({ enabled }) => enabled) : section.appId === appId,
  )
  return found > 1 ? found : 0
}
