import { cloneDeep } from 'es-toolkit'
import { DOWNLOADS_FOLDER } from '../files'
import { STORAGE_TEST_ATTACHMENTS } from '../storage'
import { getRootUrl, getWholeUrl } from '../utils/url'
import { createFileCache, type FileCacheEntry } from './fileCache'
import type { TestCombo, TestInfo } from './testModel'

// Questions show pictures and play sounds at once, so all files of a test are on the device before it opens.

const downloadFiles = createFileCache({ key: STORAGE_TEST_ATTACHMENTS, folder: DOWNLOADS_FOLDER })

const fileFields = ['logoUri', 'soundUri', 'answerSoundUri', 'bgLogoUri', 'lottieUri', 'lottie1Uri', 'englishAudio'] as const
type WithFiles = Partial<Record<(typeof fileFields)[number], string>>

/** Everything in a combo that can name files. */
const listRecords = (combo: TestCombo): WithFiles[] => [
  combo,
  ...(combo.tests ?? []).flatMap((question) => [question, ...(question.options ?? []), ...(question.dialogues ?? [])]),
  ...(combo.storyCards ?? []),
]
const listFiles = (combo: TestCombo) =>
  combo.tests?.length ? listRecords(combo).flatMap((record) => fileFields.flatMap((field) => record[field] || [])) : []

/** One file that cannot be had is a test that cannot be done. */
export const dealTestFiles = ({ tests }: Pick<TestInfo, 'tests'>) => Promise.all(downloadFiles(tests.flatMap(listFiles)))
/** Leaves out what cannot be had: pictures and sounds that are missing are then looked for at the school. */
export const dealWhatCanBeHad = async ({ tests = [] }: Partial<TestInfo>) => {
  const found = await Promise.allSettled(downloadFiles(tests.flatMap(listFiles)))
  return found.flatMap((file) => (file.status === 'fulfilled' ? [file.value] : []))
}
export const dealComboTestFiles = (combo: TestCombo, isCounted?: boolean) =>
  Promise.all(downloadFiles(listFiles(combo), isCounted))

/** The same test with its files where they can be had at once: on the device, else at their whole address. */
export const withLocalFiles = <T extends Pick<TestInfo, 'tests'>>(testInfo: T, files: FileCacheEntry[]): T => {
  const paths = new Map(files.map(({ uri, path }) => [uri, path]))
  const local = cloneDeep(testInfo)
  for (const record of local.tests.flatMap(listRecords)) {
    for (const field of fileFields) {
      const uri = record[field]
      if (uri) record[field] = paths.get(uri) ?? getWholeUrl(uri)
    }
  }
  return local
}

/** Exercises of homework name their files in two places. */
type HomeworkExercise = { editor?: { uris?: string[] }; form?: { data?: { dowloadImage?: { uri?: string } } } }

export const dealTestV2Files = ({ testv2 = [] }: { testv2?: HomeworkExercise[] }) =>
  Promise.all(
    downloadFiles(
      testv2.flatMap(({ editor, form }) => {
        const sheet = form?.data?.dowloadImage?.uri
        const uris = (editor?.uris ?? []).map(getRootUrl).filter((uri) => /\.(jpe?g|png|svg|mp3)$/i.test(uri))
        return sheet ? [...uris, sheet] : uris
      }),
    ),
  )
