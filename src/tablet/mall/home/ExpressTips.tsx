/*
 * Shows a notice about late parcels between the two times in EXPRESS_TIPS, and nothing outside
 * them. Depending on animated, the words stand still or run through a narrower window that cuts
 * them off at its edges.
 */
import dayjs from 'dayjs'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useTexts } from '@/i18n'
import { Loop } from '@/platform/loop'
import notice from '@/static/mall/icon_notice.svg'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { HYZhengYuanFont, size, theme } from '../../components/theme'
import { EXPRESS_TIPS } from '../labels'

const { startTime, endTime, animated } = EXPRESS_TIPS

/** Comes from the right during the first third of a round, and leaves to the left. */
const RunningText = () => {
  const t = useTexts()
  const [isRunning, setIsRunning] = useState(false)
  useEffect(() => {
    const start = setTimeout(() => setIsRunning(true), 300)
    return () => clearTimeout(start)
  }, [])
  // The window is 676 wide and the tape 1460. A round starts at 684, just past the right edge,
  // reaches 0 after 0.3 of 30 seconds, which is 9, and takes the other 21 to move its whole width
  // out to the left.
  return (
    <View style={styles.window}>
      {isRunning && (
        <Loop duration={30_000} at={[0, 0.3, 1]} x={[size(684), 0, size(-1460)]} isSteady style={styles.tape}>
          <Text style={[styles.text, HYZhengYuanFont.normal]}>{t('mall:lateParcels')}</Text>
        </Loop>
      )}
    </View>
  )
}

/** Says when parcels are late. */
export const ExpressTips = () => {
  const t = useTexts()
  // The time is compared once, when the bar is mounted: it neither appears nor goes while the page
  // stays open. Both ends are exclusive.
  const [isShown] = useState(() => dayjs().isAfter(startTime) && dayjs().isBefore(endTime))
  if (!isShown) return null
  return (
    <View style={[styles.bar, animated && styles.shortBar]}>
      <Picture source={notice} style={styles.icon} />
      {animated ? <RunningText /> : <Text style={[styles.text, HYZhengYuanFont.normal]}>{t('mall:lateParcels')}</Text>}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    width: size(835),
    height: size(42),
    marginTop: size(55),
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    paddingHorizontal: size(16),
    borderRadius: size(21),
    backgroundColor: 'rgba(94, 58, 0, 0.6)',
  },
  shortBar: { width: size(774) },
  icon: { width: size(24), height: size(24), marginRight: size(8) },
  window: { width: size(676), overflow: 'hidden' },
  tape: { width: size(1460) },
  text: { color: theme.text_color_inverse, fontSize: theme.font_size_md },
})
