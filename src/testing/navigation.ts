import { createContext } from 'react'

export { CommonActions, StackActions } from '@react-navigation/routers'

// Stands in for the router, for tests that show a screen without one.

const returns = new Set<() => void>()

export const navigation = {
  navigate: jest.fn(),
  goBack: jest.fn(),
  dispatch: jest.fn(),
  popTo: jest.fn(),
  replace: jest.fn(),
  isFocused: jest.fn(() => true),
  getState: () => ({ routes: [{ name: 'HomePage' }] }),
  addListener: (event: string, listener: () => void) => {
    if (event === 'focus') returns.add(listener)
    return () => returns.delete(listener)
  },
}

/** The learner closes what lay above the screen. */
export const comeBack = () => {
  for (const listener of returns) listener()
}

export const useNavigation = () => navigation
export const useIsFocused = () => true
export const NavigationContext = createContext(undefined)
