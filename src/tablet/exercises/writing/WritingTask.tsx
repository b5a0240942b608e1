/*
 * Shows what a writing task asks: a title, a statement and up to two corner buttons that open the
 * passage or the picture in a popover. `WritingContent` has the passage on the page already and
 * leaves `hasPassage` off, while `CommentContent` sets it, as its page has no other place for the
 * passage. Both pages also use `Paragraphs` to show the learner's text.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { TestInstruction } from '@/core/constants/tests'
import type { TestCombo } from '@/core/models/testModel'
import { useTexts } from '@/i18n'
import articleIcon from '@/static/test/article.svg'
import photoIcon from '@/static/test/photo.svg'
import { Picture } from '../../components/picture'
import { I18nText } from '../../components/text'
import { size, theme } from '../../components/theme'
import { getInstructionTitle } from '../instructions'
import { CornerButton } from '../question/CornerButton'
import { InstructionTitle } from '../question/InstructionTitle'
import { ReferencePopover } from '../question/ReferencePopover'

/**
 * The popover is handed a finished element, so `WritingTask` needs no state for what is open.
 */
const showWholePicture = (uri: string) =>
  ReferencePopover.show(<Picture source={{ uri }} resizeMode="cover" style={styles.picture} />)

/**
 * A passage can be longer than the popover, so it scrolls. The padding lies on the content and
 * moves along with the text.
 */
const showPassage = (passage: string) =>
  ReferencePopover.show(
    <ScrollView contentContainerStyle={styles.passage}>
      <I18nText style={styles.passageText}>{passage}</I18nText>
    </ScrollView>,
  )

/** What is to be written about. `hasPassage`: the text that belongs to it opens with a button. */
export const WritingTask = ({ combo, hasPassage = false }: { combo: TestCombo; hasPassage?: boolean }) => {
  const t = useTexts()
  const { statement, logoUri, referencedPassage } = combo
  // The title may come without an instruction; the corner buttons then move up from 28 to 14.
  const title = getInstructionTitle(TestInstruction.writing, combo)
  return (
    <>
      <InstructionTitle {...title} showTextCnEmpty={false} />
      {!!statement && (
        <I18nText isBold style={styles.statement}>
          {statement}
        </I18nText>
      )}
      <View style={[styles.corner, !title.instruction && styles.higher]}>
        {hasPassage && !!referencedPassage && (
          <CornerButton icon={articleIcon} title={t('test:originalArticle')} onPress={() => showPassage(referencedPassage)} />
        )}
        {!!logoUri && <CornerButton icon={photoIcon} title={t('test:showPicture')} onPress={() => showWholePicture(logoUri)} />}
      </View>
    </>
  )
}

/** Every line of a text is a paragraph of its own. */
export const Paragraphs = ({ text }: { text: string }) =>
  text
    .split('\n')
    .filter(Boolean)
    .map((paragraph, index) => (
      <I18nText key={index} style={[styles.paragraph, index > 0 && styles.further]}>
        {paragraph}
      </I18nText>
    ))

/**
 * `corner` is taken out of the flow, so the buttons push nothing down and a task without them
 * keeps its layout. `further` parts paragraphs by 12 but adds nothing above the first: "a\n\nb"
 * splits into three pieces, the empty one is dropped, and only "b" gets the margin.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', height: size(600) },
  passage: { paddingHorizontal: size(80), paddingVertical: size(48) },
  passageText: { color: theme.text_color_medium, fontSize: theme.font_size_xxl, lineHeight: size(40) },
  statement: { marginTop: size(8), color: theme.text_color_strong, fontSize: theme.font_size_xl, textAlign: 'center' },
  corner: { position: 'absolute', top: size(28), right: 0, flexDirection: 'row', gap: size(12) },
  higher: { top: size(14) },
  paragraph: { color: theme.text_color_medium, fontSize: theme.font_size_xl, lineHeight: size(30) },
  further: { marginTop: size(12) },
})
