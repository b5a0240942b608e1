import type { ApiFailure } from '@/core/http'
import { testModel } from '@/core/models/testModel'
import { i18n } from '@/i18n'
import { CoverSpin } from '../components/coverSpin'
import { Toast } from '../components/toast'

/** Set while a load is under way. A short one needs no spinner. */
let spinner: ReturnType<typeof setTimeout> | undefined

const getTests = async (id: number, isPreview: boolean, isChapter: boolean) => {
  const { response } = await (isChapter ? testModel.getChapterTest(id) : testModel.getTests(id, isPreview, true))
  return response.testv2 ?? []
}

/** The gate before the exercises of a lesson or a unit: whoever wants to open them waits here until it is known that there are any. */
export const testLoader = {
  /** Rejects without a reason where there is nothing to open, which the learner has been told by then. */
  show: async (id: number, isPreview = false, isChapter = false) => {
    if (spinner) return Promise.reject()
    spinner = setTimeout(() => CoverSpin.show(), 500)
    try {
      const tests = await getTests(id, isPreview, isChapter).finally(testLoader.remove)
      if (tests.length) return tests
      Toast.show(i18n.t('mathLesson:testEmpty'))
    } catch (failure) {
      // Whether there are any is not known.
      Toast.show((failure as ApiFailure).message)
    }
    return Promise.reject()
  },
  remove: () => {
    clearTimeout(spinner)
    spinner = undefined
    CoverSpin.hide()
  },
}
