import { useState } from 'react'
import type { FileCacheEntry } from '@/core/models/fileCache'
import { dealWhatCanBeHad } from '@/core/models/testFiles'
import { testModel } from '@/core/models/testModel'
import { userLessonModel } from '@/core/models/userLessonModel'
import { useFetch } from '@/core/useFetch'
import { checkMuteAndTips } from '../../components/muteTips'
import { downloadSounds } from './starterTestSounds'

type Options = { courseId: number; lessonId: number; isPreview: boolean; withHomework: boolean }

/** Loads a lesson's test and how far the learner is, then all that is seen and heard in it. */
export const usePreparedTest = ({ courseId, lessonId, isPreview, withHomework }: Options) => {
  const [fileList, setFileList] = useState<FileCacheEntry[]>()
  const load = () =>
    Promise.all([testModel.getTests(lessonId, isPreview), userLessonModel.getLesson(courseId, lessonId, false, withHomework)])
  const prepare = async () => {
    downloadSounds()
    // The screens too: then a line that breaks off meanwhile stops nobody.
    import('./StarterTestTranslatePage').catch(() => {})
    import('./StarterTestContentPage').catch(() => {})
    setFileList(await dealWhatCanBeHad(testModel.get().testInfo))
    checkMuteAndTips(500)
  }
  return { ...useFetch(load, prepare), fileList }
}
