/*
 * Draws one pressable card with a picture, a title, and, depending on its props, a row of stars
 * and a badge for completed parts. It keeps no state: the caller decides what is completed,
 * disabled or without stars. The two looks differ just in corner radius and picture size, while
 * the other styles are shared.
 */
import { StyleSheet, View } from 'react-native'
import done from '@/static/test/done.svg'
import { Picture } from '../../components/picture'
import { SlideIn } from '../../components/slideIn'
import { Text } from '../../components/text'
import { screenScale, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { FiveStarRow } from '../question/FiveStarRow'

type TestCategoryItemProps = {
  icon: number
  title: string
  starCount: number
  /**
   * Lays the badge over the card, whether or not stars are shown.
   */
  completed: boolean
  /**
   * Blocks presses, and also fades the card and greys its title.
   */
  disabled: boolean
  /**
   * Drops the star row and raises the top padding from 18 to 36, which moves the picture and title
   * down into part of the freed space.
   */
  hideStar: boolean
  animatedDelay: number
  isAdultStyle: boolean
  onPress(): void
}

/** The card of a part. */
export const TestCategoryItem = ({
  icon,
  title,
  starCount,
  completed,
  disabled,
  hideStar,
  animatedDelay,
  isAdultStyle,
  onPress,
}: TestCategoryItemProps) => {
  // `look.card` is used twice, on the card and on the overlay that holds the badge, so both have
  // the same rounding.
  const look = isAdultStyle ? adult : kid
  return (
    <SlideIn y={150 * screenScale} duration={140} delay={animatedDelay} style={styles.place}>
      <Touchable
        style={[styles.card, look.card, hideStar && styles.lowered, disabled && styles.disabled]}
        disabled={disabled}
        onPress={onPress}
        accessibilityLabel={title}
      >
        <Picture source={icon} style={look.icon} />
        <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.title, disabled && styles.disabledTitle]}>
          {title}
        </Text>
        {!hideStar && <FiveStarRow starCount={starCount} />}
        {completed && (
          <View style={[styles.corner, look.card]}>
            <Picture source={done} style={styles.badge} />
          </View>
        )}
      </Touchable>
    </SlideIn>
  )
}

const kid = StyleSheet.create({
  card: { borderRadius: 36 * screenScale },
  icon: { width: 152 * screenScale, height: 152 * screenScale },
})
/**
 * The picture and its margins add up to 14 + 130 + 8 = 152, the height of the kid picture, so the
 * title starts at the same height in both looks. Change these numbers together.
 */
const adult = StyleSheet.create({
  card: { borderRadius: 12 * screenScale },
  icon: { width: 130 * screenScale, height: 130 * screenScale, marginTop: 14 * screenScale, marginBottom: 8 * screenScale },
})
/**
 * `corner` covers the whole card and clips the badge to the rounded edge. It takes no touches, so
 * presses still reach the card beneath.
 */
const styles = StyleSheet.create({
  place: { marginHorizontal: 20 * screenScale, marginBottom: 38 * screenScale },
  card: {
    width: 240 * screenScale,
    height: 277 * screenScale,
    paddingTop: 18 * screenScale,
    alignItems: 'center',
    backgroundColor: theme.fill_base,
  },
  lowered: { paddingTop: 36 * screenScale },
  disabled: { opacity: 0.7 },
  title: {
    maxWidth: 216 * screenScale,
    marginTop: 8 * screenScale,
    marginBottom: 10 * screenScale,
    color: theme.text_color_medium,
    fontSize: 24 * screenScale,
  },
  disabledTitle: { color: '#D3D5D9' },
  corner: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  badge: { position: 'absolute', top: 0, right: 0, width: 40 * screenScale, height: 36 * screenScale },
})
