/*
 * Draws the head of a writing task: its title, its statement and corner buttons that open the
 * passage or the picture in a popover. It also holds the splitting of a text into spaced
 * paragraphs, which the writing and comment views share. Nothing here keeps state; what appears
 * depends on which fields the task has and on `hasPassage`.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { TestInstruction } from '@/core/constants/tests'
import type { TestCombo } from '@/core/models/testModel'
import { useTexts } from '@/i18n'
import articleIcon from '@/static/test/article.svg'
import photoIcon from '@/static/test/photo.svg'
import { Picture } from '../../components/picture'
import { I18nText } from '../../components/text'
import { screenScale, theme } from '../../components/theme'
import { getInstructionTitle } from '../instructions'
import { CornerButton } from '../question/CornerButton'
import { InstructionTitle } from '../question/InstructionTitle'
import { ReferencePopover } from '../question/ReferencePopover'

/**
 * `styles` is declared further down the module. That works because this runs on a press, when the
 * whole module has been evaluated; calling it while the module loads would throw.
 */
const showWholePicture = (uri: string) =>
  ReferencePopover.show(<Picture source={{ uri }} resizeMode="cover" style={styles.picture} />)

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
  // Also decides where the corner buttons sit: without an instruction they move up from 28 to 14.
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
 * `corner` is positioned absolutely, so its buttons take no height from the title and statement.
 * `further` is given from the second paragraph on: a text of "a", an empty line and "b" loses the
 * empty line and becomes two paragraphs, with a margin of 12 above "b". A line of spaces is not
 * empty and stays. An empty text gives no paragraphs at all.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', height: 600 * screenScale },
  passage: { paddingHorizontal: 80 * screenScale, paddingVertical: 48 * screenScale },
  passageText: { color: theme.text_color_medium, fontSize: 24 * screenScale, lineHeight: 40 * screenScale },
  statement: { marginTop: 8 * screenScale, color: theme.text_color_strong, fontSize: 20 * screenScale, textAlign: 'center' },
  corner: { position: 'absolute', top: 28 * screenScale, right: 0, flexDirection: 'row', gap: 12 * screenScale },
  higher: { top: 14 * screenScale },
  paragraph: { color: theme.text_color_medium, fontSize: 20 * screenScale, lineHeight: 30 * screenScale },
  further: { marginTop: 12 * screenScale },
})
