/*
 * Draws a rising curve over evenly spaced level lines and sets an animated marker on it at the
 * learner's level. LevelCurve works out the geometry once and uses it for the lines, the labels,
 * the filled hill and the marker. The drawing is SVG, whereas the marker is an ordinary view laid
 * over it, so its position has to be translated from the drawing's coordinates, whose x begins
 * sideMargin from the left edge.
 */
import { type ComponentType, type PropsWithChildren, useEffect, useRef } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import Svg, { Line, LinearGradient, Path, Stop, Defs as SvgDefs, Text as SvgText } from 'react-native-svg'
import { Text } from '../components/text'
import { autoApplyFont, GothamFont, screenWidth, size, theme } from '../components/theme'
import { bezierCalculate } from './curve'

// Its own type has lost its children.
const Defs = SvgDefs as unknown as ComponentType<PropsWithChildren>

const [sideMargin, margin, labelBand, labelLine] = [size(10), size(30), size(45), size(15)]

type LevelMarkerProps = { x: number; y: number; level: number; dotColor?: string; lineColor?: string; name?: string }

/** A bubble with the level, above a dot on the curve. */
const LevelMarker = ({ x, y, level, dotColor = '#FED24F', lineColor = '#FED24F', name }: LevelMarkerProps) => {
  // The refs keep the animated values across renders, so a new level moves the marker without
  // playing its entrance again.
  const dot = useRef(new Animated.Value(0)).current
  const bubble = useRef(new Animated.Value(0)).current
  // The dot waits 300 ms and grows for 300; only then does the bubble spring out of it for 500, so
  // all is in place after 1100 ms. Unmounting stops whatever is still running.
  useEffect(() => {
    const growing = Animated.sequence([
      Animated.timing(dot, { toValue: 1, delay: 300, duration: 300, useNativeDriver: true }),
      Animated.timing(bubble, { toValue: 1, duration: 500, easing: Easing.elastic(1.5), useNativeDriver: true }),
    ])
    growing.start()
    return () => growing.stop()
  }, [dot, bubble])
  // Words get the small type to fit the bubble; only a level such as L3 is drawn large. A name is
  // broken after three characters and cut after four.
  const isWord = !!name || level <= 0
  // The marker is 30 wide, so taking off 15 centres it on x. Its dot is 16 high and sits at the
  // bottom of 56, which puts the dot's centre at 48, the amount taken off the top.
  return (
    <View style={[styles.marker, { left: x + sideMargin - size(15), top: y + margin - size(48) }]}>
      <Animated.View style={{ alignItems: 'center', transform: [{ scale: bubble }] }}>
        <View style={[styles.bubble, { backgroundColor: dotColor }]}>
          <Text bold style={[styles.level, isWord ? styles.word : GothamFont.bold]}>
            {name ? `${name.slice(0, 3)}\n${name.slice(3, 4)}` : level <= 0 ? 'Starter' : `L${level}`}
          </Text>
        </View>
        <View style={[styles.tip, { borderTopColor: dotColor }]} />
      </Animated.View>
      <Animated.View style={[styles.dot, { borderColor: lineColor, transform: [{ scale: dot }] }]} />
    </View>
  )
}

type LevelCurveProps = {
  /** 0 is the starter level. */
  level?: number
  total?: number
  width?: number
  height?: number
  /** Of the hill, from its top down. A tablet leaves out what a colour itself lets through. */
  gradientColor?: { start: string; stop: string; opacity: number }
  lineColor?: string
  dotColor?: string
  /** The first place belongs to the starter level. */
  fromStarter?: boolean
  /** What stands below the places, from top to bottom. */
  gridList?: string[]
}

