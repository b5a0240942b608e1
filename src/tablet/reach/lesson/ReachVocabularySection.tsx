/*
 * Shows a lesson's words as a grid that scrolls vertically. A missing list counts as an empty one
 * through the default, and both give the empty section with the vocabulary title instead of a
 * blank page.
 */
import { ScrollView, StyleSheet } from 'react-native'
import type { Word } from '@/core/models/lessonModel'
import { useTexts } from '@/i18n'
import { size } from '../../components/theme'
import { WordGrid } from '../WordGrid'
import { ReachEmptySection } from './ReachEmptySection'

export const ReachVocabularySection = ({ data = [] }: { data?: Word[] }) => {
  const t = useTexts()
  if (!data.length) return <ReachEmptySection title={t('reach:vocabularyEmpty')} />
  return (
    <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
      <WordGrid words={data} isSpoken />
    </ScrollView>
  )
}

const styles = StyleSheet.create({ content: { alignItems: 'center', paddingVertical: size(40) } })
