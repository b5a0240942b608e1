import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { icons } from '../icon'
import { Picture } from '../picture'
import { size } from '../theme'

/** Lies over what comes to life when it is touched. Its disc lets it be seen on any ground. */
export const PlayMark = ({ side, style }: { side: number; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.disc, { width: size(side), height: size(side), borderRadius: size(side / 2) }, style]}>
    <Picture source={icons.ic_video_play} style={styles.icon} />
  </View>
)

const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(40, 43, 49, 0.5)',
    pointerEvents: 'none',
  },
  icon: { width: '80%', height: '80%' },
})
