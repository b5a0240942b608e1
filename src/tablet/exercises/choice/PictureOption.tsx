import { useRef } from 'react'
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { OptionStatus } from '@/core/constants/tests'
import { useSharedSound } from '@/core/sound/useSharedSound'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { testTheme } from '../testTheme'
import { isDimmed } from './choices'
import type { OptionProps } from './options'
import { PictureMark } from './StatusMark'

/** Gives way under a finger, and comes back. */
export const useBounce = () => {
  const scale = useRef(new Animated.Value(1)).current
  const bounce = (after?: () => void) => {
    const to = (toValue: number) => Animated.timing(scale, { toValue, duration: 80, useNativeDriver: true })
    Animated.sequence([to(0.9), to(1)]).start(({ finished }) => finished && after?.())
  }
  return { scale, bounce }
}

type PictureOptionProps = OptionProps & {
  /** The picture is square. */
  size: number
  gap: number
  showsName: boolean
  style?: StyleProp<ViewStyle>
  /** Of the picture alone, without its name. */
  imageStyle?: StyleProp<ViewStyle>
}

/** A picture that says its name when it is touched, also after the question has been answered. */
export const PictureOption = ({
  choice,
  status,
  isChosen,
  isLocked,
  hasSound,
  onSelect,
  size,
  gap,
  showsName,
  style,
  imageStyle,
}: PictureOptionProps) => {
  const { scale, bounce } = useBounce()
  const { isPlaying, play } = useSharedSound()
  const press = () => {
    bounce()
    if (choice.soundUri && hasSound && !isPlaying) play(choice.soundUri)
    if (!isLocked) onSelect()
  }
  const dimmed = isDimmed(status)
  return (
    <Animated.View style={[{ width: size, marginLeft: gap }, style, { transform: [{ scale }] }]}>
      <Touchable
        style={[styles.picture, { height: size }, imageStyle]}
        activeOpacity={1}
        onPress={press}
        accessibilityRole="radio"
        accessibilityLabel={choice.name}
        aria-checked={isChosen}
      >
        {!!choice.logoUri && (
          <Picture
            source={{ uri: choice.logoUri }}
            resizeMode="cover"
            priority="high"
            style={[StyleSheet.absoluteFill, dimmed && styles.dimmedPicture]}
          />
        )}
        {status === OptionStatus.Selected && <View style={styles.veil} />}
        <PictureMark status={status} />
      </Touchable>
      {showsName && !!choice.name && (
        <View style={styles.band}>
          <Text style={[styles.name, dimmed && styles.dimmedName]}>{choice.name}</Text>
        </View>
      )}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  picture: { justifyContent: 'center', overflow: 'hidden', borderRadius: size(6), backgroundColor: theme.fill_choice },
  dimmedPicture: { opacity: 0.3 },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.04)' },
  band: { height: size(60), alignItems: 'center', justifyContent: 'center' },
  name: { ...GothamFont.normal, color: testTheme.text_color_medium, fontSize: theme.font_size_xxl },
  dimmedName: { color: testTheme.option_text_opacity_color },
})
