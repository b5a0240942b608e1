/*
 * Shows a picture cut to a given frame and, on a press, the same picture in full inside a
 * scrolling popover. The small one measures the picture as it loads and keeps the proportion in
 * state; a press then hands that proportion and the resolved url to the popover, which works out
 * its height from them.
 */
import { useState } from 'react'
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { getStaticUrl } from '@/core/utils/url'
import { useTexts } from '@/i18n'
import enlarge from '@/static/test/enlarge.svg'
import { Picture } from '../../components/picture'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { testTheme } from '../testTheme'
import { ReferencePopover } from './ReferencePopover'

/** The whole of a picture, as wide as a card. `ratio`: its height for its width. */
export const showWholePicture = (uri: string, ratio: number) =>
  ReferencePopover.show(
    <ScrollView>
      <Picture source={{ uri }} style={{ width: testTheme.content_width, height: testTheme.content_width * ratio }} />
    </ScrollView>,
    styles.paper,
  )

type ReviewPictureProps = { uri: string; width: number; height: number; style?: StyleProp<ViewStyle> }

/** The upper part of a learner's page with the teacher's marks; the whole of it opens with a press. */
export const ReviewPicture = ({ uri, width, height, style }: ReviewPictureProps) => {
  const t = useTexts()
  // Zero means not loaded yet: the press stays disabled and the picture fills the frame meanwhile.
  // A page of 800 by 1200 gives 1200 / 800 = 1.5, so at a width of 200 it is drawn 300 high, and a
  // frame 120 high cuts off what lies below.
  const [ratio, setRatio] = useState(0)
  const url = getStaticUrl(uri)
  return (
    <Touchable
      style={[styles.frame, { width, height }, style]}
      disabled={!ratio}
      onPress={() => showWholePicture(url, ratio)}
      accessibilityLabel={t('spoken:viewPicture')}
    >
      <View style={styles.window}>
        <Picture
          source={{ uri: url }}
          style={{ width: '100%', height: ratio ? width * ratio : '100%' }}
          onLoad={({ source: { width, height } }) => setRatio(height / width)}
        />
      </View>
      <Picture source={enlarge} style={styles.enlarge} />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  paper: { backgroundColor: '#F1FBFF' },
  frame: { borderWidth: size(3), borderRadius: size(4), borderColor: theme.fill_base },
  window: { flex: 1, overflow: 'hidden' },
  enlarge: { position: 'absolute', right: size(6), bottom: size(6), width: size(34), height: size(34) },
})
