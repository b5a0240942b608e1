import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native'

const part = (length: unknown): `${number}%` | number => {
  if (typeof length === 'string') return `${Number.parseFloat(length) * 0.4}%`
  return typeof length === 'number' ? length * 0.4 : 0
}

/** The placeholder takes 40 % of the picture's shorter side. */
export const getPlaceholderSize = (style: StyleProp<ImageStyle>) => {
  const { width, height } = StyleSheet.flatten(style) ?? {}
  const isWide = Number.parseFloat(String(width ?? 0)) > Number.parseFloat(String(height ?? 0))
  return isWide ? { height: part(height) } : { width: part(width) }
}
