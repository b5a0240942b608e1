/*
 * Renders a button that slides in and, when pressed, hands the url to the system through Linking;
 * a failed attempt to open it changes nothing on the screen. The language decides how much room
 * the title gets, and the look decides the colour.
 */
import { Linking, StyleSheet } from 'react-native'
import { getPrimaryColor } from '@/core/utils/looks'
import { isCn, isJa, isKo, type TextKey, useTexts } from '@/i18n'
import downloadIcon from '@/static/test/download.svg'
import { Button } from '../../components/button'
import { SlideIn } from '../../components/slideIn'
import { screenScale } from '../../components/theme'

type DownloadButtonProps = { url: string; title: TextKey; animatedDelay: number; isAdultStyle: boolean }

/** Opens what can be printed. */
export const DownloadButton = ({ url, title, animatedDelay, isAdultStyle }: DownloadButtonProps) => {
  const t = useTexts()
  // Japanese and Korean get the small title but keep the 300 by 64 box. English, for instance,
  // gets the small title and 320 by 68, because `wide` follows `button` in the style array and
  // overrides its size.
  const hasLongTitle = !isCn() && !isJa() && !isKo()
  return (
    <SlideIn y={120 * screenScale} duration={200} delay={animatedDelay}>
      <Button
        title={t(title)}
        titleStyle={!isCn() && styles.smallTitle}
        icon={downloadIcon}
        iconLeft
        iconStyle={styles.icon}
        style={[styles.button, hasLongTitle && styles.wide, { backgroundColor: getPrimaryColor(!isAdultStyle) }]}
        onPress={() => Linking.openURL(url).catch(() => {})}
      />
    </SlideIn>
  )
}

const styles = StyleSheet.create({
  button: { width: 300 * screenScale, height: 64 * screenScale, borderRadius: 34 * screenScale },
  wide: { width: 320 * screenScale, height: 68 * screenScale },
  smallTitle: { fontSize: 20 * screenScale },
  icon: { width: 24 * screenScale, height: 24 * screenScale },
})
