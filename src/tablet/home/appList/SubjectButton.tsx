import { Animated, StyleSheet } from 'react-native'
import type { AppListEntry } from '@/core/constants/subjects'
import { useTexts } from '@/i18n'
import arrowAdult from '@/static/icons/arrow_down_adult.svg'
import { icons } from '../../components/icon'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'

type SubjectButtonProps = {
  name: AppListEntry['name']
  isAdultStyle: boolean
  /** From 0, closed, to 1. */
  open: Animated.Value
  /** Without it the button is only shown. */
  onPress?(): void
}

/** The current subject, and the way to the others. */
export const SubjectButton = ({ name, isAdultStyle, open, onPress }: SubjectButtonProps) => {
  const t = useTexts()
  const rotate = open.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] })
  return (
    <Touchable style={[styles.button, isAdultStyle && styles.adult]} onPress={onPress}>
      <Text bold style={styles.name} numberOfLines={1}>
        {t(name)}
      </Text>
      <Animated.View style={[styles.arrow, { transform: [{ rotate }] }]}>
        <Picture source={isAdultStyle ? arrowAdult : icons.ic_arrow_down} style={StyleSheet.absoluteFill} />
      </Animated.View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  button: {
    minWidth: size(150),
    height: size(48),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: size(10),
    paddingLeft: size(24),
    paddingRight: size(18),
    borderRadius: size(24),
    backgroundColor: theme.fill_base,
  },
  adult: { backgroundColor: '#EEF2FF' },
  name: { color: theme.text_color_medium, fontSize: theme.font_size_xl },
  arrow: { width: size(24), height: size(24) },
})
