/*
 * Chooses which campaign buttons the home screen shows, and holds two buttons that stand on their
 * own. The tab filters a fixed list by country, period and login, then hands each entry to the
 * Christmas button or the general one. The other two components check their own conditions and
 * render nothing when these fail.
 */
import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { useIsLoggedIn } from '@/core/account/useLogin'
import { IS_DEV } from '@/core/config'
import { ACTIVITY_BUTTON, LU_DAO_ACTIVITY } from '@/core/constants/activities'
import { CocosProd } from '@/core/constants/classroom'
import { AppId } from '@/core/constants/subjects'
import { appIdModel } from '@/core/models/appIdModel'
import { appointmentModel } from '@/core/models/appointmentModel'
import { countryIsChinaMainland, countryIsCn } from '@/i18n'
import campaignButton from '@/static/activity/course_button.svg'
import { enterClassroom } from '../../classroom'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import type { Navigation } from '../../routes'
import { ActivityButton } from './ActivityButton'
import { ChristmasButton } from './ChristmasButton'
import { isUnderWay } from './period'

/** The campaigns that run in mainland China now. */
export const ActivityTab = () => {
  const isLoggedIn = useIsLoggedIn()
  if (!countryIsChinaMainland()) return null
  // A visitor sees only entries marked `notLogin`. `beginTime` serves as the key, so two entries
  // that show together must not begin at the same moment.
  return ACTIVITY_BUTTON.filter((entry) => isUnderWay(entry) && (entry.notLogin || isLoggedIn)).map((entry) =>
    entry.isChristmasButton ? (
      <ChristmasButton key={entry.beginTime} icon={entry.icon} />
    ) : (
      <ActivityButton key={entry.beginTime} entry={entry} />
    ),
  )
}

/** The campaign that has a web page. */
export const LuDaoActivityButton = () => {
  const { navigate } = useNavigation<Navigation>()
  const isLoggedIn = useIsLoggedIn()
  // All three must hold: a logged-in learner, the right country and a running campaign. The check
  // follows the hooks, whose order has to stay the same between renders.
  if (!isLoggedIn || !countryIsCn() || !isUnderWay(LU_DAO_ACTIVITY)) return null
  const { url, title } = LU_DAO_ACTIVITY
  return (
    <Touchable onPress={() => navigate('WebPage', { url, title })} accessibilityLabel={title}>
      <Picture source={campaignButton} style={styles.campaign} />
    </Touchable>
  )
}

/** For developers: into the piano classroom, whatever the hour. */
export const DevPianoClassroomButton = () => {
  const appId = appIdModel.use((state) => state.appId)
  // Needs both a development build and piano as the chosen subject.
  if (!IS_DEV || appId !== AppId.Piano) return null
  const enter = () => {
    // Read at the press and not subscribed to, so the bookings are as fresh as the model has them.
    // With no piano booking, both ids are undefined and the lesson falls back to 5411.
    const booked = appointmentModel.get().find((appointment) => appointment.appId === AppId.Piano)
    enterClassroom({
      appointmentId: booked?.id,
      roomId: booked?.roomId,
      lessonId: booked?.lesson.id ?? 5411,
      cocosProd: CocosProd.piano,
      publishMode: 'test',
    })
  }
  return (
    <Touchable style={styles.piano} onPress={enter}>
      <Text style={styles.pianoText}>钢琴教室</Text>
    </Touchable>
  )
}

/**
 * The piano button touches the right edge of its parent, so only its left corners are rounded.
 */
const styles = StyleSheet.create({
  campaign: { width: size(146), height: size(48) },
  piano: {
    position: 'absolute',
    top: size(580),
    right: 0,
    paddingVertical: size(8),
    paddingHorizontal: size(16),
    borderTopLeftRadius: size(20),
    borderBottomLeftRadius: size(20),
    backgroundColor: theme.brandPrimary,
  },
  pianoText: { color: theme.text_color_inverse, fontSize: theme.font_size_sm },
})
