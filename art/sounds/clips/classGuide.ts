/*
 * Plays eight scenes over 120 beats, from packing for a class to waving goodbye. Pictures and
 * sounds are timed separately: a scene lists its sounds by beat, and its draw works out the same
 * beats from its own numbers, so a change to one needs the same change to the other. Scenes that
 * show a paw bring it in with a glide and take it out with a second one, and the tap sounds when
 * it arrives. The order matters between the second and third scene, because the zoom into the
 * tablet leads straight into the cut to the class.
 */
import { color } from '../../palette'
import { smallBird } from '../../pieces/animals/birds'
import { cat } from '../../pieces/animals/cat'
import { dog } from '../../pieces/animals/dog'
import { hill } from '../../pieces/nature'
import { checkmark, pad } from '../../pieces/school'
import { apple, bubble, card, coin, confetti, openBook, sparkle, star, tablet, trophy } from '../../pieces/things'
import { calendar, fish } from '../../pieces/world'
import { at, box, type Drawing, dot, down, line, oval, scatter } from '../../shapes'
import { type Pose, tuki, tukiPortrait } from '../../tuki'
import { arm, hands } from '../../tuki/body'
import { headphones } from '../../tuki/hats'
import { cheering, reading, waving } from '../../tuki/poses'
import * as effects from '../effects'
import type { Scene } from './film'
import { between, bounce, glide, popUp, sway } from './motion'
import { friend, hills, lesson, room, seat, shelf } from './places'

// How a class works, without a word: every language understands it.

const success = effects.success()
const tap = effects.click()
/**
 * Swings the raised arm 13 to either side once a beat. It needs a raise in the waving pose, or the
 * sum is NaN.
 */
const wave = (beat: number) => ({ ...waving, raise: waving.raise! + sway(beat, 13, 1) })
/** The paw that touches a screen, its fingertip at 0, 0. The arm reaches out of the picture. */
const paw: Drawing = at(0, 0, at(3.5, -66, [...box(-9.8, -200, 19.6, 210, 0, color.coat), ...arm(), ...at(0, 42, hands.point)]), {
  turn: 158,
  scale: 2.6,
})

/**
 * The order counts: practise picks the right answer by index, first 2, the bird, then 0, the cat.
 */
const animals = [cat({ does: 'sit' }), dog({ does: 'sit' }), at(0, 0, smallBird(), { scale: 1.7 })]
/**
 * The place in this list sets the time: each thing gets its own bar in getReady, its card at beat
 * 1 + index * 4 and its checkmark two beats later. Those checkmarks fall on the beats 3, 7 and 11
 * of the sounds.
 */
const toPack: readonly Drawing[] = [
  [...tablet(), ...box(-24, -13, 48, 24, 7, color.white), ...box(-19, -8, 38, 14, 3, color.leaf)],
  at(-65, -29, headphones, { scale: 0.72 }),
  pad(),
]
const getReady: Scene = {
  bars: 4,
  sounds: [3, 7, 11].map((beat) => [beat, success] as const),
  draw: (beat) => {
    // True in the last beat of each bar, so Tuki beams right after a checkmark, for example from
    // beat 7 to 8.
    const isGlad = beat > 3 && beat % 4 > 3
    // The eyes turn to the cards between beats 1 and 2, as the first one appears. Cheering is
    // spread last, so after beat 12 its values replace those above.
    const pose: Pose = {
      mouth: isGlad ? 'open' : 'smile',
      eyes: isGlad ? 'happy' : 'open',
      look: [9 * glide(beat, 1), -2],
      tilt: sway(beat, 2.5, 4),
      wag: sway(beat, 10),
      ...(beat > 12 && { wears: headphones, ...cheering }),
    }
    return [
      ...room(),
      ...at(320, 132, shelf),
      ...at(46, 148, tuki(pose), { scale: 1.5 }),
      ...toPack.flatMap((thing, index) => {
        // Centres at 504, 680 and 856: cards 156 wide leave 20 between them.
        const x = 504 + index * 176
        return [
          ...popUp(beat, 1 + index * 4, x, 290, [...at(-78, -98, card(156, 196, 32)), ...at(0, -4, thing, { scale: 1.15 })]),
          ...popUp(beat, 3 + index * 4, x + 54, 378, checkmark(color.leaf), { scale: 0.56 }),
        ]
      }),
    ]
  },
}

