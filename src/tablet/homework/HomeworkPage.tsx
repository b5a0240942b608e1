import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { FIREBASE_SCREEN_PRACTICE } from '@/core/analytics'
import { AppId } from '@/core/constants/subjects'
import { TestType } from '@/core/constants/tests'
import { appointmentHistoryModel } from '@/core/models/appointmentHistoryModel'
import { dealTestV2Files } from '@/core/models/testFiles'
import { testModel } from '@/core/models/testModel'
import { testSummaryModel } from '@/core/models/testSummaryModel'
import { userModel } from '@/core/models/userModel'
import { useAsyncLoad, useFetch } from '@/core/useFetch'
import { getLessonName } from '@/core/utils/names'
import { getRootUrl } from '@/core/utils/url'
import { useTexts } from '@/i18n'
import empty from '@/static/homework/empty.svg'
import ground from '@/static/homework/ground_band.svg'
import { BasePage } from '../components/page'
import { size, theme } from '../components/theme'
import { DownloadProgress } from '../exercises/home/DownloadProgressView'
import { TestEmptyPage } from '../exercises/home/TestEmptyPage'
import { type TestPlace, testKinds } from '../exercises/testKinds'
import { getStageTests, TestStage } from './exercise'
import type { FileList } from './HomeworkQuestionSection'
import { HomeworkTestPage } from './HomeworkTestPage'

type HomeworkType = TestType.Normal | TestType.Preview

/** The tests, what was answered, and whose class it was: all of it or nothing. */
const loadHomework = async (testType: HomeworkType, place: TestPlace, appId: AppId) => {
  const { lessonId } = place
  const isPreview = testType === TestType.Preview
  const { getSummary, getRecords } = testKinds[testType]
  const [info, summary, records, history] = await Promise.all([
    testModel.getTests(lessonId, isPreview, true),
    getSummary(place),
    getRecords?.(place),
    appointmentHistoryModel.getAppointmentHistoryByLessonId(lessonId, appId),
    // Unsent work is kept by its learner.
    userModel.get().id ?? userModel.getUserInfo(),
  ])
  testSummaryModel.setSummary({ testType, ...place }, summary)
  const tests = getStageTests(info.response, isPreview ? TestStage.PreClass : TestStage.PostClass)
  return { info: info.response, tests, records: records ?? [], room: history.response.result[0] }
}
type Loaded = Awaited<ReturnType<typeof loadHomework>>

type HomeworkPageProps = {
  courseId?: number
  lessonId?: number
  testType?: TestType
  pageColor?: string
  appId?: AppId
}

/** Homework that a teacher answers: it opens when all of its files are on the device. */
export default function HomeworkPage({
  courseId = 0,
  lessonId = 0,
  testType: wantedType,
  pageColor = '#C2D4FF',
  appId = AppId.English,
}: HomeworkPageProps) {
  const t = useTexts()
  const testType = wantedType === TestType.Preview ? TestType.Preview : TestType.Normal
  const place = { courseId, lessonId }
  const [loaded, setLoaded] = useState<Loaded>()
  const [fileList, setFileList] = useState<FileList>()
  const load = useFetch(() => loadHomework(testType, place, appId), setLoaded)
  const download = useAsyncLoad([loaded], async () => {
    if (!loaded?.tests.length) return
    const found = await dealTestV2Files({ testv2: loaded.tests })
    setFileList(new Map(found.map(({ uri, path }) => [getRootUrl(uri), path])))
  })

  const title = loaded ? `${getLessonName(loaded.info.name)} ${t(testKinds[testType].title)}` : ''
  const [first, ...others] = loaded?.tests ?? []
  if (loaded && first && fileList) {
    const { records, room } = loaded
    return (
      <HomeworkTestPage tests={[first, ...others]} {...{ title, pageColor, fileList, records, room, place, testType, appId }} />
    )
  }
  return (
    <BasePage
      backgroundProps={{ color: pageColor, image: ground, resizeMode: 'contain', style: styles.ground }}
      navBarProps={{ title, titleStyle: styles.title }}
      firebaseScreen={FIREBASE_SCREEN_PRACTICE}
      load={load}
      showContent={!!loaded}
    >
      {first ? (
        <View style={styles.middle}>
          <DownloadProgress
            downloadError={download.netError}
            onDownloadRetryEvent={download.onRetryFetch}
            style={styles.progress}
          />
        </View>
      ) : (
        <TestEmptyPage picture={empty} />
      )}
    </BasePage>
  )
}

const styles = StyleSheet.create({
  ground: { opacity: 0.5 },
  title: { color: theme.text_color_strong },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  progress: {
    justifyContent: 'center',
    height: 'auto',
    minHeight: size(110),
    paddingVertical: size(20),
    borderRadius: size(24),
    backgroundColor: theme.fill_base,
  },
})
