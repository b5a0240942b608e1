/*
 * Builds ten wide pictures of a party on the clouds, in which Tuki catches a star, hugs it, shows
 * it and lets it go. The scenes list only what changes, and `scene` fills in the rest and stacks
 * the layers from the glow at the back to the sparkles in front. Confetti and rays are computed
 * from numbers without chance, so they move on steadily from one picture to the next. The star is
 * either free on the stage or part of Tuki's pose, not both.
 */
import { color } from '../../palette'
import { smallBird } from '../../pieces/animals/birds'
import { cat } from '../../pieces/animals/cat'
import { dog } from '../../pieces/animals/dog'
import { cloud } from '../../pieces/nature'
import { confetti, sparkle, star } from '../../pieces/things'
import { at, both, type Drawing, dot, type Gradient, mirror, oval, type Point, path, scatter } from '../../shapes'
import type { Arm } from '../../tuki'
import { act, type Moment } from './stage'

// The stage is 1112 × 420 and lies on a dark ground. Tuki stands in its middle, on clouds.
const [middle, floor, size] = [556, 372, 1.22]

/** Rays that turn a little with every picture and fade towards the edge of the stage. */
const glow = (strength: number, turn: number): Drawing => {
  // Both colours are the same and only the opacity falls, so the ray thins out to nothing at -192,
  // just before its end at -196.
  const fading: Gradient = {
    from: [0, -80],
    to: [0, -192],
    colors: [color.sunLight, color.sunLight],
    opacities: [0.4 * strength, 0],
  }
  // A wedge with its tip at 0, 0, about which the ten copies are turned.
  const ray = path('M0 0L-30 -196L30 -196Z', fading)
  // The discs lie on one another, so the light grows towards the middle: at full strength one
  // layer of 0.1 at the rim, and three within 106, together about 0.27.
  const halo = [170, 138, 106].flatMap((radius) => dot(0, 0, radius, color.sunLight, 0.1 * strength))
  return at(middle, 206, [
    ...Array.from({ length: 10 }, (_, index) => at(0, 0, ray, { turn: index * 36 + turn })).flat(),
    ...halo,
  ])
}

/**
 * Only the big cloud under Tuki gives way, and only in height: a dent of 0.14 takes it from 1.65
 * to 1.51.
 */
const clouds = (dent: number): Drawing => [
  ...at(330, 404, cloud('#D9F1FC'), { scale: 2 }),
  ...at(782, 404, cloud('#D9F1FC'), { scale: 2 }),
  ...at(180, 410, cloud(color.white), { scale: 1.3 }),
  ...at(932, 410, cloud(color.white), { scale: 1.3 }),
  ...at(middle, 416, cloud(color.white), { scale: [3.7, 1.65 - dent] }),
  ...at(394, 416, cloud(color.white), { scale: 1.3 }),
  ...at(722, 416, mirror(cloud(color.white)), { scale: 1.3 }),
]

/** A party popper that points up and inwards from the left; `burst` is how far its streamers have flown. */
const popper = (burst: number): Drawing => [
  ...(burst
    ? [
        ...path('M0 -46C-20 -90 8 -110 -14 -150C-4 -112 -14 -92 8 -48Z', color.pink),
        ...path('M10 -44C20 -84 52 -92 48 -132C62 -92 32 -80 20 -40Z', color.leaf),
        ...path('M-8 -44C-34 -70 -30 -92 -60 -104C-24 -98 -24 -72 0 -48Z', color.sky),
      ].flatMap((item) => at(0, -46, at(0, 46, [item]), { scale: burst }))
    : []),
  ...path('M-20 -46C-14 -54 16 -54 22 -46L6 10C4 14 -2 14 -4 10Z', color.grape),
  ...path('M-14 -24L16 -24L12 -10L-10 -10Z', color.sun),
  ...oval(1, -47, 21, 7, color.grapeDeep),
]

/** Confetti that has flown out by a share of the stage, and fallen. The same bits fly through all pictures. */
const flying = (spread: number, fall: number) => {
  // Each bit's way depends on its index alone, so the same index is the same bit in every picture.
  // Changing the count of 72 moves them all.
  const places = Array.from({ length: 72 }, (_, index) => {
    // Steps of 137.5 degrees keep neighbours in the list far apart and let no spokes form.
    const way = (index * 137.5 * Math.PI) / 180
    // The root spreads the bits evenly over the area instead of crowding them in the middle.
    // Adding 3 keeps the first one off the centre: at a spread of 1 it starts at 0.2 of the reach.
    const reach = Math.sqrt((index + 3) / 72) * spread
    const x = middle + Math.cos(way) * reach * 520
    // Five speeds of falling, from 0.7 to 1.3: at a fall of 60 the bits sink by 42 to 78.
    const y = 170 + Math.sin(way) * reach * 160 + fall * (0.7 + (index % 5) * 0.15)
    // A bit too high or too low is put off the stage rather than left out, so the others keep
    // their positions in the list.
    return y > 12 && y < 400 ? `${x},${y}` : '-99,-99'
  })
  return confetti(places.join(' '), 1.6)
}

type Scene = {
  /**
   * While Tuki holds a star in this pose, `star` is left out, or there would be two.
   */
  tuki: Moment
  /** Where the star flies, with its turn. */
  star?: readonly [...Point, turn: number]
  glow?: number
  /**
   * At 0, also the default, the poppers show no streamers.
   */
  burst?: number
  /**
   * Spread is a share of the full reach, 520 across and 160 down; fall is in units of the stage.
   */
  confetti?: readonly [spread: number, fall: number]
  /** How high the friends hop: cat, dog, birds. */
  hops?: readonly [number, number, number]
  /** How far the clouds give way. */
  dent?: number
  sparkles?: string
}
/**
 * `star` and `glow` get other names here because the functions of those names are called below.
 * The index comes from `map` and turns the rays by 12 degrees a picture, so a scene put in or
 * taken out shifts the rays of those after it. The right bird hops 0.7 as high as the left: 21
 * when that one hops 30.
 */
