import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useRecording } from '@/core/sound/useRecording'
import { useTexts } from '@/i18n'
import { Icon, icons } from '../../components/icon'
import { ProgressBar } from '../../components/progressBar'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { secondToFormatTime } from '../scores'
import { testTheme } from '../testTheme'

type StoryAudioBarProps = { soundUri: string; style?: StyleProp<ViewStyle> }

/** The recording that the questions are about, to be heard again. */
export const StoryAudioBar = ({ soundUri, style }: StoryAudioBarProps) => {
  const t = useTexts()
  const { isPlaying, position, total, toggle, drag } = useRecording(soundUri)
  return (
    <View style={[styles.bar, style]}>
      <Icon
        source={isPlaying ? icons.ic_audio_pause : icons.ic_audio_play}
        label={t(isPlaying ? 'spoken:pause' : 'spoken:play')}
        style={styles.button}
        onPress={toggle}
      />
      <ProgressBar
        {...drag}
        draggable
        label={t('spoken:position')}
        width={size(760)}
        height={size(8)}
        progress={position / total}
        color={theme.brandPrimary}
        progressColor={theme.brandPrimary}
        dragColor={theme.fill_base}
        dragBorderColor={theme.brandPrimary}
      />
      <Text style={styles.time}>{`${secondToFormatTime(position)} / ${secondToFormatTime(total)}`}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: size(146),
    marginBottom: size(40),
    paddingHorizontal: size(40),
    borderRadius: size(16),
    backgroundColor: theme.fill_quiet,
  },
  button: { width: size(80), height: size(80) },
  time: {
    ...GothamFont.normal,
    position: 'absolute',
    right: size(40),
    bottom: size(24),
    color: testTheme.text_color_weak,
    fontSize: theme.font_size_md,
  },
})
