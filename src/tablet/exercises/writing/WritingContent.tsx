/*
 * Shows a writing task, its passage if there is one, and a sheet that is either an input or, when
 * read-only, the same text as paragraphs. The caller owns the text: each edit goes out through
 * `onChange` and comes back as `text`. The only state here is whether the keyboard is up, which
 * bounds the height of the input.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { TestCombo } from '@/core/models/testModel'
import { useTexts } from '@/i18n'
import tips from '@/static/test/tips.svg'
import { KeyboardAvoidingView } from '../../components/keyboardAvoidingView'
import { Picture } from '../../components/picture'
import { I18nText, Text, TextInput } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { QuestionSwiper } from '../question/QuestionSwiper'
import { Paragraphs, WritingTask } from './WritingTask'

type WritingContentProps = {
  combo: TestCombo
  text: string
  /**
   * Swaps the input for `Paragraphs`, which leaves out empty lines, so the text may look tighter
   * than it was typed.
   */
  isReadOnly: boolean
  /** It lies on a teacher's desk. */
  isWaiting: boolean
  /**
   * Gets the whole text, not just the change. An emptied sheet gives an empty string, which
   * `WritingCombo` turns into no answer at all.
   */
  onChange(text: string): void
}

/** The task, and a sheet to write on. */
export const WritingContent = ({ combo, text, isReadOnly, isWaiting, onChange }: WritingContentProps) => {
  const t = useTexts()
  // With a passage the sheet stands 24 below it; without one, `closer` puts it 16 below the task.
  // The statement also names the input for screen readers.
  const { referencedPassage, statement } = combo
  // Follows the keyboard, not the focus of the input. While it is true, the sheet is held between
  // 220 and 250 high; otherwise `flex: 1` gives it whatever height is left.
  const [isTyping, setIsTyping] = useState(false)
  return (
    <KeyboardAvoidingView offsetY={size(40)} onKeyboardShow={() => setIsTyping(true)} onKeyboardHide={() => setIsTyping(false)}>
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
            style={[
              styles.sheet,
              styles.sheetContent,
              styles.input,
              !referencedPassage && styles.closer,
              isTyping && styles.aboveKeyboard,
            ]}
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
 * `closer` and `aboveKeyboard` have to come after `sheet` in the style lists, since the later
 * style wins. The input has no content container, so it wears `sheetContent` itself and keeps the
 * same padding as the read-only sheet. `below` has its height of 40 even without the tip, so the
 * sheet does not change size when the tip appears.
 */
const styles = StyleSheet.create({
  passage: {
    flexGrow: 0,
    flexShrink: 0,
    height: size(210),
    marginTop: size(20),
    borderRadius: size(16),
    backgroundColor: theme.fill_quiet,
  },
  passageContent: { paddingHorizontal: size(24), paddingVertical: size(16) },
  passageText: { color: theme.text_color_medium, fontSize: theme.font_size_xl, lineHeight: size(30) },
  sheet: { flex: 1, marginTop: size(24), borderRadius: size(16), backgroundColor: '#f1fbff' },
  closer: { marginTop: size(16) },
  sheetContent: { paddingHorizontal: size(24), paddingVertical: size(20) },
  input: {
    ...GothamFont.normal,
    color: theme.text_color_medium,
    fontSize: theme.font_size_xl,
    lineHeight: size(30),
    textAlignVertical: 'top',
  },
  // All of it fits between the window's edge and the keyboard.
  aboveKeyboard: { minHeight: size(220), maxHeight: size(250) },
  below: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: size(40) },
  tipsIcon: { width: size(20), height: size(20), marginRight: size(8) },
  tips: { color: theme.text_color_normal, fontSize: theme.font_size_md },
})
