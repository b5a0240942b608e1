/*
 * Draws one tab: icon, label, grey addition and badge side by side, with all but the label left
 * out when the page does not ask for them. It handles no presses itself; whether it is active, and
 * its colour, come from the bar.
 */
import { type ColorValue, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import newBadge from '@/static/icons/new.svg'
import { Picture, type PictureSource } from '../picture'
import { Text } from '../text'
import { GothamFont, size, theme } from '../theme'

/** What a page says of its tab. */
export type TabInfo = {
  /** What follows a dash is an addition, in grey: "Words-12". */
  tabLabel: string
  /** Is drawn in the colour of the text. */
  tabIcon?: PictureSource
  tabNew?: boolean
}

type TabItemProps = {
  tabInfo: TabInfo
  isActive: boolean
  color: ColorValue
  /**
   * A colour in here holds over the given one for the label, but not for the icon.
   */
  textStyle?: StyleProp<TextStyle>
  activeTextStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
}

export const TabItem = ({ tabInfo, isActive, color, textStyle, activeTextStyle, style }: TabItemProps) => {
  const { tabLabel, tabIcon, tabNew } = tabInfo
  // Only the first dash divides: "A-1-2" gives "A" and "1-2". Without a dash there is no addition.
  const [label, ...addition] = tabLabel.split('-')
  return (
    <View style={[styles.tab, style]}>
      {!!tabIcon && <Picture source={tabIcon} style={[styles.icon, { tintColor: color }]} />}
      <Text numberOfLines={1} style={[styles.label, { color }, textStyle, isActive && activeTextStyle]}>
        {label}
      </Text>
      {addition.length > 0 && <Text style={styles.addition}>{addition.join('-')}</Text>}
      {tabNew && <Picture source={newBadge} style={styles.badge} />}
    </View>
  )
}

/**
 * Touches pass through the tab to what holds it. Only the label shrinks, so a long one is cut
 * before the icon or the badge loses room.
 */
const styles = StyleSheet.create({
  tab: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: size(4), pointerEvents: 'none' },
  icon: { width: size(20), height: size(20) },
  label: { flexShrink: 1, fontSize: theme.font_size_md },
  addition: { ...GothamFont.normal, color: theme.text_color_weak, fontSize: theme.font_size_sm },
  badge: { width: size(20), height: size(15) },
})
