import './connect'
import { registerRootComponent } from 'expo'
import { AppRegistry } from 'react-native'
import { bringSharedCode } from '@/platform/sharedCode'
import { App } from './App'

export const appManifest = { name: 'app-shell', displayName: 'student' }

export const openApp = () => {
  // The school's own shell asks for the app by its name, every other one for the root component.
  AppRegistry.registerComponent(appManifest.name, () => App)

  if (process.env.EXPO_PUBLIC_WORKBENCH === '1' && globalThis.location?.pathname === '/workbench') {
    bringSharedCode()
    import('@/workbench/Workbench').then(({ Workbench }) => registerRootComponent(Workbench))
  } else {
    registerRootComponent(App)
  }
}
