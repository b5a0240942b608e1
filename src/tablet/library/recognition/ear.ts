import { uniq } from 'es-toolkit'
import { STREAM_MODEL_URL } from '@/core/config'
import { logLine } from '@/core/diagnostics/logLine'
import { files } from '@/platform/files'
import { type Listen, loadSpeechModel } from '@/platform/speechModel'
import { type PageRecord, phonemeModel } from '../bookModels'
import { sentenceToWords } from '../words'
import { INPUT_LENGTH } from './windows'

/** The next window comes after so many milliseconds. Who needs longer falls behind the reader. */
const moveTime = 320

const STREAM_MODEL_PATH = '/files/model_2.ptl'

/** Where the shell brings no model runner, the app has one of its own. It needs a fast device. */
const loadOwnModel = async (): Promise<Listen | undefined> => {
  const [{ createPhonemeModel }, { followReader }] = await Promise.all([
    import('@/core/speech/phonemeModel'),
    import('@/core/speech/followReader'),
  ])
  const listen = followReader(createPhonemeModel(await files.readBytes(STREAM_MODEL_PATH)))
  return (await isFast(listen)) ? listen : undefined
}

/** The first window is always slow, and any other when the device is busy: one that is heard in time is enough. */
const isFast = async (listen: Listen) => {
  const silence = new Int16Array(INPUT_LENGTH)
  for (let trial = 0; trial < 6; trial += 1) {
    const startedAt = Date.now()
    await listen(silence)
    if (Date.now() - startedAt < moveTime) return true
  }
  logLine('speech model: the device is too slow')
  return false
}

const open = async () => {
  if (!(await files.exists(STREAM_MODEL_PATH))) await files.download(STREAM_MODEL_URL, STREAM_MODEL_PATH)
  return (loadSpeechModel ? loadSpeechModel(STREAM_MODEL_PATH) : loadOwnModel()).catch((error) => {
    logLine('speech model: cannot be used', String(error))
    return undefined
  })
}

let ear: ReturnType<typeof open> | undefined

/**
 * What hears a reader on the device itself, once for as long as the app runs. Nothing where the device is too slow for it; it
 * rejects when the model could not be had, and the next call asks for it again.
 */
const openEar = () => {
  ear ??= open().catch((error) => {
    ear = undefined
    throw error
  })
  return ear
}

/** The same, once it is known how the words of these pages are said. */
export const prepareEar = async (pages: PageRecord[]) => {
  const listen = await openEar()
  const sentences = pages.flatMap((page) => page.sentences)
  const words = uniq(sentences.flatMap(({ englishSentence }) => sentenceToWords(englishSentence)))
  if (listen) await phonemeModel.getPhonemes(words)
  return listen
}
