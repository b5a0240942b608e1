import { at, type Drawing, type Placing } from '../../shapes'

// Scenes count in beats of their music, four to a bar.

/** From 0 to 1, beginning and ending softly. */
export const glide = (beat: number, start: number, beats = 1) => {
  const share = Math.min(1, Math.max(0, (beat - start) / beats))
  return share * share * (3 - 2 * share)
}
export const between = (share: number, from: number, to: number) => from + (to - from) * share

export const sway = (beat: number, reach: number, beats = 2) => reach * Math.sin((2 * Math.PI * beat) / beats)
/** Up and down again on each beat. */
export const bounce = (beat: number, height: number) => height * Math.abs(Math.sin(Math.PI * beat))

/** Jumps into place at its beat, a little too large at first. Nothing is there before. */
export const popUp = (beat: number, start: number, x: number, y: number, drawing: Drawing, placing: Placing = {}): Drawing => {
  const time = (beat - start) * 2
  if (time <= 0) return []
  const size = 1 - Math.exp(-4 * time) * Math.cos(5 * time)
  return at(x, y, drawing, { ...placing, scale: ((placing.scale as number) ?? 1) * size })
}
