import { useNavigation } from '@react-navigation/native'
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { useIsLoggedIn } from '@/core/account/useLogin'
import { userModel } from '@/core/models/userModel'
import { getStaticUrl, getViewPosition, isMultiSubject } from '@/core/utils'
import { useTexts } from '@/i18n'
import { Avatar } from '../../components/avatar'
import { I18nText, Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import type { Navigation } from '../../routes'
import { Coins } from './Coins'

/** A place on the screen. */
export type Position = { x: number; y: number }

type UserStatusProps = {
  isAdultStyle?: boolean
  /** Hears where on the screen the coin stands, for coins that fly there. */
  setPosition?(position: Position): void
}

/** Who is learning, with the way to the learner's own page, or in. */
export const UserStatus = ({ isAdultStyle = false, setPosition }: UserStatusProps) => {
  const t = useTexts()
  const { navigate } = useNavigation<Navigation>()
  const isLoggedIn = useIsLoggedIn()
  const { headerSmall, nickname, localNickname, appVersion } = userModel.use()
  const hasCoins = isMultiSubject(appVersion)
  const name = localNickname || nickname || ''
  const coin = useRef<View>(null)

  const tellPosition = async () => {
    if (!coin.current) return
    const { pageX, pageY } = await getViewPosition(coin.current)
    setPosition?.({ x: pageX, y: pageY })
  }
  return (
    <View
      style={[styles.capsule, isAdultStyle && styles.adult, !hasCoins && styles.short, name.length > 6 && styles.long]}
      onLayout={tellPosition}
    >
      <Touchable style={styles.learner} onPress={() => navigate(isLoggedIn ? 'UserCenterPage' : 'LoginPage')} testID="learner">
        <Avatar uri={getStaticUrl(headerSmall)} size={size(50)} />
        {isLoggedIn ? (
          <I18nText isBold style={styles.name} numberOfLines={1}>
            {name}
          </I18nText>
        ) : (
          <Text bold style={styles.name}>
            {t('home:login')}
          </Text>
        )}
      </Touchable>
      {hasCoins && <Coins coinRef={coin} onLayout={tellPosition} />}
    </View>
  )
}

const adultScale = 0.7
const styles = StyleSheet.create({
  capsule: {
    minWidth: size(270),
    height: size(56),
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(16),
    paddingLeft: size(3),
    paddingRight: size(8),
    borderRadius: size(28),
    backgroundColor: theme.fill_base,
    boxShadow: `0 0 0 ${size(4)}px rgba(255, 255, 255, 0.28)`,
  },
  adult: { transform: [{ scale: adultScale }], transformOrigin: 'left center', boxShadow: 'none' },
  long: { minWidth: size(280) },
  short: { minWidth: size(180 / adultScale) },
  learner: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', gap: size(11) },
  name: { maxWidth: size(260), color: theme.text_color_medium, fontSize: size(21) },
})
