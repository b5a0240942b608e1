/*
 * Shows the learner's avatar and name in a capsule on the home screen, or an invitation to log in.
 * The login state decides two things: whether the capsule is a plain view or a touchable that
 * opens the login page, and whether a log-out icon stands beside it. Name, picture and gender come
 * from the user model through its hook.
 */
import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { passportModel } from '@/core/account/passportModel'
import { useIsLoggedIn } from '@/core/account/useIsLoggedIn'
import { userModel } from '@/core/models/userModel'
import { useTexts } from '@/i18n'
import defaultAdult from '@/static/avatars/default_adult.svg'
import defaultBoy from '@/static/avatars/default_boy.svg'
import defaultGirl from '@/static/avatars/default_girl.svg'
import logOutPicture from '@/static/icons/log_out.svg'
import { DefaultImage } from '../components/defaultImage'
import { Icon } from '../components/icon'
import { I18nText, Text } from '../components/text'
import { screenScale, theme } from '../components/theme'
import { Touchable } from '../components/touchable'
import type { Navigation } from '../routes'

/** Who is learning, with the way in and out. */
export const UserStatus = ({ isAdultStyle }: { isAdultStyle: boolean }) => {
  const t = useTexts()
  const { navigate } = useNavigation<Navigation>()
  const isLoggedIn = useIsLoggedIn()
  const { headerSmall, nickname, localNickname, gender } = userModel.use()
  // The adult style wins over gender, and every gender other than 2, an unset one included, gets
  // the boy: a child's home before the profile has loaded shows `defaultBoy`.
  const defaultAvatar = isAdultStyle ? defaultAdult : gender === 2 ? defaultGirl : defaultBoy
  // Both wrappers below hold this same content. An empty `localNickname` falls through to
  // `nickname`, since `||` skips empty strings as well as missing ones.
  const content = (
    <>
      <DefaultImage url={headerSmall} style={styles.avatar} defaultImageUrl={defaultAvatar} defaultImageStyle={styles.avatar} />
      {isLoggedIn ? (
        <I18nText isBold style={styles.name} numberOfLines={1}>
          {localNickname || nickname || ''}
        </I18nText>
      ) : (
        <Text bold style={styles.name}>
          {t('home:login')}
        </Text>
      )}
    </>
  )
  return (
    <View style={styles.row}>
      {isLoggedIn ? (
        <View style={styles.capsule}>{content}</View>
      ) : (
        <Touchable style={styles.capsule} onPress={() => navigate('LoginPage')}>
          {content}
        </Touchable>
      )}
      {isLoggedIn && (
        <Icon
          source={logOutPicture}
          label={t('userCenter:logOut')}
          style={styles.logOut}
          imageStyle={styles.logOutPicture}
          activeOpacity={theme.opacity_active}
          onPress={passportModel.logout}
        />
      )}
    </View>
  )
}

/**
 * `StyleSheet.create` below calls this while the module loads, so it has to be defined first.
 */
const size = (design: number) => design * screenScale
/**
 * The radii are half the heights, which gives round ends: 60 high with 30, 48 with 24. The avatar
 * fills the capsule's inner height, 60 - 2 * 6 = 48.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size(14) },
  capsule: {
    minWidth: size(180),
    height: size(60),
    flexDirection: 'row',
    alignItems: 'center',
    padding: size(6),
    paddingRight: size(28),
    borderRadius: size(30),
    backgroundColor: theme.fill_base,
    boxShadow: '0 4px 14px rgba(11, 110, 147, 0.12)',
  },
  avatar: { width: size(48), height: size(48), borderRadius: size(24) },
  name: { maxWidth: size(260), marginLeft: size(12), color: theme.text_color_medium, fontSize: theme.font_size_xl },
  logOut: { width: size(48), height: size(48), borderRadius: size(24), backgroundColor: theme.fill_base },
  logOutPicture: { width: size(24), height: size(24) },
})
