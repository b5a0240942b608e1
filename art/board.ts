// Lays all pictures side by side, with their names, in art/board.png. Groups named on the command line come alone.
import { writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { Resvg } from '@resvg/resvg-js'
import { seriesPictures } from './animated'
import { pictures } from './pictures'
import { at, box, type Drawing, within } from './shapes'
import { picture, toSvg } from './svg'

const wanted = process.argv.slice(2)
const [width, gap, largest, label] = [1600, 14, wanted.length ? 380 : 200, 14]

const drawing: Drawing[] = []
const texts: string[] = []
const write = (x: number, y: number, size: number, text: string) => {
  texts.push(`<text x="${x}" y="${y}" font-family="Nunito" font-size="${size}" fill="#4B4F57">${text}</text>`)
}

let [x, y, rowHeight] = [gap, gap, 0]
const startRow = () => {
  y += rowHeight && rowHeight + label + gap
  x = gap
  rowHeight = 0
}
for (const [group, members] of Object.entries({ ...pictures, ...seriesPictures })) {
  if (wanted.length && !wanted.includes(group)) continue
  startRow()
  write(gap, y + 18, 18, group)
  y += 28
  for (const [name, { width: w, height: h, drawing: content }] of Object.entries(members)) {
    const scale = Math.min(1, largest / w, largest / h)
    const room = Math.max(w * scale, name.length * 6)
    if (x + room + gap > width) startRow()
    drawing.push(at(x, y, within(box(0, 0, w, h, 0, ''), content), { scale }))
    write(x, y + h * scale + label, 11, name)
    x += room + gap
    rowHeight = Math.max(rowHeight, h * scale)
  }
}
startRow()

const svg = toSvg(picture(width, y, [...box(0, 0, width, y, 0, '#DDE8EF'), ...drawing.flat()]))
const font = join(__dirname, '../node_modules/@expo-google-fonts/nunito/600SemiBold/Nunito_600SemiBold.ttf')
const png = new Resvg(svg.replace('</svg>', `${texts.join('')}</svg>`), { font: { fontFiles: [font], loadSystemFonts: false } })
writeFileSync(join(__dirname, 'board.png'), png.render().asPng())
