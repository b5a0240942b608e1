import { StyleSheet, View } from 'react-native'
import empty from '@/static/mall/empty.svg'
import { Picture } from '../components/picture'
import { Text } from '../components/text'
import { size, theme } from '../components/theme'

/** Where a list has nothing to show, somebody says so. */
export const EmptyView = ({ title }: { title: string }) => (
  <View style={styles.page}>
    <View style={styles.box}>
      <Picture source={empty} style={StyleSheet.absoluteFill} />
      <View style={styles.bubble}>
        <Text style={styles.title}>{title}</Text>
      </View>
    </View>
  </View>
)

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  box: { width: size(300), height: size(300) },
  bubble: { width: size(130), height: size(67), marginLeft: size(111), marginTop: size(34), justifyContent: 'center' },
  title: { color: '#B87400', fontSize: theme.font_size_xl, textAlign: 'center' },
})
