import { Keyboard, Platform, TextInput } from 'react-native'
import type { OnKeyboard } from './types'

export type { ShownKeyboard } from './types'

// An iPad tells before the keyboard moves, Android only afterwards.
const [showing, hiding] =
  Platform.OS === 'ios' ? (['keyboardWillShow', 'keyboardWillHide'] as const) : (['keyboardDidShow', 'keyboardDidHide'] as const)

export const onKeyboard: OnKeyboard = (listener) => {
  const subscriptions = [
    Keyboard.addListener(showing, ({ endCoordinates }) =>
      TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, fieldTop, _width, height) =>
        listener({ top: endCoordinates.screenY, fieldTop, fieldBottom: fieldTop + height }),
      ),
    ),
    Keyboard.addListener(hiding, () => listener()),
  ]
  return () => {
    for (const subscription of subscriptions) subscription.remove()
  }
}
