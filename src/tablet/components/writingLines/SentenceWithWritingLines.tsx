import { memo, useEffect, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { screenScale } from '../theme'
import { EnglishWritingLines } from './EnglishWritingLines'
import { HighlightWordInSentence } from './HighlightWord'
import { getLights, type WordTime } from './timing'

type SentenceWithWritingLinesProps = {
  sentence?: string
  keyword?: string
  /** Colours the whole sentence. */
  active?: boolean
  alignCenter?: boolean
  style?: StyleProp<ViewStyle>
}

export const SentenceWithWritingLines = memo(
  ({ sentence, keyword, active, alignCenter = false, style }: SentenceWithWritingLinesProps) => {
    const [size, setSize] = useState({ width: 0, height: 0 })
    return (
      <View
        style={[styles.box, alignCenter && styles.centred, style]}
        onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
      >
        {size.height > 0 && <EnglishWritingLines {...size} lineSpace={11 * screenScale} style={styles.lines} />}
        <HighlightWordInSentence
          sentence={sentence}
          keyword={keyword}
          active={active}
          lineHeight={60 * screenScale}
          style={styles.sentence}
        />
      </View>
    )
  },
)

type RunningHighlightSentenceProps = {
  sentence?: string
  /** When each word is heard. Without it the whole sentence is coloured. */
  timeBase?: WordTime[]
  /** The recording plays. */
  active?: boolean
  alignCenter?: boolean
}

/** A sentence whose words light up while its recording plays. */
export const RunningHighlightSentence = memo(
  ({ sentence, timeBase, active = false, alignCenter }: RunningHighlightSentenceProps) => {
    const [word, setWord] = useState('')

    // biome-ignore lint/correctness/useExhaustiveDependencies: a run keeps the timing it began with
    useEffect(() => {
      if (!active || !timeBase) return
      const timers = getLights(timeBase).map((light) => setTimeout(() => setWord(light.word), light.at * 1000))
      return () => {
        for (const timer of timers) clearTimeout(timer)
        setWord('')
      }
    }, [active])

    return (
      <SentenceWithWritingLines
        sentence={sentence}
        keyword={active ? word : ''}
        active={active && !timeBase}
        alignCenter={alignCenter}
      />
    )
  },
)

const styles = StyleSheet.create({
  box: { width: '100%', alignItems: 'flex-start' },
  centred: { alignItems: 'center' },
  lines: { top: 8 * screenScale },
  sentence: { paddingHorizontal: 6 * screenScale },
})
