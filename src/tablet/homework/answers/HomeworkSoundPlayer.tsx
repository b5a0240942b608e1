import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import play1 from '@/static/test/play_1.svg'
import play2 from '@/static/test/play_2.svg'
import play3 from '@/static/test/play_3.svg'
import { size, theme } from '../../components/theme'
import { CommentSoundPlayer } from '../../exercises/speech/CommentSoundPlayer'

type HomeworkSoundPlayerProps = Pick<ComponentProps<typeof CommentSoundPlayer>, 'url' | 'style' | 'onPlaying'>

/** A voice of the learner or the teacher. */
export const HomeworkSoundPlayer = ({ style, ...voice }: HomeworkSoundPlayerProps) => (
  <CommentSoundPlayer
    {...voice}
    isCounting
    icon={{ iconList: [play1, play2, play3], style: styles.icon }}
    color={theme.text_color_inverse}
    style={[styles.bubble, style]}
  />
)

const styles = StyleSheet.create({
  bubble: { borderRadius: size(20), borderTopLeftRadius: size(20), backgroundColor: theme.brandPrimary },
  icon: { width: size(20), height: size(20) },
})
