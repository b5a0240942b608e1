import { useEffect, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useNewest } from '@/platform/useNewest'
import clock from '@/static/test/countdown.svg'
import { Picture } from '../../../components/picture'
import { Text } from '../../../components/text'
import { GothamFont, size, theme } from '../../../components/theme'

type CountDownProps = {
  seconds: number
  /** How many seconds have gone. After the last one it stays there: nobody is interrupted. */
  onDurationChange(elapsed: number): void
  style?: StyleProp<ViewStyle>
}

export const CountDown = ({ seconds, onDurationChange, style }: CountDownProps) => {
  const [elapsed, setElapsed] = useState(0)
  const report = useNewest(onDurationChange)
  useEffect(() => {
    const timer = setInterval(() => setElapsed((last) => Math.min(seconds, last + 1)), 1000)
    return () => clearInterval(timer)
  }, [seconds])
  useEffect(() => report.current(elapsed), [elapsed])
  return (
    <View style={[styles.row, style]} accessibilityRole="timer">
      <Picture source={clock} style={styles.clock} />
      <View style={styles.pill}>
        <Text style={styles.text}>{`${seconds - elapsed}s`}</Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  clock: { zIndex: 1, width: size(36), height: size(36) },
  pill: {
    minWidth: size(72),
    marginLeft: size(-18),
    paddingLeft: size(22),
    paddingRight: size(12),
    paddingVertical: size(3),
    borderRadius: size(14),
    backgroundColor: 'rgba(0, 0, 0, 0.18)',
  },
  text: { ...GothamFont.bold, color: theme.text_color_inverse, fontSize: theme.font_size_md, textAlign: 'center' },
})
