import { type ReactNode, useState } from 'react'
import { Animated, type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useTexts } from '@/i18n'
import closeWhite from '@/static/icons/close_white.svg'
import { Icon, icons } from '../icon'
import { type OverlayHandle, showOverlay } from '../overlay'
import { Picture } from '../picture'
import { usePopIn } from '../popIn'
import { Text } from '../text'
import { size, theme } from '../theme'

type ActivityModalProps = {
  /** One of the app's pictures, or an address. */
  imageSrc?: number | string
  /** The size of the picture's place. */
  imageStyle?: StyleProp<ImageStyle>
  style?: StyleProp<ViewStyle>
  title?: string
  subtitle?: string
  /** The close button stands above the picture, or else below it. */
  barTop?: boolean
  maskDarker?: boolean
  /** Shows in place of a picture. */
  page?: ReactNode
  /** Runs once it has closed. */
  callback?(): void
}

const ActivityView = ({
  imageSrc,
  imageStyle,
  style,
  title,
  subtitle,
  barTop = true,
  maskDarker = false,
  page,
  callback,
  onHide,
}: ActivityModalProps & { onHide(): void }) => {
  const t = useTexts()
  const popIn = usePopIn(onHide)
  const [isReady, setIsReady] = useState(!imageSrc)
  // A picture that does not come must not lock the learner in.
  const show = () => setIsReady(true)
  return (
    <View ref={popIn.ref} style={[styles.layer, maskDarker && styles.darker]} role="dialog" aria-modal aria-label={title}>
      <Animated.View style={[styles.box, style, popIn.style]}>
        <View>
          {imageSrc ? (
            <Picture
              source={typeof imageSrc === 'string' ? { uri: imageSrc } : imageSrc}
              style={imageStyle}
              onLoad={show}
              onError={show}
            />
          ) : (
            page
          )}
          {isReady && !!imageSrc && (
            <View style={styles.titles}>
              {!!title && (
                <Text bold style={styles.title}>
                  {title}
                </Text>
              )}
              {!!subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
            </View>
          )}
          {isReady && (
            <Icon
              source={maskDarker ? closeWhite : icons.ic_page_close}
              label={t('spoken:close')}
              style={[styles.close, barTop ? styles.above : styles.below]}
              onPress={() => popIn.close(callback)}
            />
          )}
        </View>
      </Animated.View>
    </View>
  )
}

/** A large picture above all screens: news of a campaign, or a code to scan. */
export const ActivityModal = {
  show: (props: ActivityModalProps): OverlayHandle => {
    const modal = showOverlay(<ActivityView {...props} onHide={() => modal.destroy()} />)
    return modal
  },
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 80,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  darker: { backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  // It grows out of its upper right corner, where the buttons stand that open it.
  box: { width: size(800), height: size(648), paddingTop: size(60), alignItems: 'center', transformOrigin: 'top right' },
  titles: { position: 'absolute', top: size(32), width: '100%', alignItems: 'center', gap: size(8), pointerEvents: 'none' },
  title: { color: theme.text_color_inverse, fontSize: size(26) },
  subtitle: { color: theme.text_color_inverse, fontSize: size(15) },
  close: { position: 'absolute', width: size(40), height: size(40) },
  above: { top: size(-52), right: 0 },
  below: { bottom: size(-84), alignSelf: 'center' },
})
