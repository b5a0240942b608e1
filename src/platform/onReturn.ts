import { AppState } from 'react-native'

/** Tells each time the learner comes back to the app, and, where it is asked, each time they leave it. */
export const onReturn = (comeBack: () => void, leave?: () => void) => {
  let last = AppState.currentState
  const watching = AppState.addEventListener('change', (state) => {
    if (last === 'background' && state === 'active') comeBack()
    else if (state === 'background') leave?.()
    last = state
  })
  return () => watching.remove()
}
