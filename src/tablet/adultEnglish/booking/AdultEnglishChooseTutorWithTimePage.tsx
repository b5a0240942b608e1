import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { useFetch } from '@/core/useFetch'
import { useTexts } from '@/i18n'
import { BasePage, NavBar } from '../../components/page'
import { size, theme } from '../../components/theme'
import type { Navigation } from '../../routes'
import { recommendTeacherListModel } from '../models/tutorSearch'
import { TutorRow } from '../tutors/TutorRow'
import { getFirstBookingDay } from './days'
import { TutorTimePage } from './TutorTimePage'
import { useDays } from './useDays'

/** Books a lesson with one of the tutors who can teach it. */
const AdultEnglishChooseTutorWithTimePage = ({ courseId = 0, lessonId = 0 }: { courseId?: number; lessonId?: number }) => {
  const t = useTexts()
  const { navigate } = useNavigation<Navigation>()
  const load = useFetch(() => recommendTeacherListModel.getTeacherList({ lessonId }))
  const tutors = recommendTeacherListModel.useTutors({ lessonId }) ?? []
  const [chosenId, setChosenId] = useState<number>()
  const tutorId = chosenId ?? tutors[0]?.teacher.id
  const days = useDays({ first: getFirstBookingDay() })
  return (
    <BasePage
      isAdultStyle
      backgroundProps={{ color: theme.fill_base }}
      hideNavBar={load.ready && tutors.length > 0}
      load={load}
      showEmpty={load.ready && tutors.length === 0}
      emptyPageProps={{ emptyTitle: t('teacher:emptyRecommendTeacher'), backgroundColor: theme.fill_quiet }}
      contentContainerStyle={styles.panes}
    >
      <View style={styles.tutors}>
        <NavBar isAdultStyle fixed={false} title={t('adultEnglishCourse:chooseTutors')} />
        <FlatList
          data={tutors}
          keyExtractor={({ teacher }) => String(teacher.id)}
          showsVerticalScrollIndicator={false}
          extraData={tutorId}
          renderItem={({ item }) => {
            const teacherId = item.teacher.id
            return (
              <TutorRow
                tutor={item}
                isActive={teacherId === tutorId}
                onPress={() => setChosenId(teacherId)}
                onAvatarPress={() => navigate('AdultEnglishTeacherDetailPage', { teacherId })}
              />
            )
          }}
        />
      </View>
      <View style={styles.times}>
        {!!tutorId && (
          // Another tutor has other hours: what was chosen does not carry over.
          <TutorTimePage key={tutorId} courseId={courseId} lessonId={lessonId} teacherId={tutorId} days={days} />
        )}
      </View>
    </BasePage>
  )
}
export default AdultEnglishChooseTutorWithTimePage

const styles = StyleSheet.create({
  panes: { flexDirection: 'row' },
  tutors: { width: size(388), borderRightWidth: size(1), borderRightColor: theme.line_color },
  times: { flex: 1 },
})
