import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { APP_LIST, AppId } from '@/core/constants/subjects'
import { deviceBus, TaskEventType } from '@/core/events'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { userModel } from '@/core/models/userModel'
import { useFetch } from '@/core/useFetch'
import { useTexts } from '@/i18n'
import resultGround from '@/static/placement/result_ground.svg'
import { BasePage } from '../components/page'
import { size, theme } from '../components/theme'
import { loadHome } from '../home/subjectHome/loadHome'
import { LevelCurve } from './LevelCurve'
import { blueCurve } from './PlacementResultSection'
import { placementResultModel } from './placementModels'
import { CourseIntroSection, PlacementResult, RecommendCourseTitle } from './resultParts'

const english = APP_LIST.find(({ appId }) => appId === AppId.English)!

/** The level that the test has found. */
const PlacementTestResultPage = () => {
  const t = useTexts()
  const { goBack } = useNavigation()
  const load = useFetch(placementResultModel.getResult)
  const courseId = placementResultModel.use((record) => record.id)
  const level = userModel.use((user) => user.level ?? 0)
  useEffect(() => {
    loadHome()
    userCourseListModel.getCourseList(false)
    deviceBus.emit('EVENT_TASK_LIST_UPDATE', TaskEventType.Placement)
  }, [])

  // The profile may be a moment behind the test.
  const levelName = level < 0 ? ' Starter' : level > 0 ? ` L${level}` : ''
  const appName = t(english.name)
  return (
    <BasePage
      backgroundProps={{ color: theme.page_color, image: resultGround }}
      navBarProps={{ title: t('placementTest:testResult'), fixed: false }}
      load={load}
      showContent
      contentContainerStyle={styles.content}
    >
      <View style={styles.card}>
        <PlacementResult buttonTitle={t('placementTest:resultButtonTitle')} onPress={goBack}>
          <RecommendCourseTitle courseName={t('placementTest:majorCourse') + levelName} appName={appName} />
          {level !== 0 && <LevelCurve {...blueCurve} level={Math.max(level, 0)} total={12} />}
          <CourseIntroSection courseId={courseId} appName={appName} />
        </PlacementResult>
      </View>
    </BasePage>
  )
}

export default PlacementTestResultPage

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingBottom: size(24) },
  card: { flex: 1, width: size(944), ...theme.panel },
})