/**
 * The hour hand starts from 120 degrees, four o'clock, and moves half a degree a minute; the
 * minute hand moves 6. Minute 40 gives 140 and 240 degrees, and minute 60 gives 150 and 360, which
 * is five o'clock.
 */
const clockFace = (minute: number): Drawing => [
  ...dot(0, 0, 46, color.sky),
  ...dot(0, 0, 37, color.white),
  ...[0, 90, 180, 270].flatMap((turn) => at(0, 0, box(-2, -33, 4, 8, 2, color.stoneDeep), { turn })),
  ...at(0, 0, line('M0 0L0 -18', 6, color.ink), { turn: 120 + minute / 2 }),
  ...at(0, 0, line('M0 0L0 -27', 4, color.ink), { turn: minute * 6 }),
  ...dot(0, 0, 4.5, color.red),
]
/**
 * What the tablet shows while the class is about to open. Math.max cuts off the lower half of the
 * sway, so the circle swells from 17 to 19.5 and then rests for half a beat. After beat 8 it turns
 * fully white, as the clock strikes.
 */
const classCard = (beat: number): Drawing => [
  ...box(-48, -34, 96, 66, 5, color.grapeLight),
  ...dot(0, -1, 17 + Math.max(0, sway(beat, 2.5, 1)), color.white, beat > 8 ? 1 : 0.5),
  ...at(1, -1, [{ d: 'M-5 -9C-5 -11 -3 -12 -1 -11L11 -2C12 -1 12 1 11 2L-1 11C-3 12 -5 11 -5 9Z', fill: color.grape }]),
]
/** The clock strikes, the class opens, and the tablet's screen becomes the whole picture. */
const beOnTime: Scene = {
  bars: 4,
  sounds: [
    [8, effects.recognitionComplete()],
    [12, tap],
  ],
  draw: (beat) => {
    // Squaring makes the zoom start even more slowly: halfway, at beat 14.5, it is only 0.25. It
    // ends at beat 16, the end of the scene, where scale 14 makes the card's 96 by 66 into 1344 by
    // 924, more than the whole picture.
    const near = glide(beat, 13, 3) ** 2
    // The first glide brings the paw in by beat 12, the moment of the tap, and the second takes it
    // away from 12.4 to 13.4. Multiplied, they give 1 in between and 0 at both ends, where the paw
    // is below the picture at y 700.
    const reach = glide(beat, 10.5, 1.5) * (1 - glide(beat, 12.4, 1))
    // Eight quick swings in two beats. A swing lasts a quarter of a beat, so the angle is 0 at
    // beats 8 and 10 and the clock neither jumps into the shaking nor out of it.
    const strikes = beat > 8 && beat < 10 ? sway(beat, 6, 0.25) : 0
    return [
      ...room(),
      ...at(356, 226, clockFace(between(glide(beat, 1, 7), 40, 60)), { scale: 2.5, turn: strikes }),
      ...at(between(near, 706, 480), between(near, 280, 274), tablet(classCard(beat)), { scale: between(near, 3.5, 14) }),
      ...at(between(reach, 900, 724), between(reach, 700, 292), paw),
    ]
  },
}

/**
 * Joined tells how many seats are filled from the start. Those get 99 beats extra, which puts
 * popUp far past its overshoot and at full size. With joined 0 the children arrive at beats 2, 4
 * and 6 and Tuki at 8; with the default 4 nobody pops up.
 */
const inClass = (beat: number, tukiPose: Pose = {}, joined = 4): Drawing => [
  ...[0, 1, 2].flatMap((index) => popUp(beat + (joined > index ? 99 : 0), 2 + index * 2, ...seat(index), friend(index, 50))),
  ...popUp(beat + (joined > 3 ? 99 : 0), 8, ...seat(3), tukiPortrait(52, color.honeySoft, { look: [-6, 0], ...tukiPose })),
]
const meet: Scene = {
  bars: 4,
  isCut: true,
  sounds: [2, 4, 6, 8].map((beat) => [beat, tap] as const),
  // The 0 makes everyone arrive during this scene, in time with its four taps.
  draw: (beat) => lesson(beat, inClass(beat, { mouth: 'open', eyes: beat > 10 ? 'happy' : 'open', tilt: sway(beat, 5) }, 0)),
}

