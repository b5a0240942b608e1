/*
 * Shows one material or a list of them as a scrolling column of titles, texts and pictures. A
 * single material is wrapped and flattened into a list, so both shapes take the same path, and
 * missing data draws nothing.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import type { LessonMaterial } from '@/core/models/lessonModel'
import { getWholeUrl } from '@/core/utils'
import { ImagePlaceholder } from '../../components/imagePlaceholder'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'

/** Texts with pictures. */
export const ReachMaterialSection = ({ data }: { data?: LessonMaterial | LessonMaterial[] }) =>
  !!data && (
    <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
      {[data].flat().map(({ title, content, attachments = [] }, index) => (
        <View key={index}>
          <Text style={materialTitle}>{title}</Text>
          <Text style={styles.text}>{content}</Text>
          {attachments.map(({ uri }) => (
            <ImagePlaceholder key={uri} source={{ uri: getWholeUrl(uri) }} resizeMode="contain" style={styles.picture} />
          ))}
        </View>
      ))}
    </ScrollView>
  )

/**
 * The picture box has a fixed shape, and "contain" fits the whole image into it: a square one is
 * shown at 506 by 506 with room left at the sides.
 */
const styles = StyleSheet.create({
  content: { gap: size(36), paddingVertical: size(40), paddingHorizontal: size(56) },
  title: { ...GothamFont.bold, color: '#007FC7', fontSize: size(32), lineHeight: size(40) },
  text: {
    ...GothamFont.normal,
    marginTop: size(14),
    color: theme.text_color_strong,
    fontSize: theme.font_size_xl,
    lineHeight: size(32),
  },
  picture: { width: size(640), height: size(506), marginTop: size(24), alignSelf: 'center' },
})
/**
 * Shared with the phonics section so that titles look alike. The component above may use it before
 * this line because it reads it while rendering, after the module has loaded.
 */
export const materialTitle = styles.title
