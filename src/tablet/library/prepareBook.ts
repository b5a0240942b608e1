import { uniq } from 'es-toolkit'
import { dealBookFiles, updateFilePaths } from '@/core/models/bookFiles'
import { type BookRecord, phonemeModel } from './bookModels'
import { openEar } from './recognition/ear'
import { sentenceToWords } from './words'

/** Brings all that a book needs to the device, and answers with what hears its reader. The cover begins with it. */
export const prepareBook = async ({ tabletPages }: BookRecord) => {
  const sentences = tabletPages.flatMap((page) => page.sentences)
  const words = uniq(sentences.flatMap(({ englishSentence }) => sentenceToWords(englishSentence)))
  const prepareEar = async () => {
    const listen = await openEar()
    if (listen) await phonemeModel.getPhonemes(words)
    return listen
  }
  const [ear, files] = await Promise.all([prepareEar(), dealBookFiles(tabletPages)])
  updateFilePaths(files)
  return ear
}
