/*
 * Draws a picture button fixed to the upper left corner and runs the given handler through
 * pressOnce; where it leads is up to the caller.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { pressOnce } from '@/core/utils/taps'
import { useTexts } from '@/i18n'
import back from '@/static/starter-test/back.svg'
import { Picture } from '../../components/picture'
import { size } from '../../components/theme'
import { Touchable } from '../../components/touchable'

/**
 * The style comes after the button's own, so a caller can move or resize it, and the picture fills
 * whatever size results.
 */
type BackButtonProps = { icon?: number; onPress(): void; style?: StyleProp<ViewStyle> }

/** Leads out of a page without a bar, from its upper left corner. */
export const BackButton = ({ icon = back, onPress, style }: BackButtonProps) => {
  const t = useTexts()
  return (
    <Touchable
      style={[styles.button, style]}
      givesWay
      hitSlop={10}
      onPress={() => pressOnce(onPress)}
      accessibilityLabel={t('spoken:back')}
    >
      <Picture source={icon} style={StyleSheet.absoluteFill} />
    </Touchable>
  )
}

/**
 * At zIndex 20 it lies over the page but under ExitModal, which has 100.
 */
const styles = StyleSheet.create({
  button: { position: 'absolute', zIndex: 20, top: size(16), left: size(16), width: size(52), height: size(52) },
})
