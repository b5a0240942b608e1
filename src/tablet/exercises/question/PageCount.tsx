import { StyleSheet } from 'react-native'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'

/** "2/5", in the lower right corner of a card. */
export const PageCount = ({ page, count }: { page: number; count: number }) => (
  <Text style={styles.count}>
    <Text style={styles.page}>{page}</Text>/{count}
  </Text>
)

const styles = StyleSheet.create({
  count: {
    ...GothamFont.normal,
    position: 'absolute',
    right: size(10),
    bottom: size(16),
    paddingHorizontal: size(10),
    paddingVertical: size(4),
    borderRadius: size(12),
    // Only seen where it lies on a picture.
    backgroundColor: theme.fill_base,
    color: '#cccfd4',
    fontSize: theme.font_size_lg,
  },
  page: { ...GothamFont.bold, color: theme.text_color_disabled, fontSize: theme.font_size_xxl },
})
