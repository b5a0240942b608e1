/*
 * Lists what a lesson has to say in a scroll view: a card for each dialog if there are any,
 * otherwise the plain text with one row of writing lines per line. Dialogs win when a lesson has
 * both, and a lesson with neither gets an empty page.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import type { LessonInfo } from '@/core/models/lessonModel'
import { STORAGE_SENTENCES_GUIDE } from '@/core/storage'
import { useTexts } from '@/i18n'
import { EmptyPage } from '../../components/page'
import { size } from '../../components/theme'
import { SentenceWithWritingLines } from '../../components/writingLines'
import { DialogCard } from '../DialogCard'
import { useGuide } from '../useGuide'

/** The sentences of a lesson: as talks between people, else line by line. */
export const SentenceTab = ({ lesson, activeIndex }: { lesson: LessonInfo; activeIndex?: number }) => {
  const t = useTexts()
  const { dialogs = [], sentence = '', review = false } = lesson
  // The guide points at the first dialog card, so it is wanted only while this tab, the second, is
  // active and such a card exists. The hook stands above the early return because hooks must run
  // in every render.
  const firstCard = useGuide(STORAGE_SENTENCES_GUIDE, activeIndex === 1 && dialogs.length > 0)
  if (!dialogs.length && !sentence) return <EmptyPage emptyTitle={t('lesson:sentenceEmptyTips')} />
  // The text is cut at line breaks, so "a\nb" gives two rows. The first card has collapsable off,
  // so that Android keeps a native view for the ref.
  return (
    <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
      {dialogs.length
        ? dialogs.map((dialog, index) => (
            <View key={index} ref={index === 0 ? firstCard : undefined} collapsable={false} style={styles.card}>
              <DialogCard dialog={dialog} isPlain={review} />
            </View>
          ))
        : sentence.split('\n').map((line, index) => (
            <View key={index} style={styles.written}>
              <SentenceWithWritingLines sentence={line} alignCenter />
            </View>
          ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  content: { paddingTop: size(40), paddingHorizontal: size(48) },
  card: { alignItems: 'center', marginBottom: size(40) },
  written: { marginBottom: size(34) },
})
