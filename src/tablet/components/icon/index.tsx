import type { ReactNode } from 'react'
import { type ImageStyle, type LayoutChangeEvent, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Picture, type PictureSource } from '../picture'
import { size } from '../theme'
import { Touchable } from '../touchable'

export { icons } from './icons'

type IconProps = {
  source: PictureSource
  style?: StyleProp<ViewStyle>
  imageStyle?: StyleProp<ImageStyle>
  /** What a press does, said for those who cannot see the picture. */
  label?: string
  onPress?(): void
  activeOpacity?: number
  onLayout?(event: LayoutChangeEvent): void
  children?: ReactNode
}

/** A picture in a box, which can be touched when it has something to do. */
export const Icon = ({ source, style, imageStyle, label, onPress, activeOpacity = 1, onLayout, children }: IconProps) => (
  <Touchable givesWay style={[styles.box, style]} activeOpacity={activeOpacity} onPress={onPress} accessibilityLabel={label}>
    <Picture source={source} style={[styles.picture, imageStyle]} onLayout={onLayout} />
    {children}
  </Touchable>
)

const styles = StyleSheet.create({
  box: { width: size(50), height: size(50), alignItems: 'center', justifyContent: 'center' },
  picture: { width: '100%', height: '100%' },
})
