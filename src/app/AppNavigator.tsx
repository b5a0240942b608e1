import { CommonActions, createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack'
import { useEffect } from 'react'
import { Easing, StyleSheet } from 'react-native'
import { moreThanAndroid10 } from '@/core/utils'
import { i18n } from '@/i18n'
import { BackLevel, onBackKey } from '@/platform/backKey'
import { device } from '@/platform/device'
import type { RouteParams } from '@/tablet/routes'
import { findAddressedScreen } from './openByAddress'
import { screens } from './screens'

const Stack = createStackNavigator<RouteParams>()
const navigator = createNavigationContainerRef<RouteParams>()

const timing = {
  animation: 'timing',
  config: { duration: 300, easing: Easing.out(Easing.poly(4)) },
} as const

const hasOwnTransition = device.modelId !== 'browser' && moreThanAndroid10()

/** A screen slides in from the right, except where the system has a transition of its own. */
const getTransitionConfig = (): StackNavigationOptions =>
  hasOwnTransition
    ? {}
    : {
        // A browser moves nothing unless it is told to.
        animation: 'slide_from_right',
        transitionSpec: { open: timing, close: timing },
        cardStyleInterpolator: ({ current, layouts }) => ({
          cardStyle: {
            opacity: current.progress.interpolate({ inputRange: [0, 0.01, 1], outputRange: [0, 1, 1] }),
            transform: [
              { translateX: current.progress.interpolate({ inputRange: [0, 1], outputRange: [layouts.screen.width, 0] }) },
            ],
          },
        }),
      }

const goBack = () => {
  if (!navigator.isReady() || !navigator.canGoBack()) return false
  navigator.goBack()
  return true
}

const openAddressed = () => {
  const screen = findAddressedScreen()
  if (screen) navigator.dispatch(CommonActions.navigate(screen))
}

/** All screens, in one stack. The home page is the first and stays at the bottom. */
export const AppNavigator = () => {
  useEffect(() => onBackKey(goBack, BackLevel.navigator), [])
  return (
    <NavigationContainer ref={navigator} onReady={openAddressed} documentTitle={{ formatter: () => i18n.t('common:appName') }}>
      <Stack.Navigator
        screenOptions={{
          headerShown: false,
          gestureEnabled: false,
          cardOverlayEnabled: false,
          cardStyle: styles.screen,
          ...getTransitionConfig(),
        }}
      >
        {screens.map(([name, Screen]) => (
          <Stack.Screen key={name} name={name} component={Screen} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  )
}

const styles = StyleSheet.create({
  // A browser would let it grow with its content; here the parts of a screen scroll, never the whole.
  screen: { flex: 1, minHeight: 0 },
})
