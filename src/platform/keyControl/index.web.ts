import type { KeyboardEvent } from 'react'
import type { ViewProps } from 'react-native'
import type { ControlByKeys } from './types'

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
