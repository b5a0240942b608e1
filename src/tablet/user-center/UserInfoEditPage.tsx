import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { FIREBASE_SCREEN_USER_INFO_EDIT } from '@/core/analytics'
import type { ApiFailure } from '@/core/http'
import { switchChildModel } from '@/core/models/switchChildModel'
import { userModel } from '@/core/models/userModel'
import { getPrimaryColor, getWholeUrl } from '@/core/utils'
import { countryIsCn, i18n, useTexts } from '@/i18n'
import addPhoto from '@/static/user-center/add_photo.svg'
import addPhotoAdult from '@/static/user-center/add_photo_adult.svg'
import { Avatar } from '../components/avatar'
import { Button } from '../components/button'
import { GenderSelect } from '../components/genderSelect'
import { KeyboardAvoidingView } from '../components/keyboardAvoidingView'
import { NicknameInput } from '../components/nicknameInput'
import { Picture } from '../components/picture'
import { BirthdaySelect, getProfileError, useProfileFields } from '../components/profileForm'
import { size, theme } from '../components/theme'
import { Toast } from '../components/toast'
import { canPickPhoto } from '../pickPhoto'
import { canSaveProfile, getChecks } from './profileForm'
import { UserCenterFrame } from './UserCenterFrame'
import { useAvatarUpload } from './useAvatarUpload'
import { useProfile } from './useProfile'

const UserInfoEditPage = () => {
  const t = useTexts()
  const { goBack, isFocused } = useNavigation()
  const { profile, isAdultStyle } = useProfile()
  const { fields, set } = useProfileFields(profile)
  const { isUploading, chooseAvatar } = useAvatarUpload(isAdultStyle)
  // Two quick presses would save twice, and leave two pages.
  const isSaving = userModel.updateInfo.useLoading()

  const save = async () => {
    const error = getProfileError(fields, getChecks())
    if (error) return Toast.show(i18n.t(error))
    try {
      await userModel.updateInfo(fields)
      Toast.show(i18n.t('common:saveSuccess'))
      switchChildModel.getChildList(false)
      // Whoever did not wait is on another page by now.
      if (isFocused()) goBack()
    } catch (failure) {
      const { businessCode, message } = failure as ApiFailure
      Toast.show(businessCode === 'invalid.nickname' ? message : i18n.t('common:saveFail'))
    }
  }

  return (
    <UserCenterFrame
      title={t('userCenter:infoEdit')}
      isAdultStyle={isAdultStyle}
      showSpin={isUploading}
      firebaseScreen={FIREBASE_SCREEN_USER_INFO_EDIT}
    >
      <KeyboardAvoidingView offsetY={size(24)} style={styles.form}>
        <View>
          <Avatar
            uri={getWholeUrl(profile.headerSmall)}
            size={size(120)}
            label={t('common:choosePhoto')}
            onPress={canPickPhoto ? chooseAvatar : undefined}
          />
          {canPickPhoto && (
            <View style={styles.badge}>
              <Picture source={isAdultStyle ? addPhotoAdult : addPhoto} style={styles.camera} />
            </View>
          )}
        </View>
        {countryIsCn() && (
          <NicknameInput
            randomEnable={false}
            placeholder={t('survey:localNicknamePlaceholder')}
            value={fields.localNickname}
            onChange={(localNickname) => set({ localNickname })}
            isAdultStyle={isAdultStyle}
          />
        )}
        <NicknameInput
          randomEnable={false}
          value={fields.nickname}
          onChange={(nickname) => set({ nickname })}
          isAdultStyle={isAdultStyle}
        />
        <BirthdaySelect
          value={fields.birthday}
          onChange={(birthday) => set({ birthday })}
          isAdultStyle={isAdultStyle}
          style={styles.select}
        />
        <GenderSelect value={fields.gender} onChange={(gender) => set({ gender })} isAdultStyle={isAdultStyle} />
        <Button
          title={t('common:save')}
          titleStyle={styles.saveText}
          style={[styles.save, isAdultStyle && styles.saveAdult, { backgroundColor: getPrimaryColor(!isAdultStyle) }]}
          disabled={isSaving || !canSaveProfile(fields, profile)}
          onPress={save}
        />
      </KeyboardAvoidingView>
    </UserCenterFrame>
  )
}

export default UserInfoEditPage

const styles = StyleSheet.create({
  form: { width: size(460), alignItems: 'center', alignSelf: 'center' },
  badge: { position: 'absolute', right: 0, bottom: 0, pointerEvents: 'none' },
  camera: { width: size(36), height: size(36) },
  select: { alignSelf: 'stretch' },
  save: { width: size(302), height: size(60), marginTop: size(32), borderRadius: size(30) },
  saveAdult: { borderRadius: size(12) },
  saveText: { color: theme.text_color_inverse, fontSize: theme.font_size_xl },
})
