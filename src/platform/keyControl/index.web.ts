import type { KeyboardEvent } from 'react'
import type { AccessibilityRole, GestureResponderEvent, ViewProps } from 'react-native'
import type { ControlByKeys, PressByKey } from './types'

const steps: Record<string, 1 | -1> = { ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1 }

export const controlByKeys: ControlByKeys = ({ onStep, onPress }) => {
  const hear = (event: KeyboardEvent) => {
    const step = steps[event.key]
    const act = step ? onStep && (() => onStep(step)) : event.key === 'Enter' || event.key === ' ' ? onPress : undefined
    if (!act || event.target !== event.currentTarget) return
    event.preventDefault()
    act()
  }
  return { tabIndex: 0, onKeyDown: hear } as ViewProps
}

/** A link opens with Enter, and whatever is chosen or switched listens to the space bar. */
const keys: Partial<Record<AccessibilityRole, string>> = { link: 'Enter', checkbox: ' ', radio: ' ', switch: ' ', tab: ' ' }

export const pressByKey: PressByKey = ({ accessibilityRole, disabled, onPress }) => {
  const key = accessibilityRole && keys[accessibilityRole]
  if (!key || disabled || !onPress) return {}
  const hear = (event: KeyboardEvent) => {
    if (event.key !== key || event.target !== event.currentTarget) return
    event.preventDefault()
    event.stopPropagation()
    onPress(event as unknown as GestureResponderEvent)
  }
  return { onKeyDown: hear }
}
