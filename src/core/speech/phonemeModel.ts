import { type Layer, startLayer } from './layers'
import { PHONEMES } from './phonemes'
import { BANDS, FRAME_LENGTH, FRAME_STEP, readFrame } from './spectrum'

/** The file: the network's width, the usual loudness of each band, and the layers, whose weights take a byte each. */
const readWeights = (file: ArrayBuffer) => {
  let at = 4
  const readFloats = (amount: number) => {
    const floats = new Float32Array(file, at, amount)
    at += floats.byteLength
    return floats
  }
  const readLayer = (outputs: number, inputs: number, layer: Pick<Layer, 'span' | 'ahead' | 'step' | 'kind'>): Layer => {
    const length = layer.span * inputs
    const scales = readFloats(outputs)
    const bias = readFloats(outputs)
    const rows = Array.from(scales, (scale, row) =>
      Float32Array.from(new Int8Array(file, at + row * length, length), (weight) => weight * scale),
    )
    at += Math.ceil((outputs * length) / 4) * 4
    return { ...layer, rows, bias }
  }

  const width = new Int32Array(file, 0, 1)[0]!
  const usual = readFloats(BANDS)
  const layers = [
    readLayer(width, BANDS, { span: 5, ahead: 2, step: 1, kind: 'first' }),
    readLayer(width, width, { span: 3, ahead: 1, step: 2, kind: 'first' }),
    ...[1, 2, 3, 4].map(() => readLayer(width, width, { span: 5, ahead: 1, step: 1, kind: 'refining' })),
    readLayer(PHONEMES.length, width, { span: 1, ahead: 0, step: 1, kind: 'last' }),
  ]
  return { usual, layers }
}

export type PhonemeModel = ReturnType<typeof createPhonemeModel>

/** Hears the sounds of English in speech. */
export const createPhonemeModel = (file: ArrayBuffer) => {
  const { usual, layers } = readWeights(file)

  /**
   * Starts on a new recording. What it gives takes the samples as they come and tells, for every 20 ms, how much speaks for
   * each phoneme; it lags 110 ms behind.
   */
  const listen = () => {
    const passes = layers.map(startLayer)
    let rest = new Int16Array()
    return (samples: Int16Array) => {
      const sound = new Int16Array(rest.length + samples.length)
      sound.set(rest)
      sound.set(samples, rest.length)
      const answers: Float32Array[] = []
      let start = 0
      for (; start + FRAME_LENGTH <= sound.length; start += FRAME_STEP) {
        let frame: Float32Array | undefined = readFrame(sound, start).map((loudness, band) => (loudness - usual[band]!) / 3)
        for (const pass of passes) frame = frame && pass(frame)
        if (frame) answers.push(frame)
      }
      rest = sound.slice(start)
      return answers
    }
  }
  return { listen }
}
