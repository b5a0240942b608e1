/*
 * Shows a lesson's vocabulary in one of three ways: a note when there are no words, flip cards for
 * a review, or rows that open when touched. In the last case useKeyWords owns the state: touches
 * and the switch go into the hook, and the new state comes back to decide which rows are open and,
 * through getHints, which hint is given. That state is read from the device asynchronously, so the
 * rows are first drawn closed and without a switch.
 */
import { useEffect, useRef, useState } from 'react'
import { Animated, ScrollView, StyleSheet, View } from 'react-native'
import { isFinishedLesson } from '@/core/constants/lessons'
import type { LessonInfo, Word } from '@/core/models/lessonModel'
import type { LessonProgress } from '@/core/models/userLessonModel'
import { STORAGE_VOCABULARY_GUIDE } from '@/core/storage'
import { useTexts } from '@/i18n'
import arrow from '@/static/lesson-page/hint_arrow.svg'
import { EmptyPage } from '../../components/page'
import { Picture } from '../../components/picture'
import { Switch } from '../../components/switch'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { WordFlipCard } from '../../courses/WordFlipCard'
import { useGuide } from '../useGuide'
import { getHints } from './keyWords'
import { useKeyWords } from './useKeyWords'
import { WordRow } from './WordRow'

/** Words that were learned before: a picture on one side, the word on the other. */
const ReviewWords = ({ words }: { words: Word[] }) => {
  // Zero means not measured yet, and no card is drawn until onLayout reports a real width. Each
  // card then gets a third of it, so a wrap of 900 makes cards of 300, three to a row.
  const [width, setWidth] = useState(0)
  return (
    <ScrollView style={styles.cards} showsVerticalScrollIndicator={false}>
      <View style={styles.wrap} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        {width > 0 && words.map((word) => <WordFlipCard key={word.id} data={word} width={width / 3} />)}
      </View>
    </ScrollView>
  )
}

/**
 * The hint stays mounted and only fades, so it can also fade out. While it is invisible,
 * aria-hidden keeps it from screen readers.
 */
const SwitchHint = ({ isShown }: { isShown: boolean }) => {
  const t = useTexts()
  // The ref keeps one value for the life of the component; a new one on each render would throw
  // the running fade back to 0.
  const opacity = useRef(new Animated.Value(0)).current
  useEffect(() => {
    // Number turns the flag into the target opacity, 1 or 0. Opacity is a property the native
    // driver can animate, so the fade does not depend on a busy JavaScript thread.
    Animated.timing(opacity, { toValue: Number(isShown), duration: 350, useNativeDriver: true }).start()
  }, [opacity, isShown])
  return (
    <Animated.View style={[styles.hint, { opacity }]} aria-hidden={!isShown}>
      <Text bold style={styles.hintText}>
        {t('lesson:vocabularyShowAll')}
      </Text>
      <Picture source={arrow} style={styles.arrow} />
    </Animated.View>
  )
}

type WordTabProps = { lesson: LessonInfo; userLesson?: LessonProgress; activeIndex?: number }

const KeyWords = ({ lesson, userLesson, activeIndex }: WordTabProps) => {
  const t = useTexts()
  const { id, chapter, vocabulary = [] } = lesson
  const isFinished = isFinishedLesson(userLesson?.status)
  // The hook reads the lesson's facts on its first render and carries them in its state, so these
  // ids count from the moment of mounting.
  const wordIds = vocabulary.map((word) => word.id)
  const { words, touchWord, showAll } = useKeyWords({ id, chapterId: chapter?.id, wordIds, isFinished })
  // Until the device has answered, words is undefined and both hints stay off, so nobody is
  // pointed to a switch that is not there.
  const { breathes, pointsAtSwitch } = words ? getHints(words) : { breathes: false, pointsAtSwitch: false }
  // Only an activeIndex of 0 passes true; a missing one passes false. The ref goes to the first
  // row's View, where collapsable={false} stops React Native from flattening away the native view
  // behind it.
  const firstRow = useGuide(STORAGE_VOCABULARY_GUIDE, activeIndex === 0)
  return (
    <>
      <ScrollView contentContainerStyle={styles.rows} showsVerticalScrollIndicator={false}>
        {vocabulary.map((word, index) => (
          <View key={word.id} ref={index === 0 ? firstRow : undefined} collapsable={false}>
            <WordRow
              word={word}
              isOpen={!!words && (words.showsAll || words.opened.includes(word.id))}
              breathes={breathes && index === 0}
              onTouch={() => touchWord(word.id)}
            />
          </View>
        ))}
      </ScrollView>
      <View style={styles.corner}>
        <SwitchHint isShown={pointsAtSwitch} />
        {words && (
          <View style={styles.switch}>
            <Switch
              value={words.showsAll}
              onValueChange={showAll}
              onTintColor={theme.brandPrimary}
              tintColor={theme.border_color}
              label={t('lesson:vocabularyShowAll')}
            />
          </View>
        )}
      </View>
    </>
  )
}

/** The words of a lesson. */
export const WordTab = (props: WordTabProps) => {
  const t = useTexts()
  const { vocabulary = [], review } = props.lesson
  // Emptiness is checked before the kind of lesson, so KeyWords and its reading of the device are
  // mounted only when there are words to learn.
  if (!vocabulary.length) return <EmptyPage emptyTitle={t('lesson:vocabularyEmptyTips')} />
  return review ? <ReviewWords words={vocabulary} /> : <KeyWords {...props} />
}

/**
 * The corner floats over the scrolling rows. Its box-none lets touches beside the switch fall
 * through to the row beneath, and the hint takes none at all.
 */
const styles = StyleSheet.create({
  cards: { marginTop: size(40), marginLeft: size(36) },
  wrap: { flexDirection: 'row', flexWrap: 'wrap' },
  rows: { gap: size(30), paddingTop: size(55), paddingHorizontal: size(48), paddingBottom: size(55) },
  corner: {
    position: 'absolute',
    top: size(8),
    right: size(26),
    flexDirection: 'row',
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  hint: { flexDirection: 'row', alignItems: 'center', gap: size(6), pointerEvents: 'none' },
  hintText: { color: theme.brandPrimary, fontSize: theme.font_size_lg },
  arrow: { width: size(48), height: size(22) },
  switch: { transform: [{ scale: 0.8 }] },
})
