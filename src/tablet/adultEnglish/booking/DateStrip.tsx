import { type ReactNode, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { SlideIn } from '../../components/slideIn'
import { size } from '../../components/theme'
import { DateTabBar, type DateTabBarProps } from './DateTabBar'

type DateStripProps = DateTabBarProps & { style?: StyleProp<ViewStyle>; children?: ReactNode }

/** A row of days. What belongs to the chosen one comes in below, from the side on which it lies. */
export const DateStrip = ({ style, children, ...bar }: DateStripProps) => {
  const { days, date, onChoose } = bar
  /** Where the chosen day lies from the last one: 1 is later. */
  const [side, setSide] = useState(0)
  const choose = (next: string) => {
    setSide(!date || next > date ? 1 : -1)
    onChoose(next)
  }
  return (
    <View style={[styles.strip, style]}>
      {/* Days that have moved up are measured anew. */}
      <DateTabBar key={days[0]?.date} {...bar} onChoose={choose} />
      <SlideIn key={date} x={side * size(400)} style={styles.content}>
        {children}
      </SlideIn>
    </View>
  )
}

const styles = StyleSheet.create({
  strip: { flex: 1, overflow: 'hidden' },
  content: { flex: 1 },
})
