/*
 * Builds a song of 285 frames from things that keep time: notes that swing, a mouth that beats and
 * a body that sways. Mouth and body share the frames from 75 to 165, 15 apart, so the mouth is
 * widest where the body leans furthest. The notes run on a clock of their own, which starts on
 * frame 34. The microphone names `L-hand` as its parent and follows that hand.
 */
import { color } from '../../palette'
import { microphone, note, quaver } from '../../pieces/things'
import { at, type Drawing, type Point } from '../../shapes'
import { headParts } from '../../tuki/head'
import type { Composition, Film } from '../lottie'
import { figureLayers, headLayers, headOf, type Stance } from '../rig'

const frames = 285

/** Every 15 frames a note changes between small and tilted, and full-sized and upright. */
const beats = Array.from({ length: 11 }, (_, beat) => beat * 15)
const swinging = (name: string, shows: Drawing, place: Point, tilt: number, isFirst = false) => {
  // `yinfu 2` alone is `isFirst`: on beat 0 it stands upright at 0.5, while the other two are
  // tilted at 0.34. On beat 1, frame 15, they change over.
  const isFull = (beat: number) => (beat % 2 === 0) === isFirst
  return {
    name,
    shows,
    place,
    scale: Object.fromEntries(beats.map((frame, beat): [number, Point] => [frame, isFull(beat) ? [0.5, 0.5] : [0.34, 0.34]])),
    turn: Object.fromEntries(beats.map((frame, beat) => [frame, isFull(beat) ? 0 : tilt])),
  }
}
/**
 * The 159 frames fill the time from 34 to 193 for which the film shows this composition.
 */
const notes: Composition = {
  size: [240, 240],
  frames: 159,
  layers: [
    swinging('yinfu 3', quaver(color.sky), [22, 56], -20),
    swinging('yinfu 2', note(color.grape, color.grapeDeep), [66, 24], -18, true),
    swinging('yinfu', quaver(color.red), [214, 46], 20),
  ],
}

const ahead: Point = [0, 0]
const turned: Point = [7, -3]
const look = { 10: ahead, 30: turned, 236: turned, 260: ahead }
const { nose, mouth, eye, nearEye, farEye, face, head: skull, leftEar, rightEar } = headLayers(look, { narrows: true })
/**
 * The open eyes are gone on 41, the first frame of the happy ones, and back on 166, the first
 * without them.
 */
const openEyed = { 39: 1, 41: 0, 165: 0, 166: 1 }

/** The mouth beats while Tuki sings. */
const beating = <T>(open: T, smaller: T) =>
  Object.fromEntries([75, 90, 105, 120, 135, 150, 165].map((frame, beat) => [frame, beat % 2 ? smaller : open]))
const round = headParts({ mouth: 'sing' }).mouth
/**
 * Moved to the origin and back, the mouth is stretched about its own middle, [90, 95]: a point at
 * [100, 105] comes to [102, 103]. Made from `round`, it has the same corners, without which
 * `groups` would refuse to bend one into the other.
 */
const flat = at(90, 95, at(-90, -95, round), { scale: [1.2, 0.8] })
const shut: Point = [0.4, 0.2]
const open: Point = [1.1, 1.1]
const smaller: Point = [0.75, 0.75]
const head = headOf(frames, [
  {
    ...mouth,
    name: 'mouth2',
    shows: beating(round, flat),
    scale: { 40: shut, 58: open, ...beating(open, smaller), 190: shut },
    from: 40,
    until: 191,
  },
  nose,
  { ...mouth, turn: { 10: 0, 30: -4, 236: -4, 260: 0 }, opacity: { 39: 1, 40: 0, 190: 0, 191: 1 } },
  { ...eye, name: 'eye1', shows: headParts({ eyes: 'happy' }).eye, from: 41, until: 166 },
  { ...farEye, opacity: openEyed },
  { ...nearEye, opacity: openEyed },
  face,
  skull,
  leftEar,
  rightEar,
])

const song = { raise: 15, bend: -90, hand: 'hold' } as const
const rest: Stance = { left: { ...song, raise: 26, bend: -78 }, right: { hand: 'open', opening: 0.1 } }
const sway = (lean: number, raise: number): Stance => ({
  left: song,
  right: { hand: 'open', raise, bend: 22 },
  lean,
  body: [lean * 0.6, lean ? 2.5 : 0],
  head: { turn: lean * 0.4, shift: [0, lean ? 1.5 : 0] },
  wag: lean * -2.5,
  shadow: { x: lean * 0.5 },
})
/**
 * The lean runs -4, 0, 4, 0 and starts over, and the right arm is higher in the upright moments:
 * 104 on frame 45, 122 on 60. Nine beats end on 165 with a lean of -4, close to the -3 of `proud`.
 */
const swaying = Object.fromEntries(
  [45, 60, 75, 90, 105, 120, 135, 150, 165].map((frame, beat) => [frame, sway([-4, 0, 4, 0][beat % 4]!, beat % 2 ? 122 : 104)]),
)
const proud = sway(-3, 134)
const figure = figureLayers(
  { 10: rest, 30: sway(0, 110), ...swaying, 190: proud, 236: proud, 260: rest },
  { head, headName: 'head', size: 0.86, ground: [122, 230] },
)
/**
 * `shapesOf` throws on a shape that has a line, so such parts are left out here.
 */
const microphoneOnly = microphone().filter((item) => !('line' in item))

/** Sings into a microphone, and the notes dance. */
export const sing: Film = {
  name: 'sing',
  size: [240, 240],
  frames,
  compositions: [notes, head],
  layers: [
    { name: 'notes', shows: notes, start: 34, from: 34, until: 193, opacity: { 34: 0, 44: 1, 183: 1, 193: 0 } },
    figure.left.hand,
    { name: 'microphone', parent: 'L-hand', shows: microphoneOnly, pivot: [0, 26], place: [0, 6], scale: [0.6, 0.6], turn: -72 },
    figure.left.arm,
    figure.right.hand,
    figure.right.arm,
    figure.head,
    figure.body,
    figure.left.leg,
    figure.left.foot,
    figure.right.leg,
    figure.right.foot,
    figure.tail,
    figure.black,
  ],
}