/** A subject's levels as a hill, and how far up it the learner is. */
export const LevelCurve = ({
  level = 1,
  total = 6,
  width = screenWidth,
  height = size(210),
  gradientColor = { start: '#FED24F', stop: '#FEF6DB', opacity: 0.2 },
  lineColor = '#FED24F',
  dotColor = '#FED24F',
  fromStarter = false,
  gridList,
}: LevelCurveProps) => {
  const curveWidth = width - 2 * sideMargin
  const gridHeight = height - size(18)
  const start = { x: 0, y: gridHeight - margin }
  // The bend is a fixed point that does not follow width or height, so a much narrower drawing
  // gets a differently shaped hill.
  const control = { x: size(270), y: size(100) }
  const end = { x: curveWidth, y: margin }
  // The gap between two lines that are 1 wide, so places lie step + 1 apart. With a curveWidth of
  // 606 and 6 levels, step is 600 / 5 = 120 and the last line stands at 5 * 121 = 605. total must
  // be at least 2, and a gridList should have as many entries.
  const step = (curveWidth - total) / (total - 1)
  const wholeHeight = height + (gridList ? labelBand : 0)
  const curve = `M${start.x} ${start.y}Q${control.x} ${control.y} ${end.x} ${end.y}`

  // With places 121 apart, level 3 stands at 242, or at 363 when the starter level takes the first
  // place.
  const x = (fromStarter ? level : level - 1) * (step + 1)
  // The height is read from the same three points that draw the path, so the marker follows when
  // they change.
  const [point] = bezierCalculate([start, control, end], [x])
  const drawLabel = (place: number) => {
    const name = fromStarter && place === 0 ? 'S' : `L${fromStarter ? place : place + 1}`
    // Below its line, but the last one must not stand out of the drawing.
    const middle = Math.min(place * (step + 1), curveWidth - size(3))
    // A grid name is written downwards, one character to a line. Four fit: the fourth has its
    // baseline at height - 18 + 14 + 45 = height + 41, inside the 45 added for the band.
    return (gridList ? [...gridList[place]!] : [name]).map((text, line) => (
      <SvgText
        key={line}
        {...(gridList ? autoApplyFont() : GothamFont.normal)}
        fill={theme.text_color_disabled}
        fontSize={size(14)}
        textAnchor="middle"
        x={middle}
        y={gridHeight + size(14) + labelLine * line}
      >
        {text}
      </SvgText>
    ))
  }

  return (
    <View style={[styles.curve, { width, height: wholeHeight }]}>
      <Svg width={width} height={wholeHeight} viewBox={`${-sideMargin} 0 ${width} ${wholeHeight}`}>
        <Defs>
          <LinearGradient id="hill" x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={gradientColor.start} stopOpacity={0.8 * gradientColor.opacity} />
            <Stop offset="1" stopColor={gradientColor.stop} stopOpacity={0} />
          </LinearGradient>
        </Defs>
        {Array.from({ length: gridList?.length ?? total }, (_, place) => {
          const at = place * (step + 1)
          return (
            <Line
              key={place}
              x1={at}
              x2={at}
              y1={0}
              y2={gridHeight}
              stroke={theme.line_color}
              strokeDasharray={gridList ? '10 5' : '10 10'}
            />
          )
        })}
        {Array.from({ length: gridList?.length ?? total }, (_, place) => drawLabel(place))}
        <Path d={`${curve}L${end.x} ${start.y}Z`} fill="url(#hill)" />
        <Path d={curve} stroke={lineColor} strokeWidth={size(6)} strokeLinecap="round" strokeLinejoin="bevel" fill="none" />
      </Svg>
      <LevelMarker
        x={x}
        y={point!.y - margin}
        level={level}
        dotColor={dotColor}
        lineColor={lineColor}
        name={gridList?.[level - 1]}
      />
    </View>
  )
}

/**
 * The negative margins make the parts overlap: the tip slides 5 under the bubble, and the dot
 * covers the tip's point.
 */
const styles = StyleSheet.create({
  curve: { alignSelf: 'center', marginTop: size(32), marginBottom: size(48) },
  // The dot lies on the curve.
  marker: { position: 'absolute', width: size(30), height: size(56), alignItems: 'center', justifyContent: 'flex-end' },
  bubble: { width: size(30), height: size(30), borderRadius: size(15), alignItems: 'center', justifyContent: 'center' },
  level: { color: theme.text_color_inverse, fontSize: theme.font_size_sm, textAlign: 'center' },
  word: { fontSize: size(8), lineHeight: size(9) },
  tip: {
    width: 0,
    height: 0,
    marginTop: size(-5),
    borderTopWidth: size(10),
    borderLeftWidth: size(8),
    borderRightWidth: size(8),
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  dot: {
    width: size(16),
    height: size(16),
    marginTop: size(-8),
    borderWidth: size(4),
    borderRadius: size(8),
    backgroundColor: theme.fill_base,
  },
})
