import type { Ref } from 'react'
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Loop } from '@/platform/loop'
import sparkle from '@/static/icons/sparkle.svg'
import { icons } from '../../components/icon'
import { Picture } from '../../components/picture'
import { screenScale } from '../../components/theme'

const cycle = 3000

type CoinIconProps = {
  /** For measuring where it stands. */
  coinRef?: Ref<View>
  style?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>
}

/** A coin on which a star lights up now here, now there. */
export const CoinIcon = ({ coinRef, style }: CoinIconProps) => (
  <Animated.View style={style}>
    <View ref={coinRef} style={styles.coin}>
      <Picture source={icons.ic_coin} style={StyleSheet.absoluteFill} />
      <Loop duration={cycle} at={[0, 6, 7, 8, 9, 9.5, 10]} scale={[0, 0, 1.2, 0.9, 1.2, 1.2, 0]} style={styles.topRight}>
        <Picture source={sparkle} style={styles.star} />
      </Loop>
      <Loop duration={cycle} at={[0, 2, 4, 5, 6, 10]} scale={[0, 0, 1.1, 1.1, 0, 0]} style={styles.left}>
        <Picture source={sparkle} style={styles.star} />
      </Loop>
      <Loop duration={cycle} at={[0, 4, 5, 7, 8.5, 10]} scale={[0, 0, 1.1, 1.1, 0, 0]} style={styles.bottomRight}>
        <Picture source={sparkle} style={styles.star} />
      </Loop>
    </View>
  </Animated.View>
)

const size = (design: number) => design * screenScale
const square = (design: number) => ({ width: size(design), height: size(design) })
const styles = StyleSheet.create({
  coin: square(38),
  star: { width: '100%', height: '100%' },
  topRight: { position: 'absolute', top: size(4), right: size(4), ...square(8) },
  left: { position: 'absolute', top: size(16), left: size(4), ...square(6) },
  bottomRight: { position: 'absolute', bottom: size(5), right: size(7), ...square(6) },
})
