import { useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { clickSound } from '@/core/sound/soundEffects'
import { Text } from '../../components/text'
import { size } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { EnglishWritingLines, writeOnLines } from '../../components/writingLines'
import { testTheme } from '../testTheme'
import { getBlank, isBlank, type Slot } from './spelling'

const lineHeight = size(60)
const lineSpace = size(24)

type CellProps = {
  text: string
  /** Only what lies in a blank has a colour, and can be taken back. */
  look?: 'open' | 'right' | 'wrong'
  isEmpty?: boolean
  isAdultStyle?: boolean
  onPress?(): void
  style?: StyleProp<ViewStyle>
}

const grounds = {
  open: testTheme.spelling_word_bg_color_normal,
  right: testTheme.spelling_word_bg_color_correct,
  wrong: testTheme.spelling_word_bg_color_incorrect,
}
const colors = {
  open: testTheme.spelling_word_color_normal,
  right: testTheme.spelling_word_color_correct,
  wrong: testTheme.spelling_word_color_incorrect,
}

const Cell = ({ text, look, isEmpty, isAdultStyle, onPress, style }: CellProps) => {
  const backgroundColor =
    look && (look === 'open' && isAdultStyle ? testTheme.spelling_word_bg_color_normal_adult : grounds[look])
  return (
    <Touchable
      style={[styles.cell, { backgroundColor }, style]}
      activeOpacity={testTheme.active_opacity}
      onPress={onPress}
      testID={look && `blank-${look}`}
    >
      <Text style={[styles.text, look && { color: colors[look] }, isEmpty && styles.raised]}>{text}</Text>
    </Touchable>
  )
}

const startsWithLetter = (text = '') => /^[a-z]/i.test(text)
const hasLetters = (text = '') => /[\w-]/.test(text) && !isBlank(text)

/** How far the next place stands from this one, in design units. */
const getGap = (places: string[], index: number, isWord: boolean) => {
  const [place, next] = [places[index], places[index + 1]]
  if (next === '') return 0
  if (isBlank(place)) return isWord ? (isBlank(next) ? 6 : 2) : 8
  if (!isWord) return place === '' ? 8 : 14
  if (hasLetters(place) && hasLetters(next)) return 12
  return startsWithLetter(place) && startsWithLetter(next) ? 14 : 0
}

type SpellingBoardProps = {
  places: string[]
  answers: string[]
  marks: string[]
  slots: Slot[]
  /** Letters stand closer than words. */
  isWord: boolean
  showResult: boolean
  isLocked: boolean
  isAdultStyle?: boolean
  onTakeBack(id: number, word: string): void
  style?: StyleProp<ViewStyle>
}

/** A page of an exercise book, with blanks to fill. */
export const SpellingBoard = ({
  places,
  answers,
  marks,
  slots,
  isWord,
  showResult,
  isLocked,
  isAdultStyle,
  onTakeBack,
  style,
}: SpellingBoardProps) => {
  const [area, setArea] = useState({ width: 0, height: 0 })
  const rows = Math.max(Math.floor(area.height / (lineHeight + 0.9 * lineSpace)), 1)

  const drawPlace = (place: string, index: number) => {
    const marginRight = size(getGap(places, index, isWord))
    if (isBlank(place)) {
      const { id, word } = slots[getBlank(places, index)] ?? {}
      const isEmpty = !word
      const padding = size(isEmpty ? 2 : isWord ? 10 : 12)
      const take = () => {
        clickSound()
        if (id !== undefined && word) onTakeBack(id, word)
      }
      return (
        <Cell
          key={index}
          text={word ?? (isWord ? '_' : '__')}
          look={showResult ? (word === answers[index] ? 'right' : 'wrong') : 'open'}
          isEmpty={isEmpty}
          isAdultStyle={isAdultStyle}
          onPress={isEmpty || isLocked ? undefined : take}
          style={{ marginRight, paddingHorizontal: padding }}
        />
      )
    }
    if (place === '') {
      const mark = marks[places.slice(0, index).filter((before) => before === '').length]
      return !isWord && <Cell key={index} text={mark ?? ''} style={[styles.mark, { marginRight }]} />
    }
    return <Cell key={index} text={place} style={{ marginRight }} />
  }

  return (
    <View style={[styles.board, style]} onLayout={({ nativeEvent }) => setArea(nativeEvent.layout)}>
      {area.width > 0 && (
        <EnglishWritingLines width={area.width} height={rows * lineHeight} lineHeight={lineHeight} lineSpace={lineSpace} />
      )}
      {places.map(drawPlace)}
    </View>
  )
}

const styles = StyleSheet.create({
  board: { flexDirection: 'row', flexWrap: 'wrap', alignSelf: 'center', paddingHorizontal: size(16) },
  cell: { height: lineHeight, marginBottom: lineSpace, justifyContent: 'center', cursor: 'auto' },
  text: {
    ...writeOnLines(lineHeight, lineHeight),
    color: testTheme.spelling_word_color_normal,
  },
  // The stroke of an empty blank lies on the line.
  raised: { transform: [{ translateY: size(-4) }] },
  mark: { paddingHorizontal: size(2) },
})
