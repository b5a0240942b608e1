import { useRef, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { TestQuestionType } from '@/core/constants/tests'
import { Text } from '../../components/text'
import { HYZhengYuanFont, size } from '../../components/theme'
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
  words: string[]
  slots: Slot[]
  isBoardFull: boolean
  isLocked: boolean
  onPress(id: number, word: string): void
  style?: StyleProp<ViewStyle>
}

/** The pieces in an order of their own. One that is placed can always be taken back. */
const Pieces = ({ words, slots, isBoardFull, isLocked, onPress, style }: PiecesProps) => {
  const [order] = useState(() => shuffleOption(words.map((_, id) => ({ id }))))
  return (
    <View style={[styles.pieces, style]}>
      {order.map((id) => {
        const word = words[id] ?? ''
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
  const [slots, setSlots] = useState(() => getSlots(answer))
  /** An answer of some other time stands until there is a new one. */
  const hasAnswered = useRef(false)

  const showResult = mode === 'review' || (mode === 'practice' && getSlots(answer).length > 0)
  const isLocked = showResult || isComplete

  /** Only a full board is an answer, and it is none any more when a piece is taken back. */
  const move = (id: number, word: string) => {
    const next = movePiece(slots, id, word)
    setSlots(next)
    const isAnswer = isFull(next, places)
    if (isAnswer) onAnswer({ correct: spellingAllCorrect(next, places, answers), words: next })
    else if (hasAnswered.current) onAnswer()
    hasAnswered.current = isAnswer
  }

  const sound = !!soundUri && (
    <SoundButton soundUri={soundUri} size={size(80)} autoPlay={!showResult} autoPlayDelay={autoPlayDelay} style={styles.sound} />
  )
  const board = (style: ViewStyle) => (
    <SpellingBoard {...{ places, answers, marks, slots, isWord, showResult, isLocked, isAdultStyle, style }} onTakeBack={move} />
  )
  const pieces = (style?: ViewStyle) => (
    <Pieces words={scrambleWords} isBoardFull={isFull(slots, places)} {...{ slots, isLocked, style }} onPress={move} />
  )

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
  pieces: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', paddingVertical: size(10) },
  piece: { marginHorizontal: size(6), marginBottom: size(16) },
  smallPiece: { paddingHorizontal: size(20) },
  sound: { alignSelf: 'center' },

  word: { flexDirection: 'row', justifyContent: 'center' },
  picture: { marginTop: size(60), marginRight: size(78) },
  column: { flexShrink: 1, minWidth: size(400), marginTop: size(60) },
  belowSound: { marginTop: size(45) },
  withoutSound: { marginTop: size(125) },
  belowBoard: { marginTop: size(89) },
  belowAnswer: { marginTop: size(55) },

  sentenceSound: { marginTop: size(20) },
  script: {
    ...HYZhengYuanFont.bold,
    marginTop: size(55),
    color: testTheme.text_color_medium,
    fontSize: size(26),
    textAlign: 'center',
  },
  closeScript: { marginTop: size(16) },
  sentenceBoard: { marginTop: size(50) },
  closeBoard: { marginTop: size(22) },
  // As wide as the card, which keeps a margin for everything else.
  band: {
    position: 'absolute',
    bottom: 0,
    left: -testTheme.content_horizontal,
    right: -testTheme.content_horizontal,
    height: size(170),
    paddingHorizontal: size(12),
  },
})
