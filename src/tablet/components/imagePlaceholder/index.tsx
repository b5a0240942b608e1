import type { ImageLoadEventData } from 'expo-image'
import type { ReactNode } from 'react'
import { Animated, type DimensionValue, type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import placeholder from '@/static/states/placeholder.svg'
import { Picture, type PictureProps } from '../picture'
import { useReveal } from '../picture/useReveal'
import { size, theme } from '../theme'

type ImagePlaceholderProps = Omit<PictureProps, 'source' | 'style'> & {
  /** Without an address the placeholder stays. */
  source?: { uri?: string }
  /** Size and shape. */
  style?: StyleProp<ViewStyle>
  PlaceholderContent?: ReactNode
  placeholderStyle?: StyleProp<ImageStyle>
  /** Fades the placeholder out. Without it `onLoad` is not called. */
  transition?: boolean
  /** Hears how large the picture is by itself, before it shows. */
  onSize?(size: { width: number; height: number }): void
  /** Lies over the picture. */
  children?: ReactNode
}

/** The placeholder's picture takes 80 % of the width, within its limits. */
const getPictureWidth = (style: StyleProp<ViewStyle>): DimensionValue => {
  const { width } = StyleSheet.flatten(style) ?? {}
  if (typeof width === 'string') return `${Number.parseFloat(width) * 0.8}%`
  return typeof width === 'number' ? width * 0.8 : 0
}

/** A picture of the school in a box that is grey until it has loaded. Another picture does not bring the grey back. */
export const ImagePlaceholder = ({
  source,
  style,
  PlaceholderContent,
  placeholderStyle,
  transition = true,
  onSize,
  onLoad,
  children,
  ...props
}: ImagePlaceholderProps) => {
  const { opacity, reveal } = useReveal({ transition, duration: 200, longestWait: 150, onLoad })
  const show = (event: ImageLoadEventData) => {
    onSize?.(event.source)
    reveal(event)
  }
  const uri = source?.uri
  return (
    <View style={[style, styles.box]}>
      {!!uri && <Picture {...props} source={{ uri }} style={StyleSheet.absoluteFill} onLoad={show} />}
      <Animated.View style={[StyleSheet.absoluteFill, styles.placeholder, { opacity: uri ? opacity : 1 }]}>
        {PlaceholderContent ?? (
          <Picture source={placeholder} style={[styles.picture, { width: getPictureWidth(style) }, placeholderStyle]} />
        )}
      </Animated.View>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  placeholder: { alignItems: 'center', justifyContent: 'center', backgroundColor: theme.fill_normal, pointerEvents: 'none' },
  picture: { aspectRatio: 76 / 80, minWidth: size(60), maxWidth: size(140) },
})
