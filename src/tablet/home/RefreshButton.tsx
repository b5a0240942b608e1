import { useRef } from 'react'
import { Animated, Easing, StyleSheet } from 'react-native'
import { useTexts } from '@/i18n'
import { useNewest } from '@/platform/useNewest'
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
  const busy = useNewest(isBusy)
  // One round after the other: a browser would end a native loop after the first.
  const turnAround = () => {
    turn.setValue(0)
    const round = { toValue: 1, duration: turnTime, easing: Easing.linear, useNativeDriver: true }
    Animated.timing(turn, round).start(({ finished }) => finished && busy.current && turnAround())
  }
  const press = () => {
    turnAround()
    onPress()
  }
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
