// The road through the exhibition, page by page. Each page is 1112 × 840, with three rows that the road goes along.

export const roadPage = { width: 1112, height: 840 }
const rows = [140, 420, 700] as const
/** Where the straight parts end, and how far the turns reach. */
const sides = {
  right: { inner: 882, outer: 1022 },
  left: { inner: 230, outer: 90 },
}
type Side = keyof typeof sides
const opposite = { right: 'left', left: 'right' } as const

export type Road = {
  /** On which side it comes in. */
  from: Side
  /** It begins, or ends, on this page. */
  isFirst: boolean
  isLast: boolean
}

/** The roads of pages lie so that each goes on where the one before has left. */
export const chooseRoad = (index: number, pages: number): Road => ({
  from: index % 2 ? 'right' : 'left',
  isFirst: index === 0,
  isLast: index === pages - 1,
})

/** The road as an outline to draw. */
export const drawRoad = ({ from, isFirst, isLast }: Road) => {
  let here: Side = from
  const steps = [
    isFirst
      ? `M${sides[here].outer} ${rows[0]}`
      : `M${sides[here].outer} 0Q${sides[here].outer} ${rows[0]} ${sides[here].inner} ${rows[0]}`,
  ]
  for (const [index, row] of rows.entries()) {
    here = opposite[here]
    const { inner, outer } = sides[here]
    const next = rows[index + 1]
    steps.push(`L${inner} ${row}`)
    if (next) steps.push(`Q${outer} ${row} ${outer} ${(row + next) / 2}Q${outer} ${next} ${inner} ${next}`)
    else steps.push(isLast ? `L${outer} ${row}` : `Q${outer} ${row} ${outer} ${roadPage.height}`)
  }
  return steps.join('')
}
