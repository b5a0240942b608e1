import { lasting } from './effects'
import { air, bell, la, mallet, pad, pluck, tap } from './instruments'
import type { Placed, Samples } from './samples'
import { play } from './score'

// What Tuki does at each time of the day. The sounds last as long as their animations and follow them frame by frame.

const frames = (count: number) => count / 60
const at = (frame: number, sound: Samples, loud: number): Placed[] => [{ at: frames(frame), sound, loud }]
const swell = (share: number) => Math.sin(Math.PI * share) ** 2

export const sing = () => {
  const pace = { step: frames(10) }
  return lasting(
    frames(285),
    play(la, 'G4:3 C5:3 D5:3 E5:3 G5:2 E5', { ...pace, from: frames(43), loud: 0.5 }),
    play(pluck, 'C4+E4:3 G4+C5:3 '.repeat(4), { ...pace, from: frames(13), loud: 0.3 }),
    play(mallet, 'C3:6 F3:6 G3:6 C3:6', { ...pace, from: frames(13), loud: 0.4 }),
    play(bell, 'E6 G6 C7', { ...pace, from: frames(204), loud: 0.2 }),
  )
}

export const skateboard = () => {
  const wheels = air(frames(175), [120, 700], (share) => swell(share) ** 0.2 * (0.8 + 0.2 * Math.sin(14 * share)))
  const push = air(0.45, [500, 2600], swell)
  const jump = (frame: number, notes: string) => play(pluck, notes, { step: 0.09, from: frames(frame), loud: 0.5 })
  const landing = (frame: number) => play(tap, 'C3+G3', { from: frames(frame), loud: 0.8 })
  return lasting(
    frames(286),
    jump(10, 'C5 E5 G5'),
    landing(50),
    at(50, wheels, 0.5),
    at(60, push, 0.35),
    at(140, push, 0.35),
    play(pluck, 'C4:2 G4 E4:2 G4 F4:2 A4 G4:2 B4', { step: frames(80 / 6), from: frames(50), loud: 0.45 }),
    jump(225, 'E5 G5 C6'),
    landing(250),
    play(mallet, 'C4+E4+G4', { from: frames(250), loud: 0.4 }),
  )
}

export const read = () => {
  const page = air(0.7, [900, 4200], (share) => swell(share) * (0.6 + 0.4 * Math.sin(40 * share)))
  const pace = { step: 0.46 }
  return lasting(
    frames(377),
    play(pluck, 'C4 G4 E5 A3 E4 C5 F3 C4 A4 G3 D4 B4 C4', { ...pace, loud: 0.45 }),
    play(pad, 'C4+E4:3 A3+C4:3 F3+A3:3 G3+B3:3', { ...pace, loud: 0.25 }),
    at(112, page, 0.5),
    at(212, page, 0.5),
  )
}

export const sleep = () => {
  const breathIn = air(0.85, [500, 1700], swell)
  const breathOut = air(0.8, [250, 900], (share) => swell(share ** 0.7))
  const pace = { step: 0.42 }
  return lasting(
    frames(348),
    ...[60, 160].flatMap((frame) => [at(frame, breathIn, 0.3), at(frame + 50, breathOut, 0.5)]),
    play(bell, 'G5:2 E5 C5:3 A4:2 C5 G4:3', { ...pace, from: 0.1, loud: 0.3 }),
    play(pad, 'C3+G3+E4:6 F3+A3+C4:3 C3+G3+C4:2', { ...pace, loud: 0.3 }),
  )
}
