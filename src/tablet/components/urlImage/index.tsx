import { memo, type ReactNode } from 'react'
import { Animated, type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import placeholder from '@/static/states/placeholder.svg'
import { Picture, type PictureProps } from '../picture'
import { useReveal } from '../picture/useReveal'
import { theme } from '../theme'
import { getPlaceholderSize } from './placeholderSize'

export type URLImageProps = Omit<PictureProps, 'source' | 'style'> & {
  /** Without an address the placeholder stays. */
  source?: number | { uri?: string }
  /** Size and shape. */
  style?: StyleProp<ImageStyle>
  containerStyle?: StyleProp<ViewStyle>
  imageStyle?: StyleProp<ImageStyle>
  PlaceholderContent?: ReactNode
  placeholderStyle?: StyleProp<ViewStyle>
  /** Fades the placeholder out. Without it `onLoad` is not called. */
  transition?: boolean
  /** Lies over the picture. */
  children?: ReactNode
}

/** A picture of the school over a placeholder that fades out when it has loaded. */
export const URLImage = memo(
  ({
    source,
    style,
    containerStyle,
    imageStyle,
    PlaceholderContent,
    placeholderStyle,
    transition = true,
    onLoad,
    onError,
    children,
    ...props
  }: URLImageProps) => {
    const { opacity, reveal, cover } = useReveal({ transition, duration: 350, longestWait: 300, onLoad })
    const uri = typeof source === 'object' ? source.uri : undefined
    return (
      <View style={[styles.box, containerStyle]}>
        {!!uri && (
          <Picture
            {...props}
            source={{ uri }}
            style={[StyleSheet.absoluteFill, style, imageStyle]}
            onLoad={reveal}
            onError={(event) => {
              cover()
              onError?.(event)
            }}
          />
        )}
        <Animated.View style={[StyleSheet.absoluteFill, styles.cover, { opacity: uri ? opacity : 1 }]}>
          <View style={[style as StyleProp<ViewStyle>, styles.placeholder, placeholderStyle]}>
            {PlaceholderContent ?? <Picture source={placeholder} style={[styles.picture, getPlaceholderSize(style)]} />}
          </View>
        </Animated.View>
        <View style={[style as StyleProp<ViewStyle>, styles.content]}>{children}</View>
      </View>
    )
  },
)

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  cover: { pointerEvents: 'none' },
  placeholder: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden', backgroundColor: theme.fill_normal },
  picture: { aspectRatio: 76 / 80 },
  content: { pointerEvents: 'box-none' },
})
