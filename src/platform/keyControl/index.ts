import type { ControlByKeys, PressByKey } from './types'

/** On a tablet the screen reader has gestures for it. */
export const controlByKeys: ControlByKeys = ({ onStep, onPress }) => {
  const actions: Record<string, (() => void) | undefined> = {
    activate: onPress,
    increment: onStep && (() => onStep(1)),
    decrement: onStep && (() => onStep(-1)),
  }
  return {
    accessible: true,
    accessibilityActions: Object.keys(actions)
      .filter((name) => actions[name])
      .map((name) => ({ name })),
    onAccessibilityAction: ({ nativeEvent }) => actions[nativeEvent.actionName]?.(),
  }
}

export const pressByKey: PressByKey = () => ({})
