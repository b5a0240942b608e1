import { AudioModule, setAudioModeAsync } from 'expo-audio'
import { createRecorder } from './createRecorder'
import { SPEECH_RATE } from './rate'
import { shellRecorder } from './shell'

export type { Recording } from './types'

/** A tablet that records plays nothing until it is told that it may again. */
const playAgain = () => setAudioModeAsync({ playsInSilentMode: true, allowsRecording: false }).catch(() => {})

const standIn = createRecorder(async (hear) => {
  const microphone = new AudioModule.AudioStream({ sampleRate: SPEECH_RATE, channels: 1, encoding: 'int16' })
  microphone.addListener('audioStreamBuffer', ({ data, sampleRate }) => hear(new Int16Array(data), sampleRate))
  const close = () => {
    microphone.stop()
    microphone.release()
    playAgain()
  }
  try {
    await microphone.start()
    return close
  } catch (error) {
    close()
    throw error
  }
})

/** Only the school's own shell carries a recorder. */
export const startRecording = shellRecorder ?? standIn
