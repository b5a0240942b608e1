import { WORKS_STATUS } from '@/core/constants/lessons'
import { i18n, type TextKey } from '@/i18n'
import type { PaintingComment } from './creationModels'

// What stands on the page of a teacher's review.

/** Why a work comes back, as the school writes it, and how a child is told. */
const reasons: Record<string, TextKey | undefined> = {
  作品与课程对应不上: 'course:reasonOtherWork',
  图片看不清楚: 'course:reasonUnclear',
  拍摄不全: 'course:reasonCutOff',
}

/** A line for each reason, numbered. */
export const getReasonLines = (reason?: string, otherReason?: string) =>
  [reason, otherReason]
    .filter(Boolean)
    .join(',')
    .split(',')
    .flatMap((piece, index) => {
      const reason = reasons[piece]
      return piece ? `${index + 1}.${reason ? i18n.t(reason) : piece}` : []
    })

type Work = Partial<PaintingComment>

/** Whether the teacher has had the last word, or sends the work back for reasons that the learner has not seen. */
export const isAnswered = ({ status, reason, otherReason }: Work, seen: Work) => {
  if (Number(status) !== WORKS_STATUS.RESUBMIT) return Number(status) === WORKS_STATUS.COMMENT_READY
  return Number(seen.status) !== WORKS_STATUS.RESUBMIT || seen.reason !== reason || seen.otherReason !== otherReason
}

/** The painting as large as there is room for, and never larger than it is. */
export const fitPainting = (width: number, height: number, room: { width: number; height: number }) => {
  const scale = Math.min(1, room.width / width, room.height / height)
  return { width: width * scale, height: height * scale }
}

/** Where a note is pinned, as shares of the painting. */
export const readCoordinate = (coordinate = '') => {
  const [x = 0, y = 0] = coordinate.split(',').map((part) => Number.parseFloat(part) || 0)
  return { x, y }
}
