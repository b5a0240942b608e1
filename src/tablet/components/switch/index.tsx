import { useEffect, useRef } from 'react'
import { Animated, Switch as NativeSwitch, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { device } from '@/platform/device'
import { size, theme } from '../theme'
import { Touchable } from '../touchable'

type SwitchProps = {
  value: boolean
  onValueChange?(value: boolean): void
  onTintColor?: string
  tintColor?: string
  label?: string
  style?: StyleProp<ViewStyle>
}

const [trackWidth, trackHeight, thumbSize] = [56, 33, 29].map(size) as [number, number, number]
const inset = (trackHeight - thumbSize) / 2

const DrawnSwitch = ({ value, onValueChange, onTintColor, tintColor, label, style }: SwitchProps) => {
  const position = useRef(new Animated.Value(Number(value))).current
  useEffect(() => {
    Animated.timing(position, { toValue: Number(value), duration: 200, useNativeDriver: true }).start()
  }, [position, value])
  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: [inset, trackWidth - thumbSize - inset] })
  return (
    <Touchable
      style={styles.reach}
      activeOpacity={1}
      onPress={() => onValueChange?.(!value)}
      accessibilityRole="switch"
      accessibilityLabel={label}
      aria-checked={value}
    >
      <Animated.View style={[styles.track, { backgroundColor: value ? onTintColor : tintColor }, style]}>
        <Animated.View style={[styles.thumb, { transform: [{ translateX }] }]} />
      </Animated.View>
    </Touchable>
  )
}

/** iPads have a switch of their own; everywhere else it is drawn. */
export const Switch = (props: SwitchProps) => {
  const { value, onValueChange, onTintColor, tintColor, label, style } = props
  if (device.os !== 'ios') return <DrawnSwitch {...props} />
  return (
    <NativeSwitch
      value={value}
      onValueChange={onValueChange}
      trackColor={{ true: onTintColor, false: tintColor }}
      ios_backgroundColor={tintColor}
      thumbColor={theme.fill_base}
      // A browser asks for the colour of the thumb twice.
      {...{ activeThumbColor: theme.fill_base }}
      aria-label={label}
      style={style}
    />
  )
}

const styles = StyleSheet.create({
  // A finger needs more room than the track takes.
  reach: { paddingVertical: size(6), marginVertical: size(-6) },
  track: { width: trackWidth, height: trackHeight, borderRadius: size(17), justifyContent: 'center' },
  thumb: { width: thumbSize, height: thumbSize, borderRadius: thumbSize / 2, backgroundColor: theme.fill_base },
})
