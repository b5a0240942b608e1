// What the model is given of a sound: how loud each of 32 bands is, 100 times a second. The bands are narrow where speech
// has its vowels and wide above, as in an ear. Every figure here is one that the weights were trained with.

export const SAMPLE_RATE = 16_000
export const BANDS = 32
/** In samples: how long a frame is, and how much later the next one starts. */
export const FRAME_LENGTH = 400
export const FRAME_STEP = 160

const LENGTH = 512
/** Keeps silence from counting as a very quiet sound. */
const FLOOR = 2e4

const toMel = (hertz: number) => 1127 * Math.log(1 + hertz / 700)
const toHertz = (mel: number) => 700 * (Math.exp(mel / 1127) - 1)

/** A band takes in the frequencies between its neighbours' centres, its own centre most of all. */
const bands = Array.from({ length: BANDS }, (_, band) => {
  const [lowest, highest] = [toMel(60), toMel(7600)]
  const [from, centre, to] = [0, 1, 2].map((edge) => toHertz(lowest + ((highest - lowest) * (band + edge)) / (BANDS + 1)))
  const shares = Array.from({ length: LENGTH / 2 + 1 }, (_, index) => {
    const hertz = (index * SAMPLE_RATE) / LENGTH
    return Math.max(0, Math.min((hertz - from!) / (centre! - from!), (to! - hertz) / (to! - centre!)))
  })
  const first = shares.findIndex((share) => share > 0)
  return { first, shares: shares.slice(first).filter((share) => share > 0) }
})

/** Fades a frame in and out, so that its cut edges are not heard as clicks. */
const fade = Float64Array.from({ length: FRAME_LENGTH }, (_, i) => 0.5 - 0.5 * Math.cos((2 * Math.PI * i) / FRAME_LENGTH))

const cosines = Float64Array.from({ length: LENGTH / 2 }, (_, i) => Math.cos((2 * Math.PI * i) / LENGTH))
const sines = Float64Array.from({ length: LENGTH / 2 }, (_, i) => -Math.sin((2 * Math.PI * i) / LENGTH))
const bits = Math.log2(LENGTH)
const places = Uint16Array.from({ length: LENGTH }, (_, i) =>
  Number.parseInt(i.toString(2).padStart(bits, '0').split('').reverse().join(''), 2),
)

/** The fast Fourier transform, in place, of numbers that lie in bit-reversed order. */
const transform = (real: Float64Array, imaginary: Float64Array) => {
  for (let half = 1; half < LENGTH; half *= 2) {
    const stride = LENGTH / (2 * half)
    for (let start = 0; start < LENGTH; start += 2 * half) {
      for (let i = 0; i < half; i += 1) {
        const low = start + i
        const high = low + half
        const cosine = cosines[i * stride]!
        const sine = sines[i * stride]!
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

/** The loudness of each band in the frame that starts at a sample. */
export const readFrame = (samples: Int16Array, start: number) => {
  const real = new Float64Array(LENGTH)
  const imaginary = new Float64Array(LENGTH)
  for (let i = 0; i < FRAME_LENGTH; i += 1) real[places[i]!] = samples[start + i]! * fade[i]!
  transform(real, imaginary)
  return Float32Array.from(bands, ({ first, shares }) => {
    const power = shares.reduce((sum, share, i) => sum + share * (real[first + i]! ** 2 + imaginary[first + i]! ** 2), 0)
    return Math.log(power + FLOOR)
  })
}
