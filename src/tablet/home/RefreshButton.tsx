import { useEffect, useRef } from 'react'
import { Animated, Easing, StyleSheet } from 'react-native'
import { useTexts } from '@/i18n'
import { Picture } from '../components/picture'
import { size } from '../components/theme'
import { Touchable } from '../components/touchable'

type RefreshButtonProps = {
  icon: number
  /** Its side, as designed. */
  size: number
  turnTime: number
  isBusy: boolean
  onPress(): void
}

/** Turns from a press until everything has come, and ends upright. */
export const RefreshButton = ({ icon, size: wanted, turnTime, isBusy, onPress }: RefreshButtonProps) => {
  const t = useTexts()
  const turn = useRef(new Animated.Value(0)).current
  const isPressed = useRef(false)
  const oneTurn = () => Animated.timing(turn, { toValue: 1, duration: turnTime, easing: Easing.linear, useNativeDriver: true })

  const press = () => {
    isPressed.current = true
    turn.setValue(0)
    Animated.loop(oneTurn()).start()
    onPress()
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the end of the loading ends the turning
  useEffect(() => {
    if (isBusy || !isPressed.current) return
    isPressed.current = false
    oneTurn().start()
  }, [isBusy])

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] })
  const side = { width: size(wanted), height: size(wanted) }
  return (
    <Touchable disabled={isBusy} onPress={press} accessibilityLabel={t('common:refresh')}>
      <Animated.View style={[side, { transform: [{ rotate }] }]}>
        <Picture source={icon} style={StyleSheet.absoluteFill} />
      </Animated.View>
    </Touchable>
  )
}
