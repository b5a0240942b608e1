import { type StyleProp, View, type ViewStyle } from 'react-native'
import Svg, { Circle } from 'react-native-svg'

type ProgressCircleProps = {
  /** 0 to 100. */
  progress: number
  /** The outer one: the circle fills a square of twice this size. */
  radius: number
  borderWidth: number
  color: string
  bgColor: string
  /** Where it starts, in degrees; without one, at the top. */
  rotation?: number
  strokeLinecap?: 'butt' | 'round' | 'square'
  style?: StyleProp<ViewStyle>
}

/** A ring that fills clockwise. */
export const ProgressCircle = ({
  progress,
  radius,
  borderWidth,
  color,
  bgColor,
  rotation,
  strokeLinecap = 'round',
  style,
}: ProgressCircleProps) => {
  const circle = { cx: radius, cy: radius, r: radius - borderWidth, strokeWidth: borderWidth, fill: 'none' }
  const square = { width: 2 * radius, height: 2 * radius }
  const length = 2 * Math.PI * circle.r
  return (
    <View style={[square, style]} accessible role="img" aria-label={`${Math.round(progress)}%`} aria-hidden={progress <= 0}>
      <Svg {...square}>
        <Circle {...circle} stroke={bgColor} />
        {progress > 0 && (
          <Circle
            {...circle}
            stroke={color}
            transform={`rotate(${rotation || -90} ${radius} ${radius})`}
            strokeDasharray={[length, length]}
            strokeDashoffset={(length * (100 - progress)) / 100}
            // A closed ring shows no bump.
            strokeLinecap={progress === 100 ? 'butt' : strokeLinecap}
          />
        )}
      </Svg>
    </View>
  )
}
