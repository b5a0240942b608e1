import { NativeModules } from 'react-native'
import { files } from '../files'

type TextToSpeech = {
  setDefaultLanguage(language: string): Promise<unknown>
  setDefaultRate(rate: number, skipsTransform: boolean): Promise<unknown>
  /** Resolves with the path of a file that can be played. */
  speakFile(text: string, path: string): Promise<string>
}

/** The school's own shell has it on iPads. */
const voice = NativeModules.TextToSpeech as TextToSpeech | undefined
const path = '/files/tts.wav'

const speak = async ({ setDefaultLanguage, setDefaultRate, speakFile }: TextToSpeech, text: string) => {
  await setDefaultLanguage('en-US').catch(() => {})
  await setDefaultRate(0.5, true).catch(() => {})
  const spoken = await speakFile(text, (await files.getAddress(path)).replace(/^file:\/\//, ''))
  // The sound engine would go on playing the last word of that name.
  NativeModules.RtcAudioEngineController?.uncache?.(spoken)
  return spoken
}

/** Speaks English into a file, without a network. Missing where the device cannot. */
export const speakToFile = voice?.speakFile && ((text: string) => speak(voice, text))
