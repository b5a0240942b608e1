/*
 * Centres a box of fixed size that fills the page when there is no content to offer. The adult
 * look has a smaller picture with a line of text under it, and the other look has the picture
 * alone.
 */
import { StyleSheet, View } from 'react-native'
import empty from '@/static/states/empty.svg'
import emptyAdult from '@/static/states/empty_adult.svg'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { screenScale, theme } from '../../components/theme'

/** There is nothing to practise here yet. */
export const TestEmptyPage = ({ isAdultStyle }: { isAdultStyle: boolean }) => (
  <View style={styles.page}>
    <View style={styles.box}>
      <Picture source={isAdultStyle ? emptyAdult : empty} style={isAdultStyle ? styles.small : styles.picture} />
      {isAdultStyle && <Text style={styles.text}>Coming Soon</Text>}
    </View>
  </View>
)

/**
 * Before scaling, the adult picture and the gap below it take 216 of the 342 in height, which
 * leaves room for the text. The other picture is 262 high and nearly as wide as the box.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  box: {
    width: 370 * screenScale,
    height: 342 * screenScale,
    borderRadius: 36 * screenScale,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.fill_base,
  },
  picture: { width: 350 * screenScale, height: 262 * screenScale },
  small: { width: 265 * screenScale, height: 200 * screenScale },
  text: { marginTop: 16 * screenScale, color: theme.text_color_weak, fontSize: 18 * screenScale },
})
