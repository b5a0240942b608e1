import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { userModel } from '@/core/models/userModel'
import { useVoice } from '@/core/sound/useVoice'
import { useTexts } from '@/i18n'
import card from '@/static/art-course/voice_card.svg'
import pause from '@/static/art-course/voice_pause.svg'
import play from '@/static/art-course/voice_play.svg'
import { Picture } from '../components/picture'
import { Text } from '../components/text'
import { size, theme } from '../components/theme'
import { Touchable } from '../components/touchable'

type FloatCardProps = { audioUrl: string; style?: StyleProp<ViewStyle>; onBeforePlay?(): void; onAfterPlay?(): void }

/** The artist's name beside a painting: a press lets the artist speak. */
export const FloatCard = ({ audioUrl, style, onBeforePlay, onAfterPlay }: FloatCardProps) => {
  const t = useTexts()
  const { localNickname, nickname = '' } = userModel.use()
  const name = localNickname || nickname
  const { isPlaying, toggle } = useVoice(audioUrl)
  const press = () => {
    onBeforePlay?.()
    toggle()
    onAfterPlay?.()
  }
  return (
    <Touchable
      givesWay
      style={[styles.card, style]}
      onPress={press}
      accessibilityLabel={`${t(isPlaying ? 'spoken:stop' : 'spoken:play')} ${name}`}
    >
      <Picture source={card} style={StyleSheet.absoluteFill} />
      <Text bold numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <Picture source={isPlaying ? pause : play} style={styles.icon} />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    right: size(-175),
    bottom: size(-13),
    width: size(154),
    height: size(60),
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: size(16),
    paddingRight: size(12),
  },
  name: { flex: 1, color: theme.text_color_medium, fontSize: theme.font_size_lg, textAlign: 'center' },
  icon: { width: size(32), height: size(32) },
})
