import { StyleSheet } from 'react-native'
import { getPrimaryColor } from '@/core/utils/looks'
import { Button } from '../../components/button'
import { size } from '../../components/theme'
import { testTheme } from '../testTheme'

type FooterButtonProps = { title: string; disabled?: boolean; isAdultStyle: boolean; onPress(): void }

/** The one button below every card. */
export const FooterButton = ({ isAdultStyle, ...button }: FooterButtonProps) => (
  <Button {...button} style={[styles.button, { backgroundColor: getPrimaryColor(!isAdultStyle) }]} />
)

const styles = StyleSheet.create({
  button: {
    width: testTheme.footer_button_width,
    height: testTheme.footer_button_height,
    marginTop: size(16),
    borderRadius: size(32),
  },
})
