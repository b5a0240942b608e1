import { StyleSheet, View } from 'react-native'
import { getWholeUrl } from '@/core/utils/url'
import type { Exhibit } from '@/workbench/exhibits'
import { Text } from '../text'
import { screenScale, theme } from '../theme'
import { ImagePlaceholder } from '.'

const picture = getWholeUrl('/media/appointment-card/english.svg')

export const exhibits: Exhibit[] = [
  {
    name: 'ImagePlaceholder, loaded, without an address, and missing',
    show: () => (
      <View style={styles.row}>
        <ImagePlaceholder source={{ uri: picture }} resizeMode="cover" style={styles.box}>
          <Text bold style={styles.text}>
            Over it
          </Text>
        </ImagePlaceholder>
        <ImagePlaceholder source={{ uri: '' }} style={styles.box} />
        <ImagePlaceholder source={{ uri: `${picture}?missing`.replace('english', 'nothing') }} style={styles.tall} />
      </View>
    ),
  },
]

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 * screenScale },
  box: { width: 240 * screenScale, height: 150 * screenScale, borderRadius: theme.radius_md },
  tall: { width: 86 * screenScale, height: 150 * screenScale, borderRadius: theme.radius_md },
  text: { margin: 12 * screenScale, color: theme.text_color_inverse, fontSize: theme.font_size_xl },
})
