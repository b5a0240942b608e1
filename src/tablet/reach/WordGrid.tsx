import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Word } from '@/core/models/lessonModel'
import { audioDownloadPlayer } from '@/core/sound/audioDownloadPlayer'
import { getWholeUrl } from '@/core/utils'
import { ImagePlaceholder } from '../components/imagePlaceholder'
import { checkMuteAndTips } from '../components/muteTips'
import { Text } from '../components/text'
import { GothamFont, size, theme } from '../components/theme'
import { Touchable } from '../components/touchable'
import { markKeywords } from '../courses/keywords'

const columns = 3

type WordGridProps = {
  words: Word[]
  /** A page of its own has room for larger cells. */
  isLarge?: boolean
  /** A touch says the word. */
  isSpoken?: boolean
}

/** Words with their pictures, and a sentence in which each of them stands out. */
export const WordGrid = ({ words, isLarge = false, isSpoken = false }: WordGridProps) => {
  useEffect(() => () => void (isSpoken && audioDownloadPlayer.stop()), [isSpoken])
  const look = isLarge ? large : small
  const lastRow = words.length - (words.length % columns || columns)
  const say = ({ soundUri }: Word) => {
    if (!soundUri) return
    checkMuteAndTips()
    audioDownloadPlayer.play(soundUri)
  }
  return (
    <View style={[styles.grid, look.grid]}>
      {words.map((word, index) => (
        <Touchable
          key={word.id}
          style={[styles.cell, look.cell]}
          disabled={!isSpoken}
          onPress={() => say(word)}
          accessibilityRole={isSpoken ? 'button' : 'none'}
        >
          <View style={isSpoken && styles.marker}>
            <Text style={[styles.name, look.name]}>{word.name}</Text>
          </View>
          <ImagePlaceholder
            source={{ uri: getWholeUrl(word.logoUri) }}
            resizeMode="cover"
            style={[styles.picture, look.picture]}
          />
          <View style={styles.sentence}>
            {markKeywords(word.name, word.sentence).map(({ word, isMarked }, place) => (
              <Text key={place} style={[styles.word, isMarked && GothamFont.bold]}>
                {word}
              </Text>
            ))}
          </View>
          {index % columns < columns - 1 && <View style={styles.besideLine} />}
          {index < lastRow && <View style={[styles.belowLine, look.belowLine]} />}
        </Touchable>
      ))}
    </View>
  )
}

const line = { position: 'absolute', backgroundColor: '#DADBDE' } as const
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', borderWidth: theme.border_width_sm, borderColor: '#F28089' },
  // Shares always fit, however the device rounds the lines around them.
  cell: {
    width: `${100 / columns}%`,
    alignItems: 'center',
    paddingHorizontal: size(20),
    paddingTop: size(18),
    paddingBottom: size(20),
  },
  marker: { paddingHorizontal: size(10), borderRadius: size(4), backgroundColor: '#FFF560' },
  name: { ...GothamFont.bold, color: theme.text_color_strong },
  picture: { marginTop: size(14), marginBottom: size(14), backgroundColor: '#FFFDEE' },
  sentence: { width: '100%', flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  word: {
    ...GothamFont.normal,
    marginRight: size(6),
    color: theme.text_color_strong,
    fontSize: theme.font_size_xl,
    lineHeight: size(26),
  },
  besideLine: { ...line, top: 0, right: 0, bottom: 0, width: theme.border_width_sm },
  belowLine: { ...line, left: size(20), bottom: 0, height: theme.border_width_sm },
})
const small = StyleSheet.create({
  grid: { width: size(298 * columns + 2), borderRadius: size(16) },
  cell: { minHeight: size(312) },
  name: { fontSize: size(28) },
  picture: { width: size(258), height: size(170), borderRadius: size(8) },
  belowLine: { width: size(258) },
})
const large = StyleSheet.create({
  grid: { width: size(1014), borderRadius: size(28), backgroundColor: theme.fill_base },
  cell: { minHeight: size(338) },
  name: { fontSize: size(30) },
  picture: { width: size(290), height: size(190), borderRadius: size(10) },
  belowLine: { width: size(289) },
})
