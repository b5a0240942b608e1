/*
 * Draws a play button, a draggable progress bar and a time label for one recording. It keeps no
 * state of its own: `useRecording` owns the player and the position, and presses and drags go back
 * to it through `toggle` and `drag`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Icon, icons } from '../../components/icon'
import { ProgressBar } from '../../components/progressBar'
import { Text } from '../../components/text'
import { GothamFont, screenScale, theme } from '../../components/theme'
import { secondToFormatTime } from '../scores'
import { testTheme } from '../testTheme'
import { useRecording } from './useRecording'

type StoryAudioBarProps = { soundUri: string; style?: StyleProp<ViewStyle> }

/** The recording that the questions are about, to be heard again. */
export const StoryAudioBar = ({ soundUri, style }: StoryAudioBarProps) => {
  // `total` starts at 1 and is kept from falling below it, so the progress can be divided before
  // the length is known. At 15 of 60 seconds the bar stands at 0.25. `isPlaying` is already true
  // while the sound loads, so the pause icon appears at once.
  const { isPlaying, position, total, toggle, drag } = useRecording(soundUri)
  return (
    <View style={[styles.bar, style]}>
      <Icon
        source={isPlaying ? icons.ic_audio_pause : icons.ic_audio_play}
        label={isPlaying ? 'Pause' : 'Play'}
        style={styles.button}
        onPress={toggle}
      />
      <ProgressBar
        {...drag}
        draggable
        label="Position"
        width={760 * screenScale}
        height={8 * screenScale}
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

/**
 * `time` is positioned absolutely, so `space-between` shares out the row between the button and
 * the bar alone.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 146 * screenScale,
    marginBottom: 40 * screenScale,
    paddingHorizontal: 40 * screenScale,
    borderRadius: 16 * screenScale,
    backgroundColor: '#F8F9FA',
  },
  button: { width: 80 * screenScale, height: 80 * screenScale },
  time: {
    ...GothamFont.normal,
    position: 'absolute',
    right: 40 * screenScale,
    bottom: 24 * screenScale,
    color: testTheme.text_color_weak,
    fontSize: 16 * screenScale,
  },
})
