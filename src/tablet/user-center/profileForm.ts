import type { UserProfile } from '@/core/models/userModel'
import { countryIsCn } from '@/i18n'
import type { ProfileCheck, ProfileFields } from '../components/profileForm/fields'

/** Chinese names are asked for in the Chinese regions alone. */
export const getChecks = (): ProfileCheck[] =>
  countryIsCn()
    ? ['localNickname', 'localNicknameLength', 'nickname', 'nicknameLetters', 'birthday', 'gender', 'localNicknameLetters']
    : ['nickname', 'nicknameLetters', 'birthday', 'gender']

/** There is something to save, and nothing is missing. */
export const canSaveProfile = (fields: ProfileFields, profile: Partial<UserProfile>) => {
  const { nickname, birthday, gender, localNickname } = fields
  const isChanged = (Object.keys(fields) as (keyof ProfileFields)[]).some((name) => fields[name] !== profile[name])
  return isChanged && !!nickname && !!birthday && !!gender && (!!localNickname || !countryIsCn())
}
