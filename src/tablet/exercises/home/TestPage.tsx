import { StackActions, useNavigation } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { FIREBASE_SCREEN_PRACTICE } from '@/core/analytics'
import type { CourseSeriesId } from '@/core/constants/courses'
import { CLASS_ENLIGHTEN_SERIES_ID } from '@/core/constants/localSchool'
import { AppId } from '@/core/constants/subjects'
import { ReadingCourseTestCategoryPage, TestCategory, TestType } from '@/core/constants/tests'
import { deviceBus } from '@/core/events'
import { classroomModel } from '@/core/models/classroomModel'
import { resultModel } from '@/core/models/resultModel'
import { dealTestFiles, withLocalFiles } from '@/core/models/testFiles'
import type { TestInfo } from '@/core/models/testModel'
import { testSummaryModel } from '@/core/models/testSummaryModel'
import { userModel } from '@/core/models/userModel'
import { useAsyncLoad, useFetch } from '@/core/useFetch'
import { useNewest } from '@/platform/useNewest'
import ground from '@/static/test/ground.svg'
import { BasePage } from '../../components/page'
import { size } from '../../components/theme'
import { VideoPage } from '../../components/videoPage'
import { loadTest } from '../loadTest'
import { testKinds } from '../testKinds'
import { getTestTitle } from '../testTitle'
import { DownloadProgressView } from './DownloadProgressView'
import { EggScene } from './EggScene'
import { TestCategoryPage } from './TestCategoryPage'
import { TestEmptyPage } from './TestEmptyPage'
import { getRewardVideo } from './VideoButton'

type TestPageProps = {
  courseId?: number
  lessonId?: number
  testType?: TestType
  /** Shows the answers that were given last, and takes no new ones. */
  isReviewTest?: boolean
  pageColor?: string
  seriesId?: CourseSeriesId
  appId?: AppId
  isActiveCourse?: boolean
  isAdultStyle?: boolean
}

const isDone = () => (testSummaryModel.get().testSummary?.progress ?? 0) >= 100

/** The home of a test: a card for each part, which opens when all of its files are on the device. */
export default function TestPage({
  courseId = 13,
  lessonId = 2302,
  testType = TestType.Normal,
  isReviewTest = false,
  pageColor = '#BCE2E5',
  isAdultStyle = false,
  ...options
}: TestPageProps) {
  const { seriesId, appId = AppId.English } = options
  const navigation = useNavigation()
  const place = { courseId, lessonId }
  const test = { ...options, ...place, testType, isReviewTest, isAdultStyle }
  const [loaded, setLoaded] = useState<TestInfo>()
  const [testInfo, setTestInfo] = useState<TestInfo>()
  const load = useFetch(() => loadTest(testType, place, isReviewTest), setLoaded)
  const download = useAsyncLoad([loaded], async () => {
    if (loaded) setTestInfo(withLocalFiles(loaded, await dealTestFiles(loaded)))
  })
  const color = isAdultStyle ? 'rgba(92, 125, 254, 0.15)' : pageColor

  /** How things stood when the learner went in. */
  const before = useRef<{ isDone: boolean; level?: number }>(undefined)
  const open = (comboId: number) => {
    const { userApps, level } = userModel.get()
    before.current = { isDone: isDone(), level: userApps?.[appId]?.level ?? level }
    navigation.navigate('TestTemplatePage', { ...test, testInfo, comboId, pageColor: color })
  }

  /** A test that was finished just now has its result, and a practice its present. */
  const welcomeBack = () => {
    const last = before.current
    before.current = undefined
    const isJustDone = last && !last.isDone && isDone()
    if (!isJustDone || isReviewTest || classroomModel.get().isEnter) return
    const { openResult } = testKinds[testType]
    if (openResult) {
      const { name, params } = openResult(test, last.level)
      setTimeout(() => navigation.dispatch(StackActions.replace(name, params)), 300)
      return
    }
    resultModel.showTestResult(testType, lessonId)
    const url = testInfo && getRewardVideo(testInfo)
    if (testType !== TestType.Normal || !url) return
    EggScene.show(() => {
      deviceBus.emit('EVENT_OPEN_EGG_VIDEO', String(testInfo.id))
      VideoPage.show({ url, isAdultStyle })
    })
  }
  const latest = useNewest(welcomeBack)
  useEffect(() => navigation.addListener('focus', () => latest.current()), [navigation])

  const hasParts = !!testInfo?.tests.length && Number(seriesId) !== CLASS_ENLIGHTEN_SERIES_ID
  return (
    <BasePage
      backgroundProps={isAdultStyle ? { color } : { color, image: ground, style: styles.ground }}
      navBarProps={{
        title: loaded && getTestTitle(testType, loaded, seriesId),
        fixed: false,
      }}
      firebaseScreen={FIREBASE_SCREEN_PRACTICE}
      isAdultStyle={isAdultStyle}
      load={load}
      showContent={!!loaded}
    >
      {!testInfo ? (
        <DownloadProgressView
          isAdultStyle={isAdultStyle}
          downloadError={download.netError}
          onDownloadRetryEvent={download.onRetryFetch}
        />
      ) : hasParts ? (
        <TestCategoryPage
          testInfo={testInfo}
          testType={testType}
          isReviewTest={isReviewTest}
          titles={appId === AppId.Reading ? ReadingCourseTestCategoryPage : TestCategory}
          seriesId={seriesId}
          isAdultStyle={isAdultStyle}
          onItemPress={open}
        />
      ) : (
        <TestEmptyPage isAdultStyle={isAdultStyle} />
      )}
    </BasePage>
  )
}

const styles = StyleSheet.create({
  ground: { position: 'absolute', top: '50%', height: size(362), marginTop: size(-181), opacity: 0.5 },
})
