import { SPEECH_RATE } from '@/platform/recorder/rate'
import { type Layer, startLayer } from './layers'
import { type Heard, PHONEMES } from './phonemes'
import { BANDS, FRAME_LENGTH, FRAME_STEP, readFrame } from './spectrum'

/** The file holds the network's width, the usual loudness of each band, and the layers, whose weights take a byte each. */
const readWeights = (file: ArrayBuffer) => {
  let at = 4
  const readFloats = (amount: number) => {
    const floats = new Float32Array(file, at, amount)
    at += floats.byteLength
    return floats
  }
  const readLayer = (outputs: number, inputs: number, shape: Omit<Layer, 'rows' | 'bias'>): Layer => {
    const length = shape.span * inputs
    const scales = readFloats(outputs)
    const bias = readFloats(outputs)
    const rows = Array.from(scales, (scale, row) =>
      new Float32Array(new Int8Array(file, at + row * length, length)).map((weight) => weight * scale),
    )
    at += outputs * length
    return { ...shape, rows, bias }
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

/** Hears the sounds of English in speech, 50 times a second. The file is `static/speech/phonemes.bin`. */
export const createPhonemeModel = (file: ArrayBuffer) => {
  const { usual, layers } = readWeights(file)

  /** Listens to a new voice, piece by piece. What was said in the last 110 ms is answered with the next piece. */
  const listen = () => {
    const passes = layers.map(startLayer)
    let rest = new Int16Array()
    return (piece: Int16Array): Heard => {
      const samples = new Int16Array(rest.length + piece.length)
      samples.set(rest)
      samples.set(piece, rest.length)
      const heard: Heard = []
      let start = 0
      for (; start + FRAME_LENGTH <= samples.length; start += FRAME_STEP) {
        let frame: Float32Array | undefined = readFrame(samples, start).map((loudness, band) => (loudness - usual[band]!) / 3)
        for (const pass of passes) frame = frame && pass(frame)
        if (frame) heard.push(frame)
      }
      rest = samples.slice(start)
      return heard
    }
  }

  /** Listens to a whole recording. */
  const hear = (recording: Int16Array): Heard => {
    const hearPiece = listen()
    const quiet = new Int16Array(SPEECH_RATE / 5)
    return [...hearPiece(recording), ...hearPiece(quiet)]
  }
  return { listen, hear }
}
