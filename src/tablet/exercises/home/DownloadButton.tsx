/*
 * Shows a button that slides in after the given delay and asks the system to open the url. Its
 * size depends on the language and its colour on the look. If opening fails, the rejection is
 * caught and the page stays as it is.
 */
import { Linking, StyleSheet } from 'react-native'
import { getPrimaryColor } from '@/core/utils/looks'
import { isCn, isJa, isKo, type TextKey, useTexts } from '@/i18n'
import downloadIcon from '@/static/test/download.svg'
import { Button } from '../../components/button'
import { SlideIn } from '../../components/slideIn'
import { size, theme } from '../../components/theme'

type DownloadButtonProps = { url: string; title: TextKey; animatedDelay: number; isAdultStyle: boolean }

/** Opens what can be printed. */
export const DownloadButton = ({ url, title, animatedDelay, isAdultStyle }: DownloadButtonProps) => {
  const t = useTexts()
  // Japanese and Korean titles get the smaller font but keep the button of 300 by 64; languages
  // other than these and Chinese also get the one of 320 by 68.
  const hasLongTitle = !isCn() && !isJa() && !isKo()
  return (
    <SlideIn y={size(120)} duration={200} delay={animatedDelay}>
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
  button: { width: size(300), height: size(64), borderRadius: size(34) },
  wide: { width: size(320), height: size(68) },
  smallTitle: { fontSize: theme.font_size_xl },
  icon: { width: size(24), height: size(24) },
})
