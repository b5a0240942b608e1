/** A star's box, and the place between two of them, in design units. */
export const starSize = 160
const gap = 1.2 * starSize
/** The size of a star on a tab. */
export const tabStarSize = 28

type Place = { left: number; top: number; scale: number }

/** Where so many stars shine before they fly to their tab: an arch around a middle one, or a straight row. */
export const getDisplayPlaces = (amount: number, screenWidth: number): Place[] => {
  const centre = (screenWidth - starSize) / 2
  const middle = Math.ceil(amount / 2)
  return Array.from({ length: amount }, (_, index) => {
    const fromMiddle = index + 1 - middle
    if (amount % 2 === 0) return { left: centre + (fromMiddle - 0.5) * gap, top: starSize, scale: 0.9 }
    const step = Math.abs(fromMiddle)
    return {
      left: centre + fromMiddle * gap,
      top: starSize + step * starSize * (step === 2 ? 0.45 : 0.4),
      scale: 1 - step / 10,
    }
  })
}

/** Where a star ends: in its place on the tab, whose stars begin at `left`. A box shrinks towards its own middle. */
export const getTabPlace = (index: number, left: number): Place => ({
  left: left - 0.7 * (starSize - tabStarSize) + (index + 1) * tabStarSize,
  top: 9 - (starSize - tabStarSize) / 2,
  scale: tabStarSize / starSize,
})
