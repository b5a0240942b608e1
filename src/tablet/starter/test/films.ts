import { uniq } from 'es-toolkit'
import { logLine } from '@/core/diagnostics/logLine'
import { createModel } from '@/core/model/createModel'
import { withLocalFiles } from '@/core/models/testFiles'
import { getWholeUrl } from '@/core/utils/url'
import { files } from '@/platform/files'
import type { LottieDocument } from '@/platform/lottie/types'
import { findCombo, getCombos } from './categories'
import type { StarterQuestion, StarterRun } from './types'

/** The questions of one part of a test, with their files where they can be had at once. */
export const getQuestions = (run: StarterRun) => {
  const combo = findCombo(getCombos(run), run.category)
  if (!combo) return []
  const [local] = withLocalFiles({ tests: [combo] }, run.fileList ?? []).tests
  // These two are not among the files of a test.
  return ((local?.tests ?? []) as StarterQuestion[]).map((question) => ({
    ...question,
    frontLogoUri: getWholeUrl(question.frontLogoUri),
    bgSoundUri: getWholeUrl(question.bgSoundUri),
  }))
}

/** The animations of the part that is being done, by where their files lie: read before the first question shows. */
export const cacheLottieModel = createModel('cacheLottie', {
  cacheLottieFiles: {} as Record<string, LottieDocument | undefined>,
}).actions({
  setLottie: (_, cacheLottieFiles: Record<string, LottieDocument | undefined>) => ({ cacheLottieFiles }),
})
export const findFilm = (uri = '') => cacheLottieModel.get().cacheLottieFiles[uri]

const listFilms = (questions: StarterQuestion[]) =>
  uniq(
    questions.flatMap(({ lottieUri, lottie1Uri, options = [] }) => [
      lottieUri,
      lottie1Uri,
      ...options.map((option) => option.lottieUri),
    ]),
  ).filter((uri): uri is string => !!uri)

/** One that cannot be read is left out: whatever would have played it goes on without. */
export const loadFilms = async (questions: StarterQuestion[]) => {
  const read = async (uri: string) => {
    try {
      return [uri, JSON.parse(await files.readText(uri))] as const
    } catch (error) {
      logLine(`${uri} load fail,error =`, String(error))
      return [uri, undefined] as const
    }
  }
  return Object.fromEntries(await Promise.all(listFilms(questions).map(read)))
}
