import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Picture, type PictureSource, type ResizeMode } from '../picture'
import { screenHeight, size } from '../theme'

type PageBackgroundImageProps = {
  topImage?: PictureSource
  bottomImage?: PictureSource
  topImageStyle?: StyleProp<ImageStyle>
  bottomImageStyle?: StyleProp<ImageStyle>
  backgroundColor?: string
  /** The band at the bottom, where there is no picture for it. */
  bottomColor?: string
  bottomHeight?: number
  resizeMode?: ResizeMode
  style?: StyleProp<ViewStyle>
}

/** A page's background in two parts: a picture above, a band or a second picture below. */
export const PageBackgroundImage = ({
  topImage,
  bottomImage,
  topImageStyle,
  bottomImageStyle,
  backgroundColor,
  bottomColor,
  bottomHeight,
  resizeMode,
  style,
}: PageBackgroundImageProps) => {
  const height = bottomHeight || size(156)
  return (
    <View style={[StyleSheet.absoluteFill, { backgroundColor }, style]}>
      {!!topImage && (
        <Picture
          source={topImage}
          resizeMode={resizeMode}
          contentPosition="bottom"
          style={[styles.picture, { height: screenHeight - height }, topImageStyle]}
        />
      )}
      {bottomImage ? (
        <Picture
          source={bottomImage}
          resizeMode={resizeMode}
          style={[styles.picture, styles.bottom, { height }, bottomImageStyle]}
        />
      ) : (
        !!bottomColor && <View style={[styles.picture, styles.bottom, { height, backgroundColor: bottomColor }]} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  picture: { width: '100%' },
  bottom: { position: 'absolute', bottom: 0, left: 0 },
})
