import { useNavigation } from '@react-navigation/native'
import { sortBy } from 'es-toolkit'
import { CourseSeriesId } from '@/core/constants/courses'
import { AppId, BusinessType } from '@/core/constants/subjects'
import { courseListModel } from '@/core/models/courseListModel'
import type { Course } from '@/core/models/courseModel'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { userModel } from '@/core/models/userModel'
import { useFetch } from '@/core/useFetch'
import { useTexts } from '@/i18n'
import { Alert } from '../../components/alert'
import { Toast } from '../../components/toast'
import { LevelList } from '../../courses/levelList/LevelList'
import { getArtLevels } from './artUnits'
import { getArtLevel, getArtLook } from './levelLook'
import { useArtPlacement } from './useArtPlacement'

type ArtLevelListPageProps = {
  /** The course to open with. */
  id?: number
  seriesId?: CourseSeriesId
  /** Hears which level the learner wants to study. */
  levelSelectCallback?(courseId: number): void
}

export default function ArtLevelListPage({ id, seriesId = CourseSeriesId.Art, levelSelectCallback }: ArtLevelListPageProps) {
  const t = useTexts()
  const navigation = useNavigation()
  const { hasNoLevel } = useArtPlacement()
  const load = useFetch(() => Promise.all([userModel.getUserInfo(), courseListModel.getCourseList(true, BusinessType.Art)]))
  const { level = 0, version } = userModel.use(({ userApps }) => userApps?.[AppId.Art]) ?? {}
  const levels = getArtLevels(courseListModel.useCourses(BusinessType.Art), seriesId)

  const own = userCourseListModel.use().filter((course) => course.seriesId === seriesId && course.enabled)
  const studied = sortBy(own, ['level'])
  const studiedLevel = (studied.findLast(({ active }) => active) ?? studied.at(-1))?.level ?? level

  const shownIndex = levels.findIndex((course) => course.id === id)
  const openingIndex = shownIndex >= 0 ? shownIndex : Math.min(Math.max(0, level - 1), Math.max(0, levels.length - 1))

  const choose = (course: Course) => {
    if (hasNoLevel) {
      const leave = { text: t('common:confirm'), onPress: navigation.goBack }
      return void Alert.show({ content: t('levelList:surveyTips'), buttons: [leave] })
    }
    if (level && course.level > level && !version) return Toast.show(t('course:levelLocked'))
    if (!course.published) return Toast.show(t('course:levelComing'))
    navigation.goBack()
    levelSelectCallback?.(course.id)
  }
  return (
    <LevelList
      load={load}
      levels={levels}
      openingIndex={openingIndex}
      color={getArtLevel(levels[openingIndex]?.level).page}
      getGround={(index) => getArtLevel(levels[index]?.level).ground}
      getLook={getArtLook}
      isOwnLevel={(course) => course.level === studiedLevel}
      onChoose={choose}
    />
  )
}
