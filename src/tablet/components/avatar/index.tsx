import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { useIsLoggedIn } from '@/core/account/useLogin'
import { appIdModel } from '@/core/models/appIdModel'
import kidPicture from '@/static/avatars/default.svg'
import adultPicture from '@/static/avatars/default_adult.svg'
import teacherPicture from '@/static/avatars/teacher.svg'
import { Picture } from '../picture'
import { size, theme } from '../theme'
import { Touchable } from '../touchable'
import { URLImage } from '../urlImage'

type AvatarProps = {
  uri?: string
  /** The diameter. An avatar without one always has its border. */
  size?: number
  border?: boolean
  isTeacher?: boolean
  activeOpacity?: number
  label?: string
  style?: StyleProp<ViewStyle>
  onPress?(): void
}

/** A person in a circle. */
export const Avatar = ({
  uri,
  size: wanted = 0,
  border = false,
  isTeacher = false,
  activeOpacity,
  label,
  style,
  onPress,
}: AvatarProps) => {
  const { isMultiSubjectUser } = appIdModel.use()
  const isChild = useIsLoggedIn() && isMultiSubjectUser
  const side = wanted || size(60)
  const picture = { width: side, height: side }
  const borderWidth = border || !wanted ? size(3) : 0
  const frame = { width: side + 2 * borderWidth, borderRadius: side, borderWidth }
  const standIn = isTeacher ? teacherPicture : isChild ? kidPicture : adultPicture
  return (
    <Touchable
      style={[styles.frame, frame, style]}
      activeOpacity={activeOpacity || 1}
      onPress={onPress}
      accessibilityLabel={label}
    >
      <URLImage
        source={{ uri }}
        resizeMode="cover"
        style={picture}
        PlaceholderContent={<Picture source={standIn} resizeMode="cover" style={picture} />}
      />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', borderColor: theme.fill_base, backgroundColor: theme.fill_base },
})
