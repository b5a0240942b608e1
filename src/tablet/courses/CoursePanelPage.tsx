import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { BasePage } from '../components/page'
import { Text } from '../components/text'
import { isPale, size, theme } from '../components/theme'
import { levelPlace } from './LevelButton'

type CoursePanelPageProps = { title?: string; color?: string; corner?: ReactNode; firebaseScreen?: string; children?: ReactNode }

/** Stands where a course will be: a white panel instead of its book. */
export const CoursePanelPage = ({
  title = '',
  color = theme.page_color,
  corner,
  firebaseScreen,
  children,
}: CoursePanelPageProps) => (
  <BasePage backgroundProps={{ color }} navBarProps={{ onlyLeftButton: true }} showContent firebaseScreen={firebaseScreen}>
    <Text bold style={[styles.title, isPale(color) && styles.dark]} accessibilityRole="header">
      {title}
    </Text>
    <View style={levelPlace}>{corner}</View>
    <View style={styles.panel}>{children}</View>
  </BasePage>
)

const styles = StyleSheet.create({
  title: {
    height: size(96),
    paddingTop: size(6),
    color: theme.text_color_inverse,
    fontSize: theme.font_size_header,
    lineHeight: size(90),
    textAlign: 'center',
  },
  dark: { color: theme.text_color_strong },
  panel: {
    width: size(1016),
    height: size(681),
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    ...theme.panel,
  },
})
