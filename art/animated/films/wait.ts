/*
 * Builds a loop of 120 frames with two breaths, fullest on 30 and 90, and one blink between them.
 * The first and last stances are the same, so it can run on without a jump.
 */
import { headParts } from '../../tuki/head'
import type { Film } from '../lottie'
import { figureLayers, headLayers, headOf, type Stance } from '../rig'

const frames = 120

const { nose, mouth, eye, face, head: skull, leftEar, rightEar } = headLayers({ 0: [0, 0] })
/**
 * The eyes are shut for six frames, 65 to 70, a tenth of a second.
 */
const head = headOf(frames, [
  nose,
  mouth,
  { ...eye, name: 'eye2', shows: headParts({ eyes: 'asleep' }).eye, from: 65, until: 71 },
  { ...eye, opacity: { 64: 1, 65: 0, 70: 0, 71: 1 } },
  face,
  skull,
  leftEar,
  rightEar,
])

const out: Stance = { right: { raise: 24 } }
const breath: Stance = { body: [0, 3], left: { raise: 20 }, right: { raise: 28 }, wag: 7, shadow: { width: 1.06 } }
const {
  head: front,
  body,
  left,
  right,
  tail,
  black,
} = figureLayers({ 0: out, 30: breath, 60: out, 90: breath, 120: out }, { head, headName: 'head-eye1' })

/** Stands there, breathes and blinks. */
export const wait: Film = {
  name: 'tuki-wait',
  size: [240, 240],
  frames,
  compositions: [head],
  layers: [front, left.hand, left.arm, body, left.leg, left.foot, tail, right.leg, right.foot, right.hand, right.arm, black],
}
