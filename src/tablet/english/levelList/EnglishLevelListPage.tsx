/*
 * Lets a learner pick a level of one course series and hands the choice to whoever opened the
 * page. Courses and the user's own courses come from shared models that load fills; the levels,
 * the opening position and the own level are worked out from them on each render. LevelList does
 * the drawing, while this page supplies the pictures, the colour and the rules for choosing.
 */
import { useNavigation } from '@react-navigation/native'
import { CourseId, CourseSeriesId } from '@/core/constants/courses'
import { courseListModel } from '@/core/models/courseListModel'
import type { Course } from '@/core/models/courseModel'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { userModel } from '@/core/models/userModel'
import { useFetch } from '@/core/useFetch'
import { useTexts } from '@/i18n'
import detail from '@/static/levels/detail.svg'
import basic from '@/static/levels/ground_basic.svg'
import high from '@/static/levels/ground_high.svg'
import middle from '@/static/levels/ground_middle.svg'
import starter1 from '@/static/levels/ground_starter_1.svg'
import starter2 from '@/static/levels/ground_starter_2.svg'
import starter3 from '@/static/levels/ground_starter_3.svg'
import starter4 from '@/static/levels/ground_starter_4.svg'
import { Alert } from '../../components/alert'
import { Icon } from '../../components/icon'
import { size } from '../../components/theme'
import { Toast } from '../../components/toast'
import { LevelList } from '../../courses/levelList/LevelList'
import { findOpeningLevel, getLevels } from '../../courses/levelList/levels'
import { findOwnCourse } from '../../courses/ownCourses'

const { Base, Starter, Enlighten } = CourseSeriesId

const starterGrounds = [starter1, starter2, starter3, starter4]
/**
 * The order matters, because getBand takes the first band whose from is not above the index: 9 and
 * up is high, 5 to 8 middle, 0 to 4 basic.
 */
const bands = [
  { from: 9, picture: high, color: '#FCF5EC' },
  { from: 5, picture: middle, color: '#E4F5FF' },
  { from: 0, picture: basic, color: '#E9F6EB' },
]
/**
 * The last band begins at 0, so a match is certain for any index that is not negative.
 */
const getBand = (index: number) => bands.find(({ from }) => index >= from)!

type EnglishLevelListPageProps = {
  /** The course to open with. */
  id?: number
  seriesId?: CourseSeriesId
  /**
   * Leaves out the course with the id CourseId.Starter, and is passed on to the introduction page
   * as well.
   */
  hideStarter?: boolean
  /** Hears which level the learner wants to study. */
  levelSelectCallback?(courseId: number): void
}

export default function EnglishLevelListPage({
  id,
  seriesId = Base,
  hideStarter,
  levelSelectCallback,
}: EnglishLevelListPageProps) {
  const t = useTexts()
  const navigation = useNavigation()
  const { survey, level } = userModel.use()
  const load = useFetch(() => Promise.all([courseListModel.getCourseList(), userCourseListModel.getCourseList()]))
  // The filter comes before the opening level is looked up, so openingIndex counts within the
  // levels that are really shown.
  const levels = getLevels(courseListModel.useCourses(), seriesId).filter(
    (course) => !hideStarter || course.id !== CourseId.Starter,
  )
  const openingIndex = findOpeningLevel(levels, id, level)

  const ownCourse = findOwnCourse(userCourseListModel.use(), seriesId)
  // In the Base series the learner's level number decides. Elsewhere it is the id of the own
  // course, and without such a course no level is marked.
  const isOwnLevel = (course: Course) => (seriesId === Base ? course.level === level : course.id === ownCourse?.id)

  const choose = ({ id: courseId, published }: Course) => {
    // Without a survey or a level nothing can be chosen, and this is asked before the level itself
    // is looked at, so such a learner gets the survey message even for an unpublished one.
    if (!survey || !level) {
      return void Alert.show({ content: t('levelList:surveyTips') })
    }
    if (!published) return Toast.show(t('reach:comingSoon'))
    // The callback hears the choice before the page closes; a refused choice returns earlier and
    // leaves the page open.
    levelSelectCallback?.(courseId)
    navigation.goBack()
  }

  const isBase = seriesId === Base
  // These two series take their pictures by position, 0 to 3, instead of by band.
  const hasStarterGrounds = seriesId === Starter || seriesId === Enlighten
  return (
    <LevelList
      load={load}
      levels={levels}
      openingIndex={openingIndex}
      color={getBand(openingIndex).color}
      getGround={(index) => (hasStarterGrounds ? starterGrounds[index] : getBand(index).picture)}
      isGroundFading={isBase}
      isOwnLevel={isOwnLevel}
      onChoose={choose}
      renderCorner={(course) =>
        isBase && (
          <Icon
            source={detail}
            label={t('courseIntro:pageTitle')}
            style={{ width: size(58), height: size(58) }}
            onPress={() => navigation.navigate('CourseIntroPage', { courseId: course.id, level: course.level, hideStarter })}
          />
        )
      }
    />
  )
}
