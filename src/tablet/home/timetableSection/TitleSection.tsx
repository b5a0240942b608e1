import { useNavigation } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { useIsLoggedIn } from '@/core/account/useLogin'
import { useTexts } from '@/i18n'
import arrow from '@/static/icons/gray_arrow_right.svg'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import type { Navigation } from '../../routes'

type TitleSectionProps = {
  title: string
  desc?: string
  style?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
  rightChildren?: ReactNode
  /** Leads to more, after a login where that is missing. */
  onRightPress?(): void
}

/** The heading of a section in the adult look. */
export const TitleSection = ({ title, desc, style, titleStyle, rightChildren, onRightPress }: TitleSectionProps) => {
  const t = useTexts()
  const { navigate } = useNavigation<Navigation>()
  const isLoggedIn = useIsLoggedIn()
  return (
    <View style={[styles.line, style]}>
      <Text bold style={[styles.title, titleStyle]} accessibilityRole="header">
        {title}
      </Text>
      <Text style={styles.desc}>{desc}</Text>
      {rightChildren}
      {onRightPress && (
        <Touchable style={styles.more} onPress={() => (isLoggedIn ? onRightPress() : navigate('LoginPage'))}>
          <Text style={styles.moreText}>{t('common:seeMore')}</Text>
          <Picture source={arrow} style={styles.arrow} />
        </Touchable>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: size(10) },
  title: { color: theme.text_color_strong, fontSize: size(22) },
  desc: { flex: 1, color: theme.text_color_weak, fontSize: theme.font_size_sm },
  more: { flexDirection: 'row', alignItems: 'center', gap: size(4), padding: size(6), marginRight: -size(6) },
  moreText: { color: theme.text_color_weak, fontSize: theme.font_size_md },
  arrow: { width: size(16), height: size(16) },
})
