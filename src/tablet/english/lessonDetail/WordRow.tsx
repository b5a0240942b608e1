/*
 * Draws one word of a lesson: its picture, the word on exercise book lines, and its meaning and
 * example sentence where there are any. A press reports to the parent through onTouch and plays
 * the sound, and the word changes colour while useAudio holds an audio. Closed words are made
 * transparent and not removed, so the row keeps its size when it opens.
 */
import { escapeRegExp } from 'es-toolkit'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { PART_OF_SPEECH } from '@/core/constants/lessons'
import type { Word } from '@/core/models/lessonModel'
import { useAudio } from '@/core/sound/useAudio'
import { getWholeUrl } from '@/core/utils'
import { isCn, useTexts } from '@/i18n'
import { Loop } from '@/platform/loop'
import flower from '@/static/lesson-page/flower.svg'
import { ImagePlaceholder } from '../../components/imagePlaceholder'
import { checkMuteAndTips } from '../../components/muteTips'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { size, TestFont, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { EnglishWritingLines, writeOnLines } from '../../components/writingLines'

/** The rows of the exercise book, and those of the text, which has to keep up with them. */
const rows = { lineHeight: size(62), lineSpace: size(11) }
/**
 * The height of one line of text, 62 + 11 = 73 in design units. Text and drawn lines both derive
 * from these figures; changing one alone would let the letters drift off the lines.
 */
const lineHeight = rows.lineHeight + rows.lineSpace

/** The word over the lines of an exercise book: in the middle, or from the left where it takes two lines. */
const WrittenWord = ({ name, isPlaying, isHidden }: { name: string; isPlaying: boolean; isHidden: boolean }) => {
  // Zero until the first layout. The writing lines are drawn to this size, so they wait for a
  // height above 0.
  const [area, setArea] = useState({ width: 0, height: 0 })
  // Two lines of text make 146 design units, and from there on the word is set from the left. The
  // padding that comes with it only narrows the text, so it cannot fall back to one line and
  // flicker between both styles.
  const isLong = area.height >= 2 * lineHeight
  return (
    <View onLayout={({ nativeEvent: { layout } }) => setArea({ width: layout.width, height: layout.height })}>
      {area.height > 0 && <EnglishWritingLines {...area} {...rows} />}
      <Text style={[styles.word, isLong && styles.longWord, isPlaying && styles.playing, isHidden && styles.hidden]}>{name}</Text>
    </View>
  )
}

/** The sentence in pieces; every second one is the word. */
export const splitByWord = (sentence: string, word: string) =>
  word ? sentence.split(new RegExp(`(${escapeRegExp(word)})`, 'i')) : [sentence]

/** Two squares that grow out of the picture, one after the other. */
const Breath = () => (
  <>
    <Loop duration={2000} at={[0, 0.65, 1]} scale={[1, 1.2, 1.2]} opacity={[0.7, 0, 0]} style={styles.breath} />
    <Loop duration={2000} at={[0, 0.35, 1]} scale={[1, 1, 1.2]} opacity={[0.7, 0.7, 0]} style={styles.breath} />
  </>
)

type WordRowProps = {
  word: Word
  /** The word can be read; else there is only its picture. */
  isOpen: boolean
  /**
   * Lays two fading squares over the picture. Both loops take 2000 ms: one square grows from 0 to
   * 1300 ms, the other from 700 to 2000 ms, so they overlap.
   */
  breathes: boolean
  onTouch(): void
}

/** A word with its picture. A touch says it. */
export const WordRow = ({ word, isOpen, breathes, onTouch }: WordRowProps) => {
  // The defaults spare the checks below; a missing sentence stays undefined and leaves the example
  // out.
  const { name, logoUri, soundUri, partOfSpeech = '', keynote = '', sentence } = word
  const t = useTexts()
  const { audio, playAudio } = useAudio()
  // The parent hears of the touch even if the word has no sound, so whatever hangs on onTouch does
  // not depend on audio.
  const press = () => {
    checkMuteAndTips()
    onTouch()
    if (soundUri) playAudio(soundUri)
  }
  return (
    <Touchable
      style={styles.row}
      hitSlop={{ top: size(15), bottom: size(15) }}
      onPress={press}
      accessibilityLabel={isOpen ? undefined : isCn() ? keynote : t('lesson:guideTips')}
    >
      <View>
        <ImagePlaceholder source={{ uri: getWholeUrl(logoUri) }} resizeMode="cover" style={styles.picture} />
        {breathes && <Breath />}
      </View>
      <View style={styles.text}>
        <WrittenWord name={name} isPlaying={!!audio} isHidden={!isOpen} />
        {isCn() && (
          <Text bold style={styles.meaning}>
            <Text style={TestFont.ComicSansMs}>{PART_OF_SPEECH[partOfSpeech]} </Text>
            {keynote}
          </Text>
        )}
        {!!sentence && (
          <View style={[styles.example, !isCn() && styles.exampleAlone, !isOpen && styles.hidden]}>
            <Picture source={flower} style={styles.flower} />
            <Text style={styles.sentence}>
              {splitByWord(sentence, name).map((piece, index) => (
                <Text key={index} style={[TestFont.ComicSansMs, index % 2 === 1 && styles.marked]}>
                  {piece}
                </Text>
              ))}
            </Text>
          </View>
        )}
      </View>
    </Touchable>
  )
}

/**
 * Shared by the picture and the squares over it, which must cover it exactly before they grow.
 */
const side = size(150)
const corner = size(6)
/**
 * Outside Chinese there is no line with the meaning, so exampleAlone adds the space that would be
 * missing above the example. The style for playing comes after the word's own colour in the style
 * list and so overrides it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: size(40) },
  picture: { width: side, height: side, borderRadius: corner, backgroundColor: theme.fill_card },
  breath: { position: 'absolute', width: side, height: side, borderRadius: corner, backgroundColor: 'rgba(255, 195, 56, 1)' },
  text: { flex: 1, minWidth: size(280), paddingTop: size(10) },
  word: {
    ...writeOnLines(rows.lineHeight, lineHeight),
    color: theme.text_color_weak,
    textAlign: 'center',
  },
  longWord: { paddingHorizontal: size(12), textAlign: 'left' },
  playing: { color: '#F39800' },
  hidden: { opacity: 0 },
  meaning: { marginTop: size(8), color: theme.text_color_medium, fontSize: theme.font_size_xl },
  example: { flexDirection: 'row', gap: size(6) },
  exampleAlone: { marginTop: size(20) },
  flower: { width: size(20), height: size(20), marginTop: size(5) },
  sentence: { flex: 1, color: theme.text_color_medium, fontSize: size(22), lineHeight: size(30) },
  marked: { color: '#FF8C76' },
})
