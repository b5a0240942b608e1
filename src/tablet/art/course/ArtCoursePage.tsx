import { useNavigation } from '@react-navigation/native'
import { FIREBASE_SCREEN_PLACEMENT } from '@/core/analytics'
import { CourseSeriesId } from '@/core/constants/courses'
import { PageColor } from '@/core/constants/pageColors'
import { AppId, BusinessType } from '@/core/constants/subjects'
import { useTexts } from '@/i18n'
import survey from '@/static/art-course/survey.svg'
import { EmptyPage } from '../../components/page'
import { LevelButton } from '../../courses/LevelButton'
import { LevelledCoursePage } from '../../courses/LevelledCoursePage'
import { SurveyGate } from '../../courses/SurveyGate'
import { useShownCourse } from '../../courses/useShownCourse'
import { ArtUnits } from './ArtUnits'
import { chooseArtCourse } from './artUnits'
import { getArtColor } from './levelLook'
import { isSuitableAge, useArtPlacement } from './useArtPlacement'

const seriesId = CourseSeriesId.Art

/** The art course that a learner follows from level to level, once a survey has found the first one. */
export default function ArtCoursePage() {
  const t = useTexts()
  const navigation = useNavigation()
  const { isUnsuitable, hasNoLevel } = useArtPlacement()
  const shown = useShownCourse({
    businessType: BusinessType.Art,
    useThrottle: false,
    choose: (lists, { userApps }) => chooseArtCourse(lists, userApps?.[AppId.Art]?.level),
  })
  const { course, showCourse, isLearnerKnown } = shown
  const levels = { seriesId, title: course ? undefined : t('course:defaultLevel') }
  const gate = isLearnerKnown && (isUnsuitable || hasNoLevel) && (
    <SurveyGate
      title={t('course:major')}
      color={getArtColor(1)}
      picture={survey}
      text={t('course:placement')}
      buttonTitle={t('majorCourse:surveyButtonText')}
      buttonColor="#FFBF4F"
      isSuitable={isSuitableAge}
      openSurvey={() => navigation.navigate('PlacementSurveyPage', { appId: AppId.Art })}
      corner={!isUnsuitable && <LevelButton {...levels} />}
      firebaseScreen={isUnsuitable ? undefined : FIREBASE_SCREEN_PLACEMENT}
    />
  )
  return (
    <LevelledCoursePage
      shown={shown}
      color={getArtColor(course?.level) ?? PageColor.ArtHomePage}
      gate={gate}
      levelControl={<LevelButton {...levels} course={course} onLevel={showCourse} />}
    >
      {course ? (
        <ArtUnits key={course.id} course={course} />
      ) : (
        <EmptyPage emptyTitle={t('majorCourse:emptyTitle')} backgroundColor="transparent" />
      )}
    </LevelledCoursePage>
  )
}
