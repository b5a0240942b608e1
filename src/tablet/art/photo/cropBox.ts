/** Where something lies in the editing area. */
export type Box = { left: number; top: number; width: number; height: number }

/** Which ends of the box a corner moves. None moves the box whole. */
export type Corner = { x: 'start' | 'end'; y: 'start' | 'end' }

type Size = Pick<Box, 'width' | 'height'>

/** The whole photo, as large as the area lets it be, in its middle. */
export const fitPhoto = (area: Size, photo: Size, quarters: number): Box => {
  const seen = quarters % 2 ? { width: photo.height, height: photo.width } : photo
  const scale = Math.min(area.width / seen.width, area.height / seen.height)
  const [width, height] = [seen.width * scale, seen.height * scale]
  return { left: (area.width - width) / 2, top: (area.height - height) / 2, width, height }
}

const limit = (value: number, low: number, high: number) => Math.max(low, Math.min(value, high))

type Line = { from: number; length: number }
const dragLine = ({ from, length }: Line, by: number, end: 'start' | 'end' | undefined, room: Line, smallest: number): Line => {
  const last = room.from + room.length
  const least = Math.min(smallest, room.length)
  if (!end) return { from: limit(from + by, room.from, last - length), length }
  if (end === 'end') return { from, length: limit(length + by, least, last - from) }
  // A box that can't become smaller gives way to the finger.
  const next = limit(from + by, room.from, last - least)
  return { from: next, length: Math.max(from + length - next, least) }
}

/** The box after a finger has moved it, or one of its corners, within the photo. */
export const dragBox = (
  box: Box,
  by: { x: number; y: number },
  corner: Corner | undefined,
  photo: Box,
  smallest: number,
): Box => {
  const across = dragLine(
    { from: box.left, length: box.width },
    by.x,
    corner?.x,
    { from: photo.left, length: photo.width },
    smallest,
  )
  const down = dragLine(
    { from: box.top, length: box.height },
    by.y,
    corner?.y,
    { from: photo.top, length: photo.height },
    smallest,
  )
  return { left: across.from, width: across.length, top: down.from, height: down.length }
}
