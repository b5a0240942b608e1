/*
 * Lets the learner pick a speech level from the shared level list. The levels come from the course
 * list, while the learner's own level comes from the user or else from an own course, and both
 * help decide where the list opens. A choice goes to the caller's callback, after which the page
 * closes itself.
 */
import { useNavigation } from '@react-navigation/native'
import { CourseSeriesId } from '@/core/constants/courses'
import { AppId } from '@/core/constants/subjects'
import { courseListModel } from '@/core/models/courseListModel'
import type { Course } from '@/core/models/courseModel'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { userModel } from '@/core/models/userModel'
import { useFetch } from '@/core/useFetch'
import { useTexts } from '@/i18n'
import basic from '@/static/levels/ground_basic.svg'
import high from '@/static/levels/ground_high.svg'
import middle from '@/static/levels/ground_middle.svg'
import { Alert } from '../components/alert'
import { Toast } from '../components/toast'
import { LevelList } from '../courses/levelList/LevelList'
import { findOpeningLevel, getLevels } from '../courses/levelList/levels'
import { findOwnCourse } from '../courses/ownCourses'

/** Two levels share a land; the highest one goes on. */
const grounds = [
  { picture: basic, color: '#E8F5EB' },
  { picture: middle, color: '#E4F5FF' },
  { picture: high, color: '#FBF1E3' },
]
/**
 * Indexes 0 and 1 give the first ground, 2 and 3 the second, and from 4 on the third: index 9
 * gives 4, which is held at 2.
 */
const getGround = (index: number) => grounds[Math.min(Math.floor(index / 2), 2)]!

type SpeechLevelListPageProps = {
  /** The course to open with. */
  id?: number
  /** Hears which level the learner wants to study. */
  levelSelectCallback?(courseId: number): void
}

export default function SpeechLevelListPage({ id, levelSelectCallback }: SpeechLevelListPageProps) {
  const t = useTexts()
  const navigation = useNavigation()
  const level = userModel.use(({ userApps }) => userApps?.[AppId.Speech]?.level)
  // Both lists are fetched at once, and the load fails if either does.
  const load = useFetch(() => Promise.all([courseListModel.getCourseList(), userCourseListModel.getCourseList()]))
  const levels = getLevels(courseListModel.useCourses(), CourseSeriesId.Speech)
  const ownCourse = findOwnCourse(userCourseListModel.use(), CourseSeriesId.Speech)
  // `||` also passes over a level of 0, so the own course decides then too.
  const ownLevel = level || ownCourse?.level
  const openingIndex = findOpeningLevel(levels, id, ownLevel)

  // The order of the checks matters. Without a level on the user the survey tip comes first, even
  // if an own course supplied `ownLevel`. The callback runs before the page goes back and may be
  // absent, in which case choosing just closes the page.
  const choose = ({ id: courseId, published }: Course) => {
    if (!level) return void Alert.show({ content: t('levelList:surveyTips') })
    if (!published) return Toast.show(t('reach:comingSoon'))
    levelSelectCallback?.(courseId)
    navigation.goBack()
  }
  // The page's colour follows the level it opens at, while each level's picture follows its own
  // index.
  return (
    <LevelList
      load={load}
      levels={levels}
      openingIndex={openingIndex}
      color={getGround(openingIndex).color}
      getGround={(index) => getGround(index).picture}
      isOwnLevel={(course) => course.level === ownLevel}
      onChoose={choose}
    />
  )
}
