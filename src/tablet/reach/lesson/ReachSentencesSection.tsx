/*
 * Shows a lesson's dialogs as wrapping cards, each a picture with its sentences below. Pressing
 * the picture plays the sounds of the whole dialog in order, while pressing a sentence plays that
 * one sound. The cards share one audio player with the section, which stops it on leaving. Without
 * dialogs an empty section stands in for the list.
 */
import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { Dialog } from '@/core/models/lessonModel'
import { audioDownloadPlayer } from '@/core/sound/audioDownloadPlayer'
import { useAudio } from '@/core/sound/useAudio'
import { getWholeUrl } from '@/core/utils'
import { useTexts } from '@/i18n'
import arrow from '@/static/reach/sentence.svg'
import { ImagePlaceholder } from '../../components/imagePlaceholder'
import { checkMuteAndTips } from '../../components/muteTips'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { ReachEmptySection } from './ReachEmptySection'

/** A talk: its picture says all of it, a sentence only itself. */
const ReachSentenceItem = ({ logoUri, sentences = [] }: Dialog) => {
  const { playAudio, playAudios } = useAudio()
  // A sentence without a sound adds nothing to the list: sounds 'a', undefined and 'b' give ['a',
  // 'b']. The mute check is skipped when no sound is left, so a silent dialog raises no tip.
  const playAll = () => {
    const uris = sentences.flatMap(({ soundUri }) => soundUri || [])
    if (uris.length) checkMuteAndTips()
    playAudios(uris)
  }
  // The picture's touchable fills the cell and is drawn first. The sentences come after it and so
  // lie on top, taking their own presses.
  return (
    <View style={styles.item}>
      {/* Whatever of the cell is no sentence belongs to the picture. */}
      <Touchable
        style={StyleSheet.absoluteFill}
        onPress={playAll}
        accessibilityLabel={sentences.map(({ sentence }) => sentence).join(' ')}
      >
        <ImagePlaceholder source={{ uri: getWholeUrl(logoUri) }} resizeMode="cover" style={styles.picture} />
      </Touchable>
      {sentences.map(({ sentence, soundUri }, index) => (
        <Touchable key={index} style={styles.line} onPress={() => soundUri && playAudio(soundUri)}>
          <Picture source={arrow} style={styles.arrow} />
          <Text style={styles.sentence}>{sentence}</Text>
        </Touchable>
      ))}
    </View>
  )
}

export const ReachSentencesSection = ({ data = [] }: { data?: Dialog[] }) => {
  const t = useTexts()
  // The effect does nothing on mount; its cleanup stops the sound when the section goes away. It
  // stands above the early return because hooks must run in the same order on each render.
  useEffect(() => () => audioDownloadPlayer.stop(), [])
  if (!data.length) return <ReachEmptySection title={t('reach:sentenceEmpty')} />
  return (
    <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
      {data.map((dialog, index) => (
        <ReachSentenceItem key={index} {...dialog} />
      ))}
    </ScrollView>
  )
}

/**
 * An item's top padding of 228 is the picture's height of 220 and a gap of 8, which keeps the
 * sentences clear of the absolutely placed picture.
 */
const styles = StyleSheet.create({
  content: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: size(52),
    rowGap: size(36),
    paddingVertical: size(40),
    paddingHorizontal: size(56),
  },
  item: { width: size(424), minHeight: size(265), paddingTop: size(228) },
  picture: { width: size(424), height: size(220), borderRadius: size(10) },
  line: { flexDirection: 'row', alignSelf: 'flex-start', paddingVertical: size(4) },
  arrow: { width: size(11), height: size(13), marginTop: size(10), marginRight: size(10) },
  sentence: {
    ...GothamFont.normal,
    flexShrink: 1,
    color: theme.text_color_strong,
    fontSize: size(26),
    lineHeight: size(33),
  },
})
