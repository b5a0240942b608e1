import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Picture } from '../picture'
import { size } from '../theme'

type AnimatedImageCacheProps = {
  imageList: number[][]
  /** Of the animation: a tablet keeps a picture in the size in which it was drawn. */
  style?: StyleProp<ViewStyle>
}

/** Draws the frames of animations where nobody sees them, so that none is missing when they first play. */
export const AnimatedImageCache = ({ imageList, style }: AnimatedImageCacheProps) => (
  <View style={[styles.box, style, styles.hidden]} aria-hidden>
    {imageList.flat().map((source) => (
      <Picture key={source} source={source} style={StyleSheet.absoluteFill} />
    ))}
  </View>
)

const styles = StyleSheet.create({
  box: { bottom: 0, width: size(180), height: size(180) },
  hidden: { position: 'absolute', opacity: 0, pointerEvents: 'none' },
})
