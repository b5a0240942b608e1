import { type ReactNode, useRef } from 'react'
import { ActivityIndicator, type StyleProp, StyleSheet, type TextStyle, View, type ViewProps } from 'react-native'
import { useTexts } from '@/i18n'
import { Text } from '../text'
import { size, theme } from '../theme'
import type { TabInfo } from './TabItem'

/** A page, and what its tab shows. */
export const TabPane = ({ style, ...props }: ViewProps & TabInfo) => <View {...props} style={[styles.pane, style]} />

const StandIn = ({ textStyle }: { textStyle?: StyleProp<TextStyle> }) => {
  const t = useTexts()
  const style = StyleSheet.flatten([styles.loading, textStyle])
  return (
    <View style={[styles.pane, styles.standIn]}>
      <ActivityIndicator size="small" color={style.color} />
      <Text style={style}>{t('test:loading')}</Text>
    </View>
  )
}

type TabSceneProps = { isInRange: boolean; loadTextStyle?: StyleProp<TextStyle>; children: ReactNode }

/** Its page comes when it is first in range, and is drawn anew only there. Elsewhere it changes by itself alone. */
export const TabScene = ({ isInRange, loadTextStyle, children }: TabSceneProps) => {
  const drawn = useRef<ReactNode>(undefined)
  if (isInRange) drawn.current = children
  return drawn.current ?? <StandIn textStyle={loadTextStyle} />
}

const styles = StyleSheet.create({
  pane: { flex: 1 },
  standIn: { alignItems: 'center', justifyContent: 'center', gap: size(8) },
  loading: { color: theme.text_color_inverse, fontSize: theme.font_size_lg },
})