const says = (thing: Drawing, w = 150): Drawing => [...bubble(w, w * 0.8), ...at(0, 4, thing)]
const topics: readonly Drawing[] = [at(0, 34, apple, { scale: 0.72 }), at(0, 0, fish(), { scale: 0.95 })]
/** The teacher names a thing, a child says it too, and earns a star. */
const speak: Scene = {
  bars: 4,
  sounds: [
    [6, success],
    [14, success],
  ],
  draw: (beat) => {
    // The scene is two rounds of eight beats, and since restarts in the second, so one set of
    // times serves both. Beat 14 is since 6, which is where the second star sounds.
    const round = beat < 8 ? 0 : 1
    const since = beat - round * 8
    // Seat 3 is Tuki, who speaks in the first round; seat 1 is a child, who speaks in the second.
    const speaker = round ? 1 : 3
    const [x, y] = seat(speaker)
    const isSpeaking = since > 3 && since < 6
    // Carries the star from the speech bubble to the corner of the speaker's portrait while it
    // shrinks to 0.34 and turns once. The second round draws Tuki's star at that same place and
    // size, so it seems to stay.
    const flight = glide(since, 6.2, 1.2)
    return [
      ...lesson(beat, [
        ...(isSpeaking ? dot(x, y, 60 + bounce(beat, 7), color.leaf) : []),
        ...inClass(beat, { mouth: isSpeaking && !round ? 'open' : 'smile', tilt: isSpeaking && !round ? sway(beat, 6, 1) : 0 }),
      ]),
      ...(isSpeaking && round ? at(x, y, friend(1, 50, 'open')) : []),
      ...popUp(since, 0.6, 520, 160, says(topics[round]!)),
      ...(since < 6 ? popUp(since, 3, x - 130, y - 20, says(at(0, 0, topics[round]!, { scale: 0.75 }), 116)) : []),
      ...(round ? at(seat(3)[0] + 40, seat(3)[1] + 36, star(), { scale: 0.34 }) : []),
      ...popUp(since, 5.9, between(flight, x - 130, x + 40), between(flight, y - 20, y + 36), star(), {
        scale: between(flight, 1.1, 0.34),
        turn: flight * 360,
      }),
    ]
  },
}

/**
 * The inner ring lights up at the start of a beat and the outer one after 0.35 of it. A fixed 0.9
 * therefore keeps both lit, which is how practise stops the flicker after listening.
 */
const sound = (beat: number): Drawing => [
  ...box(-26, -14, 18, 28, 5, color.white),
  ...at(0, 0, [{ d: 'M-14 -12L6 -28L6 28L-14 12Z', fill: color.white }]),
  ...[0, 1].flatMap((ring) =>
    line(
      `M${16 + ring * 12} ${-10 - ring * 8}C${24 + ring * 14} -4 ${24 + ring * 14} 4 ${16 + ring * 12} ${10 + ring * 8}`,
      5,
      color.white,
      beat % 1 > ring * 0.35 ? 1 : 0.25,
    ),
  ),
]
/** Exercises after the class: listen, then choose. */
const practise: Scene = {
  bars: 4,
  sounds: [
    [5, tap],
    [5.5, success],
    [12, tap],
    [12.5, success],
  ],
  draw: (beat) => {
    const round = beat < 8 ? 0 : 1
    const since = beat - round * 8
    const chosen = round ? 0 : 2
    // Counted within the round, so the touches fall on film beats 5 and 8 + 4 = 12 of this scene,
    // the same as its taps.
    const touch = round ? 4 : 5
    // The paw sets off 1.5 beats before the touch, rests for 0.3 and is gone a beat later.
    const reach = glide(since, touch - 1.5, 1.5) * (1 - glide(since, touch + 0.3, 1))
    const x = (index: number) => 250 + index * 230
    return [
      ...box(0, 0, 960, 540, 0, down(0, 540, '#8FE3FF', '#D4F1FA')),
      ...hill('0,470 260,446 560,474 960,440', 540, '#9BE8CB'),
      ...dot(480, 104, 52 + (since < 3 ? bounce(beat, 4) : 0), color.grape),
      ...at(474, 104, sound(since < 3 ? beat : 0.9)),
      ...animals.flatMap((animal, index) => [
        ...at(x(index) - 96, 200, card(192, 220, 34, index === chosen && since > touch ? color.leafSoft : color.white)),
        ...at(x(index), 384, animal, { scale: 1.5 + (index === chosen && since > touch ? bounce(beat, 0.08) : 0) }),
      ]),
      ...popUp(since, touch + 0.4, x(chosen) + 76, 214, checkmark(color.leaf), { scale: 0.62 }),
      ...at(between(reach, 900, x(chosen) + 10), between(reach, 760, 330), paw),
    ]
  },
}

