import { CommonActions, useNavigation } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { Linking, ScrollView, StyleSheet } from 'react-native'
import { getBrandIntroducePoster, getBrandIntroduceVideo } from '@/core/brandVideo'
import { ClassroomMode, ClassroomType } from '@/core/constants/classroom'
import { isUsePlay2d, setUsePlay2d } from '@/core/sound/play2d'
import { countryIsCn, getServiceFromCountry, i18n, useTexts } from '@/i18n'
import parentsApp from '@/static/code/parents_app.svg'
import { enterClassroom } from '../classroom'
import { Alert } from '../components/alert'
import { EyeShield } from '../components/eyeShield'
import { Picture } from '../components/picture'
import { Text } from '../components/text'
import { size, theme } from '../components/theme'
import { VideoPage } from '../components/videoPage'
import type { RouteName } from '../routes'
import { checkAppUpdate, syncCodePush } from '../updates'
import { ButtonType, getShownButtons, type UserCenterButton } from './buttons'
import { createLogUpload } from './createLogUpload'
import { LanguageSelectSheet } from './LanguageSelectSheet'
import { ButtonRow, ClearCacheRow, SwitchRow } from './rows'
import { useProfile } from './useProfile'

const playBrandVideo = () => {
  const poster = getBrandIntroducePoster()
  VideoPage.show({ url: getBrandIntroduceVideo(), poster, hidePoster: !poster })
}

const testPerformance = () =>
  enterClassroom({
    lessonId: 1,
    roomId: 814825,
    userRole: ClassroomMode.Student,
    roomType: ClassroomType.BenchMark,
  })

/** Accounts are deleted by the parents' app, which children's accounts can be shown the way to. */
const tellHowToUnsubscribe = (isAdultStyle: boolean) => {
  Alert.show({
    content: i18n.t('userCenter:unsubscribeInfo'),
    buttons: [{ text: i18n.t('other:gotIt') }],
    attachContent: !isAdultStyle && (
      <>
        <Picture source={parentsApp} style={styles.code} />
        <Text style={styles.caption}>{i18n.t('userCenter:unsubscribeTip')}</Text>
      </>
    ),
  })
}

const useEyeShield = () => {
  const [isOn, setIsOn] = useState(false)
  useEffect(() => {
    EyeShield.loadEyeShield().then(setIsOn)
  }, [])
  const toggle = () => {
    setIsOn(!isOn)
    EyeShield.saveEyeShield(!isOn)
    if (isOn) EyeShield.removeEyeShield()
    else EyeShield.createEyeShield()
  }
  return { isOn, toggle }
}

const useSoundEngine = () => {
  const [isOn, setIsOn] = useState(isUsePlay2d)
  const toggle = () => {
    setIsOn(!isOn)
    setUsePlay2d(!isOn)
    Alert.show({ content: i18n.t('userCenter:soundTypeTips'), buttons: [{ text: i18n.t('other:gotIt') }] })
  }
  return { isOn, toggle }
}

type ButtonListProps = { buttonList: UserCenterButton[]; onLoading(isLoading: boolean): void }

/** The settings of the user centre, and what each of them does. */
export const ButtonList = ({ buttonList, onLoading }: ButtonListProps) => {
  const t = useTexts()
  const navigation = useNavigation()
  const { profile, isAdultStyle } = useProfile()
  const eyeShield = useEyeShield()
  const soundEngine = useSoundEngine()
  const logUpload = useRef(createLogUpload(onLoading)).current
  useEffect(() => logUpload.stop, [logUpload])

  const open = (url?: RouteName, params?: { pageType: ButtonType }) =>
    url && navigation.dispatch(CommonActions.navigate(url, params))
  const writeMail = () => Linking.openURL(`mailto:${getServiceFromCountry()}`)
  const press = ({ type, url }: UserCenterButton) => {
    switch (type) {
      case ButtonType.sendLog:
        return logUpload.send(profile.id)
      case ButtonType.video:
        return playBrandVideo()
      case ButtonType.performanceTest:
        return testPerformance()
      case ButtonType.languageSelect:
        return LanguageSelectSheet.show()
      case ButtonType.contact:
        return countryIsCn() ? open(url) : writeMail()
      case ButtonType.unsubscribe:
        return tellHowToUnsubscribe(isAdultStyle)
      case ButtonType.checkUpdate:
        return checkAppUpdate(true, syncCodePush)
      case ButtonType.beginnerGuide:
      case ButtonType.accountAndSafe:
      case ButtonType.setting:
        return open(url, { pageType: type })
      default:
        return open(url)
    }
  }

  return (
    <ScrollView style={styles.list}>
      {getShownButtons(buttonList).map((button) => {
        const { type, icon, topSeparator } = button
        const row = { title: t(button.title), icon, topSeparator, isAdultStyle }
        if (type === ButtonType.eyeShield)
          return <SwitchRow key={type} {...row} isOn={eyeShield.isOn} onChange={eyeShield.toggle} />
        if (type === ButtonType.soundType)
          return <SwitchRow key={type} {...row} isOn={soundEngine.isOn} onChange={soundEngine.toggle} />
        if (type === ButtonType.clearCache) return <ClearCacheRow key={type} {...row} />
        if (type === ButtonType.bindAccount) return <ButtonRow key={type} {...row} value={profile.mobile} hasArrow={false} />
        const address = type === ButtonType.contact && !countryIsCn() ? getServiceFromCountry() : undefined
        return <ButtonRow key={button.title} {...row} value={address} hasArrow={!address} onPress={() => press(button)} />
      })}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  // As high as its rows, where the page has room for them.
  list: { flexGrow: 0, flexShrink: 1 },
  code: { width: size(170), height: size(170) },
  caption: {
    marginTop: size(8),
    marginBottom: size(12),
    color: theme.text_color_normal,
    fontSize: theme.font_size_md,
  },
})
