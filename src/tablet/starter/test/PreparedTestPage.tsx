import { useNavigation } from '@react-navigation/native'
import { type ReactNode, useState } from 'react'
import type { FileCacheEntry } from '@/core/models/fileCache'
import { dealWhatCanBeHad } from '@/core/models/testFiles'
import { testModel } from '@/core/models/testModel'
import { userLessonModel } from '@/core/models/userLessonModel'
import { useFetch } from '@/core/useFetch'
import { PageLoading } from '../../components/bookShell'
import { checkMuteAndTips } from '../../components/muteTips'
import { BasePage } from '../../components/page'
import { BackButton } from './BackButton'
import { downloadSounds } from './starterTestSounds'

type PreparedTestPageProps = {
  courseId: number
  lessonId: number
  isPreview?: boolean
  withHomework?: boolean
  color: string
  /** Else what is shown in the end leads on by itself. */
  hasBack?: boolean
  children(fileList: FileCacheEntry[]): ReactNode
}

/** Loads a lesson's test and how far the learner is, then all that is seen and heard in it. Nobody has to wait for the end. */
export const PreparedTestPage = ({
  courseId,
  lessonId,
  isPreview = false,
  withHomework = false,
  color,
  hasBack = true,
  children,
}: PreparedTestPageProps) => {
  const navigation = useNavigation()
  const [fileList, setFileList] = useState<FileCacheEntry[]>()
  const load = () =>
    Promise.all([testModel.getTests(lessonId, isPreview), userLessonModel.getLesson(courseId, lessonId, false, withHomework)])
  const prepare = async ([{ response }]: Awaited<ReturnType<typeof load>>) => {
    downloadSounds()
    // The screens too: then a line that breaks off meanwhile stops nobody.
    import('./StarterTestTranslatePage').catch(() => {})
    import('./StarterTestContentPage').catch(() => {})
    setFileList(await dealWhatCanBeHad(response))
    checkMuteAndTips(500)
  }
  const state = useFetch(load, prepare)
  return (
    <>
      <BasePage hideNavBar backgroundProps={{ color }} onlyChild load={state}>
        {fileList ? children(fileList) : <PageLoading netError={false} onRefresh={() => {}} viewLoading={false} />}
      </BasePage>
      {(hasBack || !fileList) && <BackButton onPress={navigation.goBack} />}
    </>
  )
}
