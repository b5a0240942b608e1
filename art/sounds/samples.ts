/** One channel of sound, 44,100 samples a second, from -1 to 1. */
export type Samples = Float32Array
export const rate = 44100

export const record = (seconds: number, wave: (time: number, index: number) => number): Samples =>
  new Float32Array(Math.ceil(seconds * rate)).map((_, index) => wave(index / rate, index))

export type Placed = { at: number; sound: Samples; loud: number }

/** Several sounds in one, each from its own second on. */
export const mix = (placed: readonly Placed[]): Samples => {
  const length = Math.max(...placed.map(({ at, sound }) => Math.round(at * rate) + sound.length))
  const mixed = new Float32Array(length)
  for (const { at, sound, loud } of placed) {
    const start = Math.round(at * rate)
    for (let index = 0; index < sound.length; index++) mixed[start + index]! += sound[index]! * loud
  }
  return mixed
}

/** Ends where the ear does, or after exactly so many seconds, without a click at either end. */
export const trim = (sound: Samples, seconds?: number): Samples => {
  const loudest = sound.reduce((most, value) => Math.max(most, Math.abs(value)), 0)
  const lastHeard = sound.findLastIndex((value) => Math.abs(value) > loudest / 500)
  const length = seconds ? Math.round(seconds * rate) : lastHeard + 1
  const [fadeIn, fadeOut] = [0.002 * rate, Math.min(0.12 * rate, length / 3)]
  return new Float32Array(length).map((_, index) => {
    const end = Math.min(1, (length - 1 - index) / fadeOut)
    return (sound[index] ?? 0) * Math.min(1, index / fadeIn) * end * end * (3 - 2 * end)
  })
}

const combs = [1116, 1188, 1277, 1356, 1422, 1491, 1557, 1617]
const diffusers = [556, 441, 341, 225]

/** A small wooden room around a sound: eight echoes that lose their brightness, smeared into one. */
export const inRoom = (dry: Samples, share = 0.4): Samples => {
  const length = dry.length + rate
  const wet = new Float32Array(length)
  for (const delay of combs) {
    const line = new Float32Array(delay)
    let soft = 0
    for (let index = 0; index < length; index++) {
      const echo = line[index % delay]!
      soft = echo * 0.6 + soft * 0.4
      line[index % delay] = (dry[index] ?? 0) + soft * 0.76
      wet[index]! += echo / combs.length
    }
  }
  for (const delay of diffusers) {
    const line = new Float32Array(delay)
    for (let index = 0; index < length; index++) {
      const echo = line[index % delay]!
      const value = wet[index]!
      line[index % delay] = value + echo * 0.5
      wet[index] = echo - value * 0.5
    }
  }
  return wet.map((value, index) => (dry[index] ?? 0) + value * share)
}
