import { useNavigation } from '@react-navigation/native'
import { LinearGradient } from 'expo-linear-gradient'
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useIsLoggedIn } from '@/core/account/useLogin'
import { CourseSeriesId } from '@/core/constants/courses'
import { ROOM_TYPE_ID_FOUR } from '@/core/constants/roomTypes'
import { appointmentHistoryModel } from '@/core/models/appointmentHistoryModel'
import { appointmentModel } from '@/core/models/appointmentModel'
import { courseListModel } from '@/core/models/courseListModel'
import { courseModel } from '@/core/models/courseModel'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { userCourseModel } from '@/core/models/userCourseModel'
import { useAsyncLoad } from '@/core/useFetch'
import { getWholeUrl } from '@/core/utils'
import { formatField, useTexts } from '@/i18n'
import { useIsHere } from '@/platform/useIsHere'
import { Alert } from '../../components/alert'
import { CoverSpin } from '../../components/coverSpin'
import { DropdownSelect } from '../../components/dropdownSelect'
import { BasePage, useAskAnew } from '../../components/page'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Toast } from '../../components/toast'
import { getLevels } from '../../courses/levelList/levels'
import type { Navigation } from '../../routes'
import { BottomActionBar, barHeight } from '../BottomActionBar'
import { refreshCredits, useAppForeground, useFreshCredits } from '../useFreshCredits'
import { CourseHeaderSection, CourseOverviewSection } from './CourseSections'
import { GoLoginSheet } from './GoLoginSheet'
import { getCanAppointmentLesson } from './lessonToBook'
import { SyllabusSection } from './SyllabusSection'

const loadHistory = (courseId: number) => {
  // Another course's classes that come late must not take this one's place.
  appointmentHistoryModel.dropPending()
  return appointmentHistoryModel.getAppointmentHistory({ page: 1, pageSize: 50, courseId })
}

/** The levels of a series. The main course starts below its first level; others are counted. */
const useLevels = (seriesId?: CourseSeriesId) => {
  const offered = getLevels(courseListModel.useCourses(), seriesId).filter(({ published }) => published)
  return offered.map(({ id, level }, index) => {
    const number = seriesId === CourseSeriesId.Base ? level : index + 1
    return { id, title: number === -1 ? 'Starter' : `Level ${number}` }
  })
}

type CourseDetailProps = { courseId?: number; seriesId?: CourseSeriesId; roomType?: number }

