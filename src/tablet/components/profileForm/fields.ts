import { validate } from '@/core/constants/validation'
import type { EditableProfile, UserProfile } from '@/core/models/userModel'
import type { TextKey } from '@/i18n'

export type ProfileFields = Required<EditableProfile>

/** Chinese names are short. */
const longestLocalNickname = 4

const checks = {
  localNickname: ({ localNickname }: ProfileFields) => !localNickname && 'survey:localNicknameToast',
  localNicknameLength: ({ localNickname }: ProfileFields) =>
    localNickname.length > longestLocalNickname && 'error:invalidLocalNickname2',
  localNicknameLetters: ({ localNickname }: ProfileFields) => validate('localNickname', localNickname),
  nickname: ({ nickname }: ProfileFields) => !nickname && 'survey:nicknameToast',
  nicknameLetters: ({ nickname }: ProfileFields) => validate('nickname', nickname),
  birthday: ({ birthday }: ProfileFields) => !birthday && 'survey:birthdayToast',
  gender: ({ gender }: ProfileFields) => !gender && 'survey:genderToast',
} satisfies Record<string, (fields: ProfileFields) => TextKey | undefined | false>

/** A check by its name, or one that only its form has. */
export type ProfileCheck = keyof typeof checks | (() => TextKey | undefined | false)

/** What is wrong with a profile: the first of the checks that fails says it. */
export const getProfileError = (fields: ProfileFields, order: ProfileCheck[]): TextKey | undefined => {
  for (const check of order) {
    const error = typeof check === 'string' ? checks[check](fields) : check()
    if (error) return error
  }
}

/** The school writes "0000-00-00" for a birthday that it does not know. */
const toKnown = (birthday = '') => (birthday === '0000-00-00' ? '' : birthday)

export const toFields = ({ nickname, localNickname, birthday, gender }: Partial<UserProfile>): ProfileFields => ({
  nickname: nickname || '',
  localNickname: localNickname || '',
  birthday: toKnown(birthday),
  gender: gender || 0,
})
