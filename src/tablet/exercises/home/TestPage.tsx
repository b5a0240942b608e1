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
import { BasePage, useAskAnew } from '../../components/page'
import { VideoPage } from '../../components/videoPage'
import { loadTest, reloadRecords } from '../loadTest'
import { isWriting } from '../submission'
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

const getLevel = (appId: AppId) => {
  const { userApps, level } = userModel.get()
  return userApps?.[appId]?.level ?? level
}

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
  const test = { ...options, courseId, lessonId, testType, isReviewTest, isAdultStyle }
  const standing = testSummaryModel.useTest(test)
  const isDone = () => (testSummaryModel.getTest(test).testSummary?.progress ?? 0) >= 100
  const [loaded, setLoaded] = useState<TestInfo>()
  const [testInfo, setTestInfo] = useState<TestInfo>()
  const { openResult } = testKinds[testType]
  const showResult = (levelBefore?: number) => {
    if (!openResult || !navigation.isFocused()) return
    const { name, params } = openResult(test, levelBefore)
    navigation.dispatch(StackActions.replace(name, params))
  }
  const load = useFetch(
    () => loadTest(test),
    (info) => {
      // Its last answer may have arrived without the learner hearing of it. No part of it could be opened.
      if (openResult && !isReviewTest && isDone() && navigation.isFocused()) return showResult(getLevel(appId))
      setLoaded(info)
    },
  )
  const download = useAsyncLoad([loaded], async () => {
    if (loaded) setTestInfo(withLocalFiles(loaded, await dealTestFiles(loaded)))
  })
  // A teacher may have answered to a text overnight.
  useAskAnew(() => loaded?.tests.some(isWriting) && reloadRecords(test))
  const color = isAdultStyle ? 'rgba(92, 125, 254, 0.15)' : pageColor

  /** How things stood when the learner went in. */
  const before = useRef<{ isDone: boolean; level?: number }>(undefined)
  const open = (comboId: number) => {
    before.current = { isDone: isDone(), level: getLevel(appId) }
    navigation.navigate('TestTemplatePage', { ...test, testInfo, comboId, pageColor: color })
  }

  /** A test that was finished just now has its result, and a practice its present. */
  const welcomeBack = () => {
    const last = before.current
    before.current = undefined
    const isJustDone = last && !last.isDone && isDone()
    if (!isJustDone || isReviewTest || classroomModel.get().isEnter) return
    if (openResult) return void setTimeout(() => showResult(last.level), 300)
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
      backgroundProps={isAdultStyle ? { color } : { color, image: ground, resizeMode: 'contain', style: styles.ground }}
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
          standing={standing}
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
  ground: { opacity: 0.5 },
})
