import { useEffect, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import unlock from '@/static/picture-book/unlock.svg'
import { Button } from '../button'
import { backdrop } from '../dialogLook'
import { type OverlayHandle, showOverlay } from '../overlay'
import { Picture, type PictureSource } from '../picture'
import { useBackKey, usePopIn } from '../popIn'
import { QRCode } from '../qrCode'
import { Text } from '../text'
import { size, theme } from '../theme'
import { Outside } from '../touchable'

/** Nobody has paid sooner, in milliseconds. */
export const SHOW_BUTTON_DELAY_TIME = 10_000

type PurchasePopoverOptions = {
  /** What a parent scans: the address of a page to pay on, or a picture of a code. */
  code: string | PictureSource
  /** Stands above the code, in place of the shelf around it. */
  banner?: PictureSource
  title: string
  subtitle?: string
  /** With these two a button comes after a while; once it is there, every way out says that somebody has paid. */
  buttonTitle?: string
  onPurchased?(): void
}

const Purchase = ({
  code,
  banner,
  title,
  subtitle,
  buttonTitle,
  onPurchased,
  onHide,
}: PurchasePopoverOptions & { onHide(): void }) => {
  const popIn = usePopIn(onHide, { duration: 250, from: 0.3 })
  const [hasButton, setHasButton] = useState(false)
  useEffect(() => {
    if (!buttonTitle) return
    const waiting = setTimeout(() => setHasButton(true), SHOW_BUTTON_DELAY_TIME)
    return () => clearTimeout(waiting)
  }, [buttonTitle])
  const close = () => {
    if (popIn.close() && hasButton) onPurchased?.()
  }
  useBackKey(close)
  return (
    <View style={backdrop}>
      <Outside onPress={close} />
      <Animated.View ref={popIn.ref} style={[styles.column, popIn.style]} role="dialog" aria-modal aria-label={title}>
        <View style={styles.card}>
          <Picture source={banner ?? unlock} resizeMode="cover" style={banner ? styles.banner : styles.shelf} />
          <View style={[styles.code, banner ? styles.codeBelow : styles.codeInside]}>
            {typeof code === 'string' ? (
              <QRCode value={code} size={size(136)} />
            ) : (
              <Picture source={code} style={styles.picture} />
            )}
          </View>
          <View style={styles.texts}>
            <Text bold style={styles.title}>
              {title}
            </Text>
            {!!subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
          </View>
        </View>
        <View style={styles.footer}>
          {hasButton && <Button large title={buttonTitle} style={styles.button} onPress={close} />}
        </View>
      </Animated.View>
    </View>
  )
}

/** What is bought outside the app: a parent scans the code with a phone. */
export const PurchasePopover = {
  show: (options: PurchasePopoverOptions): OverlayHandle => {
    const popover = showOverlay(<Purchase {...options} onHide={() => popover.destroy()} />)
    return popover
  },
}

const styles = StyleSheet.create({
  // As much room above the card as below it, and a little more.
  column: { paddingTop: size(116), pointerEvents: 'box-none' },
  card: {
    width: size(400),
    minHeight: size(416),
    overflow: 'hidden',
    borderRadius: size(36),
    backgroundColor: theme.fill_base,
  },
  shelf: { width: size(400), height: size(300) },
  banner: { width: size(400), height: size(174) },
  codeInside: { position: 'absolute', top: size(86) },
  codeBelow: { marginTop: size(4), marginBottom: size(-8) },
  code: {
    alignSelf: 'center',
    width: size(150),
    height: size(150),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size(12),
    backgroundColor: theme.fill_base,
  },
  picture: { width: size(140), height: size(140) },
  texts: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(4),
    paddingVertical: size(14),
    paddingHorizontal: size(24),
  },
  title: { color: theme.text_color_strong, fontSize: theme.font_size_xxl, textAlign: 'center' },
  subtitle: { color: theme.text_color_weak, fontSize: theme.font_size_lg, textAlign: 'center' },
  // Its room is there from the start, so that the card stands still.
  footer: { height: size(100), alignItems: 'center', justifyContent: 'flex-end', pointerEvents: 'box-none' },
  button: { width: 'auto', minWidth: size(190), paddingHorizontal: size(28) },
})
