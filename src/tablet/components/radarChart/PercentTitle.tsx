/*
 * Draws one label of the radar chart, a name with or without its percentage, set off from the
 * chart's middle by margins. The first drawing does not know the label's width; once the layout
 * reports it, the label is drawn again and a lone name can be shifted by it.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { isCn, type TextKey, useTexts } from '@/i18n'
import { Text } from '../text'
import { size, theme } from '../theme'
import { type Axis, getLabelPlace, getLoneLabelShift } from './geometry'

type PercentTitleProps = { axes: Axis[]; index: number; scale: number; hidePercent: boolean }

/** The name of an axis and what was reached there. */
export const PercentTitle = ({ axes, index, scale, hidePercent }: PercentTitleProps) => {
  const t = useTexts()
  const [width, setWidth] = useState(0)
  const { title, value, angle, isPass } = axes[index]!
  // A title such as "spoken:qrCode" is a text key and gets translated; "Fluency" has no colon and
  // is shown as it is.
  const text = /^\w+:\w+$/.test(title) ? t(title as TextKey) : title
  const place = getLabelPlace(axes, index, text, scale)
  // The width is 0 until the layout is known, so at first only a title of more than 9 characters
  // counts as wide.
  const shift = hidePercent ? getLoneLabelShift(angle, width, title.length) : { left: 0, top: 0 }
  const color = isPass ? theme.text_color_normal : '#FF9191'
  return (
    <View
      style={[
        styles.label,
        isCn() ? styles.growing : styles.fixed,
        { marginLeft: place.left + shift.left, marginTop: place.top + shift.top },
      ]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <Text style={[styles.text, { color }]}>{text}</Text>
      {!hidePercent && <Text style={[styles.text, { color }]}>{`${value}%`}</Text>}
    </View>
  )
}

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    height: size(40),
    alignItems: 'center',
    justifyContent: 'center',
  },
  growing: { minWidth: size(100) },
  fixed: { width: size(130) },
  text: { fontSize: theme.font_size_lg, textAlign: 'center' },
})
