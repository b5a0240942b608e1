import { StyleSheet, View } from 'react-native'
import { Picture } from '../picture'

/** Draws the frames of animations where nobody sees them, so that none is missing when they first play. */
export const AnimatedImageCache = ({ imageList }: { imageList: number[][] }) => (
  <View style={styles.hidden} aria-hidden>
    {imageList.flat().map((source) => (
      <Picture key={source} source={source} style={StyleSheet.absoluteFill} />
    ))}
  </View>
)

const styles = StyleSheet.create({
  hidden: { position: 'absolute', bottom: 0, width: 1, height: 1, opacity: 0, pointerEvents: 'none' },
})
