import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { useIsLoggedIn } from '@/core/account/useLogin'
import { appIdModel } from '@/core/models/appIdModel'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { userModel } from '@/core/models/userModel'
import { countryIsCn, useTexts } from '@/i18n'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { getShownTabs } from './shownTabs'
import type { HomeTabItem } from './tabs'

type HomeTabBarProps = {
  tabItems: HomeTabItem[]
  /** Leaves room for a line of text below. */
  hasBottomTips: boolean
}

/** The sections of a subject, in a row of large buttons. */
export const HomeTabBar = ({ tabItems, hasBottomTips }: HomeTabBarProps) => {
  const t = useTexts()
  const navigation = useNavigation()
  const isLoggedIn = useIsLoggedIn()
  const profile = userModel.use()
  const courses = userCourseListModel.use()
  const appId = appIdModel.use((state) => state.appId)

  const open = ({ url, urlOther, seriesId, pageParams, noNeedLogin }: HomeTabItem) => {
    if (!isLoggedIn && !noNeedLogin) return navigation.navigate('LoginPage')
    // Which parameters a page takes goes with its name; the table has both.
    const navigate = navigation.navigate as (page: string, params: object) => void
    navigate(urlOther && !countryIsCn() ? urlOther : url, { seriesId, ...pageParams })
  }
  return (
    <View style={[styles.bar, hasBottomTips && styles.raised]} testID="tabs">
      {getShownTabs(tabItems, { profile, courses, appId }).map(({ abbreviation, tail, ...item }) => (
        <Touchable key={item.name} givesWay style={styles.tab} onPress={() => open(item)}>
          <Picture source={item.icon} style={styles.icon} />
          <View style={styles.label}>
            <Text bold style={styles.title} numberOfLines={2}>
              {abbreviation ?? t(item.name)}
              {!!tail && (
                <Text bold style={[styles.title, styles.tail]}>
                  {` ${tail}`}
                </Text>
              )}
            </Text>
          </View>
        </Touchable>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: size(90),
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: size(12),
    pointerEvents: 'box-none',
  },
  raised: { bottom: size(100) },
  tab: {
    width: size(120),
    height: size(128),
    alignItems: 'center',
    paddingTop: size(9),
    borderRadius: size(26),
    backgroundColor: theme.fill_base,
    boxShadow: `0 ${size(6)}px 0 rgba(11, 79, 122, 0.14)`,
  },
  icon: { width: size(80), height: size(80) },
  label: { flex: 1, justifyContent: 'center', paddingHorizontal: size(4) },
  title: { color: '#3C4250', fontSize: size(17), lineHeight: size(18), textAlign: 'center' },
  tail: { color: theme.brandPrimary },
})
