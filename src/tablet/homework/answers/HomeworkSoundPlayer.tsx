import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import play1 from '@/static/test/play_1.svg'
import play2 from '@/static/test/play_2.svg'
import play3 from '@/static/test/play_3.svg'
import { size, theme } from '../../components/theme'
import { CommentSoundPlayer } from '../../exercises/speech/CommentSoundPlayer'

/** A voice of the learner or the teacher. */
export const HomeworkSoundPlayer = ({ url, style }: { url: string; style?: StyleProp<ViewStyle> }) => (
  <CommentSoundPlayer
    url={url}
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
