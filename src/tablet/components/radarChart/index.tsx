/*
 * Draws a radar chart in layers: rings and axes, then the filled shape of the results, then the
 * labels and the overall percentage. The summary becomes axes, the axes become corners and the
 * corners become the points of the polygon; the labels are handed the same axes. Both drawings use
 * one surface with its origin in the chart's middle, so they lie exactly over each other. The
 * shape grows and fades in after a short wait.
 */
import { useEffect, useRef } from 'react'
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import Svg, { Circle, G, Line, Polygon } from 'react-native-svg'
import { TestCategory } from '@/core/constants/tests'
import { Text } from '../text'
import { size, theme } from '../theme'
import { defaultRings, getAxes, getCorners, getPoint, getRadiusShare, type Rings } from './geometry'
import { PercentTitle } from './PercentTitle'

type RadarChartProps = {
  /** What was reached in each category, and in all, from 0 to 100. */
  summary: { overall?: number; [category: string]: unknown }
  /** The categories there can be, in their order, with their titles: text keys or plain texts. */
  testCategoryData?: Record<string, string>
  /**
   * Is compared with the value after rounding down.
   */
  passedScore?: number
  scale?: number
  /** Stands under the overall percentage. */
  title?: string
  /**
   * Colours the overall percentage and the title, too.
   */
  strokeColor?: string
  fillColor?: string
  /**
   * Leaves out the percentages at the labels, but not the overall one.
   */
  hidePercent?: boolean
  /**
   * The limits must rise, since a value takes the first ring whose limit it does not pass; beyond
   * the last limit it stays on the last ring. They are also the keys of the circles, so none may
   * come twice.
   */
  circleAreaRate?: Rings
  style?: StyleProp<ViewStyle>
}

/** A test's result, category by category. */
export const RadarChart = ({
  summary,
  testCategoryData = TestCategory,
  passedScore = 60,
  scale = 1,
  title,
  strokeColor = theme.brandPrimary,
  fillColor = '#EBFAFF',
  hidePercent = false,
  circleAreaRate: rings = defaultRings,
  style,
}: RadarChartProps) => {
  // Lives as long as the chart, so a new summary changes the shape without a second entrance.
  const shown = useRef(new Animated.Value(0)).current
  useEffect(() => {
    Animated.sequence([
      Animated.delay(300),
      Animated.spring(shown, { toValue: 1, tension: 40, friction: 10, useNativeDriver: true }),
    ]).start()
  }, [shown])

  const width = size(260) * scale
  // The extra 20 lie below: the origin is half the width, not half the height, from the top.
  const height = width + size(20)
  const radius = size(100) * scale
  const surface = { width, height, viewBox: `${-width / 2} ${-width / 2} ${width} ${height}` }
  const axes = getAxes(summary, testCategoryData, passedScore)
  // The outline is 3 * scale wide and reaches half of that outwards, so a value of 100 ends 1.5 *
  // scale short of the outer radius.
  const vertices = getCorners(axes).map(({ value, angle }) => getPoint(radius * getRadiusShare(value, rings) - 3 * scale, angle))
  const { overall } = summary

  return (
    <View style={[styles.chart, style]}>
      <Svg {...surface}>
        {rings.map(([value, share, strokeWidth, color]) => (
          <Circle key={value} r={radius * share} fill="none" stroke={color} strokeWidth={strokeWidth} />
        ))}
        <G stroke={theme.line_color}>
          {axes.map(({ key, angle }) => {
            const end = getPoint(radius, angle)
            return <Line key={key} x2={end.x} y2={end.y} />
          })}
        </G>
      </Svg>
      <Animated.View style={[styles.layer, { opacity: shown, transform: [{ scale: shown }] }]}>
        <Svg {...surface}>
          <Polygon
            points={vertices.map(({ x, y }) => `${x},${y}`).join(' ')}
            fill={fillColor}
            stroke={strokeColor}
            strokeWidth={3 * scale}
            strokeLinejoin="round"
          />
        </Svg>
      </Animated.View>
      {axes.map(({ key }, index) => (
        <PercentTitle key={key} axes={axes} index={index} scale={scale} hidePercent={hidePercent} />
      ))}
      <View style={styles.middle}>
        {overall !== undefined && overall >= 0 && (
          <Text bold style={[styles.overall, { color: strokeColor }]}>{`${Math.floor(overall)}%`}</Text>
        )}
        {!!title && <Text style={[styles.title, { color: strokeColor }]}>{title}</Text>}
      </View>
    </View>
  )
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const
/**
 * Half the chart's height is 10 below the origin, so the middle box moves up by 60: half its own
 * height, 50, and those 10.
 */
const styles = StyleSheet.create({
  chart: { width: '100%', alignItems: 'center' },
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center' },
  middle: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: size(100),
    height: size(100),
    marginTop: size(-60),
    marginLeft: size(-50),
    ...centred,
  },
  overall: { fontSize: size(32), textAlign: 'center' },
  title: { fontSize: theme.font_size_md, textAlign: 'center' },
})
