/*
 * Lets the learner fill the gaps of a word or sentence with shuffled pieces and reports an answer
 * whenever the board becomes full. The slots are local state, and both the pieces and the board
 * change them through `move`. The caller stores the reported answer and passes it back as
 * `answer`, which in practice reveals the result and locks the question. Words and sentences share
 * the same sound, board and pieces, and differ in layout.
 */
import { useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { TestQuestionType } from '@/core/constants/tests'
import { Text } from '../../components/text'
import { HYZhengYuanFont, screenScale } from '../../components/theme'
import { shuffleOption } from '../choice/choices'
import { SoundButton } from '../question/SoundButton'
import { QuestionPicture } from '../question/statements'
import type { QuestionProps } from '../question/types'
import { WordButton } from '../question/WordButton'
import { testTheme } from '../testTheme'
import { ScrambleAnswerText } from './ScrambleAnswerText'
import { SpellingBoard } from './SpellingBoard'
import { getPlaces, getSlots, isFull, movePiece, type Slot, spellingAllCorrect } from './spelling'

type PiecesProps = {
  /**
   * The index of a word is the id of its piece, so two equal words remain two separate pieces.
   */
  words: string[]
  slots: Slot[]
  /**
   * Locks the pieces that are not placed yet, since there is no gap left for them.
   */
  isBoardFull: boolean
  isLocked: boolean
  onPress(id: number, word: string): void
  style?: StyleProp<ViewStyle>
}

/** The pieces in an order of their own. One that is placed can always be taken back. */
const Pieces = ({ words, slots, isBoardFull, isLocked, onPress, style }: PiecesProps) => {
  // Shuffled once per mount and kept in state. Shuffling on each render would make the pieces jump
  // about after every press.
  const [order] = useState(() => shuffleOption(words.map((_, id) => ({ id }))))
  return (
    <View style={[styles.pieces, style]}>
      {order.map((id) => {
        const word = words[id] ?? ''
        // Looks for the id and not the word: with "the" twice in the list, placing one leaves the
        // other free.
        const isPlaced = slots.some((slot) => slot.id === id)
        return (
          <WordButton
            key={id}
            word={word}
            isUsed={isPlaced}
            isLocked={isLocked || (isBoardFull && !isPlaced)}
            onPress={() => onPress(id, word)}
            style={[styles.piece, words.length > 10 && styles.smallPiece]}
          />
        )
      })}
    </View>
  )
}

/** A word without some of its letters, or a sentence without its words. */
export const ScrambleQuestion = ({
  question,
  answer,
  mode,
  isComplete = false,
  onAnswer,
  autoPlayDelay,
  isAdultStyle,
}: QuestionProps) => {
  const { logoUri, soundUri, script, scrambleWords = [], scrambleAnswer = '' } = question
  const isWord = question.type === TestQuestionType.WordScramble
  const { places, answers, marks } = getPlaces(question)
  // Read from the answer on mount only, so that an answer given earlier is back on the board.
  // Another question needs a fresh mount, or the old slots would stay.
  const [slots, setSlots] = useState(() => getSlots(answer))

  // Practice shows the result as soon as the stored answer has slots, and review shows it even
  // without an answer. An exam never does, so its board can still be changed until `isComplete` is
  // set.
  const showResult = mode === 'review' || (mode === 'practice' && getSlots(answer).length > 0)
  const isLocked = showResult || isComplete

  /** Only a full board is an answer, and it is none any more when a piece is taken back. */
  const move = (id: number, word: string) => {
    // Worked out first and used for both the state and the report, because `slots` keeps the old
    // board until the next render. The last check below relies on that to notice that a full board
    // was broken up.
    const next = movePiece(slots, id, word)
    setSlots(next)
    // With three gaps, the third piece reports an answer with its words and whether they are
    // correct. Taking one back then calls `onAnswer` with nothing, which withdraws it. Going from
    // one piece to two reports nothing.
    if (isFull(next, places)) onAnswer({ correct: spellingAllCorrect(next, places, answers), words: next })
    else if (isFull(slots, places)) onAnswer()
  }

  // Plays by itself only while the question is open. When the result appears `autoPlay` turns off,
  // which also cancels a start that is still waiting.
  const sound = !!soundUri && (
    <SoundButton
      soundUri={soundUri}
      size={80 * screenScale}
      autoPlay={!showResult}
      autoPlayDelay={autoPlayDelay}
      style={styles.sound}
    />
  )
  // A function, since the word and sentence layouts need the same board with different spacing.
  // Taking a piece back from the board runs the same `move` as pressing it below.
  const board = (style: ViewStyle) => (
    <SpellingBoard {...{ places, answers, marks, slots, isWord, showResult, isLocked, isAdultStyle, style }} onTakeBack={move} />
  )
  const pieces = (style?: ViewStyle) => (
    <Pieces words={scrambleWords} isBoardFull={isFull(slots, places)} {...{ slots, isLocked, style }} onPress={move} />
  )

  // The answer of a word may carry braces, which are removed for display: `b{oo}k` is shown as
  // `book`. The pieces follow the board directly and move closer, from 89 to 55, once the answer
  // stands between them.
  if (isWord) {
    return (
      <View style={styles.word}>
        {!!logoUri && <QuestionPicture image={logoUri} big style={styles.picture} />}
        <View style={styles.column}>
          {sound}
          {board(soundUri ? styles.belowSound : styles.withoutSound)}
          {showResult && <ScrambleAnswerText answer={scrambleAnswer.replace(/[{}]/g, '')} />}
          {pieces(showResult ? styles.belowAnswer : styles.belowBoard)}
        </View>
      </View>
    )
  }
  // In a sentence the pieces lie in a band fixed to the bottom, so the length of the script or the
  // answer does not move them.
  return (
    <>
      {!!soundUri && <View style={!script && styles.sentenceSound}>{sound}</View>}
      {!!script && <Text style={[styles.script, !!soundUri && styles.closeScript]}>{script}</Text>}
      {board(soundUri && script ? styles.closeBoard : styles.sentenceBoard)}
      {showResult && <ScrambleAnswerText answer={scrambleAnswer} />}
      <View style={styles.band}>{pieces()}</View>
    </>
  )
}

const styles = StyleSheet.create({
  pieces: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', paddingVertical: 10 * screenScale },
  piece: { marginHorizontal: 6 * screenScale, marginBottom: 16 * screenScale },
  smallPiece: { paddingHorizontal: 20 * screenScale },
  sound: { alignSelf: 'center' },

  word: { flexDirection: 'row', justifyContent: 'center' },
  picture: { marginTop: 60 * screenScale, marginRight: 78 * screenScale },
  column: { flexShrink: 1, minWidth: 400 * screenScale, marginTop: 60 * screenScale },
  belowSound: { marginTop: 45 * screenScale },
  withoutSound: { marginTop: 125 * screenScale },
  belowBoard: { marginTop: 89 * screenScale },
  belowAnswer: { marginTop: 55 * screenScale },

  sentenceSound: { marginTop: 20 * screenScale },
  script: {
    ...HYZhengYuanFont.bold,
    marginTop: 55 * screenScale,
    color: testTheme.text_color_medium,
    fontSize: 26 * screenScale,
    textAlign: 'center',
  },
  closeScript: { marginTop: 16 * screenScale },
  sentenceBoard: { marginTop: 50 * screenScale },
  closeBoard: { marginTop: 22 * screenScale },
  // As wide as the card, which keeps a margin for everything else.
  band: {
    position: 'absolute',
    bottom: 0,
    left: -testTheme.content_horizontal,
    right: -testTheme.content_horizontal,
    height: 170 * screenScale,
    paddingHorizontal: 12 * screenScale,
  },
})
