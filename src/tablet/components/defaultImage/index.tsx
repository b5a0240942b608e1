import type { ImageLoadEventData } from 'expo-image'
import { type ReactNode, useState } from 'react'
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { getStaticUrl } from '@/core/utils/url'
import placeholder from '@/static/states/placeholder.svg'
import { Picture, type PictureSource, type ResizeMode } from '../picture'
import { size, theme } from '../theme'
import { Touchable } from '../touchable'

type DefaultImageProps = {
  /** A path on the resource server, or a whole address. */
  url?: string
  /** `url` is a file on the device. */
  localImage?: boolean
  resizeMode?: ResizeMode
  style?: StyleProp<ViewStyle>
  defaultImageUrl?: PictureSource
  defaultImageScale?: number
  defaultImageStyle?: StyleProp<ImageStyle>
  defaultViewStyle?: StyleProp<ViewStyle>
  onLoad?(event: ImageLoadEventData): void
  onClick?(): void
  /** What a press does, said for those who cannot see the picture. */
  label?: string
  children?: ReactNode
}

/** A picture of the school, with one of our own until it has loaded, and for good when it fails. */
export const DefaultImage = ({
  url = '',
  localImage = false,
  resizeMode = 'cover',
  style,
  defaultImageUrl = placeholder,
  defaultImageScale = 1,
  defaultImageStyle,
  defaultViewStyle,
  onLoad,
  onClick,
  label,
  children,
}: DefaultImageProps) => {
  const [loadedUrl, setLoadedUrl] = useState<string>()
  const uri = localImage ? url : getStaticUrl(url)
  return (
    <Touchable style={[styles.box, style]} onPress={onClick} accessibilityLabel={label}>
      {!!uri && (
        <Picture
          source={{ uri }}
          resizeMode={resizeMode}
          style={StyleSheet.absoluteFill}
          onLoad={(event) => {
            setLoadedUrl(url)
            onLoad?.(event)
          }}
        />
      )}
      {loadedUrl !== url && (
        <View style={[StyleSheet.absoluteFill, styles.placeholder, defaultViewStyle]}>
          <Picture
            source={defaultImageUrl}
            style={[styles.defaultPicture, { transform: [{ scale: defaultImageScale }] }, defaultImageStyle]}
          />
        </View>
      )}
      {children}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  box: { width: size(200), height: size(100), overflow: 'hidden' },
  placeholder: { alignItems: 'center', justifyContent: 'center', backgroundColor: theme.fill_normal },
  defaultPicture: { width: size(76), height: size(80) },
})
