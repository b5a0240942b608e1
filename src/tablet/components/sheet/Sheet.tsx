import { type ReactNode, useEffect } from 'react'
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { learnerLeft } from '@/core/account/tokenModel'
import { useTexts } from '@/i18n'
import { useNewest } from '@/platform/useNewest'
import { Icon, icons } from '../icon'
import { useBackKey, usePopIn } from '../popIn'
import { Text } from '../text'
import { size, theme } from '../theme'
import { Outside } from '../touchable'

type SheetProps = {
  title: string
  /** Else only a screen reader hears the title, and what is in the sheet offers the way out. */
  hasHeader?: boolean
  isAdultStyle?: boolean
  style?: StyleProp<ViewStyle>
  /** A touch beside it closes it too. */
  closesOutside?: boolean
  /** Follows when it has gone from the screen; its owner then takes it away. */
  onHide(): void
  /** Only the first call of `close` closes it, and says so. */
  children(close: () => boolean): ReactNode
}

/** Something to choose from, in the middle of the dimmed screen. */
export const Sheet = ({
  title,
  hasHeader = true,
  isAdultStyle = false,
  style,
  closesOutside = false,
  onHide,
  children,
}: SheetProps) => {
  const t = useTexts()
  const popIn = usePopIn(onHide, { delay: 100, duration: 200, easing: Easing.out(Easing.quad) })
  const close = () => popIn.close()
  const hide = useNewest(onHide)
  useBackKey(close)
  // It may name the children of a family, and whoever signs in next may be another.
  useEffect(() => learnerLeft.on(() => hide.current()), [])

  return (
    <View style={styles.backdrop}>
      {closesOutside && <Outside onPress={close} />}
      <Animated.View
        ref={popIn.ref}
        style={[styles.sheet, isAdultStyle && styles.adult, style, popIn.style]}
        role="dialog"
        aria-modal
        aria-label={title}
      >
        {hasHeader && (
          <>
            <Icon source={icons.ic_page_close_sm} label={t('spoken:close')} style={styles.close} onPress={close} />
            <Text bold style={styles.title} accessibilityRole="header">
              {title}
            </Text>
          </>
        )}
        {children(close)}
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    zIndex: 100,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  sheet: {
    minWidth: size(506),
    paddingHorizontal: size(40),
    paddingTop: size(32),
    paddingBottom: size(36),
    ...theme.panel,
  },
  adult: { borderRadius: size(12) },
  close: {
    position: 'absolute',
    zIndex: 1,
    top: size(12),
    right: size(12),
    width: size(48),
    height: size(48),
    padding: size(12),
  },
  title: { marginBottom: size(12), color: theme.text_color_strong, fontSize: theme.font_size_xxl, textAlign: 'center' },
})
