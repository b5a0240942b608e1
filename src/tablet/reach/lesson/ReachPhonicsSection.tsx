/*
 * Shows a titled grid of word cards and plays a card's sound when it is pressed. splitPhonics cuts
 * each word into pieces, and the marked ones are drawn in red. The cards share one player, which
 * the section stops when it unmounts.
 */
import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { LessonInfo, PhonicsCard } from '@/core/models/lessonModel'
import { audioDownloadPlayer } from '@/core/sound/audioDownloadPlayer'
import { getWholeUrl } from '@/core/utils'
import { ImagePlaceholder } from '../../components/imagePlaceholder'
import { checkMuteAndTips } from '../../components/muteTips'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { splitPhonics } from './phonics'
import { materialTitle } from './ReachMaterialSection'

/**
 * The raw text may hold asterisks. The accessibility label drops them, so "c*a*t" is announced as
 * "cat", while splitPhonics gets the text unchanged.
 */
const ReachPhonicsCard = ({ text, logoUri, soundUri }: PhonicsCard) => {
  const say = () => {
    // A card without a sound gives no mute tip either.
    if (!soundUri) return
    checkMuteAndTips()
    audioDownloadPlayer.play(soundUri)
  }
  // The pieces are nested in one Text so that they flow as a single word and numberOfLines applies
  // to the whole.
  return (
    <Touchable style={styles.card} onPress={say} accessibilityLabel={text?.replaceAll('*', '')}>
      <ImagePlaceholder source={{ uri: getWholeUrl(logoUri) }} resizeMode="cover" style={styles.picture} />
      <Text numberOfLines={1} style={styles.word}>
        {splitPhonics(text).map(({ letters, isMarked }, index) => (
          <Text key={index} style={[styles.word, isMarked && styles.marked]}>
            {letters}
          </Text>
        ))}
      </Text>
    </Touchable>
  )
}

/** Words in which the same letters are heard alike. */
export const ReachPhonicsSection = ({ data }: { data?: NonNullable<LessonInfo['materials']>['phonics'] }) => {
  // Without this a word could go on sounding after a change of tab, since the page releases the
  // player only when it closes itself.
  useEffect(() => () => audioDownloadPlayer.stop(), [])
  return (
    !!data && (
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <Text style={materialTitle}>{data.title}</Text>
        <View style={styles.cards}>
          {data.cards?.map((card, index) => (
            <ReachPhonicsCard key={index} {...card} />
          ))}
        </View>
      </ScrollView>
    )
  )
}

/**
 * Three cards fit in a row: 3 × 272 plus two gaps of 42 makes 900, and the 1016 panel leaves 904
 * inside its padding. Slightly wider cards or gaps would drop to two.
 */
const styles = StyleSheet.create({
  content: { gap: size(28), paddingVertical: size(40), paddingHorizontal: size(56) },
  cards: { flexDirection: 'row', flexWrap: 'wrap', columnGap: size(42), rowGap: size(28) },
  card: { width: size(272), minHeight: size(224), alignItems: 'center' },
  picture: { width: size(272), height: size(180), borderRadius: size(12) },
  word: {
    ...GothamFont.normal,
    color: theme.text_color_strong,
    fontSize: size(28),
    lineHeight: size(44),
  },
  marked: { color: '#E50113' },
})
