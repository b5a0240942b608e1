import { StyleSheet } from 'react-native'
import { isJa, isKo, useTexts } from '@/i18n'
import playback from '@/static/lesson-page/playback.svg'
import { Button } from '../button'
import { size, theme } from '../theme'

/** On the page of a lesson that the learner has had. */
export const ReplayButton = ({ onPress }: { onPress(): void }) => {
  const t = useTexts()
  return (
    <Button
      title={t('lesson:classPlayback')}
      titleStyle={[styles.title, (isJa() || isKo()) && styles.longTitle]}
      background={playback}
      style={styles.button}
      onPress={onPress}
    />
  )
}

const styles = StyleSheet.create({
  button: { width: size(188), height: size(56), justifyContent: 'flex-end', paddingRight: size(26) },
  title: { fontSize: theme.font_size_xl },
  longTitle: { fontSize: theme.font_size_md },
})
