import { StyleSheet, View } from 'react-native'
import type { LessonInfo } from '@/core/models/lessonModel'
import { getWholeUrl } from '@/core/utils'
import { useTexts } from '@/i18n'
import enlarge from '@/static/test/enlarge.svg'
import { CardRow } from '../../components/cardRow'
import { Picture } from '../../components/picture'
import { ImageGallery } from '../../components/pictureViewer'
import { I18nText } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { TitleSection } from '../../home/timetableSection'

/** What the lesson is about, in pictures that can be looked at closely. */
export const ContentSection = ({ lesson }: { lesson: LessonInfo }) => {
  const t = useTexts()
  const maps = [lesson.materials?.thinkingMap ?? []].flat()
  const pictures = maps.flatMap(({ attachments = [] }) => attachments).map(({ uri }) => ({ uri: getWholeUrl(uri) }))
  const texts = maps.flatMap(({ content }) => content || [])
  if (!pictures.length) return null
  return (
    <>
      <TitleSection title={t('adultEnglishCourse:courseContent')} />
      <View style={styles.texts}>
        {texts.map((text, index) => (
          <View key={index} style={styles.line}>
            {texts.length > 1 && <View style={styles.dot} />}
            <I18nText style={styles.text}>{text}</I18nText>
          </View>
        ))}
      </View>
      <CardRow step={size(328)} style={styles.window} contentContainerStyle={styles.row}>
        {pictures.map((picture, index) => (
          <Touchable
            key={index}
            style={[styles.picture, pictures.length > 1 && styles.inRow]}
            accessibilityLabel={t('spoken:viewPicture')}
            onPress={() => ImageGallery.show({ sourceList: pictures, defaultIndex: index, imageVsScreenRatio: 0.65 })}
          >
            <Picture source={picture} resizeMode="cover" style={StyleSheet.absoluteFill} />
            <Picture source={enlarge} style={styles.enlarge} />
          </Touchable>
        ))}
      </CardRow>
    </>
  )
}

/** The row runs on to the edge of the pane. */
const edge = size(40)
const styles = StyleSheet.create({
  texts: { gap: size(6) },
  line: { flexDirection: 'row', gap: size(10) },
  dot: { width: size(6), height: size(6), marginTop: size(9), borderRadius: size(3), backgroundColor: theme.adultPrimary },
  text: { flex: 1, color: theme.text_color_normal, fontSize: theme.font_size_md, lineHeight: size(24) },
  window: { flexGrow: 0, marginHorizontal: -edge, marginBottom: size(12) },
  row: { gap: size(16), paddingHorizontal: edge },
  picture: { width: size(312), height: size(237), overflow: 'hidden', borderRadius: size(8), backgroundColor: theme.fill_base },
  inRow: { height: size(247) },
  enlarge: { position: 'absolute', right: size(10), bottom: size(10), width: size(32), height: size(32) },
})
