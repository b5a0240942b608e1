import { IS_DEV } from '@/core/config'

const parse = (value: string): unknown => {
  try {
    return JSON.parse(value)
  } catch {
    return value
  }
}

/**
 * The screen that the address asks for, such as /open/LevelListPage?id=4. Development and test builds open every screen
 * in this way, also those that no other screen leads to.
 */
export const findAddressedScreen = () => {
  if (!IS_DEV && process.env.EXPO_PUBLIC_WORKBENCH !== '1') return undefined
  const { pathname = '', search = '' } = globalThis.location ?? {}
  const [, name] = pathname.match(/^\/open\/(\w+)$/) ?? []
  const params = Object.fromEntries([...new URLSearchParams(search)].map(([key, value]) => [key, parse(value)]))
  return name ? { name, params } : undefined
}
