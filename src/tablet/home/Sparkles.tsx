/*
 * Draws three stars, each in a `Loop` with its own timetable but the same duration, so that they
 * keep their order from round to round.
 */
import { StyleSheet, type ViewStyle } from 'react-native'
import { Loop } from '@/platform/loop'
import sparkle from '@/static/icons/sparkle.svg'
import { Picture } from '../components/picture'
import { size } from '../components/theme'

const round = 3000
/**
 * One entry for each star, by index. `at` and `scale` pair up point by point and need equal
 * lengths. The second star starts to grow at 2, the third at 4 and the first at 6.
 */
const ways = [
  { at: [0, 6, 7, 8, 9, 9.5, 10], scale: [0, 0, 1.2, 0.9, 1.2, 1.2, 0] },
  { at: [0, 2, 4, 5, 6, 10], scale: [0, 0, 1.1, 1.1, 0, 0] },
  { at: [0, 4, 5, 7, 8.5, 10], scale: [0, 0, 1.1, 1.1, 0, 0] },
]

/** A star's side and place, as designed. */
type Star = { size: number } & Pick<ViewStyle, 'top' | 'right' | 'bottom' | 'left'>

/** Three stars that light up one after the other, over and over. */
export const Sparkles = ({ stars }: { stars: [Star, Star, Star] }) =>
  stars.map(({ size: width, ...place }, index) => {
    // Scales the side and the offsets alike: a size of 20 with a top of 4 gives width, height and
    // top. Places have to be plain numbers, since `Number('10%')` is NaN.
    const box = Object.entries({ width, height: width, ...place }).map(([side, value]) => [side, size(Number(value))])
    return (
      <Loop key={index} duration={round} {...ways[index]!} style={[styles.star, Object.fromEntries(box)]}>
        <Picture source={sparkle} style={StyleSheet.absoluteFill} />
      </Loop>
    )
  })

const styles = StyleSheet.create({ star: { position: 'absolute', pointerEvents: 'none' } })
