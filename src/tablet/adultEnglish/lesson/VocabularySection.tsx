import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { CourseSeriesId } from '@/core/constants/courses'
import type { LessonInfo, Word } from '@/core/models/lessonModel'
import { audioDownloadPlayer } from '@/core/sound/audioDownloadPlayer'
import { getWholeUrl } from '@/core/utils'
import { useTexts } from '@/i18n'
import { ImagePlaceholder } from '../../components/imagePlaceholder'
import { checkMuteAndTips } from '../../components/muteTips'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { markKeywords } from '../../courses/keywords'
import { WordFlipCard } from '../../courses/WordFlipCard'
import { TitleSection } from '../../home/timetableSection'

/** A word with its picture, which says it, and a sentence in which it stands out. */
const WordInSentence = ({ word: { name, logoUri, soundUri, sentence } }: { word: Word }) => {
  const say = () => {
    checkMuteAndTips()
    audioDownloadPlayer.play(soundUri ?? '')
  }
  return (
    <View style={styles.card}>
      <Touchable onPress={say} accessibilityLabel={name}>
        <ImagePlaceholder source={{ uri: getWholeUrl(logoUri) }} resizeMode="cover" style={styles.picture}>
          <Text style={styles.label}>{name}</Text>
        </ImagePlaceholder>
      </Touchable>
      <View style={styles.sentence}>
        {markKeywords(name, sentence).map(({ word, isMarked }, index) => (
          <Text key={index} style={[styles.word, isMarked && GothamFont.bold]}>
            {word}
          </Text>
        ))}
      </View>
    </View>
  )
}

export const VocabularySection = ({ lesson: { id, vocabulary = [], chapter } }: { lesson: LessonInfo }) => {
  const t = useTexts()
  // biome-ignore lint/correctness/useExhaustiveDependencies: another lesson has other words
  useEffect(() => () => audioDownloadPlayer.release(), [id])
  if (!vocabulary.length) return null
  const isAdvanced = chapter?.course.seriesId === CourseSeriesId.AdvancedEnglish
  return (
    <>
      <TitleSection title={t('adultEnglishCourse:vocabulary')} desc={t('adultEnglishCourse:vocabularySound')} />
      <View style={[styles.grid, isAdvanced && styles.wideGrid]}>
        {vocabulary.map((word) => {
          const key = `${id}/${word.id}`
          if (isAdvanced) return <WordInSentence key={key} word={word} />
          return (
            <WordFlipCard
              key={key}
              data={word}
              width={size(200) + gap}
              marginWidth={gap}
              comesBack
              faceStyle={styles.flipCard}
              nameStyle={styles.flipName}
              keynoteStyle={styles.flipKeynote}
            />
          )
        })}
      </View>
    </>
  )
}

const gap = size(16)
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginRight: -gap },
  wideGrid: { gap },
  flipCard: { borderRadius: size(8) },
  flipName: { letterSpacing: size(-0.5) },
  flipKeynote: { fontSize: theme.font_size_lg },
  card: { width: size(312), gap: size(10), marginBottom: size(12) },
  picture: { height: size(176), borderRadius: size(8) },
  label: {
    ...GothamFont.bold,
    position: 'absolute',
    top: 0,
    left: 0,
    overflow: 'hidden',
    paddingHorizontal: size(12),
    paddingVertical: size(5),
    borderBottomRightRadius: size(8),
    backgroundColor: '#FFF560',
    color: theme.text_color_strong,
    fontSize: theme.font_size_md,
  },
  sentence: { flexDirection: 'row', flexWrap: 'wrap', columnGap: size(5) },
  word: { ...GothamFont.normal, color: theme.text_color_strong, fontSize: size(17), lineHeight: size(25) },
})
