import { StyleSheet, View } from 'react-native'
import { getRootUrl, getWholeUrl } from '@/core/utils/url'
import { useTexts } from '@/i18n'
import { Picture } from '../components/picture'
import { I18nText } from '../components/text'
import { size, theme } from '../components/theme'
import { Touchable } from '../components/touchable'
import { ReferencePopover } from '../exercises/question/ReferencePopover'
import { HomeworkVideoSection } from './answers/GivenAnswer'
import type { Exercise } from './exercise'

/** Where the files of a homework lie on the device, by the addresses that the school gives them. */
export type FileList = Map<string, string>

const enlarge = (uri: string) =>
  ReferencePopover.show(<Picture source={{ uri }} resizeMode="cover" style={styles.whole} />, styles.popover)

/** What the teacher asks: pictures and videos with the text beside them, or the text alone. */
export const HomeworkQuestionSection = ({ exercise, fileList }: { exercise: Exercise; fileList: FileList }) => {
  const t = useTexts()
  const { pictures, videos, lines } = exercise
  const isPlain = !pictures.length && !videos.length
  return (
    <View style={styles.row}>
      {pictures.map((address) => {
        const uri = fileList.get(getRootUrl(address)) ?? getWholeUrl(address)
        return (
          <Touchable key={address} style={styles.tile} onPress={() => enlarge(uri)} accessibilityLabel={t('spoken:viewPicture')}>
            <Picture source={{ uri }} resizeMode="cover" style={StyleSheet.absoluteFill} />
          </Touchable>
        )
      })}
      {videos.map((address) => (
        <HomeworkVideoSection key={address} url={getWholeUrl(address)} resizeMode="cover" style={styles.tile} />
      ))}
      <View style={isPlain ? styles.plain : styles.texts}>
        {lines.map((line, index) => (
          <I18nText key={index} style={isPlain ? styles.plainText : styles.text}>
            {line}
          </I18nText>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: size(40) },
  tile: {
    position: 'relative',
    overflow: 'hidden',
    width: size(378),
    height: size(209),
    marginRight: size(12),
    borderRadius: size(12),
    backgroundColor: theme.fill_quiet,
  },
  texts: { flex: 1, justifyContent: 'center', gap: size(12), paddingLeft: size(12) },
  text: { color: theme.text_color_strong, fontSize: size(22), lineHeight: size(32) },
  plain: {
    flex: 1,
    justifyContent: 'center',
    height: size(130),
    paddingHorizontal: size(32),
    borderRadius: size(12),
    backgroundColor: '#F9FAFB',
  },
  plainText: { color: theme.text_color_strong, fontSize: theme.font_size_xxl, lineHeight: size(34) },
  whole: { width: '100%', height: size(516) },
  popover: { minHeight: size(516) },
})
