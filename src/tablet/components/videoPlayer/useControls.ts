import { useEffect, useState } from 'react'
import { Animated } from 'react-native'

const stayFor = 3000

const createControls = () => {
  const shown = new Animated.Value(0)
  let isShown = false
  let timer: ReturnType<typeof setTimeout> | undefined

  const move = (toValue: 0 | 1) => {
    isShown = toValue === 1
    Animated.timing(shown, { toValue, duration: 350, useNativeDriver: true }).start()
  }
  /** They stay as they are. */
  const hold = () => clearTimeout(timer)
  const hide = () => {
    hold()
    move(0)
  }
  /** A paused video keeps them; over a playing one they go some time after the last touch. */
  const show = (isPaused: boolean) => {
    hold()
    if (!isShown) move(1)
    if (!isPaused) timer = setTimeout(hide, stayFor)
  }
  return { shown, hold, hide, show, toggle: (isPaused: boolean) => (isShown ? hide() : show(isPaused)) }
}

export type Controls = ReturnType<typeof createControls>

/** What lies over a full-screen video: the bar below and the close button above. */
export const useControls = () => {
  const [controls] = useState(createControls)
  useEffect(() => controls.hold, [controls])
  return controls
}
