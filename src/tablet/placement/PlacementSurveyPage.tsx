import { StackActions, useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import type { CourseSeriesId } from '@/core/constants/courses'
import { AppId } from '@/core/constants/subjects'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { userModel } from '@/core/models/userModel'
import { i18n, useTexts } from '@/i18n'
import ground from '@/static/placement/ground.svg'
import resultGround from '@/static/placement/result_ground.svg'
import resultHeadAdult from '@/static/placement/result_head_adult.svg'
import { useLeaving } from '../components/alert/useLeaving'
import { icons } from '../components/icon'
import { KeyboardAvoidingView } from '../components/keyboardAvoidingView'
import { BasePage } from '../components/page'
import { Picture } from '../components/picture'
import { Text } from '../components/text'
import { size, theme } from '../components/theme'
import { getCurrentCourse } from '../courses/ownCourses'
import { ArtLearnInfoSection } from './ArtLearnInfoStep'
import { SurveyLearnInfoSection } from './LearnInfoStep'
import { PlacementResultSection } from './PlacementResultSection'
import { studentAppsModel, surveyArtModel, surveyEloquenceModel, surveyEnglishModel } from './surveyModels'
import { SurveyTextbookSection } from './TextbookStep'
import { SurveyUserInfoSection } from './UserInfoStep'
import { SurveyStep, useSurvey } from './useSurvey'

type PlacementSurveyPageProps = { appId?: AppId; seriesId?: CourseSeriesId; isAdultStyle?: boolean; roomType?: number }

const steps = [SurveyUserInfoSection, SurveyLearnInfoSection, SurveyTextbookSection]
const loads = [
  studentAppsModel.activateApp,
  userModel.updateInfo,
  surveyEnglishModel.uploadResult,
  surveyArtModel.uploadResult,
  surveyEloquenceModel.uploadResult,
]

/** A few questions, from which the school finds the learner's level in a subject. */
const PlacementSurveyPage = ({ appId = AppId.English, seriesId, isAdultStyle = false, roomType }: PlacementSurveyPageProps) => {
  const t = useTexts()
  const { goBack, dispatch, isFocused } = useNavigation()
  const { step, result, nextHandle } = useSurvey(appId, () => isFocused() && goBack())
  const isBusy = loads.map((load) => load.useLoading()).includes(true)
  const isResult = step === SurveyStep.ResultPage

  const leave = () => {
    if (!isAdultStyle || !isResult) return goBack()
    const courseId = getCurrentCourse(userCourseListModel.get(), seriesId)?.id
    dispatch(StackActions.replace('AdultEnglishCourseDetailPage', { courseId, seriesId, roomType }))
  }
  const asksFirst = !isResult && appId !== AppId.Speech && appId !== AppId.Piano
  const close = useLeaving(
    leave,
    asksFirst
      ? {
          content: t('survey:backHint'),
          buttons: [{ text: i18n.t('common:cancel2') }, { text: i18n.t('common:confirm2'), onPress: leave }],
        }
      : undefined,
  )

  const Step = appId === AppId.Art && step === SurveyStep.LearnInfoPage ? ArtLearnInfoSection : steps[step]
  const title = isResult ? t('survey:resultTitle') : ''
  const isAdultResult = isAdultStyle && isResult
  return (
    <BasePage
      isAdultStyle={isAdultStyle}
      backgroundProps={isAdultStyle ? { color: theme.line_color } : { color: '#9FE1FD', image: isResult ? resultGround : ground }}
      renderBackgroundImage={() =>
        isAdultResult && <Picture source={resultHeadAdult} resizeMode="cover" style={styles.adultHead} />
      }
      navBarProps={{
        title: isAdultStyle ? '' : title,
        onLeftPress: close,
        leftIcon: isResult && !isAdultStyle ? icons.ic_page_close : undefined,
        leftIconImageStyle: isAdultResult && styles.white,
        style: isAdultStyle && !isResult && styles.adultBar,
      }}
      showSpin={isBusy}
      spinType="system"
      showContent
    >
      {isAdultResult && (
        <Text bold style={styles.adultTitle} accessibilityRole="header">
          {title}
        </Text>
      )}
      <KeyboardAvoidingView offsetY={size(210)} style={styles.content}>
        <View style={[isAdultStyle ? styles.adultCard : styles.card, isAdultResult && styles.adultResult]}>
          {isResult ? (
            <PlacementResultSection {...result} onPress={close} appId={appId} isAdultStyle={isAdultStyle} seriesId={seriesId} />
          ) : (
            Step && <Step nextHandle={nextHandle} appId={appId} isAdultStyle={isAdultStyle} />
          )}
        </View>
      </KeyboardAvoidingView>
    </BasePage>
  )
}

export default PlacementSurveyPage

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: {
    width: size(924),
    height: size(702),
    marginTop: size(70),
    ...theme.panel,
  },
  adultCard: { width: '64%', flex: 1, marginTop: size(44), backgroundColor: theme.fill_base },
  adultResult: { marginTop: size(178), borderTopLeftRadius: size(16), borderTopRightRadius: size(16) },
  adultHead: { position: 'absolute', top: 0, width: '100%', height: size(240) },
  adultBar: { backgroundColor: theme.fill_base },
  adultTitle: {
    position: 'absolute',
    top: size(88),
    alignSelf: 'center',
    color: theme.text_color_inverse,
    fontSize: size(34),
  },
  white: { tintColor: theme.text_color_inverse },
})