/** A level of a course for grown-ups, from which its next lesson is booked. */
const AdultEnglishCourseDetailPage = ({ courseId: firstId, seriesId, roomType = ROOM_TYPE_ID_FOUR }: CourseDetailProps) => {
  const t = useTexts()
  const navigation = useNavigation<Navigation>()
  const isLoggedIn = useIsLoggedIn()
  const [courseId = 0, setCourseId] = useState(firstId)
  const [isCoverInView, setIsCoverInView] = useState(true)
  const [isListOpen, setIsListOpen] = useState(false)
  const levels = useLevels(seriesId)
  const course = courseModel.use((courses) => courses[courseId])
  const listed = courseListModel.useCourses().find(({ id }) => id === courseId)
  const progress = userCourseModel.use((courses) => courses[courseId])
  const isEnrolled = userCourseListModel.use((courses) => courses.some(({ id, enabled }) => id === courseId && enabled))
  const appointments = appointmentModel.use()

  const isHere = useIsHere()
  const load = useAsyncLoad([isLoggedIn], async () => {
    if (!firstId) return
    await courseModel.getCourse(firstId)
    // The past classes may be another page's by now.
    if (!isLoggedIn || !isHere.current) return
    await Promise.all([
      courseListModel.getCourseList(),
      userCourseModel.course(firstId),
      userCourseListModel.getCourseList(),
      appointmentModel.getAppointment(),
      loadHistory(firstId),
    ])
  })
  useFreshCredits()
  useAppForeground(() => {
    refreshCredits()
    if (isLoggedIn && courseId) userCourseModel.course(courseId, false)
  })
  // A teacher writes the report after the class.
  useAskAnew(() => load.ready && courseId && loadHistory(courseId))

  const change = async (id: number) => {
    CoverSpin.show()
    const isThere = await courseModel.getCourse(id).then(
      () => true,
      () => false,
    )
    CoverSpin.hide()
    if (!isThere) return
    if (isLoggedIn) {
      userCourseModel.course(id)
      loadHistory(id)
    }
    setCourseId(id)
  }
  const book = () => {
    if (!isLoggedIn) return GoLoginSheet.show(navigation)
    if (!isEnrolled) {
      return Alert.show({ content: t('appointment:notStudyingCourse'), buttons: [{ text: t('other:gotIt') }] })
    }
    const lesson = getCanAppointmentLesson(course, progress, appointments)
    if (!lesson) return Toast.show(t('appointment:courseCompleted'))
    const page = roomType === ROOM_TYPE_ID_FOUR ? 'AdultEnglishChooseTimePage' : 'AdultEnglishChooseTutorWithTimePage'
    navigation.navigate(page, { courseId, chapterId: lesson.chapterId, lessonId: lesson.id })
  }

  const isCovered = load.ready && !!firstId && !load.netError && isCoverInView
  const cover = listed?.smallAppLogoUri || listed?.appLogoUri || listed?.logoUri || course?.logoUri
  return (
    <BasePage
      isAdultStyle
      backgroundProps={{ color: theme.fill_base }}
      navBarProps={{
        title: course?.[formatField('name', false)] || t('adultEnglishCourse:course'),
        animated: !load.netError && !!firstId,
        triggerAnimation: !isCovered && load.ready,
        animationStyle: styles.bar,
        leftIconImageStyle: isCovered && styles.whiteArrow,
      }}
      load={load}
      showEmpty={!firstId}
      emptyPageProps={{ emptyTitle: t('adultEnglishCourse:noCourseYet') }}
    >
      <ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        contentContainerStyle={styles.content}
        onScroll={({ nativeEvent }) => {
          setIsCoverInView(nativeEvent.contentOffset.y < coverEnd)
          setIsListOpen(false)
        }}
      >
        <View style={styles.cover}>
          <Picture source={{ uri: getWholeUrl(cover) }} resizeMode="cover" style={StyleSheet.absoluteFill} />
          <LinearGradient colors={['rgba(0, 0, 0, 0.4)', 'rgba(0, 0, 0, 0)']} style={styles.shade} />
        </View>
        <DropdownSelect
          list={levels}
          activeId={courseId}
          onChange={(id) => id !== courseId && change(Number(id))}
          activeColor={theme.adultPrimary}
          toggle={isListOpen}
          onToggle={setIsListOpen}
          rowHeight={size(40)}
          radius={size(12)}
          baseViewOpacity={0.8}
          optionTextStyle={styles.level}
          style={styles.levels}
        />
        <View style={styles.card}>
          <CourseHeaderSection course={course} roomType={roomType} />
          <Text bold style={styles.title} accessibilityRole="header">
            {t('adultEnglishCourse:overview')}
          </Text>
          <CourseOverviewSection course={course} seriesId={seriesId} roomType={roomType} />
          <Text bold style={styles.title} accessibilityRole="header">
            {t('adultEnglishCourse:syllabus')}
          </Text>
          <SyllabusSection courseId={courseId} roomType={roomType} />
        </View>
      </ScrollView>
      <BottomActionBar isAtEnd title={t('appointment:bookButton')} onPress={book} />
    </BasePage>
  )
}
export default AdultEnglishCourseDetailPage

const coverHeight = size(302)
const overlap = size(16)
const coverEnd = coverHeight - overlap
const styles = StyleSheet.create({
  bar: { backgroundColor: theme.fill_base },
  whiteArrow: { tintColor: theme.text_color_inverse },
  content: { paddingBottom: barHeight + size(24) },
  cover: { height: coverHeight },
  shade: { position: 'absolute', top: 0, left: 0, right: 0, height: size(110) },
  levels: { top: size(52), right: size(40), width: size(110) },
  level: { fontSize: size(17) },
  card: {
    marginTop: -overlap,
    paddingTop: size(28),
    paddingHorizontal: size(40),
    borderTopLeftRadius: overlap,
    borderTopRightRadius: overlap,
    backgroundColor: theme.fill_base,
  },
  title: { marginTop: size(32), marginBottom: size(14), color: theme.text_color_strong, fontSize: size(22) },
})
