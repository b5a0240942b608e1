/*
 * Renders an SVG to points and packs them as a PNG with a palette of at most 256 colours. The
 * points are counted by colour, the counts steer the choice of palette, each distinct colour is
 * matched to its nearest entry, and the rows of palette places are compressed. Colours stay
 * multiplied by their opacity until the palette is written, so distances are measured in the same
 * terms throughout.
 */
import { deflateSync } from 'node:zlib'
import { Resvg } from '@resvg/resvg-js'

// Pictures of few colours, one byte for each point: a third of the size that they have in full colour.

const distance = (one: number[], other: number[]) => {
  let sum = 0
  for (let index = 0; index < 4; index += 1) sum += (one[index]! - other[index]!) ** 2
  return sum
}

/** Picks 256 colours, each time the one that would be missed most: by how many points, and how far from those picked. */
const choosePalette = (colors: number[][], counts: number[]) => {
  // Squared distance from each colour to the nearest picked one. Infinity lets the loop begin with
  // the first colour, the most frequent as the caller sorts them; once all are zero it stops, so
  // 10 colours give 10 entries.
  const missing = colors.map(() => Number.POSITIVE_INFINITY)
  const palette: number[][] = []
  let next = 0
  while (palette.length < 256 && missing[next]! > 0) {
    const picked = colors[next]!
    palette.push(picked)
    let most = -1
    for (const [index, color] of colors.entries()) {
      missing[index] = Math.min(missing[index]!, distance(color, picked))
      // A hundred points at distance 9 (900) win over two points at distance 400 (800).
      if (missing[index]! * counts[index]! > most) {
        most = missing[index]! * counts[index]!
        next = index
      }
    }
  }
  return palette
}

const checksum = (data: Buffer) => {
  let sum = -1
  for (const byte of data) {
    sum ^= byte
    for (let bit = 0; bit < 8; bit += 1) sum = (sum >>> 1) ^ (sum & 1 ? 0xedb88320 : 0)
  }
  // The shift makes the sum unsigned, since writeUInt32BE throws on a negative number.
  return (sum ^ -1) >>> 0
}
const chunk = (name: string, content: Buffer | number[]) => {
  const data = Buffer.concat([Buffer.from(name), Buffer.from(content)])
  const [length, sum] = [Buffer.alloc(4), Buffer.alloc(4)]
  // The length leaves out the four bytes of the name, though the checksum covers them.
  length.writeUInt32BE(data.length - 4)
  sum.writeUInt32BE(checksum(data))
  return Buffer.concat([length, data, sum])
}

/** Draws an SVG so many points wide. */
export const toPng = (svg: string, points: number) => {
  const image = new Resvg(svg, { fitTo: { mode: 'width', value: points } }).render()
  const { width, height } = image
  // Colours come multiplied by their opacity, so that those hardly seen count as alike.
  const pixels = Buffer.from(image.pixels)
  const counts = new Map<number, number>()
  for (let at = 0; at < pixels.length; at += 4) {
    const pixel = pixels.readUInt32BE(at)
    counts.set(pixel, (counts.get(pixel) ?? 0) + 1)
  }
  // Ties go by the colour's number, so the palette doesn't depend on which colour appears first in
  // the picture.
  const byCount = [...counts].sort(([one, oneCount], [other, otherCount]) => otherCount - oneCount || one - other)
  const channels = (pixel: number) => [24, 16, 8, 0].map((shift) => (pixel >>> shift) & 255)
  const palette = choosePalette(
    byCount.map(([pixel]) => channels(pixel)),
    byCount.map(([, count]) => count),
  )
  const places = new Map(
    byCount.map(([pixel]) => {
      const distances = palette.map((color) => distance(color, channels(pixel)))
      return [pixel, distances.indexOf(Math.min(...distances))]
    }),
  )

  // Each row starts with one extra byte, left at 0, which in PNG means that the row is unfiltered.
  // At a width of 2, the point 0, 1 lands at 1 * 3 + 1 + 0 = 4.
  const rows = Buffer.alloc((width + 1) * height)
  for (let y = 0; y < height; y += 1) {
    for (let x = 0; x < width; x += 1) rows[y * (width + 1) + 1 + x] = places.get(pixels.readUInt32BE((y * width + x) * 4))!
  }
  const header = Buffer.from([0, 0, 0, 0, 0, 0, 0, 0, 8, 3, 0, 0, 0])
  header.writeUInt32BE(width, 0)
  header.writeUInt32BE(height, 4)
  // PNG wants colours not multiplied by opacity: 64 at an opacity of 128 becomes 128. Full
  // transparency gives 0 instead of a division by zero.
  const plain = palette.flatMap(([red, green, blue, alpha]) =>
    [red, green, blue].map((value) => (alpha ? Math.min(255, Math.round((value! * 255) / alpha)) : 0)),
  )
  return Buffer.concat([
    Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]),
    chunk('IHDR', header),
    chunk('PLTE', plain),
    chunk(
      'tRNS',
      palette.map(([, , , alpha]) => alpha!),
    ),
    chunk('IDAT', deflateSync(rows, { level: 9, memLevel: 9 })),
    chunk('IEND', []),
  ])
}
