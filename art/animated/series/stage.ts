import { at, type Drawing, type Point } from '../../shapes'
import { type Pose, tuki } from '../../tuki'
import { shadow } from '../../tuki/body'

/** A pose that may be pressed together or stretched, as bodies are when they land or leap. */
export type Moment = Pose & { squash?: number; shift?: Point }

/** Tuki on a canvas of 240 × 240, the shadow staying on the ground. */
export const act = ({ squash = 0, shift = [0, 0], ...pose }: Moment): Drawing => {
  const figure = at(120 + shift[0], 228 + shift[1], at(-120, -228, tuki({ shadow: false, ...pose })), {
    scale: [1 + squash, 1 - squash],
  })
  const height = (pose.jump ?? 0) - shift[1]
  return [...at(120 + shift[0], 228, at(-120, -228, shadow), { scale: Math.max(0.5, 1 - height / 120) }), ...figure]
}
