import { paintings } from '../../../art/pictures/paintings'
import { at, box, dot, down, within } from '../../../art/shapes'
import { picture, toSvg } from '../../../art/svg'

// The upright cover of an art lesson: what it leads to, taped to a sheet in the colour of the level.

const papers = ['#FFE9B8', '#CFF3E6', '#D3F0FC', '#E2E2FD', '#FFDCDA']

/** `name`: the level and the painting, as in "2_my_cat". */
export const artCovers = (name: string) => {
  const [level, painting] = [Number(name[0]), paintings[name.slice(2)]]
  const paper = papers[level - 1]
  if (!paper || !painting) return undefined
  const { width, height, drawing } = painting
  const scale = 262 / width
  const sheet = [
    ...box(-10, -10, 282, height * scale + 20, 6, '#1B3A4B', 0.12),
    ...box(-12, -14, 286, height * scale + 26, 6, '#FFFFFF'),
    // Some of what children draw runs over the edge of the sheet.
    ...within(box(0, 0, 262, height * scale, 0, ''), at(0, 0, drawing, { scale })),
    ...box(98, -26, 66, 22, 2, '#FFFFFF', 0.55),
  ]
  return toSvg(
    picture(326, 834, [
      ...box(-40, 0, 366, 834, 40, down(0, 834, paper, '#FFFFFF')),
      ...dot(300, 40, 70, '#FFFFFF', 0.35),
      ...dot(20, 780, 90, '#FFFFFF', 0.4),
      ...at(32, 112, sheet, { turn: -2 }),
    ]),
  )
}
