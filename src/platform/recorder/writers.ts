import { delay } from 'es-toolkit'
import { SPEECH_RATE } from './rate'

/** Takes a recording as it comes, so that little is left to do when it ends. */
export type SoundWriter = {
  write(samples: Int16Array): void
  /** The whole file. */
  end(): Uint8Array | Promise<Uint8Array>
}

const join = (pieces: Uint8Array[]) => {
  const whole = new Uint8Array(pieces.reduce((sum, { length }) => sum + length, 0))
  let at = 0
  for (const piece of pieces) {
    whole.set(piece, at)
    at += piece.length
  }
  return whole
}

const HEADER_LENGTH = 44

const createWavHeader = (dataLength: number) => {
  const bytes = new Uint8Array(HEADER_LENGTH)
  const header = new DataView(bytes.buffer)
  const writeName = (at: number, name: string) => bytes.set(new TextEncoder().encode(name), at)
  writeName(0, 'RIFF')
  header.setUint32(4, HEADER_LENGTH - 8 + dataLength, true)
  writeName(8, 'WAVEfmt ')
  // What follows describes plain samples: one channel, two bytes each.
  header.setUint32(16, 16, true)
  header.setUint16(20, 1, true)
  header.setUint16(22, 1, true)
  header.setUint32(24, SPEECH_RATE, true)
  header.setUint32(28, SPEECH_RATE * 2, true)
  header.setUint16(32, 2, true)
  header.setUint16(34, 16, true)
  writeName(36, 'data')
  header.setUint32(40, dataLength, true)
  return bytes
}

export const createWavWriter = (): SoundWriter => {
  const pieces: Uint8Array[] = []
  return {
    write: (samples) => pieces.push(new Uint8Array(samples.slice().buffer)),
    end: () => {
      const data = join(pieces)
      return join([createWavHeader(data.length), data])
    },
  }
}

/** The encoder is large, and comes with the first recording. */
const createMp3Writer = async (kilobits: number): Promise<SoundWriter> => {
  const { Mp3Encoder } = await import('@breezystack/lamejs')
  const encoder = new Mp3Encoder(1, SPEECH_RATE, kilobits)
  const pieces: Uint8Array[] = []
  // A tablet needs a good part of a second for each second of speech: it goes by small steps, and lets touches pass between them.
  let work = Promise.resolve()
  const encode = async (samples: Int16Array) => {
    await delay(0)
    pieces.push(encoder.encodeBuffer(samples))
  }
  return {
    write: (samples) => {
      work = work.then(() => encode(samples))
    },
    end: async () => {
      await work
      return join([...pieces, encoder.flush()])
    },
  }
}

/** The ending of the file's name says what it becomes. */
export const createWriter = (path: string, kilobits = 64) =>
  path.endsWith('.mp3') ? createMp3Writer(kilobits) : createWavWriter()
