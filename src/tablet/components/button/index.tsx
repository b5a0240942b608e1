import { LinearGradient } from 'expo-linear-gradient'
import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { Picture, type PictureSource } from '../picture'
import { Text } from '../text'
import { size, theme } from '../theme'
import { Touchable } from '../touchable'

type ButtonProps = {
  title?: string
  titleStyle?: StyleProp<TextStyle>
  icon?: PictureSource
  iconLeft?: boolean
  iconStyle?: StyleProp<ImageStyle>
  /** A picture for a ground, stretched over the button. */
  background?: PictureSource
  /** A gradient for a ground, from left to right; an empty list gives the coral one. */
  backgroundColors?: string[]
  /** The one that leads on from a page, in one of the two looks. */
  large?: boolean | 'adult'
  disabled?: boolean
  disabledImage?: PictureSource
  activeOpacity?: number
  style?: StyleProp<ViewStyle>
  onPress?(): void
}

export const Button = ({
  title,
  titleStyle,
  icon,
  iconLeft,
  iconStyle,
  background,
  backgroundColors,
  large,
  disabled = false,
  disabledImage,
  activeOpacity,
  style,
  onPress,
}: ButtonProps) => {
  const ground = (disabled && disabledImage) || background
  const iconPicture = !!icon && <Picture source={icon} style={[styles.icon, iconStyle]} />
  return (
    <Touchable
      givesWay
      style={[
        styles.button,
        large && styles.large,
        large === 'adult' && styles.adult,
        style,
        disabled && !disabledImage && styles.disabled,
      ]}
      activeOpacity={activeOpacity || theme.opacity_active}
      disabled={disabled}
      onPress={() => onPress?.()}
      accessibilityLabel={title}
    >
      {!!ground && <Picture source={ground} resizeMode="stretch" style={StyleSheet.absoluteFill} />}
      {backgroundColors && (
        <LinearGradient
          colors={[backgroundColors[0] ?? theme.errorColor, backgroundColors[1] ?? '#FD886B']}
          start={{ x: 0, y: 0.5 }}
          end={{ x: 1, y: 0.5 }}
          style={[StyleSheet.absoluteFill, styles.gradient]}
        />
      )}
      {iconLeft && iconPicture}
      {!!title && (
        <Text bold style={[styles.title, titleStyle]}>
          {title}
        </Text>
      )}
      {!iconLeft && iconPicture}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  large: { width: size(300), height: size(64), borderRadius: size(33), backgroundColor: theme.brandPrimary },
  adult: { width: size(400), height: size(49), borderRadius: size(12), backgroundColor: theme.adultPrimary },
  disabled: { opacity: 0.6 },
  gradient: { borderRadius: size(32), pointerEvents: 'none' },
  title: { color: theme.text_color_inverse, fontSize: theme.font_size_xxl, textAlign: 'center' },
  icon: { width: size(20), height: size(20), marginHorizontal: size(4) },
})
