/*
 * Draws one part of a test as a card that slides in, with its picture, its title, a row of stars
 * and a badge when it is completed. It keeps no state: the caller decides what is shown and
 * whether the card can be pressed. The look, kid or adult, changes just the corners and the
 * picture's measures.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import done from '@/static/test/done.svg'
import { FiveStarRow } from '../../components/fiveStarRow'
import { Picture } from '../../components/picture'
import { SlideIn } from '../../components/slideIn'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'

type TestCategoryItemProps = {
  icon: number
  title: string
  starCount: number
  completed: boolean
  disabled: boolean
  /**
   * Leaves out the row of stars; the content then starts lower, at 36 instead of 18, to fill the
   * gap.
   */
  hideStar: boolean
  animatedDelay: number
  isAdultStyle: boolean
  onPress(): void
  style?: StyleProp<ViewStyle>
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
  style,
}: TestCategoryItemProps) => {
  // The same look.card also rounds the layer that holds the badge, so the badge is cut off along
  // the card's own corner.
  const look = isAdultStyle ? adult : kid
  return (
    <SlideIn y={size(150)} duration={140} delay={animatedDelay} style={[styles.place, style]}>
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
  card: { borderRadius: size(36) },
  icon: { width: size(152), height: size(152) },
})
/**
 * The smaller picture with its margins takes 14 + 130 + 8 = 152, as high as the kid picture, so
 * titles stand at the same height in both looks.
 */
const adult = StyleSheet.create({
  card: { borderRadius: size(12) },
  icon: { width: size(130), height: size(130), marginTop: size(14), marginBottom: size(8) },
})
const styles = StyleSheet.create({
  place: { marginHorizontal: size(20), marginBottom: size(38) },
  card: {
    width: size(240),
    height: size(277),
    paddingTop: size(18),
    alignItems: 'center',
    backgroundColor: theme.fill_base,
  },
  lowered: { paddingTop: size(36) },
  disabled: { opacity: 0.7 },
  title: {
    maxWidth: size(216),
    marginTop: size(8),
    marginBottom: size(10),
    color: theme.text_color_medium,
    fontSize: theme.font_size_xxl,
  },
  disabledTitle: { color: theme.faint_color },
  corner: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  badge: { position: 'absolute', top: 0, right: 0, width: size(40), height: size(36) },
})
