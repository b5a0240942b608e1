/*
 * Draws the parts a question can open with: a picture, a sentence with boxes for its missing
 * words, and a card that joins such a sentence to a sound button. The card leaves out whichever
 * half it was not given and fits the button's size and the alignment to what remains.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { SENTENCE_SPLIT_REG } from '@/core/constants/tests'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { testTheme } from '../testTheme'
import { SoundButton, type SoundButtonProps } from './SoundButton'

// What a question shows before its options.

type QuestionPictureProps = { image?: string; big?: boolean; style?: StyleProp<ViewStyle> }

/**
 * The box is drawn even without an image, so the layout around it keeps its place.
 */
export const QuestionPicture = ({ image, big = false, style }: QuestionPictureProps) => (
  <View style={[styles.picture, big && styles.bigPicture, style]}>
    {!!image && <Picture source={{ uri: image }} resizeMode="cover" style={StyleSheet.absoluteFill} />}
  </View>
)

/**
 * The sentence is split at its blanks and a box goes before each piece but the first: three pieces
 * give two boxes, and a sentence without a blank gives none. A blank at the very start leaves an
 * empty first piece, so its box still appears.
 */
type BlankSentenceProps = { sentence?: string; bold?: boolean; style?: StyleProp<ViewStyle> }

/** A sentence with a box wherever a word is missing. Words and boxes flow together. */
export const BlankSentence = ({ sentence = '', bold = true, style }: BlankSentenceProps) => (
  <View style={style}>
    <Text style={[styles.sentence, !bold && testTheme.option_text_font_family]}>
      {sentence.split(SENTENCE_SPLIT_REG).flatMap((piece, index) => [
        index > 0 && (
          <View key={index} style={styles.blankCell}>
            <View style={styles.blank} />
          </View>
        ),
        piece,
      ])}
    </Text>
  </View>
)

/**
 * Whatever is not named in the component's parameters goes on to the button, so a new prop for the
 * card itself has to be taken out there first.
 */
type SoundSentenceProps = Pick<SoundButtonProps, 'soundUri' | 'autoPlay' | 'autoPlayDelay'> & {
  sentence?: string
  big?: boolean
  style?: StyleProp<ViewStyle>
}

/** A sentence that can be heard, or only one of the two. */
export const SoundSentence = ({ sentence, big = false, style, ...sound }: SoundSentenceProps) => {
  // Big wins over the rest with 100; otherwise the button takes 60 beside a sentence and 80 alone.
  // An empty sentence counts as none.
  const side = size(big ? 100 : sentence ? 60 : 80)
  return (
    <View style={[styles.card, big && styles.bigCard, !!sound.soundUri && !!sentence && styles.fromLeft, style]}>
      {!!sound.soundUri && <SoundButton {...sound} size={side} />}
      {!!sentence && <BlankSentence sentence={sentence} style={sound.soundUri ? styles.besideSound : styles.alone} />}
    </View>
  )
}

/**
 * A blank is 80 wide in a cell of 92, which leaves 6 on each side between its line and the words
 * next to it.
 */
const styles = StyleSheet.create({
  picture: {
    overflow: 'hidden',
    width: size(390),
    height: size(390),
    borderRadius: size(6),
    backgroundColor: theme.fill_choice,
  },
  bigPicture: { width: size(444), height: size(444), borderRadius: size(12) },
  sentence: {
    ...testTheme.sentence_font_family,
    color: testTheme.text_color_strong,
    fontSize: testTheme.sentence_font_size,
    letterSpacing: testTheme.sentence_letter_spacing,
    lineHeight: size(30),
  },
  blankCell: { width: size(92), height: size(32), alignItems: 'center' },
  blank: {
    width: size(80),
    height: size(32),
    borderBottomWidth: size(2),
    borderBottomColor: testTheme.text_color_medium,
    backgroundColor: 'rgba(50, 205, 255, 0.12)',
  },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: size(102),
    paddingHorizontal: size(24),
    paddingVertical: size(8),
    borderRadius: size(16),
    backgroundColor: theme.fill_quiet,
  },
  bigCard: { paddingVertical: size(24) },
  fromLeft: { justifyContent: 'flex-start' },
  besideSound: { flex: 1, marginLeft: size(24) },
  alone: { flexShrink: 1 },
})
