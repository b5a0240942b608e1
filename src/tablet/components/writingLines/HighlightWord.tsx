import { memo, useEffect, useRef, useState } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { Text } from '../text'
import { size, TestFont, theme } from '../theme'
import { findWord } from './timing'

type HighlightWordProps = {
  word: string
  active?: boolean
  lineHeight?: number
  highLight?: { color?: string; bgColor?: string }
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

const orange = { color: '#F39800' }

/** A word in handwriting, coloured while it is active. */
export const HighlightWord = memo(
  ({ word, active = false, lineHeight = size(50), highLight = orange, style, textStyle }: HighlightWordProps) => {
    const { color, bgColor } = active ? highLight : {}
    return (
      <View style={style}>
        {!!bgColor && <View style={[StyleSheet.absoluteFill, { backgroundColor: bgColor }]} />}
        <Text style={[styles.word, { lineHeight }, textStyle, !!color && { color }]}>{word}</Text>
      </View>
    )
  },
)

type HighlightWordInSentenceProps = {
  sentence?: string
  /** The word to colour. Asked for again after another one, it is looked for further on. */
  keyword?: string
  /** Colours all words. */
  active?: boolean
  lineHeight?: number
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

export const HighlightWordInSentence = memo(
  ({ sentence, keyword, active = false, lineHeight, style, textStyle }: HighlightWordInSentenceProps) => {
    const words = sentence ? sentence.split(' ') : []
    const [highlighted, setHighlighted] = useState(-1)
    const nextStarts = useRef(new Map<string, number>()).current

    // biome-ignore lint/correctness/useExhaustiveDependencies: only another keyword is looked for
    useEffect(() => {
      const index = keyword ? findWord(words, keyword, nextStarts.get(keyword)) : -1
      if (keyword) nextStarts.set(keyword, index + 1)
      else nextStarts.clear()
      setHighlighted(index)
    }, [keyword])

    return (
      <View style={[styles.sentence, style]}>
        {words.map((word, index) => (
          <HighlightWord
            key={index}
            word={word}
            active={active || index === highlighted}
            lineHeight={lineHeight}
            style={styles.spaced}
            textStyle={textStyle}
          />
        ))}
      </View>
    )
  },
)

const styles = StyleSheet.create({
  word: {
    // Sets the letters on the third line of the ruling.
    top: size(-4),
    color: theme.text_color_weak,
    fontSize: size(40),
    ...TestFont.manuscript,
  },
  sentence: { flexDirection: 'row', flexWrap: 'wrap' },
  spaced: { marginRight: size(10) },
})
