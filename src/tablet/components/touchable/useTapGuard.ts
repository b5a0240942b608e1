import { NavigationContext } from '@react-navigation/native'
import { useContext, useId } from 'react'
import type { GestureResponderEvent } from 'react-native'

/** A small hand taps twice. So soon after a tap, in milliseconds, and so near to it, in points, comes its second half. */
const doubleTap = { time: 400, reach: 30 }
let last = { id: '', x: 0, y: 0, at: 0 }

/**
 * Says whether a tap is meant: the second half of a double tap is not, where something else has opened under the finger, nor is
 * that of a second finger, when the first one has opened another screen.
 */
export const useTapGuard = () => {
  const id = useId()
  const navigation = useContext(NavigationContext)
  return ({ nativeEvent, timeStamp: at }: GestureResponderEvent) => {
    // Keys and screen readers press nowhere in particular.
    if (!nativeEvent?.pageX) return true
    if (navigation && !navigation.isFocused()) return false
    const { pageX: x, pageY: y } = nativeEvent
    const isSecondHalf = at - last.at < doubleTap.time && Math.hypot(x - last.x, y - last.y) < doubleTap.reach
    if (isSecondHalf && id !== last.id) return false
    last = { id, x, y, at }
    return true
  }
}
