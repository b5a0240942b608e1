import { StyleSheet, View } from 'react-native'
import empty from '@/static/states/empty.svg'
import emptyAdult from '@/static/states/empty_adult.svg'
import { Picture, type PictureSource } from '../../components/picture'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'

type TestEmptyPageProps = { isAdultStyle?: boolean; picture?: PictureSource }

/** There is nothing to practise here yet. */
export const TestEmptyPage = ({ isAdultStyle = false, picture = isAdultStyle ? emptyAdult : empty }: TestEmptyPageProps) => (
  <View style={styles.page}>
    <View style={styles.box}>
      <Picture source={picture} style={isAdultStyle ? styles.small : styles.picture} />
      {isAdultStyle && <Text style={styles.text}>Coming Soon</Text>}
    </View>
  </View>
)

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  box: {
    width: size(370),
    height: size(342),
    borderRadius: size(36),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.fill_base,
  },
  picture: { width: size(350), height: size(262) },
  small: { width: size(265), height: size(200) },
  text: { marginTop: size(16), color: theme.text_color_normal, fontSize: theme.font_size_lg },
})
