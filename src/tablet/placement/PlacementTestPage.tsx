import { StackActions, useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { CourseSeriesId } from '@/core/constants/courses'
import { IS_STATIC_DATA } from '@/core/constants/demoData'
import { AppId } from '@/core/constants/subjects'
import { userModel } from '@/core/models/userModel'
import { getAge, getPlacementAgeLimits, showPlacementResult } from '@/core/utils'
import { i18n, type TextKey, useTexts } from '@/i18n'
import companion from '@/static/placement/companion.svg'
import companionTest from '@/static/placement/companion_test.svg'
import ground from '@/static/placement/ground.svg'
import warning from '@/static/placement/warning.svg'
import { Alert } from '../components/alert'
import { useLeaving } from '../components/alert/useLeaving'
import { GenderSelect } from '../components/genderSelect'
import { KeyboardAvoidingView } from '../components/keyboardAvoidingView'
import { NicknameInput } from '../components/nicknameInput'
import { BasePage } from '../components/page'
import { Picture } from '../components/picture'
import { BirthdaySelect, getProfileError, useProfileFields } from '../components/profileForm'
import { Text } from '../components/text'
import { size, theme } from '../components/theme'
import { Toast } from '../components/toast'
import { Touchable } from '../components/touchable'
import { NotSuitableSection } from '../courses/NotSuitableSection'
import { SurveyNextButton, SurveyStepTitle } from './controls'
import { loadSet } from './loadSet'
import { Level, placementResultModel, placementTestModel, setLevel } from './placementModels'
import { tellFailure } from './tellFailure'
import { useDelayedSpin } from './useDelayedSpin'

enum PlacementTestStep {
  NotSuitable,
  UserInfo,
  Level,
  TestDesc,
}

/** `nextHandle` leads to the next step, or to where a level leads that is known already. */
type SectionProps = { nextHandle(level?: Level): void; run(work: () => Promise<unknown>): void }

const PlacementUserInfoSection = ({ nextHandle, run }: SectionProps) => {
  const t = useTexts()
  const { fields, set } = useProfileFields(userModel.use())
  const { nickname, birthday, gender } = fields
  const save = async () => {
    await userModel.updateInfo({ nickname, birthday, gender })
    const age = getAge(birthday)
    const { minAge, maxAge } = getPlacementAgeLimits(false, AppId.English)
    if (age >= minAge && age <= maxAge) return nextHandle()
    await placementResultModel.uploadResult(Level.NotSuitable)
    userModel.getUserInfo()
    nextHandle(Level.NotSuitable)
  }
  const goOn = () => {
    const error = getProfileError(fields, ['nickname', 'nicknameLetters', 'birthday', 'gender'])
    if (error) return Toast.show(t(error))
    run(save)
  }
  return (
    <View style={styles.form}>
      <SurveyStepTitle title={t('placementTest:userInfoTitle')} subtitle={t('placementTest:userInfoSubtitle')} />
      <NicknameInput value={nickname} gender={gender} onChange={(text) => set({ nickname: text })} />
      <BirthdaySelect value={birthday} onChange={(day) => set({ birthday: day })} style={styles.wide} />
      <GenderSelect value={gender} onChange={(chosen) => set({ gender: chosen })} />
      <SurveyNextButton title={t('placementTest:next')} disabled={!nickname} style={styles.next} onPress={goOn} />
    </View>
  )
}

const bases: { isBeginner: boolean; name: TextKey }[] = [
  { isBeginner: true, name: 'placementTest:zeroBased' },
  { isBeginner: false, name: 'placementTest:basicKnowledge' },
]
/** Whoever begins with the alphabet needs no test. */
const PlacementLevelSection = ({ nextHandle, run }: SectionProps) => {
  const t = useTexts()
  const [isBeginner, setIsBeginner] = useState<boolean>()
  const begin = async () => {
    await setLevel(Level.Basic).catch((failure) => {
      // A demo goes on, whatever the school says.
      if (!IS_STATIC_DATA) throw failure
    })
    nextHandle(Level.Basic)
  }
  const goOn = () => {
    if (isBeginner === undefined) return Toast.show(t('placementTest:enLevelToast'))
    if (!isBeginner) return nextHandle()
    Alert.show({
      content: t('placementTest:levelHint'),
      buttons: [{ text: i18n.t('common:cancel') }, { text: i18n.t('common:confirm'), onPress: () => run(begin) }],
    })
  }
  return (
    <View style={styles.step}>
      <SurveyStepTitle title={t('placementTest:enLevelTitle')} subtitle={t('placementTest:enLevelSubtitle')} />
      <View style={styles.bases} accessibilityRole="radiogroup">
        {bases.map((base) => {
          const isChosen = isBeginner === base.isBeginner
          return (
            <Touchable
              key={base.name}
              style={[styles.base, isChosen && styles.chosen]}
              accessibilityRole="radio"
              aria-checked={isChosen}
              onPress={() => setIsBeginner(base.isBeginner)}
            >
              <Text style={[styles.baseText, isChosen && styles.chosenText]}>{t(base.name)}</Text>
            </Touchable>
          )
        })}
      </View>
      <SurveyNextButton title={t('placementTest:next')} style={styles.last} onPress={goOn} />
    </View>
  )
}

const PlacementTestDescSection = ({ seriesId, run }: Pick<SectionProps, 'run'> & { seriesId?: CourseSeriesId }) => {
  const t = useTexts()
  const { dispatch, isFocused } = useNavigation()
  const begin = async () => {
    const { response } = await placementTestModel.getTests(0, 0)
    if (!response.next) return Toast.show(i18n.t('common:netError'))
    const gradeTestData = await loadSet(response.next)
    // Whoever did not wait is on another page by now.
    if (isFocused()) dispatch(StackActions.replace('PlacementTestTestPage', { gradeTestData, showWarmUpPage: true, seriesId }))
  }
  return (
    <View style={styles.step}>
      <SurveyStepTitle title={t('placementTest:testDescTitle')} subtitle={t('placementTest:testDescSubtitle')} />
      <View style={styles.rules}>
        <View style={styles.hint}>
          <Picture source={warning} style={styles.warning} />
          <Text bold style={styles.hintText}>
            {t('placementTest:testHint')}
          </Text>
        </View>
        {(['placementTest:testRule1', 'placementTest:testRule2'] as const).map((rule) => (
          <View key={rule} style={styles.rule}>
            <View style={styles.bullet} />
            <Text style={styles.ruleText}>{t(rule)}</Text>
          </View>
        ))}
      </View>
      <SurveyNextButton title={t('placementTest:testStart')} style={styles.last} onPress={() => run(begin)} />
    </View>
  )
}

/** Before the test: who the learner is, and whether there is anything to test. */
const PlacementTestPage = ({ seriesId }: { seriesId?: CourseSeriesId }) => {
  const t = useTexts()
  const { goBack, dispatch, isFocused } = useNavigation()
  const { isSpinning, run } = useDelayedSpin()
  const [isTooYoungOrOld] = useState(() => {
    const { birthday } = userModel.get()
    return !!birthday && showPlacementResult(getAge(birthday), false)
  })
  const [step, setStep] = useState(isTooYoungOrOld ? PlacementTestStep.NotSuitable : PlacementTestStep.UserInfo)
  const isNotSuitable = step === PlacementTestStep.NotSuitable

  const close = useLeaving(
    goBack,
    isNotSuitable
      ? undefined
      : {
          content: t('placementTest:backHint'),
          buttons: [{ text: i18n.t('common:cancel2') }, { text: i18n.t('common:confirm2'), onPress: goBack }],
        },
  )
  const nextHandle = (level?: Level) => {
    Toast.hide()
    if (level === undefined) setStep(step + 1)
    else if (level === Level.NotSuitable) setStep(PlacementTestStep.NotSuitable)
    else if (isFocused()) dispatch(StackActions.replace('PlacementTestResultPage'))
  }
  const section = { nextHandle, run: (work: () => Promise<unknown>) => void run(work).catch(tellFailure) }

  return (
    <BasePage
      backgroundProps={{ color: '#9FE1FD', image: ground }}
      navBarProps={{ onLeftPress: close, onlyLeftButton: true }}
      showSpin={isSpinning}
      spinType="system"
      showContent
    >
      <KeyboardAvoidingView offsetY={size(210)} style={styles.content}>
        <View style={styles.card}>
          {isNotSuitable && (
            <View style={styles.notSuitable}>
              <NotSuitableSection nextHandle={isTooYoungOrOld ? undefined : close} />
            </View>
          )}
          {step === PlacementTestStep.UserInfo && <PlacementUserInfoSection {...section} />}
          {step === PlacementTestStep.Level && <PlacementLevelSection {...section} />}
          {step === PlacementTestStep.TestDesc && <PlacementTestDescSection {...section} seriesId={seriesId} />}
        </View>
        {!isNotSuitable && (
          <View style={styles.corner}>
            <Picture source={step === PlacementTestStep.TestDesc ? companionTest : companion} style={styles.companion} />
          </View>
        )}
      </KeyboardAvoidingView>
    </BasePage>
  )
}

export default PlacementTestPage

const centred = { alignItems: 'center', justifyContent: 'center' } as const
const styles = StyleSheet.create({
  content: { flex: 1, ...centred },
  card: { width: size(924), height: size(670), ...theme.panel },
  corner: { position: 'absolute', right: size(20), bottom: size(24), pointerEvents: 'none' },
  companion: { width: size(200), height: size(200) },
  notSuitable: { flex: 1, ...centred },
  form: { width: size(526), alignSelf: 'center', alignItems: 'center' },
  wide: { alignSelf: 'stretch' },
  step: { flex: 1, alignItems: 'center' },
  next: { marginTop: size(40) },
  last: { marginTop: 'auto', marginBottom: size(48) },
  bases: { gap: size(24), marginTop: size(40) },
  base: { width: size(526), height: size(60), borderRadius: size(30), backgroundColor: '#F6F6F6', ...centred },
  chosen: { backgroundColor: '#65D0F4' },
  baseText: { color: theme.text_color_medium, fontSize: theme.font_size_xl },
  chosenText: { color: theme.text_color_inverse },
  rules: { width: size(600), gap: size(24), marginTop: size(40) },
  hint: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(20),
    padding: size(24),
    borderRadius: size(20),
    backgroundColor: theme.fill_normal,
  },
  warning: { width: size(56), height: size(56) },
  hintText: { flex: 1, color: theme.text_color_medium, fontSize: theme.font_size_xl },
  rule: { flexDirection: 'row', alignItems: 'center', gap: size(16), paddingHorizontal: size(24) },
  bullet: { width: size(10), height: size(10), borderRadius: size(5), backgroundColor: theme.brandPrimary },
  ruleText: { flex: 1, color: theme.text_color_medium, fontSize: theme.font_size_xl, lineHeight: size(30) },
})
