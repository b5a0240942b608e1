import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { getLessonName } from '@/core/utils'
import { isCn, useTexts } from '@/i18n'
import { I18nText, Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import type { IntroducedUnit } from './courseIntroModel'

const heads = ['courseIntro:course', 'courseIntro:objective', 'courseIntro:vocabulary', 'courseIntro:sentence'] as const

/** What each lesson of a unit is for, with its words and sentences. */
export const LessonTable = ({ lessons, style }: { lessons: IntroducedUnit['lessons']; style?: StyleProp<ViewStyle> }) => {
  const t = useTexts()
  const none = t('courseIntro:null')
  const drawCell = (text: string | undefined, key: string, isShaded: boolean) => (
    <View key={key} style={[styles.cell, isShaded && styles.shaded]}>
      <I18nText style={[styles.text, text === none && styles.centred]}>{text}</I18nText>
    </View>
  )
  return (
    <View style={style}>
      <View style={[styles.row, styles.head]}>
        {heads.map((key, index) => (
          <View key={key} style={[styles.cell, index === 0 && styles.nameCell]}>
            <Text bold style={[styles.headText, styles.centred]}>
              {t(key)}
            </Text>
          </View>
        ))}
      </View>
      {lessons.map(({ name, description, descriptionCN, vocabulary = [], sentence }, index) => {
        const isShaded = index % 2 === 1
        return (
          <View key={index} style={[styles.row, index < lessons.length - 1 && styles.underlined]}>
            <View style={[styles.cell, styles.nameCell]}>
              <Text style={[styles.name, styles.centred]}>{getLessonName(name)}</Text>
            </View>
            {drawCell(isCn() ? descriptionCN : description, 'objective', isShaded)}
            {drawCell(vocabulary.map((word) => word.name).join(', ') || none, 'vocabulary', isShaded)}
            {drawCell(sentence || none, 'sentence', isShaded)}
          </View>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  head: { borderRadius: size(10), backgroundColor: theme.fill_quiet },
  underlined: { borderBottomWidth: theme.border_width_sm, borderColor: theme.line_color },
  cell: {
    width: size(244),
    justifyContent: 'center',
    paddingVertical: size(18),
    paddingHorizontal: size(18),
  },
  nameCell: { width: size(125), paddingHorizontal: size(8) },
  shaded: { backgroundColor: 'rgba(248, 249, 250, 0.55)' },
  headText: { color: theme.text_color_medium, fontSize: theme.font_size_lg },
  name: { ...GothamFont.bold, color: theme.text_color_medium, fontSize: theme.font_size_md },
  text: { color: theme.text_color_normal, fontSize: theme.font_size_md, lineHeight: size(24) },
  centred: { textAlign: 'center' },
})
