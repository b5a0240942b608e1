import { StyleSheet, View } from 'react-native'
import { Text } from '@/tablet/components/text'
import { size, theme } from '@/tablet/components/theme'

/** What stays on a tablet that lets no app close itself, in the words of the browser's last page. */
export const LastPage = () => (
  <View style={styles.page}>
    <Text bold style={styles.text}>
      {'应用已退出，下次见！\nThe app is closed. See you soon!'}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', backgroundColor: '#E6EBFF' },
  text: { color: theme.text_color_medium, fontSize: size(22), lineHeight: size(33), textAlign: 'center' },
})
