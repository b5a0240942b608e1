import { NativeModules } from 'react-native'
import { files } from '../files'

type TextToSpeech = {
  setDefaultLanguage(language: string): Promise<unknown>
  setDefaultRate(rate: number, skipsTransform: boolean): Promise<unknown>
  /** Resolves with the path of a file that can be played. */
  speakFile(text: string, path: string): Promise<string>
  stop(finishesWord: boolean): Promise<unknown>
}

/** The school's own shell has it on iPads. */
const voice = NativeModules.TextToSpeech as TextToSpeech | undefined
const path = '/files/tts.wav'

/** Words that it has not spoken to their end. */
let unfinished = 0

const speak = async ({ setDefaultLanguage, setDefaultRate, speakFile, stop }: TextToSpeech, text: string) => {
  await setDefaultLanguage('en-US').catch(() => {})
  await setDefaultRate(0.5, true).catch(() => {})
  const address = (await files.getAddress(path)).replace(/^file:\/\//, '')
  // All are spoken into the same file.
  if (unfinished) stop(false).catch(() => {})
  unfinished += 1
  const spoken = await speakFile(text, address).finally(() => {
    unfinished -= 1
  })
  // The sound engine would go on playing the last word of that name.
  NativeModules.RtcAudioEngineController?.uncache?.(spoken)
  return spoken
}

/** Speaks English into a file, without a network. Missing where the device cannot. */
export const speakToFile = voice?.speakFile && ((text: string) => speak(voice, text))
