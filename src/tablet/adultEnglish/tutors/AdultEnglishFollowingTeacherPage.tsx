import { useNavigation } from '@react-navigation/native'
import { FlatList, StyleSheet } from 'react-native'
import { useFetch } from '@/core/useFetch'
import { useTexts } from '@/i18n'
import { BasePage } from '../../components/page'
import { size, theme } from '../../components/theme'
import type { Navigation } from '../../routes'
import { followedTeacherListModel } from '../models/tutorModels'
import { TutorRow } from './TutorRow'

const AdultEnglishFollowingTeacherPage = () => {
  const t = useTexts()
  const { navigate } = useNavigation<Navigation>()
  const tutors = followedTeacherListModel.use()
  const { loading, ready, netError, onRetryFetch } = useFetch(followedTeacherListModel.fetchMyFollowedTeachers)
  return (
    <BasePage
      isAdultStyle
      backgroundProps={{ color: theme.fill_quiet }}
      navBarProps={{ title: t('teacher:followedTeacher'), fixed: false, style: styles.bar }}
      showSpin={loading}
      showNetError={netError}
      onRetryFetchData={onRetryFetch}
      showEmpty={ready && !tutors.length}
      emptyPageProps={{ emptyTitle: t('teacher:emptyFollowedTeacher'), backgroundColor: theme.fill_quiet }}
      showContent={ready}
    >
      <FlatList
        data={tutors}
        keyExtractor={({ teacherId }) => String(teacherId)}
        showsVerticalScrollIndicator={false}
        style={styles.panel}
        renderItem={({ item }) => (
          <TutorRow
            tutor={item}
            inset={size(40)}
            onPress={() => navigate('AdultEnglishTeacherDetailPage', { teacherId: item.teacherId })}
          />
        )}
      />
    </BasePage>
  )
}
export default AdultEnglishFollowingTeacherPage

const styles = StyleSheet.create({
  bar: { backgroundColor: theme.fill_base },
  panel: {
    marginTop: size(16),
    marginBottom: size(14),
    marginHorizontal: size(195),
    borderRadius: size(12),
    backgroundColor: theme.fill_base,
  },
})
