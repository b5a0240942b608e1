import { BackHandler } from 'react-native'
import { onBackKey as listen, pressBackKey } from './order'

export { BackLevel } from './order'

let hearing: { remove(): void } | undefined

export const onBackKey: typeof listen = (...listener) => {
  // Android asks whoever came last, and the navigator comes with a listener of its own. So this one always comes anew.
  hearing?.remove()
  hearing = BackHandler.addEventListener('hardwareBackPress', pressBackKey)
  return listen(...listener)
}
