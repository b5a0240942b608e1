import { memo, useEffect, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { WordTime } from '@/core/models/lessonModel'
import { size } from '../theme'
import { EnglishWritingLines } from './EnglishWritingLines'
import { HighlightWordInSentence } from './HighlightWord'
import { getLights } from './timing'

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
    const [area, setArea] = useState({ width: 0, height: 0 })
    return (
      <View
        style={[styles.box, alignCenter && styles.centred, style]}
        onLayout={({ nativeEvent: { layout } }) => setArea({ width: layout.width, height: layout.height })}
      >
        {area.height > 0 && <EnglishWritingLines {...area} lineSpace={size(11)} style={styles.lines} />}
        <HighlightWordInSentence
          sentence={sentence}
          keyword={keyword}
          active={active}
          lineHeight={size(60)}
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
  lines: { top: size(8) },
  sentence: { paddingHorizontal: size(6) },
})
