/*
 * Puts three states of the placeholder next to each other: a picture that loads with text over it,
 * an empty address, and an address made to fail. The narrow third box also shows the placeholder's
 * picture at a small width.
 */
import { StyleSheet, View } from 'react-native'
import { getWholeUrl } from '@/core/utils/url'
import type { Exhibit } from '@/workbench/exhibits'
import { Text } from '../text'
import { size, theme } from '../theme'
import { ImagePlaceholder } from '.'

const picture = getWholeUrl('/media/appointment-card/english.svg')

export const exhibits: Exhibit[] = [
  {
    name: 'ImagePlaceholder, loaded, without an address, and missing',
    // For the third box, "english" becomes "nothing" in the address, which then ends in
    // "nothing.svg?missing". The empty address mounts no picture at all, so its box stays grey.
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
  row: { flexDirection: 'row', gap: size(16) },
  box: { width: size(240), height: size(150), borderRadius: theme.radius_md },
  tall: { width: size(86), height: size(150), borderRadius: theme.radius_md },
  text: { margin: size(12), color: theme.text_color_inverse, fontSize: theme.font_size_xl },
})
