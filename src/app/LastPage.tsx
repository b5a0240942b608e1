import { StyleSheet, View } from 'react-native'
import { reopenApp } from '@/platform/exit'
import { Button } from '@/tablet/components/button'
import { Text } from '@/tablet/components/text'
import { size, theme } from '@/tablet/components/theme'

/** What stays on a tablet that lets no app close itself, as on the browser's last page. */
export const LastPage = () => (
  <View style={styles.page}>
    <Text bold style={styles.text}>
      {'应用已退出，下次见！\nThe app is closed. See you soon!'}
    </Text>
    <Button title="重新打开 · Open again" titleStyle={styles.title} style={styles.button} onPress={reopenApp} />
  </View>
)

const styles = StyleSheet.create({
  page: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(20),
    backgroundColor: theme.adult_page_color,
  },
  text: { color: theme.text_color_medium, fontSize: size(22), lineHeight: size(33), textAlign: 'center' },
  button: { height: size(58), paddingHorizontal: size(40), borderRadius: size(12), backgroundColor: theme.adultPrimary },
  title: { fontSize: size(20) },
})
