import { StyleSheet, View } from 'react-native'
import { Text } from '../components/text'
import { size, theme } from '../components/theme'

/** What a camp is called, and for how long the learner can take part. */
export const CampHeader = ({ title, left }: { title: string; left?: string }) => (
  <View style={styles.header}>
    <Text bold style={styles.title} accessibilityRole="header">
      {title}
    </Text>
    {!!left && <Text style={styles.left}>{left}</Text>}
  </View>
)

const styles = StyleSheet.create({
  header: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: size(258),
    height: size(76),
    marginTop: size(24),
    marginBottom: size(36),
    paddingHorizontal: size(32),
    borderRadius: size(26),
    backgroundColor: theme.fill_base,
  },
  title: { color: theme.text_color_strong, fontSize: theme.font_size_xxl },
  left: { marginTop: size(2), color: theme.text_color_normal, fontSize: theme.font_size_md },
})
