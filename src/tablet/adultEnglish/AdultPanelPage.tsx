import { StyleSheet, View } from 'react-native'
import { BasePage, type BasePageProps } from '../components/page'
import { size, theme } from '../components/theme'

/** A page with one white panel on quiet ground, below a bar that stays. */
export const AdultPanelPage = ({ title, children, ...page }: { title: string } & BasePageProps) => (
  <BasePage
    isAdultStyle
    backgroundProps={{ color: theme.line_color }}
    navBarProps={{ title, fixed: false, style: styles.bar }}
    {...page}
  >
    <View style={styles.panel}>{children}</View>
  </BasePage>
)

const styles = StyleSheet.create({
  bar: { backgroundColor: theme.fill_base },
  panel: {
    flex: 1,
    overflow: 'hidden',
    marginTop: size(16),
    marginBottom: size(14),
    marginHorizontal: size(195),
    borderRadius: size(12),
    backgroundColor: theme.fill_base,
  },
})
