import { rate, record, type Samples } from './samples'

/** Plays one note: how high, and for how long it is held. */
export type Instrument = (frequency: number, seconds: number) => Samples

// The same noise each time, so that the same score gives the same bytes.
let seed = 1
const noise = record(8, () => {
  seed = (seed * 48271) % 2147483647
  return seed / 1073741823.5 - 1
})

/** Loses 60 dB in so many seconds. */
const fade = (time: number, seconds: number) => 10 ** ((-3 * time) / seconds)
const rise = (time: number, seconds: number) => (time < seconds ? 0.5 - 0.5 * Math.cos((Math.PI * time) / seconds) : 1)
const wave = (frequency: number, time: number) => Math.sin(2 * Math.PI * frequency * time)

type Partial = readonly [multiple: number, loud: number, ring: number]
/** A struck bar: each partial rings for its own time, high notes shorter than low ones. */
const struck =
  (partials: readonly Partial[], attack: number): Instrument =>
  (frequency) => {
    const size = (440 / frequency) ** 0.4
    const heard = partials.filter(([multiple]) => frequency * multiple < 14000)
    const length = Math.max(...heard.map(([, , ring]) => ring)) * size
    return record(length, (time) => {
      const sum = heard.reduce(
        (sum, [multiple, loud, ring]) => sum + loud * wave(frequency * multiple, time) * fade(time, ring * size),
        0,
      )
      return sum * rise(time, attack) * rise(length - time, 0.1)
    })
  }

/** A wooden bar under a felt mallet. Low notes carry the bass. */
export const mallet = struck(
  [
    [1, 0.8, 1.1],
    [3.93, 0.13, 0.3],
    [9.6, 0.03, 0.1],
  ],
  0.005,
)

/** The same bar stopped by a hand: a tap. */
export const tap = struck(
  [
    [1, 0.8, 0.16],
    [3.93, 0.1, 0.06],
  ],
  0.003,
)

/** A music box. */
export const bell = struck(
  [
    [1, 0.6, 1.9],
    [2.005, 0.12, 1.2],
    [4.1, 0.1, 0.5],
    [6.7, 0.03, 0.2],
  ],
  0.004,
)

/** A nylon string: a soft burst of noise runs round and round, and each time its edges get softer. */
export const pluck: Instrument = (frequency, seconds) => {
  const way = rate / frequency - 0.5
  const whole = Math.floor(way)
  const loss = fade(1 / frequency, 2.2)
  const burst = air(1 / frequency + 0.001, [60, 1400], () => 1)
  const middle = burst.slice(0, whole + 1).reduce((sum, value) => sum + value, 0) / (whole + 1)
  const string = new Float32Array(Math.round((seconds + 0.4) * rate))
  let last = 0
  for (let index = 0; index < string.length; index++) {
    if (index <= whole) {
      string[index] = burst[index]! - middle
    } else {
      const back = string[index - whole]! * (1 - way + whole) + string[index - whole - 1]! * (way - whole)
      string[index] = (loss * (back + last)) / 2
      last = back
    }
  }
  const loudest = string.slice(0, whole).reduce((most, value) => Math.max(most, Math.abs(value)), 0)
  return string.map((value, index) => {
    const time = index / rate
    return ((0.8 * value) / loudest) * rise(time, 0.004) * (time < seconds ? 1 : fade(time - seconds, 0.4))
  })
}

/** Three soft voices a hair apart, for what lies under a tune. */
export const pad: Instrument = (frequency, seconds) => {
  const release = 0.5
  return record(seconds + release, (time) => {
    const voices = [0.997, 1, 1.0031].reduce((sum, detuned, index) => {
      const own = frequency * detuned
      return sum + wave(own, time + index) + 0.22 * wave(own * 2, time) + 0.1 * wave(own * 3, time)
    }, 0)
    return voices * 0.12 * rise(time, 0.22) * (time < seconds ? 1 : 1 - rise(time - seconds, release))
  })
}

/** How strongly a child's mouth lets a frequency through. */
const throughMouth = (frequency: number, vowel: readonly number[]) =>
  vowel.reduce((sum, formant, index) => sum + 0.75 ** index / (1 + ((frequency - formant) / (90 + formant * 0.08)) ** 2), 0.02)
const tongueUp = [380, 1250, 3100]
const mouthOpen = [950, 1500, 3200]

/** Tuki sings "la". */
export const la: Instrument = (frequency, seconds) => {
  const partials = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10].filter((multiple) => multiple * frequency < 6000)
  const spectrum = (vowel: readonly number[]) =>
    partials.map((multiple) => throughMouth(multiple * frequency, vowel) / multiple ** 0.8)
  const [closed, open] = [spectrum(tongueUp), spectrum(mouthOpen)]
  const sung = Math.max(0.1, seconds - 0.04)
  let phase = 0
  return record(sung + 0.09, (time) => {
    const vibrato = 1 + 0.006 * Math.sin(2 * Math.PI * 5.4 * time) * rise(time - 0.12, 0.25) * +(time > 0.12)
    phase += (2 * Math.PI * frequency * vibrato * (1 - 0.03 * fade(time, 0.12))) / rate
    const opened = rise(Math.max(0, time - 0.035), 0.05)
    const tone = partials.reduce(
      (sum, multiple, index) => sum + Math.sin(phase * multiple) * (closed[index]! * (1 - opened) * 0.6 + open[index]! * opened),
      0,
    )
    return tone * 0.7 * rise(time, 0.03) * (0.7 + 0.3 * fade(time, 0.8)) * (time < sung ? 1 : 1 - rise(time - sung, 0.09))
  })
}

/** Moving air between two pitches: a page, a breath, wheels. `swell` gives its loudness from start (0) to end (1). */
export const air = (seconds: number, [low, high]: readonly [number, number], swell: (share: number) => number): Samples => {
  const keep = (frequency: number) => 1 - Math.exp((-2 * Math.PI * frequency) / rate)
  const [upper, lower] = [keep(high), keep(low)]
  let [first, second, ground] = [0, 0, 0]
  return record(seconds, (time, index) => {
    first += (noise[index % noise.length]! - first) * upper
    second += (first - second) * upper
    ground += (second - ground) * lower
    return (second - ground) * swell(time / seconds)
  })
}

/** A shaker, lighter when it swings back. */
export const shaker: Instrument = (_, seconds) => {
  const length = Math.min(0.12, seconds)
  return air(length, [4500, 9000], (share) => rise(share, 0.2) * fade(share, 1.2))
}
