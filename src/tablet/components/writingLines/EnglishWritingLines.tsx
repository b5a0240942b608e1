import { range } from 'es-toolkit'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import Svg, { Line } from 'react-native-svg'
import { size, theme } from '../theme'

type EnglishWritingLinesProps = {
  /** The area to rule. The last row may reach below it. */
  width: number
  height: number
  /** One row, which has four lines. */
  lineHeight?: number
  lineSpace?: number
  style?: StyleProp<ViewStyle>
}

const thickness = theme.border_width_md

/** The ruling of an exercise book, behind whatever is written on it. */
export const EnglishWritingLines = ({
  width,
  height,
  lineHeight = size(50),
  lineSpace = size(10),
  style,
}: EnglishWritingLinesProps) => {
  const rows = Math.floor(height / lineHeight)
  const distance = (lineHeight - thickness) / 3
  return (
    <Svg width={width} height={rows * (lineHeight + lineSpace)} style={[styles.lines, style]}>
      {range(rows * 4).map((index) => {
        const line = index % 4
        const y = ((index - line) / 4) * (lineHeight + lineSpace) + thickness / 2 + line * distance
        return (
          <Line
            key={index}
            y1={y}
            x2={width}
            y2={y}
            stroke="#C6C6C6"
            strokeWidth={thickness}
            strokeDasharray={line % 2 ? [5, 5] : undefined}
          />
        )
      })}
    </Svg>
  )
}

const styles = StyleSheet.create({ lines: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' } })
