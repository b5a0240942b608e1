import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppId } from '@/core/constants/subjects'
import { userModel } from '@/core/models/userModel'
import { getAge, getPlacementAgeLimits } from '@/core/utils'
import { countryIsCn, useTexts } from '@/i18n'
import { FormSelect } from '../components/formSelect'
import { GenderSelect } from '../components/genderSelect'
import { NicknameInput } from '../components/nicknameInput'
import { Picker } from '../components/picker'
import { BirthdaySelect, getProfileError, useProfileFields } from '../components/profileForm'
import { size } from '../components/theme'
import { Toast } from '../components/toast'
import { SurveyNextButton, SurveyStepTitle } from './controls'
import { getGradeData, getGradeList } from './options'
import type { StepProps } from './steps'

/** The school year that most children of that age are in. */
export const guessGrade = (birthday: string, appId: AppId) => {
  if (!birthday) return 0
  const age = getAge(birthday)
  const { minAge, maxAge } = getPlacementAgeLimits(true, AppId.English)
  const grades = getGradeList(appId)
  if (age < minAge) return 0
  if (age > maxAge) return grades.length - 1
  return Math.max(
    grades.findIndex((grade) => grade.age === age),
    0,
  )
}

/** These surveys have no second step. */
const endsHere = [AppId.Speech, AppId.Piano, AppId.Math]

/** Who the child is. */
export const SurveyUserInfoSection = ({ nextHandle, appId, isAdultStyle }: StepProps) => {
  const t = useTexts()
  const { fields, set } = useProfileFields(userModel.use())
  const [grade, setGrade] = useState<number>()
  const { localNickname, nickname, birthday, gender } = fields
  const selectStyle = [styles.wide, !isAdultStyle && styles.asFarAsNames]

  const chooseGrade = () =>
    Picker.show({
      pickerData: getGradeData(appId),
      selectedValue: [grade ?? guessGrade(birthday, appId)],
      onPickerConfirm: ([chosen]) => setGrade(Number(chosen)),
      isAdultStyle,
    })
  // Families elsewhere have none to give.
  const hasChineseName = countryIsCn()
  const goOn = () => {
    const error = getProfileError(fields, [
      ...(hasChineseName ? (['localNickname'] as const) : []),
      'nickname',
      'nicknameLetters',
      'birthday',
      () => grade === undefined && 'survey:gradeToast',
      'gender',
      ...(hasChineseName ? (['localNicknameLetters', 'localNicknameLength'] as const) : []),
    ])
    if (error) return Toast.show(t(error))
    nextHandle({ ...fields, age: getAge(birthday), answer1: grade })
  }

  return (
    <View style={[styles.form, isAdultStyle && styles.formAdult]}>
      <SurveyStepTitle
        title={t('placementTest:userInfoTitle')}
        subtitle={t('placementTest:userInfoSubtitle')}
        isAdultStyle={isAdultStyle}
      />
      {hasChineseName && (
        <NicknameInput
          randomEnable={false}
          placeholder={t('survey:localNicknamePlaceholder')}
          value={localNickname}
          onChange={(text) => set({ localNickname: text })}
          isAdultStyle={isAdultStyle}
        />
      )}
      <NicknameInput value={nickname} gender={gender} onChange={(text) => set({ nickname: text })} isAdultStyle={isAdultStyle} />
      <BirthdaySelect
        value={birthday}
        onChange={(day) => set({ birthday: day })}
        isAdultStyle={isAdultStyle}
        style={selectStyle}
      />
      <FormSelect
        placeholder={t('survey:gradePlaceholder')}
        value={grade === undefined ? '' : t(getGradeList(appId)[grade]!.name)}
        onPress={chooseGrade}
        autoFont
        isAdultStyle={isAdultStyle}
        style={selectStyle}
      />
      <GenderSelect value={gender} onChange={(chosen) => set({ gender: chosen })} isAdultStyle={isAdultStyle} />
      <SurveyNextButton
        title={endsHere.includes(appId) ? t('majorCourse:startLearning') : undefined}
        disabled={!nickname}
        isAdultStyle={isAdultStyle}
        style={styles.next}
        onPress={goOn}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  form: { width: size(526), alignSelf: 'center', alignItems: 'center' },
  formAdult: { width: size(400) },
  wide: { alignSelf: 'stretch' },
  /** Below each other, all four fields are equally far apart. */
  asFarAsNames: { marginTop: size(20) },
  next: { marginTop: size(24) },
})
