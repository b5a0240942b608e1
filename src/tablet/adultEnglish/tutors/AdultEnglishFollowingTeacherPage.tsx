import { useNavigation } from '@react-navigation/native'
import { FlatList } from 'react-native'
import { useFetch } from '@/core/useFetch'
import { useTexts } from '@/i18n'
import { size, theme } from '../../components/theme'
import type { Navigation } from '../../routes'
import { AdultPanelPage } from '../AdultPanelPage'
import { followedTeacherListModel } from '../models/tutorModels'
import { TutorRow } from './TutorRow'

const AdultEnglishFollowingTeacherPage = () => {
  const t = useTexts()
  const { navigate } = useNavigation<Navigation>()
  const tutors = followedTeacherListModel.use()
  const load = useFetch(followedTeacherListModel.fetchMyFollowedTeachers)
  return (
    <AdultPanelPage
      title={t('teacher:followedTeacher')}
      backgroundProps={{ color: theme.fill_quiet }}
      load={load}
      showEmpty={load.ready && !tutors.length}
      emptyPageProps={{ emptyTitle: t('teacher:emptyFollowedTeacher'), backgroundColor: theme.fill_quiet }}
    >
      <FlatList
        data={tutors}
        keyExtractor={({ teacherId }) => String(teacherId)}
        showsVerticalScrollIndicator={false}
        renderItem={({ item }) => (
          <TutorRow
            tutor={item}
            inset={size(40)}
            onPress={() => navigate('AdultEnglishTeacherDetailPage', { teacherId: item.teacherId })}
          />
        )}
      />
    </AdultPanelPage>
  )
}
export default AdultEnglishFollowingTeacherPage
