import type { Ref } from 'react'
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { icons } from '../../components/icon'
import { Picture } from '../../components/picture'
import { size } from '../../components/theme'
import { Sparkles } from '../Sparkles'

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
      <Sparkles
        stars={[
          { size: 8, top: 4, right: 4 },
          { size: 6, top: 16, left: 4 },
          { size: 6, bottom: 5, right: 7 },
        ]}
      />
    </View>
  </Animated.View>
)

const styles = StyleSheet.create({ coin: { width: size(38), height: size(38) } })
