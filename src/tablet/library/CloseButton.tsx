import { StyleSheet } from 'react-native'
import { useTexts } from '@/i18n'
import close from '@/static/picture-book/close.svg'
import { Picture } from '../components/picture'
import { size } from '../components/theme'
import { Touchable } from '../components/touchable'

/** Leaves a book, from whatever shows of it. */
export const CloseButton = ({ onPress }: { onPress(): void }) => {
  const t = useTexts()
  return (
    <Touchable style={styles.button} onPress={onPress} accessibilityLabel={t('spoken:close')}>
      <Picture source={close} style={styles.picture} />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  // A finger may miss it by as much as it stands from the corner.
  button: { position: 'absolute', zIndex: 9, top: 0, left: 0, padding: size(16) },
  picture: { width: size(52), height: size(52) },
})
