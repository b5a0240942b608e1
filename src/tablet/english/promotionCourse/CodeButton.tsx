/*
 * Draws the holiday button of the promotion page and, on a press, an overlay with the picture of a
 * code. CodeButton renders nothing unless useHasNoneLeft agrees for the promotion's product. A
 * press runs showCode, which draws the same button a second time above the dimmed page, so that it
 * seems to stay lit, and slides the card in below it. Both copies share one picture and one set of
 * sizes; they differ in the style that places them.
 */
import { Animated, StyleSheet, View } from 'react-native'
import { PROMOTION_COURSE } from '@/core/constants/activities'
import { useTexts } from '@/i18n'
import summerButton from '@/static/activity/summer_button.svg'
import winterButton from '@/static/activity/winter_button.svg'
import { Icon } from '../../components/icon'
import { showOverlay } from '../../components/overlay'
import { Picture } from '../../components/picture'
import { I18nText } from '../../components/text'
import { screenWidth, size, theme } from '../../components/theme'
import { Popover } from '../Popover'
import { useHasNoneLeft } from '../useHasNoneLeft'

const { name, productId, qrCode } = PROMOTION_COURSE
/**
 * Chosen once, when the module loads: a name containing 'winter' gets the winter picture, and any
 * other name the summer one.
 */
const picture = name.includes('winter') ? winterButton : summerButton

const ButtonName = () => {
  const t = useTexts()
  return (
    <I18nText isBold style={styles.name}>
      {t(name)}
    </I18nText>
  )
}

/** The button shines through the dimmed page, with the code below it. */
const showCode = () => {
  // onHide refers to the popover that this very call returns. That works because the callback runs
  // later, once the constant has its value.
  const popover = showOverlay(
    <Popover dim={0.5} onHide={() => popover.destroy()}>
      {(shown) => {
        // The card stays unseen for the first half of the movement and then fades in: at 0.75 its
        // opacity is 0.5.
        const opacity = shown.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0, 0, 1] })
        // It starts 20 units above its place and slides down to it.
        const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [size(-20), 0] })
        return (
          <View style={styles.layer}>
            <Icon source={picture} style={[styles.button, styles.place]}>
              <ButtonName />
            </Icon>
            <Animated.View style={[styles.popover, { opacity, transform: [{ translateY }] }]}>
              <View style={styles.arrow} />
              <View style={styles.card}>
                <Picture source={qrCode} style={styles.code} />
              </View>
            </Animated.View>
          </View>
        )
      }}
    </Popover>,
  )
}

/** Offers the courses of the holiday to those who have none of them. */
export const CodeButton = () => {
  const t = useTexts()
  // Both hooks run before this return, so their order is the same on a render that shows nothing.
  if (!useHasNoneLeft(productId)) return null
  return (
    <Icon source={picture} label={t(name)} style={[styles.button, styles.inPage]} onPress={showCode}>
      <ButtonName />
    </Icon>
  )
}

/**
 * The button in the page is placed within the book, the one in the overlay against the whole
 * screen. The latter therefore adds the space beside the book: with a screen of 1112 and a scale
 * of 1, right is 30 + 19 = 49.
 */
const margin = size(19)
/** The book's right edge, on the screen. */
const right = (screenWidth - size(1052)) / 2 + margin
/**
 * The top of 36 repeats the book's top margin on the page, so change them together. The button
 * ends at 36 + 52 = 88 and the popover starts at 98. The arrow is a turned square whose lower part
 * the card covers, as the card is drawn after it.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  button: { position: 'absolute', width: size(150), height: size(52) },
  // Beside Tuki.
  name: {
    position: 'absolute',
    top: size(15),
    right: size(12),
    color: theme.text_color_inverse,
    fontSize: theme.font_size_sm,
  },
  inPage: { top: 0, right: margin },
  place: { top: size(36), right },
  popover: {
    position: 'absolute',
    top: size(36 + 62),
    right,
    width: size(270),
    height: size(200),
    paddingTop: size(10),
  },
  arrow: {
    position: 'absolute',
    top: size(4),
    left: size(178),
    width: size(18),
    height: size(18),
    borderRadius: size(3),
    backgroundColor: theme.fill_base,
    transform: [{ rotate: '45deg' }],
  },
  card: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size(20),
    backgroundColor: theme.fill_base,
  },
  code: { width: size(238), height: size(148) },
})
