import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { device } from '@/platform/device'

type CardViewProps = {
  width?: number
  height?: number
  offsetX?: number
  offsetY?: number
  /** How far a painted shadow reaches. */
  border?: number
  /** How soft the shadow of an iPad is; the corners of a painted one. */
  shadowRadius?: number
  shadowOpacity?: number
  borderRadius?: number
  shadowColor?: string
  /** Paints the shadow on iPads too. */
  useBoxShadow?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A box with a soft shadow. */
export const CardView = ({
  width,
  height,
  offsetX = 0,
  offsetY = 0,
  border = 0,
  shadowRadius = 0,
  shadowOpacity,
  borderRadius = 0,
  shadowColor = '#000',
  useBoxShadow = false,
  style,
  children,
}: CardViewProps) => {
  if (device.os === 'ios' && !useBoxShadow) {
    const shadowOffset = { width: offsetX, height: offsetY }
    const shadow = { shadowOffset, shadowRadius, shadowOpacity: shadowOpacity || 0.11, borderRadius, shadowColor }
    return <View style={[shadow, style]}>{children}</View>
  }
  // Half as spread as it is blurred, it is darkest at the edge and gone at `border`.
  const boxShadow = [{ offsetX, offsetY, blurRadius: border, spreadDistance: border / 2, color: shadowColor }]
  return (
    <View style={[{ width: width || undefined, height: height || undefined }, style]}>
      <View style={[styles.shadow, { borderRadius: shadowRadius, opacity: shadowOpacity || 0.08, boxShadow }]} />
      {children}
    </View>
  )
}

const styles = StyleSheet.create({ shadow: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } })
