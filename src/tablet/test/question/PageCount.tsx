import { StyleSheet } from 'react-native'
import { Text } from '../../components/text'
import { GothamFont, screenScale } from '../../components/theme'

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
    right: 10 * screenScale,
    bottom: 16 * screenScale,
    paddingHorizontal: 10 * screenScale,
    paddingVertical: 4 * screenScale,
    borderRadius: 12 * screenScale,
    // Only seen where it lies on a picture.
    backgroundColor: '#FFFFFF',
    color: '#cccfd4',
    fontSize: 18 * screenScale,
  },
  page: { ...GothamFont.bold, color: '#b9bdc3', fontSize: 24 * screenScale },
})
