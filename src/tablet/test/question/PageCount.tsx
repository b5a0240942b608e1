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
    right: 20 * screenScale,
    bottom: 20 * screenScale,
    color: '#cccfd4',
    fontSize: 18 * screenScale,
  },
  page: { ...GothamFont.bold, color: '#b9bdc3', fontSize: 24 * screenScale },
})
