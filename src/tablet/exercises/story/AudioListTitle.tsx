import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import arrow from '@/static/icons/arrow_fold.svg'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { SoundAnimatedIcon } from '../question/SoundButton'
import { testTheme } from '../testTheme'

type AudioListTitleProps = {
  title: string
  isPlaying: boolean
  /** From 0, closed, to 1: turns the arrow over. */
  opened?: Animated.Value
  style?: StyleProp<ViewStyle>
}

/** What always shows of the list. */
export const AudioListTitle = ({ title, isPlaying, opened, style }: AudioListTitleProps) => {
  const rotate = opened?.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '-180deg'] }) ?? '0deg'
  return (
    <Animated.View style={[styles.title, style]}>
      <SoundAnimatedIcon animating={isPlaying} />
      <Text numberOfLines={1} style={styles.text}>
        {title}
      </Text>
      <Animated.View style={{ transform: [{ rotate }] }}>
        <Picture source={arrow} style={styles.arrow} />
      </Animated.View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: size(164),
    height: size(60),
    paddingHorizontal: size(12),
    borderRadius: size(12),
    backgroundColor: '#F4F4F4',
  },
  text: { flexShrink: 1, color: testTheme.text_color_normal, fontSize: theme.font_size_xl },
  arrow: { width: size(16), height: size(16) },
})
