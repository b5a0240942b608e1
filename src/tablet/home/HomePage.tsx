import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { useIsLoggedIn } from '@/core/account/useIsLoggedIn'
import { AppId } from '@/core/constants/subjects'
import { appIdModel } from '@/core/models/appIdModel'
import { useTexts } from '@/i18n'
import adultBanner from '@/static/home/adult_banner.svg'
import { PageBackgroundImage } from '../components/background'
import { Button } from '../components/button'
import { BasePage } from '../components/page'
import { Picture } from '../components/picture'
import { Text } from '../components/text'
import { screenScale, theme } from '../components/theme'
import type { Navigation } from '../routes'
import { AgreementAndPolicyController } from './agreement'
import { getHomeBackground } from './backgrounds'
import { NextClass } from './NextClass'
import { UserStatus } from './UserStatus'
import { useHomeData } from './useHomeData'
import { useLoginWatch } from './useLoginWatch'

/** Before a login there is nothing to show but the way in. */
const Welcome = () => {
  const t = useTexts()
  const { navigate } = useNavigation<Navigation>()
  return (
    <View style={styles.welcome}>
      <Text style={styles.welcomeText}>{t('home:appointmentNotLogin')}</Text>
      <Button title={t('home:login')} style={styles.login} onPress={() => navigate('LoginPage')} />
    </View>
  )
}

/** The first screen, which stays below all others. */
export const HomePage = () => {
  useLoginWatch()
  const { isLoading, hasFailed, reload } = useHomeData()
  const isLoggedIn = useIsLoggedIn()
  const current = appIdModel.use((state) => state.appId)
  const appId = isLoggedIn ? current : AppId.AdultEnglish
  const isAdultStyle = appId === AppId.AdultEnglish

  return (
    <BasePage
      hideNavBar
      showContent
      isAdultStyle={isAdultStyle}
      renderBackgroundImage={() => <PageBackgroundImage resizeMode="cover" {...getHomeBackground(appId)} />}
    >
      <View style={styles.header}>
        <UserStatus isAdultStyle={isAdultStyle} />
      </View>
      <View style={styles.content}>
        {isAdultStyle && <Picture source={adultBanner} style={styles.banner} />}
        {isLoggedIn ? (
          <NextClass isAdultStyle={isAdultStyle} isLoading={isLoading} hasFailed={hasFailed} onRetry={reload} />
        ) : (
          <Welcome />
        )}
      </View>
      <AgreementAndPolicyController />
    </BasePage>
  )
}

const size = (design: number) => design * screenScale
const styles = StyleSheet.create({
  header: { paddingHorizontal: size(36), paddingTop: size(30) },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: size(60), gap: size(28) },
  banner: { width: size(1032), height: size(180), borderRadius: size(12) },
  welcome: {
    width: size(1032),
    height: size(262),
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(24),
    borderRadius: size(12),
    backgroundColor: theme.fill_base,
  },
  welcomeText: { color: theme.text_color_normal, fontSize: theme.font_size_lg },
  login: { width: size(302), height: size(60), borderRadius: size(12), backgroundColor: '#5C7DFE' },
})
