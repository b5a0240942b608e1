import { StyleSheet, View } from 'react-native'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'

/** Stands where classes would. */
export const TimetableEmptyView = ({ title, image }: { title: string; image?: number }) => (
  <View style={styles.box}>
    {!!image && <Picture source={image} style={styles.picture} />}
    <Text style={styles.title}>{title}</Text>
  </View>
)

const styles = StyleSheet.create({
  box: {
    width: '100%',
    height: size(258),
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(12),
    borderRadius: size(12),
    backgroundColor: theme.fill_quiet,
  },
  picture: { width: size(100), height: size(100) },
  title: { color: theme.text_color_disabled, fontSize: theme.font_size_md },
})
