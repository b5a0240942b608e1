import { useEffect, useRef } from 'react'
import { Animated, Easing, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import type { Word } from '@/core/models/lessonModel'
import { audioDownloadPlayer } from '@/core/sound/audioDownloadPlayer'
import { getWholeUrl } from '@/core/utils'
import { isCn } from '@/i18n'
import { checkMuteAndTips } from '../components/muteTips'
import { Picture } from '../components/picture'
import { Text } from '../components/text'
import { GothamFont, size, theme } from '../components/theme'
import { Touchable } from '../components/touchable'

type WordFlipCardProps = {
  data: Word
  /** The card with the gap beside it. */
  width: number
  marginWidth?: number
  /** Turns to the word again, too, where a hand was quicker than its sound. */
  comesBack?: boolean
  /** Turns when it is touched. */
  animate?: boolean
  style?: StyleProp<ViewStyle>
  faceStyle?: StyleProp<ViewStyle>
  nameStyle?: StyleProp<TextStyle>
  keynoteStyle?: StyleProp<TextStyle>
}

/** A picture that turns over to its word and says it. After a while it turns back by itself. */
export const WordFlipCard = ({
  data,
  width,
  marginWidth = 0.2 * width,
  comesBack = false,
  animate = true,
  style,
  faceStyle,
  nameStyle,
  keynoteStyle,
}: WordFlipCardProps) => {
  const { name, logoUri, soundUri, keynote } = data
  const turn = useRef(new Animated.Value(0)).current
  const card = useRef({ showsWord: false, isTurning: false, isGone: false }).current
  const timers = useRef<{ sound?: ReturnType<typeof setTimeout>; back?: ReturnType<typeof setTimeout> }>({}).current
  useEffect(
    () => () => {
      // Its sound may end later, and would turn it.
      card.isGone = true
      clearTimeout(timers.sound)
      clearTimeout(timers.back)
    },
    [card, timers],
  )

  const flip = () => {
    card.isTurning = true
    card.showsWord = !card.showsWord
    const toValue = card.showsWord ? 1 : 0
    Animated.timing(turn, { toValue, duration: 1000, easing: Easing.inOut(Easing.ease), useNativeDriver: true }).start(() => {
      card.isTurning = false
    })
  }
  const play = () => {
    if (!soundUri) return
    checkMuteAndTips()
    audioDownloadPlayer.play(soundUri, () => {
      clearTimeout(timers.back)
      if (card.isGone) return
      timers.back = setTimeout(() => (card.showsWord || comesBack) && flip(), 10_000)
    })
  }
  const press = () => {
    clearTimeout(timers.back)
    if (card.isTurning) return
    if (!card.showsWord) timers.sound = setTimeout(play, 600)
    flip()
  }

  const side = width - marginWidth - size(0.1)
  const face = (degrees: [string, string], opacities: number[]) => [
    styles.face,
    faceStyle,
    {
      opacity: turn.interpolate({ inputRange: [0, 0.5, 1], outputRange: opacities }),
      transform: [{ perspective: 1000 }, { rotateY: turn.interpolate({ inputRange: [0, 1], outputRange: degrees }) }],
    },
  ]
  return (
    <Touchable
      style={[{ width: side, height: side, marginRight: marginWidth, marginBottom: marginWidth }, style]}
      activeOpacity={1}
      onPress={animate ? press : undefined}
      accessibilityLabel={name}
    >
      <Animated.View style={[face(['0deg', '180deg'], [1, 0, 0]), styles.front]}>
        {!!logoUri && <Picture source={{ uri: getWholeUrl(logoUri) }} resizeMode="cover" style={StyleSheet.absoluteFill} />}
      </Animated.View>
      <Animated.View style={[face(['-180deg', '0deg'], [0, 0, 1]), styles.back]}>
        <Text style={[styles.name, nameStyle]}>{name}</Text>
        {isCn() && !!keynote && (
          <Text bold style={[styles.keynote, keynoteStyle]}>
            {keynote}
          </Text>
        )}
      </Animated.View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  face: { ...StyleSheet.absoluteFill, overflow: 'hidden', borderRadius: theme.radius_sm, backfaceVisibility: 'hidden' },
  front: { backgroundColor: theme.fill_card },
  back: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: size(4),
    borderWidth: theme.border_width_sm,
    borderColor: theme.border_color,
    backgroundColor: theme.fill_base,
  },
  name: { ...GothamFont.bold, color: theme.text_color_strong, fontSize: theme.font_size_xl, textAlign: 'center' },
  keynote: { marginTop: size(6), color: theme.text_color_normal, fontSize: theme.font_size_md, textAlign: 'center' },
})
