import { debounce } from 'es-toolkit'
import { AudioModule, setAudioModeAsync } from 'expo-audio'
import { createRecorder } from './createRecorder'
import { SPEECH_RATE } from './rate'
import { shellRecorder } from './shell'

export type { Recording } from './types'

/** A tablet that records plays nothing until it is told that it may again. */
const playAgain = async () => {
  const mode = { playsInSilentMode: true, allowsRecording: false }
  // An iPad leaves what it records as it is, and would then play as plainly, too softly. Only this way is that put back.
  await setAudioModeAsync({ ...mode, interruptionMode: 'doNotMix' }).catch(() => {})
  await setAudioModeAsync(mode).catch(() => {})
}

/** In milliseconds. A microphone tells ten times a second what it hears, until a call or an alarm takes it from an iPad's app. */
const longestPause = 2000

const standIn = createRecorder(async (hear, end) => {
  const microphone = new AudioModule.AudioStream({ sampleRate: SPEECH_RATE, channels: 1, encoding: 'int16' })
  const endWhenDeaf = debounce(end, longestPause)
  microphone.addListener('audioStreamBuffer', ({ data, sampleRate }) => {
    endWhenDeaf()
    hear(new Int16Array(data), sampleRate)
  })
  const close = () => {
    endWhenDeaf.cancel()
    microphone.stop()
    microphone.release()
    return playAgain()
  }
  try {
    await microphone.start()
    endWhenDeaf()
    return close
  } catch (error) {
    await close()
    throw error
  }
})

/** Only the school's own shell carries a recorder. */
export const startRecording = shellRecorder ?? standIn
