import { openMedia } from '../permissions/openMedia.web'
import { createRecorder } from './createRecorder'
import { getEarAddress } from './ear.web'

export type { Recording } from './types'

export const startRecording = createRecorder(async (hear) => {
  const stream = await openMedia({ audio: true })
  const context = new AudioContext()
  const close = () => {
    for (const track of stream.getTracks()) track.stop()
    context.close()
  }
  try {
    // Samples are taken on a thread of their own, so that none is lost while the page is busy.
    await context.audioWorklet.addModule(getEarAddress())
    const ear = new AudioWorkletNode(context, 'microphone', { numberOfOutputs: 0 })
    ear.port.onmessage = ({ data }: MessageEvent<Int16Array>) => hear(data, context.sampleRate)
    context.createMediaStreamSource(stream).connect(ear)
    await context.resume()
    return close
  } catch (error) {
    close()
    throw error
  }
})
