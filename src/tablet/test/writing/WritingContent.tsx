/*
 * Shows a writing task with its passage, if there is one, and a sheet below it that is either an
 * input or read-only text. The text is not kept here: it comes in as a prop, and each edit goes
 * out through `onChange`. A line under the sheet tells when the work is waiting for a teacher.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import type { TestCombo } from '@/core/models/testModel'
import { useTexts } from '@/i18n'
import tips from '@/static/test/tips.svg'
import { KeyboardAvoidingView } from '../../components/keyboardAvoidingView'
import { Picture } from '../../components/picture'
import { I18nText, Text, TextInput } from '../../components/text'
import { GothamFont, screenScale, theme } from '../../components/theme'
import { QuestionSwiper } from '../question/QuestionSwiper'
import { Paragraphs, WritingTask } from './WritingTask'

type WritingContentProps = {
  /**
   * The owner has to pass the text from `onChange` back in here, since the input is controlled and
   * would otherwise fall back to the old value.
   */
  combo: TestCombo
  text: string
  /**
   * Chooses between the two sheets. The input shows the text as typed, while the read-only sheet
   * goes through `Paragraphs`, which leaves out empty lines. `isWaiting` is independent of this
   * and affects only the hint.
   */
  isReadOnly: boolean
  /** It lies on a teacher's desk. */
  isWaiting: boolean
  onChange(text: string): void
}

/** The task, and a sheet to write on. */
export const WritingContent = ({ combo, text, isReadOnly, isWaiting, onChange }: WritingContentProps) => {
  const t = useTexts()
  // The passage is drawn in full here, so `WritingTask` is not given `hasPassage`, which would add
  // a button for the same text.
  const { referencedPassage, statement } = combo
  return (
    <KeyboardAvoidingView offsetY={40 * screenScale}>
      <QuestionSwiper disabled>
        <WritingTask combo={combo} />
        {!!referencedPassage && (
          <ScrollView style={styles.passage} contentContainerStyle={styles.passageContent}>
            <I18nText style={styles.passageText}>{referencedPassage}</I18nText>
          </ScrollView>
        )}
        {isReadOnly ? (
          <ScrollView style={[styles.sheet, !referencedPassage && styles.closer]} contentContainerStyle={styles.sheetContent}>
            <Paragraphs text={text} />
          </ScrollView>
        ) : (
          <TextInput
            multiline
            value={text}
            onChangeText={onChange}
            accessibilityLabel={statement}
            style={[styles.sheet, styles.sheetContent, styles.input, !referencedPassage && styles.closer]}
          />
        )}
        <View style={styles.below}>
          {isWaiting && (
            <>
              <Picture source={tips} style={styles.tipsIcon} />
              <Text style={styles.tips}>{t('test:afterSaveTips')}</Text>
            </>
          )}
        </View>
      </QuestionSwiper>
    </KeyboardAvoidingView>
  )
}

/**
 * The passage keeps its height of 210, and the sheet takes what is left. `below` is drawn with its
 * height of 40 even when it is empty, so the sheet does not change size when the hint comes or
 * goes. `closer` has to follow `sheet` in the style lists to bring the top margin from 24 down to
 * 16. `textAlignVertical` makes a multiline input on Android begin at the top instead of the
 * middle.
 */
const styles = StyleSheet.create({
  passage: {
    flexGrow: 0,
    flexShrink: 0,
    height: 210 * screenScale,
    marginTop: 20 * screenScale,
    borderRadius: 16 * screenScale,
    backgroundColor: '#f8f9fa',
  },
  passageContent: { paddingHorizontal: 24 * screenScale, paddingVertical: 16 * screenScale },
  passageText: { color: theme.text_color_medium, fontSize: 20 * screenScale, lineHeight: 30 * screenScale },
  sheet: { flex: 1, marginTop: 24 * screenScale, borderRadius: 16 * screenScale, backgroundColor: '#f1fbff' },
  closer: { marginTop: 16 * screenScale },
  sheetContent: { paddingHorizontal: 24 * screenScale, paddingVertical: 20 * screenScale },
  input: {
    ...GothamFont.normal,
    color: theme.text_color_medium,
    fontSize: 20 * screenScale,
    lineHeight: 30 * screenScale,
    textAlignVertical: 'top',
  },
  below: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: 40 * screenScale },
  tipsIcon: { width: 20 * screenScale, height: 20 * screenScale, marginRight: 8 * screenScale },
  tips: { color: theme.text_color_weak, fontSize: 16 * screenScale },
})
