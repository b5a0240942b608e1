import { memo, useEffect, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { dropFile, getFilePath } from '@/core/models/bookFiles'
import { Picture } from '../../components/picture'
import { screenHeight, screenWidth } from '../../components/theme'
import type { PageRecord, SentenceConfig, SentenceRecord } from '../bookModels'
import { formatTimeBase, getWordCollection, getWordCountBeforeIndex, getWordIndex, isSplitWord, isWord } from '../words'
import { BookWord, type TouchedWord } from './BookWord'
import { getSentenceLook, pageLeft, pageWidth } from './pageLook'

type SentenceTextProps = {
  sentence: SentenceRecord
  config: SentenceConfig
  /** How many words stand before it; missing on a copy, whose words do nothing. */
  wordsBefore?: number
  onWordPress?(word: TouchedWord): void
}

const alignment = { left: 'flex-start', center: 'center', right: 'flex-end' } as const

const SentenceText = ({ sentence: { englishSentence, timeBase }, config, wordsBefore, onWordPress }: SentenceTextProps) => {
  const { lines, timings, look } = useMemo(
    () => ({
      lines: getWordCollection(englishSentence),
      timings: formatTimeBase(timeBase),
      look: getSentenceLook(config),
    }),
    [englishSentence, timeBase, config],
  )
  return (
    <View style={[styles.sentence, look.box]}>
      {lines.map((line, row) => (
        <View key={row} style={[styles.line, { justifyContent: alignment[config.textAlign] ?? 'flex-start' }]}>
          {line.map((token, place) => {
            const index = getWordIndex(lines, row, place)
            const joins = { before: isSplitWord(token), after: isSplitWord(line[place + 1]) }
            return (
              <View key={place} style={place > 0 && !!token && !joins.before && { marginLeft: look.gap }}>
                <BookWord
                  token={token}
                  textStyle={look.text}
                  timing={timings[index]}
                  joins={joins}
                  index={wordsBefore !== undefined && isWord(token) ? wordsBefore + index : undefined}
                  onPress={isWord(token) ? onWordPress : undefined}
                />
              </View>
            )
          })}
        </View>
      ))}
    </View>
  )
}

type PageViewProps = {
  page?: PageRecord
  /** The one that is read; others are copies that turn over. */
  isOpen?: boolean
  onWordPress?(word: TouchedWord): void
  onImageLoaded?(): void
  onImageLoadFail?(): void
}

/** A page of a picture book, as large as the window: its picture, and its words one by one. */
export const PageView = memo(({ page, isOpen = false, onWordPress, onImageLoaded, onImageLoadFail }: PageViewProps) => {
  const picture = getFilePath(page?.logoUri)
  const texts = page?.sentences.map(({ englishSentence }) => englishSentence)
  // There is nothing to wait for.
  const isBare = !!page && !picture
  useEffect(() => {
    if (isBare) onImageLoaded?.()
  }, [isBare, onImageLoaded])
  return (
    <View style={styles.page}>
      <View style={styles.spread}>
        {!!picture && (
          <Picture
            source={{ uri: picture }}
            resizeMode="cover"
            style={StyleSheet.absoluteFill}
            onLoad={onImageLoaded}
            onError={() => {
              dropFile(page?.logoUri)
              onImageLoadFail?.()
            }}
          />
        )}
        {page?.sentences.map(
          (sentence, index) =>
            sentence.config && (
              <SentenceText
                key={index}
                sentence={sentence}
                config={sentence.config}
                wordsBefore={isOpen ? getWordCountBeforeIndex(index, texts) : undefined}
                onWordPress={onWordPress}
              />
            ),
        )}
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  page: { width: screenWidth, height: screenHeight, overflow: 'hidden', backgroundColor: '#FFFFFF' },
  spread: { position: 'absolute', left: pageLeft, width: pageWidth, height: screenHeight },
  sentence: { position: 'absolute' },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
})
