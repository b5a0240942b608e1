import { useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { UserProfile } from '@/core/models/userModel'
import { getBirthdayData, getFirstBirthday } from '@/core/utils'
import { useTexts } from '@/i18n'
import { FormSelect } from '../formSelect'
import { Picker } from '../picker'
import { type ProfileFields, toFields } from './fields'

export * from './fields'

/** The fields of a form about the learner: what was typed or cleared, over what the school knows and may tell again at any time. */
export const useProfileFields = (profile: Partial<UserProfile>) => {
  const [typed, setTyped] = useState<Partial<ProfileFields>>({})
  const fields = { ...toFields(profile), ...typed }
  const set = (changes: Partial<ProfileFields>) => setTyped((last) => ({ ...last, ...changes }))
  return { fields, set }
}

const twoDigits = (value: string | number) => String(value).padStart(2, '0')

type BirthdaySelectProps = {
  value: string
  onChange(birthday: string): void
  isAdultStyle?: boolean
  style?: StyleProp<ViewStyle>
}

export const BirthdaySelect = ({ value, onChange, isAdultStyle = false, style }: BirthdaySelectProps) => {
  const t = useTexts()
  const choose = () => {
    const reach = { birthday: value, isAdult: isAdultStyle }
    Picker.show({
      pickerData: getBirthdayData(reach),
      selectedValue: getFirstBirthday(reach),
      onPickerConfirm: (chosen) => onChange(chosen.map(twoDigits).join('-')),
      isAdultStyle,
    })
  }
  return (
    <FormSelect
      placeholder={t('survey:birthdayPlaceholder')}
      value={value}
      onPress={choose}
      isAdultStyle={isAdultStyle}
      style={style}
    />
  )
}
