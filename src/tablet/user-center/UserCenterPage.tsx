import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { passportModel } from '@/core/account/passportModel'
import { FIREBASE_SCREEN_USER_CENTER } from '@/core/analytics'
import { IS_DEV } from '@/core/config'
import { JS_VERSION } from '@/core/constants/app'
import { switchChildModel } from '@/core/models/switchChildModel'
import { getPrimaryColor } from '@/core/utils'
import { i18n, useTexts } from '@/i18n'
import { device } from '@/platform/device'
import switchChild from '@/static/user-center/switch_child.svg'
import { Alert, AlertType } from '../components/alert'
import { Button } from '../components/button'
import { CoverSpin } from '../components/coverSpin'
import { Picture } from '../components/picture'
import { Text } from '../components/text'
import { size, theme } from '../components/theme'
import { Touchable } from '../components/touchable'
import { ButtonList } from './ButtonList'
import { userCenterButtons, userCenterButtonsAdult } from './buttons'
import { DevTools } from './DevTools'
import { SwitchChildSheet } from './SwitchChildSheet'
import { UserCenterFrame } from './UserCenterFrame'
import { UserInfoSection } from './UserInfoSection'
import { useProfile } from './useProfile'

/** Whether the family has more than one child to choose from. */
const useHasChildren = (isAdultStyle: boolean) => {
  const [hasChildren, setHasChildren] = useState(false)
  useEffect(() => {
    if (isAdultStyle) return
    switchChildModel.getChildList().then(
      ({ response }) => setHasChildren(response.length > 1),
      () => {},
    )
  }, [isAdultStyle])
  return hasChildren
}

const UserCenterPage = () => {
  const t = useTexts()
  const navigation = useNavigation()
  const { isAdultStyle } = useProfile()
  const [isLoading, setIsLoading] = useState(false)
  const [isChoosing, setIsChoosing] = useState(false)
  const hasChildren = useHasChildren(isAdultStyle)

  /** Nothing can be opened until then: it would stay, and whoever signs in next would hand it in. */
  const leave = async () => {
    CoverSpin.show({ isOverDialogs: true })
    await passportModel.logout().catch(() => {})
    CoverSpin.hide()
    if (navigation.isFocused()) navigation.goBack()
  }
  const logOut = () => {
    Alert.show({
      type: AlertType.Despair,
      content: i18n.t('userCenter:logOutTips'),
      buttons: [{ text: i18n.t('common:cancel') }, { text: i18n.t('common:confirm'), onPress: leave }],
    })
  }

  return (
    <>
      <UserCenterFrame
        title={t('userCenter:title')}
        isAdultStyle={isAdultStyle}
        showSpin={isLoading}
        firebaseScreen={FIREBASE_SCREEN_USER_CENTER}
      >
        <UserInfoSection />
        {hasChildren && (
          <Touchable style={styles.switchChild} onPress={() => setIsChoosing(true)}>
            <Picture source={switchChild} style={styles.switchIcon} />
            <Text style={styles.switchText}>{t('userCenter:switchChild')}</Text>
          </Touchable>
        )}
        <ButtonList buttonList={isAdultStyle ? userCenterButtonsAdult : userCenterButtons} onLoading={setIsLoading} />
        <Button
          title={t('userCenter:logOut')}
          titleStyle={styles.logOutText}
          style={[styles.logOut, isAdultStyle && styles.logOutAdult, { backgroundColor: getPrimaryColor(!isAdultStyle) }]}
          onPress={logOut}
        />
        <Text style={styles.version}>
          {`${t('userCenter:majorVersion')}${device.shellVersion || '2.4.0'}  ${t('userCenter:minorVersion')}${JS_VERSION}`}
        </Text>
      </UserCenterFrame>
      <SwitchChildSheet visible={isChoosing} onHide={() => setIsChoosing(false)} onLoading={setIsLoading} />
      {IS_DEV && <DevTools />}
    </>
  )
}

export default UserCenterPage

const styles = StyleSheet.create({
  switchChild: {
    position: 'absolute',
    top: size(44),
    right: size(44),
    minHeight: size(44),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: size(18),
    borderRadius: size(22),
    backgroundColor: theme.fill_base,
  },
  switchIcon: { width: size(24), height: size(24), marginRight: size(6) },
  switchText: { color: theme.brandPrimary, fontSize: theme.font_size_lg },
  logOut: { width: size(302), height: size(60), alignSelf: 'center', marginTop: size(20), borderRadius: size(30) },
  logOutAdult: { borderRadius: size(12) },
  logOutText: { fontSize: theme.font_size_xl },
  version: { marginTop: size(16), color: theme.text_color_disabled, fontSize: theme.font_size_sm, textAlign: 'center' },
})
