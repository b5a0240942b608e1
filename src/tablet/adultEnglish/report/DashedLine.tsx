import { range } from 'es-toolkit'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { size, theme } from '../../components/theme'

type DashedLineProps = {
  width?: number
  height?: number
  /** How long a dash is, about. */
  lineWidth?: number
  color?: string
  style?: StyleProp<ViewStyle>
}

const gap = size(3)

/** Runs along its longer side. Devices draw a dashed border only all around. */
export const DashedLine = ({
  width = size(2),
  height = size(2),
  lineWidth = size(4),
  color = theme.border_color,
  style,
}: DashedLineProps) => {
  const isUpright = width <= height
  const dash: ViewStyle = { flex: 1, [isUpright ? 'width' : 'height']: size(1), backgroundColor: color }
  return (
    <View style={[{ width, height, gap, flexDirection: isUpright ? 'column' : 'row' }, style]}>
      {range(Math.ceil(Math.max(width, height) / (lineWidth + gap))).map((index) => (
        <View key={index} style={dash} />
      ))}
    </View>
  )
}