const bits = '90,80 210,40 330,110 470,50 600,96 730,44 860,100 150,200 820,210 60,320 900,330'
/** Five stars, and coins for the purse. */
const earn: Scene = {
  bars: 4,
  sounds: [
    [3.78, effects.stars(5)],
    [10, effects.coins()],
    [12, effects.win()],
  ],
  // Each bar of light reaches 700 both ways from its centre, so six bars make twelve rays. The
  // stars fill pale shapes at the same spots from beat 4 to 5.33, and Tuki cheers from 5.5, once
  // all five are there.
  draw: (beat) => [
    ...box(0, 0, 960, 540, 0, down(0, 540, '#FFD56B', '#FFF0C4')),
    ...[0, 30, 60, 90, 120, 150].flatMap((turn) =>
      at(480, 330, box(-26, -700, 52, 1400, 0, color.white, 0.16), { turn: turn + beat * 2 }),
    ),
    ...oval(480, 496, 330, 26, color.honeyDeep, 0.25),
    ...[0, 1, 2, 3, 4].flatMap((index) => [
      ...at(240 + index * 120, 96 + Math.abs(index - 2) * 14, star(color.white, 0), { scale: 0.9, opacity: 0.55 }),
      ...popUp(beat, 4 + index / 3, 240 + index * 120, 96 + Math.abs(index - 2) * 14, star(), { scale: 1.05 }),
    ]),
    ...at(
      300,
      150 - (beat > 5.5 ? bounce(beat, 12) : 0),
      tuki({ mouth: 'open', look: [0, -3], wag: sway(beat, 14, 1), ...(beat > 5.5 && cheering) }),
      { scale: 1.5 },
    ),
    ...at(790, 452, trophy, { scale: 1.5 }),
    ...[0, 1, 2].flatMap((index) => {
      const fall = glide(beat, 9 + index * 0.3, 1.2)
      // A coin is drawn only while it falls, so it vanishes on reaching the trophy. The three land
      // at beats 10.2, 10.5 and 10.8.
      return fall > 0 && fall < 1 ? at(790 + (index - 1) * 24, between(fall, -40, 390), coin, { scale: 0.6 }) : []
    }),
    ...(beat > 12 ? at(0, between(glide(beat, 12, 4), -120, 40), confetti(bits, 2)) : []),
  ],
}

/** A book in the evening, and the day of the next class. */
const lookForward: Scene = {
  bars: 4,
  sounds: [[8, success]],
  // The star comes after the calendar in the list so that it lies on top, and it pops up with the
  // sound at beat 8.
  draw: (beat) => [
    ...room(true),
    ...at(300, 150, shelf),
    ...at(
      60,
      142,
      tuki({
        ...reading(openBook(color.red, color.redDeep)),
        look: [sway(beat, 5, 8), 5],
        mouth: 'smile',
        wag: sway(beat, 6, 4),
      }),
      { scale: 1.5 },
    ),
    ...popUp(beat, 4, 700, 400, calendar(), { scale: 2.7 }),
    ...popUp(beat, 8, 759, 346, star(), { scale: 0.52 }),
    ...scatter('560,120 860,90 640,70', sparkle(color.white, 0.5 + sway(beat, 0.3)), { scale: 0.6 }),
  ],
}

const seeYou: Scene = {
  bars: 2,
  draw: (beat) => [
    ...hills(beat),
    ...at(
      120,
      124,
      tuki({ mouth: 'open', eyes: beat > 5 ? 'happy' : 'open', tilt: sway(beat, 3), wag: sway(beat, 12), left: wave(beat) }),
      {
        scale: 1.65,
      },
    ),
  ],
}

export const classGuide: readonly Scene[] = [getReady, beOnTime, meet, speak, practise, earn, lookForward, seeYou]
