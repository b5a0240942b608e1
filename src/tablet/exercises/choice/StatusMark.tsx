import { useLayoutEffect, useRef } from 'react'
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { OptionStatus } from '@/core/constants/tests'
import correct from '@/static/test/correct.svg'
import incorrect from '@/static/test/incorrect.svg'
import pictureCorrect from '@/static/test/picture_correct.svg'
import pictureIncorrect from '@/static/test/picture_incorrect.svg'
import pictureSelected from '@/static/test/picture_selected.svg'
import selected from '@/static/test/selected.svg'
import { Picture, type PictureSource } from '../../components/picture'
import { size } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { testTheme } from '../testTheme'

type Marks = Partial<Record<OptionStatus, PictureSource>>
const { Selected, Correct, Incorrect, Other } = OptionStatus
const boxMarks: Marks = { [Selected]: selected, [Correct]: correct, [Incorrect]: incorrect }
const pictureMarks: Marks = { [Selected]: pictureSelected, [Correct]: pictureCorrect, [Incorrect]: pictureIncorrect }

/** A choice pops up; a result bounces before it rests. */
const choosing = { inputRange: [0, 0.7, 1], outputRange: [0, 1.2, 1] }
const judging = { inputRange: [0, 0.3, 0.5, 0.7, 1], outputRange: [0, 1.35, 0.85, 1.1, 1] }
const appearing = { inputRange: [0, 0.7, 1], outputRange: [0, 1, 1] }

type MarkProps = { status: OptionStatus; marks: Marks; choosingTime: number; style?: StyleProp<ViewStyle> }

const Mark = ({ status, marks, choosingTime, style }: MarkProps) => {
  const shown = useRef(new Animated.Value(0)).current
  const isChoice = status === Selected
  useLayoutEffect(() => {
    shown.setValue(0)
    const duration = isChoice ? choosingTime : 1000
    Animated.timing(shown, { toValue: 1, duration, easing: Easing.out(Easing.quad), useNativeDriver: true }).start()
  }, [shown, isChoice, choosingTime])

  const source = marks[status]
  if (!source) return null
  const scale = shown.interpolate(isChoice ? choosing : judging)
  return (
    <Animated.View style={[styles.mark, style, { opacity: shown.interpolate(appearing), transform: [{ scale }] }]}>
      <Picture source={source} style={StyleSheet.absoluteFill} />
    </Animated.View>
  )
}

type PictureMarkProps = { status: OptionStatus; marks?: Marks; style?: StyleProp<ViewStyle> }

/** Over the middle of a picture. */
export const PictureMark = ({ status, marks = pictureMarks, style }: PictureMarkProps) => (
  <Mark key={status} status={status} marks={marks} choosingTime={350} style={[styles.onPicture, style]} />
)

type StatusCheckboxProps = {
  status: OptionStatus
  /** Else touches go to what lies below it. */
  onPress?(): void
  style?: StyleProp<ViewStyle>
}

/** Shows whether an option is chosen, and how that was judged. */
export const StatusCheckbox = ({ status, onPress, style }: StatusCheckboxProps) => {
  const isFaded = status === Correct || status === Incorrect || status === Other
  return (
    <Touchable
      style={[styles.box, !onPress && styles.untouchable, style]}
      activeOpacity={testTheme.active_opacity}
      onPress={onPress}
    >
      <View style={[styles.square, isFaded && styles.faded]} />
      <Mark key={status} status={status} marks={boxMarks} choosingTime={400} style={StyleSheet.absoluteFill} />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  mark: { position: 'absolute', pointerEvents: 'none' },
  onPicture: { alignSelf: 'center', width: size(58), height: size(58) },
  box: { width: size(50), height: size(50), alignItems: 'center', justifyContent: 'center' },
  untouchable: { pointerEvents: 'none' },
  square: {
    width: size(30),
    height: size(30),
    borderRadius: size(3),
    borderWidth: size(2),
    borderColor: testTheme.option_border_color,
  },
  faded: { opacity: testTheme.option_border_opacity },
})
