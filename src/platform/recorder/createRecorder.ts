import { files } from '../files'
import { createRateChange, SPEECH_RATE } from './rate'
import { runRecording } from './runRecording'
import type { OpenMicrophone, StartRecording } from './types'
import { createWriter } from './writers'

/** Tells ten times a second how loud it was. */
const createLevelMeter = (tell: (level: number) => void) => {
  let level = 0
  let amount = 0
  return (samples: Int16Array) => {
    for (const sample of samples) {
      level = Math.max(level, Math.abs(sample))
      amount += 1
      if (amount < SPEECH_RATE / 10) continue
      tell(level)
      level = 0
      amount = 0
    }
  }
}

/** Records through the microphone that it is given. */
export const createRecorder =
  (openMicrophone: OpenMicrophone): StartRecording =>
  ({ path, kilobits, onLevel = () => {}, onSamples, ...options }) =>
    runRecording({ path, ...options }, async (stop) => {
      const writer = path ? await createWriter(path, kilobits) : undefined
      const toSpeechRate = createRateChange()
      const measure = createLevelMeter(onLevel)
      let length = 0
      const close = await openMicrophone((samples, rate) => {
        const heard = toSpeechRate(samples, rate)
        length += heard.length
        writer?.write(heard)
        onSamples?.(heard)
        measure(heard)
      }, stop)
      const keep = async () => {
        if (path && writer) await files.write(path, await writer.end())
        return length / SPEECH_RATE
      }
      return { close, keep }
    })
