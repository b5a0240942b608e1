// What stands on the page of a teacher's review.

/** Why a work comes back, as the school writes it, and how a child is told. */
const reasons: Record<string, string | undefined> = {
  作品与课程对应不上: '作品和本课内容不符，检查下是否上传错作品啦。',
  图片看不清楚: '作品不够清晰，老师看不清楚，注意拍照时手不要抖动，这样拍出来的照片才会更清晰噢。',
  拍摄不全: '提交的作品不完整，老师看不到全部画面。',
}

/** A line for each reason, numbered. */
export const getReasonLines = (reason?: string, otherReason?: string) =>
  [reason, otherReason]
    .filter(Boolean)
    .join(',')
    .split(',')
    .flatMap((piece, index) => (piece ? `${index + 1}.${reasons[piece] ?? piece}` : []))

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
