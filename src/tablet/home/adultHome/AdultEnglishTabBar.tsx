/*
 * Draws the bar of tabs at the bottom of the adult home and decides where each one leads. The
 * learner's courses and the `oneOnOne` flag determine which tabs there are. A press then passes
 * through checks in a fixed order: login, plain page, level, and last the course page.
 */
import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { useIsLoggedIn } from '@/core/account/useLogin'
import { appIdModel } from '@/core/models/appIdModel'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { userModel } from '@/core/models/userModel'
import { useTexts } from '@/i18n'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { getCurrentCourse } from '../../courses/ownCourses'
import type { Navigation } from '../../routes'
import { type AdultTab, getAdultTabs } from './tabs'

/** The courses of an adult learner, and what belongs to them. Whoever has no level yet is asked for it first. */
export const AdultEnglishTabBar = () => {
  const t = useTexts()
  const { navigate } = useNavigation<Navigation>()
  const isLoggedIn = useIsLoggedIn()
  const { level, oneOnOne } = userModel.use()
  const courses = userCourseListModel.use()
  const hasSubjects = appIdModel.use((state) => state.isMultiSubjectUser)

  const open = (tab: AdultTab) => {
    // This comes first, so a visitor is sent to log in before any page or survey can open.
    if (!isLoggedIn && !tab.noNeedLogin) return navigate('LoginPage')
    // Page tabs leave here, so they need no level. It also narrows the type: below this line `tab`
    // has a series and a room type.
    if ('url' in tab) return navigate(tab.url)
    const { seriesId, roomType } = tab
    // A level of 0 counts as none, just like a missing one. The survey is given the series and
    // room type that were pressed.
    if (!level) return navigate('PlacementSurveyPage', { seriesId, roomType, isAdultStyle: true })
    // A series can have a tab but no current course. `courseId` is then undefined, and the page
    // opens with the series alone.
    navigate('AdultEnglishCourseDetailPage', { courseId: getCurrentCourse(courses, seriesId)?.id, seriesId, roomType })
  }
  return (
    <View style={[styles.bar, isLoggedIn && hasSubjects && styles.besideSubjects]}>
      {getAdultTabs(courses, !!oneOnOne).map((tab) => (
        <Touchable key={tab.name} givesWay style={styles.tab} onPress={() => open(tab)}>
          <Picture source={tab.icon} style={styles.icon} />
          <Text bold style={styles.name} numberOfLines={1}>
            {t(tab.name)}
          </Text>
        </Touchable>
      ))}
    </View>
  )
}

/**
 * `besideSubjects` overrides both sides of `paddingHorizontal`, since the single sides are more
 * specific. The tabs then share 240 + 32 = 272 less than the full width, instead of 2 * 120 = 240
 * less.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    height: size(140),
    flexDirection: 'row',
    justifyContent: 'center',
    paddingHorizontal: size(120),
    borderTopWidth: size(1),
    borderTopColor: theme.border_color,
    backgroundColor: theme.fill_base,
  },
  // The list of subjects lies in the left corner.
  besideSubjects: { paddingLeft: size(240), paddingRight: size(32) },
  // A long name takes room from the short ones.
  tab: { flexGrow: 1, flexShrink: 1, maxWidth: size(164), alignItems: 'center', justifyContent: 'center', gap: size(10) },
  icon: { width: size(56), height: size(56) },
  name: { color: theme.text_color_medium, fontSize: theme.font_size_md },
})