const scene = (
  { tuki, star: flown, glow: light = 0.5, burst = 0, confetti: bits, hops = [0, 0, 0], dent, sparkles }: Scene,
  index: number,
) => [
  ...glow(light, index * 12),
  ...clouds(dent ?? 0),
  ...(bits ? flying(...bits) : []),
  ...both(at(300, 360, popper(burst), { turn: 14, scale: 1.15 }), middle),
  ...at(392, 378 - hops[0], cat({ does: 'sit', shadow: false }), { scale: 1.1 }),
  ...at(722, 378 - hops[1], dog({ does: 'sit', faces: 'left', shadow: false }), { scale: 1.1 }),
  ...at(196, 368 - hops[2], smallBird({ shadow: false }), { scale: 1.5 }),
  ...at(924, 368 - hops[2] * 0.7, smallBird({ faces: 'left', shadow: false }, [color.leaf, color.leafDeep]), { scale: 1.35 }),
  ...at(middle - 120 * size, floor - 228 * size, act(tuki), { scale: size }),
  ...(flown ? at(flown[0], flown[1], star(), { scale: 0.8, turn: flown[2] }) : []),
  ...(sparkles ? scatter(sparkles, sparkle(color.white), { scale: 0.9 }) : []),
]

const up: Arm = { raise: 132, bend: 20, hand: 'open' }
const high: Arm = { raise: 112, bend: 26, hand: 'open' }
/**
 * Serves both arms: the same angles are given for left and right.
 */
const hug: Arm = { raise: 42, bend: -62, turn: -20, hand: 'hold' }
/**
 * Spread into a pose, it sets both arms and the star in front of them together. The star's 0.66
 * grows with Tuki by 1.22 to about 0.8, the scale of the free star, so it keeps its size when
 * caught.
 */
const hugged = { left: hug, right: hug, front: at(120, 172, star(), { scale: 0.66 }) }
/**
 * Here the star belongs to the arm, so it follows when a scene changes `raise`, as the wink does
 * with 106.
 */
const showing: Arm = { raise: 98, bend: 18, hand: 'hold', holds: at(-2, 26, star(), { scale: 0.66, turn: 160 }) }

/** Tuki leaps for the star, holds it tight, shows it to everybody and lets it fly again. */
const scenes: Scene[] = [
  { tuki: { look: [0, -5], left: { raise: 28 }, right: { raise: 28 } }, star: [556, 64, 0], sparkles: '620,44 486,88' },
  { tuki: { eyes: 'happy', squash: 0.06, left: { raise: 46 }, right: { raise: 46 }, wag: 18 }, star: [556, 60, -8], dent: 0.12 },
  {
    tuki: { eyes: 'wide', mouth: 'open', look: [0, -5], squash: -0.05, jump: 14, left: up, right: up, legs: [8, 8], wag: -14 },
    star: [556, 62, 6],
    glow: 0.7,
    burst: 0.5,
    confetti: [0.4, 0],
    hops: [6, 0, 8],
  },
  {
    tuki: { eyes: 'happy', mouth: 'open', jump: 34, ...hugged, legs: [24, 24], wag: -20 },
    glow: 1,
    burst: 0.9,
    confetti: [0.75, 4],
    hops: [20, 8, 22],
    sparkles: '440,90 676,70 690,250',
  },
  {
    tuki: { eyes: 'happy', mouth: 'open', jump: 30, tilt: -5, ...hugged, legs: [16, 30], wag: -8 },
    glow: 1,
    burst: 1,
    confetti: [0.95, 22],
    hops: [14, 22, 30],
    sparkles: '424,130 690,110 610,40',
  },
  {
    tuki: { eyes: 'happy', squash: 0.05, ...hugged, wag: 20 },
    glow: 0.85,
    burst: 0.85,
    confetti: [1.02, 60],
    hops: [0, 12, 18],
    dent: 0.14,
  },
  {
    tuki: { mouth: 'open', jump: 8, tilt: 4, look: [5, -3], left: high, right: showing, wag: 4 },
    glow: 0.8,
    burst: 0.5,
    confetti: [1.05, 104],
    hops: [18, 0, 8],
    sparkles: '742,96 650,60',
  },
  {
    tuki: {
      eyes: 'wink',
      mouth: 'open',
      tilt: -4,
      lean: -2,
      left: { ...high, raise: 100 },
      right: { ...showing, raise: 106 },
      wag: 12,
    },
    glow: 0.75,
    confetti: [1.06, 152],
    hops: [4, 18, 0],
    sparkles: '736,70 760,150',
  },
  {
    tuki: { eyes: 'wide', mouth: 'open', look: [5, -5], tilt: 3, squash: -0.02, left: { raise: 50 }, right: up, wag: -6 },
    star: [668, 84, 30],
    glow: 0.65,
    confetti: [1.06, 206],
    hops: [0, 4, 6],
    sparkles: '700,130',
  },
  {
    tuki: { eyes: 'happy', look: [1, -4], squash: 0.02, left: { raise: 34 }, right: high, wag: 6 },
    star: [598, 58, 14],
    glow: 0.55,
    confetti: [1.06, 268],
    sparkles: '640,92 520,50',
  },
]
/**
 * The order of the scenes matters twice: it tells the story, and its index turns the glow.
 */
export const happy = scenes.map(scene)
