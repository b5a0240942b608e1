import { validate } from '@/core/constants/validation'
import type { EditableProfile, UserProfile } from '@/core/models/userModel'
import { countryIsCn, type TextKey } from '@/i18n'

export type ProfileFields = Required<EditableProfile>

/** Chinese names are short; they are asked for in the Chinese regions alone. */
const longestLocalNickname = 4

/** What is wrong with a profile, the first thing only. */
export const getProfileError = ({ localNickname, nickname, birthday, gender }: ProfileFields): TextKey | undefined => {
  if (countryIsCn() && !localNickname) return 'survey:localNicknameToast'
  if (countryIsCn() && localNickname.length > longestLocalNickname) return 'error:invalidLocalNickname2'
  if (!nickname) return 'survey:nicknameToast'
  const nicknameError = validate('nickname', nickname)
  if (nicknameError) return nicknameError
  if (!birthday) return 'survey:birthdayToast'
  if (!gender) return 'survey:genderToast'
  return countryIsCn() ? validate('localNickname', localNickname) : undefined
}

/** There is something to save, and nothing is missing. */
export const canSaveProfile = (fields: ProfileFields, profile: Partial<UserProfile>) => {
  const { nickname, birthday, gender, localNickname } = fields
  const isChanged = (Object.keys(fields) as (keyof ProfileFields)[]).some((name) => fields[name] !== profile[name])
  return isChanged && !!nickname && !!birthday && !!gender && (!!localNickname || !countryIsCn())
}

/** The school writes "0000-00-00" for a birthday that it does not know. */
const toKnown = (birthday = '') => (birthday === '0000-00-00' ? '' : birthday)

/** What is still empty takes the profile's own value. */
export const fillFields = (fields: ProfileFields, profile: Partial<UserProfile>): ProfileFields => ({
  nickname: fields.nickname || profile.nickname || '',
  localNickname: fields.localNickname || profile.localNickname || '',
  birthday: fields.birthday || toKnown(profile.birthday),
  gender: fields.gender || profile.gender || 0,
})
