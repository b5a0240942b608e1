import { dealBookFiles, updateFilePaths } from '@/core/models/bookFiles'
import { loadSpeechModel } from '@/platform/speechModel'
import type { PageRecord } from './bookModels'
import { prepareEar } from './recognition/ear'

/** Brings all to the device that a book needs to open. The cover begins with it. */
export const prepareBook = async (pages: PageRecord[]) => {
  // The app's own model is large, and listening comes last: it may join while the first page is read.
  const [files] = await Promise.all([dealBookFiles(pages), loadSpeechModel && prepareEar(pages)])
  updateFilePaths(files)
}
