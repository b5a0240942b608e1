import { SPEECH_RATE } from '@/platform/recorder/rate'

// What the model is given of a sound: how loud each of 32 bands is, a hundred times a second. As in an ear, the bands are
// narrow where vowels differ and wide above. The model has learnt with exactly these figures.

export const BANDS = 32
/** In samples: how long a frame is, and how much later the next one begins. */
export const FRAME_LENGTH = 400
export const FRAME_STEP = 160

/** The transform takes a power of two; the rest of it stays empty. */
const LENGTH = 512
/** Added to each band, so that the faintest noise is no louder than silence. */
const FLOOR = 2e4

const toMel = (hertz: number) => 1127 * Math.log(1 + hertz / 700)
const toHertz = (mel: number) => 700 * (Math.exp(mel / 1127) - 1)
const [lowest, highest] = [toMel(60), toMel(7600)]
const edges = Array.from({ length: BANDS + 2 }, (_, i) => toHertz(lowest + ((highest - lowest) * i) / (BANDS + 1)))

/** How much each frequency counts in a band: all at its centre, nothing from its neighbours' centres on. */
const bands = Array.from({ length: BANDS }, (_, band) => {
  const [from, centre, to] = [edges[band]!, edges[band + 1]!, edges[band + 2]!]
  const shares = Array.from({ length: LENGTH / 2 + 1 }, (_, index) => {
    const hertz = (index * SPEECH_RATE) / LENGTH
    return Math.max(0, Math.min((hertz - from) / (centre - from), (to - hertz) / (to - centre)))
  })
  const first = shares.findIndex((share) => share > 0)
  return { first, shares: shares.slice(first).filter((share) => share > 0) }
})

/** Fades a frame in and out: a hard cut sounds like a click. */
const fade = Float64Array.from({ length: FRAME_LENGTH }, (_, i) => 0.5 - 0.5 * Math.cos((2 * Math.PI * i) / FRAME_LENGTH))

const cosines = Float64Array.from({ length: LENGTH / 2 }, (_, i) => Math.cos((2 * Math.PI * i) / LENGTH))
const sines = Float64Array.from({ length: LENGTH / 2 }, (_, i) => -Math.sin((2 * Math.PI * i) / LENGTH))
const reverseBits = (index: number) => {
  const bits = index.toString(2).padStart(Math.log2(LENGTH), '0')
  return Number.parseInt([...bits].reverse().join(''), 2)
}
const places = Uint16Array.from({ length: LENGTH }, (_, index) => reverseBits(index))

/** The fast Fourier transform, in place. The numbers lie in the order of their reversed bits. */
const transform = (real: Float64Array, imaginary: Float64Array) => {
  for (let half = 1; half < LENGTH; half *= 2) {
    const turn = LENGTH / (2 * half)
    for (let start = 0; start < LENGTH; start += 2 * half) {
      for (let i = 0; i < half; i += 1) {
        const low = start + i
        const high = low + half
        const cosine = cosines[i * turn]!
        const sine = sines[i * turn]!
        const x = real[high]! * cosine - imaginary[high]! * sine
        const y = real[high]! * sine + imaginary[high]! * cosine
        real[high] = real[low]! - x
        imaginary[high] = imaginary[low]! - y
        real[low]! += x
        imaginary[low]! += y
      }
    }
  }
}

/** How loud each band is in the frame that begins at a sample. */
export const readFrame = (samples: Int16Array, start: number) => {
  const real = new Float64Array(LENGTH)
  const imaginary = new Float64Array(LENGTH)
  for (let i = 0; i < FRAME_LENGTH; i += 1) real[places[i]!] = samples[start + i]! * fade[i]!
  transform(real, imaginary)
  return Float32Array.from(bands, ({ first, shares }) => {
    const power = shares.reduce((sum, share, i) => sum + share * (real[first + i]! ** 2 + imaginary[first + i]! ** 2), FLOOR)
    return Math.log(power)
  })
}
