import { microphone, openBook, tablet } from '../pieces/things'
import { at, type Drawing } from '../shapes'
import type { Arm, Pose } from './index'

// What Tuki often does. Spread them into a pose, or give one arm.

export const waving: Arm = { raise: 112, bend: 26, hand: 'open' }
const holding: Arm = { raise: 30, bend: -48, hand: 'hold' }
const atEdge: Arm = { raise: 32, bend: -40, hand: 'hold' }

/** Sits with a book on the lap. */
export const reading = (book: Drawing = openBook()): Pose => ({
  legs: 'sit',
  left: holding,
  right: holding,
  front: at(120, 184, book, { scale: 0.78 }),
})
export const withTablet = (screen: Drawing = []): Pose => ({
  left: atEdge,
  right: atEdge,
  front: at(120, 174, tablet(screen), { scale: 0.86 }),
})
export const singing: Pose = {
  eyes: 'happy',
  mouth: 'sing',
  left: waving,
  right: { raise: 34, bend: 124, hand: 'hold', layer: 'front', holds: at(0, 14, microphone(), { scale: 0.62, turn: 172 }) },
}
export const cheering: Pose = { eyes: 'happy', mouth: 'open', left: waving, right: waving }
