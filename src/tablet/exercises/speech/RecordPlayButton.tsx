import { useEffect } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { userModel } from '@/core/models/userModel'
import { useSharedSound } from '@/core/sound/useSharedSound'
import { useTexts } from '@/i18n'
import { Loop } from '@/platform/loop'
import { useNewest } from '@/platform/useNewest'
import play from '@/static/icons/video_play.svg'
import { Alert, AlertType } from '../../components/alert'
import { Avatar } from '../../components/avatar'
import { Picture } from '../../components/picture'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'

/** Each bar swings between two heights, in times of its own. */
const bars = [
  { low: 5, high: 15, there: 450, back: 450 },
  { low: 7, high: 30, there: 500, back: 430 },
  { low: 5, high: 15, there: 420, back: 450 },
]
const tallest = 40

const SoundBars = () => (
  <View style={styles.bars}>
    {bars.map(({ low, high, there, back }, index) => (
      <Loop
        key={index}
        duration={there + back}
        at={[0, there / (there + back), 1]}
        stretch={[high / tallest, low / tallest, high / tallest]}
        style={styles.bar}
      />
    ))}
  </View>
)

type RecordPlayButtonProps = {
  /** The learner's recording. */
  path: string
  /** Plays it at once, and each new one. */
  autoPlay?: boolean
  /** Also called when the recording cannot be played. */
  onPlayEnd?(): void
  style?: StyleProp<ViewStyle>
}

/** The learner's own voice, behind the learner's own face. */
export const RecordPlayButton = ({ path, autoPlay = false, onPlayEnd, style }: RecordPlayButtonProps) => {
  const t = useTexts()
  const { headerSmall } = userModel.use()
  const { isPlaying, play: playSound } = useSharedSound()
  const start = (recording: string) =>
    playSound(recording, {
      onEnd: (_, hasFailed) => {
        if (hasFailed) Alert.show({ type: AlertType.Despair, content: t('test:audioNotFound') })
        onPlayEnd?.()
      },
    })
  const latest = useNewest(start)
  useEffect(() => {
    if (autoPlay) latest.current(path)
  }, [autoPlay, path])

  return (
    <Touchable
      style={[styles.button, style]}
      onPress={() => isPlaying || start(path)}
      accessibilityLabel={t('spoken:ownRecording')}
    >
      <Avatar uri={headerSmall} size={side} />
      <View style={styles.veil}>{isPlaying ? <SoundBars /> : <Picture source={play} style={styles.mark} />}</View>
    </Touchable>
  )
}

const side = size(60)
const centred = { alignItems: 'center', justifyContent: 'center' } as const
const styles = StyleSheet.create({
  button: { overflow: 'hidden', width: side, height: side, borderRadius: side / 2 },
  veil: { ...StyleSheet.absoluteFill, ...centred, backgroundColor: 'rgba(0, 0, 0, 0.4)', pointerEvents: 'none' },
  mark: { width: size(28), height: size(28) },
  bars: { flexDirection: 'row', gap: size(4) },
  bar: { width: size(4), height: size(tallest), borderRadius: size(2), backgroundColor: theme.fill_base },
})
