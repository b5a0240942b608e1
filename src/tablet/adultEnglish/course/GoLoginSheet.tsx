import { Animated, StyleSheet } from 'react-native'
import { useTexts } from '@/i18n'
import login from '@/static/adult-course/login.svg'
import { Button } from '../../components/button'
import { backdrop } from '../../components/dialogLook'
import { showOverlay } from '../../components/overlay'
import { Picture } from '../../components/picture'
import { usePopover } from '../../components/popIn'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Outside } from '../../components/touchable'
import type { Navigation } from '../../routes'

type GoLoginSheetProps = { navigation: Pick<Navigation, 'navigate'>; onHide(): void }

const Sheet = ({ navigation, onHide }: GoLoginSheetProps) => {
  const t = useTexts()
  const { ref, shown, close } = usePopover(onHide)
  const open = () => {
    onHide()
    navigation.navigate('LoginPage')
  }
  return (
    <Animated.View
      ref={ref}
      style={[StyleSheet.absoluteFill, styles.layer, { opacity: shown }]}
      role="dialog"
      aria-modal
      aria-label={t('goLogin:title')}
    >
      <Outside style={[backdrop, styles.ground]} onPress={close} />
      <Animated.View style={styles.box}>
        <Picture source={login} style={styles.picture} />
        <Text style={styles.title}>{t('goLogin:title')}</Text>
        <Button large="adult" title={t('goLogin:login')} titleStyle={styles.buttonTitle} style={styles.button} onPress={open} />
      </Animated.View>
    </Animated.View>
  )
}

/** Asks a visitor to log in first. */
export const GoLoginSheet = {
  show: (navigation: GoLoginSheetProps['navigation']) => {
    const sheet = showOverlay(<Sheet navigation={navigation} onHide={() => sheet.destroy()} />)
  },
}

const styles = StyleSheet.create({
  layer: { zIndex: 30, alignItems: 'center', justifyContent: 'center' },
  ground: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  box: {
    zIndex: 101,
    width: size(395),
    height: size(302),
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(16),
    borderRadius: size(12),
    backgroundColor: theme.fill_base,
  },
  picture: { width: size(104), height: size(104) },
  title: { color: theme.text_color_medium, fontSize: theme.font_size_md },
  button: { width: size(315), height: size(48) },
  buttonTitle: { fontSize: theme.font_size_lg },
})
