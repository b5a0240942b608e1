import { MPEGDecoder } from 'mpg123-decoder'
import { createRateChange } from '../../src/platform/recorder/rate'

/** One channel, as the app records it. */
type Sound = { samples: Int16Array; rate: number }

const readMp3 = async (file: Uint8Array): Promise<Sound | undefined> => {
  const decoder = new MPEGDecoder()
  await decoder.ready
  const { channelData, sampleRate, errors } = decoder.decode(file)
  decoder.free()
  if (errors.length) return undefined
  return { samples: Int16Array.from(channelData[0]!, (sample) => sample * 0x7fff), rate: sampleRate }
}

/** Plain samples of two bytes. The length that the header tells is not to be trusted: a program that streams cannot know it. */
const readWav = (file: Buffer): Sound | undefined => {
  const format = file.indexOf('fmt ')
  const data = file.indexOf('data', format)
  if (format < 0 || data < format + 24) return undefined
  const [kind, channels, bits] = [8, 10, 22].map((offset) => file.readUInt16LE(format + offset))
  if (kind !== 1 || channels !== 1 || bits !== 16) return undefined
  const bytes = file.subarray(data + 8)
  const samples = Int16Array.from({ length: Math.floor(bytes.length / 2) }, (_, index) => bytes.readInt16LE(2 * index))
  return { samples, rate: file.readUInt32LE(format + 12) }
}

/** The samples of a recording, at the rate of speech. Nothing, when there is no sound to be read. */
export const readRecording = async (file: Buffer) => {
  const sound = file.subarray(0, 4).equals(Buffer.from('RIFF')) ? readWav(file) : await readMp3(file)
  return sound?.samples.length ? createRateChange()(sound.samples, sound.rate) : undefined
}
