import type { ReactNode } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { useTexts } from '@/i18n'
import { Icon, icons } from '../icon'
import { Picture, type PictureSource } from '../picture'
import { useBackKey, usePopIn } from '../popIn'
import { I18nText, Text } from '../text'
import { size, theme } from '../theme'

type ResultCardProps = {
  title?: string
  /** Takes the card away: it stands above the navigator, and whoever showed it has its handle. */
  onHide(): void
  isAdultStyle?: boolean
  children?: ReactNode
}

/** The card on which a result is told. */
export const ResultCard = ({ title, onHide, isAdultStyle = false, children }: ResultCardProps) => {
  const t = useTexts()
  const { ref, style, close } = usePopIn(onHide, { delay: 100, duration: 200, easing: Easing.out(Easing.quad) })
  useBackKey(close)
  const look = isAdultStyle ? adult : kid
  return (
    <View ref={ref} style={styles.backdrop} role="dialog" aria-modal aria-label={title}>
      <Animated.View style={[styles.card, look.card, style]}>
        <Text bold style={[styles.title, look.title]} accessibilityRole="header">
          {title}
        </Text>
        {children}
        <Icon
          source={isAdultStyle ? icons.ic_page_close_sm : icons.ic_page_close}
          label={t('spoken:close')}
          style={[styles.close, look.close]}
          onPress={() => close()}
        />
      </Animated.View>
    </View>
  )
}

type CorrectRateProps = { picture: PictureSource; overall?: number; isAdultStyle?: boolean }

/** How much was right, below a picture. */
export const CorrectRate = ({ picture, overall = 0, isAdultStyle = false }: CorrectRateProps) => {
  const t = useTexts()
  const look = isAdultStyle ? adult : kid
  return (
    <>
      <Picture source={picture} style={look.picture} />
      <I18nText isBold style={[styles.overall, look.overall]}>{`${Math.floor(overall)}%`}</I18nText>
      <Text style={styles.caption}>{t('lesson:correctRate')}</Text>
    </>
  )
}

const kid = StyleSheet.create({
  card: {
    width: size(774),
    height: size(570),
    paddingTop: size(28),
    paddingBottom: size(32),
    borderRadius: size(36),
  },
  title: { fontSize: theme.font_size_xxl, lineHeight: size(34) },
  picture: { width: size(280), height: size(200) },
  overall: { color: theme.text_color_medium },
  close: { width: size(58), height: size(58) },
})
/** The small cross reaches as far as a finger needs. */
const reach = size(12)
const adult = StyleSheet.create({
  card: {
    width: size(440),
    height: size(453),
    paddingTop: size(20),
    paddingBottom: size(40),
    borderRadius: size(12),
  },
  title: { fontSize: theme.font_size_lg, lineHeight: size(25) },
  picture: { width: size(285), height: size(180) },
  overall: { color: theme.text_color_strong },
  close: { width: size(20) + 2 * reach, height: size(20) + 2 * reach, padding: reach, margin: -reach },
})

const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    zIndex: 30,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  card: { alignItems: 'center', backgroundColor: theme.fill_base },
  title: { color: theme.text_color_strong, textAlign: 'center' },
  overall: { marginTop: size(8), fontSize: size(32) },
  caption: { color: theme.text_color_weak, fontSize: theme.font_size_md },
  close: { position: 'absolute', top: size(20), right: size(20) },
})
