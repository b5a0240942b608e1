/*
 * Draws the top bar of a screen as a row of left side, title and right side, over a ground that
 * fills it. `onlyTitle` and `onlyLeftButton` drop parts of that row. `animated` ties the opacity
 * of title and ground to `triggerAnimation`, while the icon and the right side stay visible. A
 * press on the icon runs `onLeftPress` or else goes back in the navigation.
 */
import { useNavigation } from '@react-navigation/native'
import { type ReactNode, useEffect, useRef } from 'react'
import { Animated, type ImageStyle, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { pressOnce } from '@/core/utils/taps'
import { useTexts } from '@/i18n'
import { Icon, icons } from '../icon'
import type { PictureSource } from '../picture'
import { Text } from '../text'
import { size, theme } from '../theme'

export type NavBarProps = {
  title?: string
  titleStyle?: StyleProp<TextStyle>
  /** Replaces going back. */
  onLeftPress?(): void
  leftIcon?: PictureSource
  leftIconImageStyle?: StyleProp<ImageStyle>
  /**
   * Leaves out the icon but keeps its empty side, so that the title does not slide to the left.
   */
  onlyTitle?: boolean
  /**
   * Drops title and right side and narrows the bar to size(116), which frees the rest of the top
   * edge for the page.
   */
  onlyLeftButton?: boolean
  /** Lies over the top of the page instead of taking its own room. */
  fixed?: boolean
  rightButton?: ReactNode
  /** Title and ground show only while `triggerAnimation` is on. */
  animated?: boolean
  triggerAnimation?: boolean
  /**
   * In milliseconds; missing or 0 gives 250.
   */
  animationTime?: number
  animationStyle?: StyleProp<ViewStyle>
  isAdultStyle?: boolean
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

export const NavBar = ({
  title = '',
  titleStyle,
  onLeftPress,
  leftIcon,
  leftIconImageStyle,
  onlyTitle = false,
  onlyLeftButton = false,
  fixed = true,
  rightButton,
  animated = false,
  triggerAnimation = false,
  animationTime,
  animationStyle,
  isAdultStyle = false,
  style,
  children,
}: NavBarProps) => {
  const t = useTexts()
  const navigation = useNavigation()
  // The ref keeps one `Animated.Value` for the bar's whole life. It begins at 0, so a bar that
  // mounts with the trigger on fades in.
  const shown = useRef(new Animated.Value(0)).current
  // Runs without `animated` too, but the value is not read then. The native driver can move
  // opacity; it would refuse a layout property such as height.
  useEffect(() => {
    Animated.timing(shown, {
      toValue: triggerAnimation ? 1 : 0,
      duration: animationTime || 250,
      useNativeDriver: true,
    }).start()
  }, [shown, triggerAnimation, animationTime])

  const opacity = animated ? shown : 1
  const look = isAdultStyle ? adult : kid
  // An icon of the caller's own gets the size(56) box even in the adult look; the size(44) box
  // goes with the built-in one.
  const isSmallBack = isAdultStyle && !leftIcon
  return (
    <View style={[styles.bar, look.bar, fixed && styles.fixed, onlyLeftButton && styles.narrow, style]}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.ground, animationStyle, { opacity }]} />
      <View style={look.side}>
        {!onlyTitle && (
          <Icon
            source={leftIcon ?? (isAdultStyle ? icons.ic_page_back_sm : icons.ic_page_back)}
            label={t('spoken:back')}
            style={isSmallBack ? styles.smallBack : styles.back}
            imageStyle={leftIconImageStyle}
            onPress={() => pressOnce(onLeftPress ?? navigation.goBack)}
          />
        )}
      </View>
      {!onlyLeftButton && (
        <>
          <Animated.View style={[styles.middle, { opacity }]}>
            <Text bold numberOfLines={1} style={[look.title, titleStyle]} accessibilityRole="header">
              {title}
            </Text>
          </Animated.View>
          <View style={look.side}>{rightButton}</View>
        </>
      )}
      {children}
    </View>
  )
}

const kid = StyleSheet.create({
  bar: { height: size(100) },
  side: { width: size(116), alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  title: { color: theme.text_color_inverse, fontSize: theme.font_size_header },
})
const adult = StyleSheet.create({
  bar: { height: size(44) },
  // Both sides are equally wide, so that the title stands in the middle.
  side: { minWidth: size(66), paddingHorizontal: size(16), justifyContent: 'center', pointerEvents: 'box-none' },
  title: { color: theme.text_color_strong, fontSize: theme.font_size_lg },
})
/**
 * `box-none` on the bar and its sides, and `none` on ground and title, let touches on empty parts
 * fall through to the page. Without them a fixed bar would block the top size(100) of a kid's
 * screen.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', zIndex: 10, width: '100%', pointerEvents: 'box-none' },
  fixed: { position: 'absolute', top: 0, left: 0 },
  narrow: { width: size(116) },
  ground: { pointerEvents: 'none' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  back: { width: size(56), height: size(56) },
  smallBack: { width: size(44), height: size(44), padding: size(10), marginLeft: size(-10) },
})
