/*
 * Draws the foot of a lesson card: the lesson's name and buttons for the preview and the practice,
 * greyed when done. Progress comes from the lesson store if the lesson is there, otherwise from
 * the item itself. A press on a finished lesson that is not in the store loads it first; the
 * starter test goes straight to its own page.
 */
import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { TestType } from '@/core/constants/tests'
import { userLessonModel } from '@/core/models/userLessonModel'
import { getLessonName } from '@/core/utils'
import { i18n, useTexts } from '@/i18n'
import practice from '@/static/textbook/practice.svg'
import preview from '@/static/textbook/preview.svg'
import { Alert } from '../components/alert'
import { CoverSpin } from '../components/coverSpin'
import { Picture } from '../components/picture'
import { I18nText, Text } from '../components/text'
import { size, theme } from '../components/theme'
import { Touchable } from '../components/touchable'
import { openLessonTest } from '../courses/openLessonTest'
import type { LearnedItem } from './textbookItems'

/**
 * `done` changes only the colours; a finished practice can still be pressed and opened again.
 */
type PracticeButtonProps = { icon: number; title: string; done: boolean; onPress(): void }
const PracticeButton = ({ icon, title, done, onPress }: PracticeButtonProps) => (
  <Touchable style={styles.button} onPress={onPress}>
    <Picture source={icon} style={[styles.icon, { tintColor: done ? theme.text_color_disabled : theme.brandPrimary }]} />
    <Text style={[styles.title, done && styles.doneTitle]}>{title}</Text>
  </Touchable>
)

type FooterViewProps = {
  /**
   * `hidePractice` removes both buttons, while `review` and `hidePreviewPractice` each remove only
   * the preview.
   */
  item: LearnedItem
  /** The name opens what the cover does. */
  onPress?(): void
}

/** What a card holds is called, and what can be practised with it. */
export const FooterView = ({ item, onPress }: FooterViewProps) => {
  const t = useTexts()
  const navigation = useNavigation()
  const { courseId = 0, lessonId = 0, isStarterTest = false, review, hidePractice, hidePreviewPractice } = item
  // Undefined as long as the store does not hold this lesson.
  const known = userLessonModel.use((lessons) => lessons[lessonId])
  // The share at which a practice counts as done: a progress of 80 is enough for a starter test
  // but not for another lesson.
  const enough = isStarterTest ? 75 : 100
  // The store's record replaces the item as a whole. If it has no progress, the value is 0, even
  // where the item says 100.
  const { preTestProgress = 0 } = known ?? item
  const { testProgress = 0 } = known ?? item
  const isPreviewed = preTestProgress >= enough
  // For a lesson in the store, progress alone is not enough: without a `testSummary` it counts as
  // not done. For one known only from the item, progress decides.
  const isPractised = testProgress >= enough && (!known || !!known.testSummary)

  const open = async (testType: TestType, isDone: boolean) => {
    // Unfinished tests skip the loading and open at once.
    if (isDone && !known) {
      CoverSpin.show()
      await userLessonModel
        .getLesson(courseId, lessonId)
        .catch(() => Alert.show({ content: i18n.t('common:netError') }))
        .finally(CoverSpin.hide)
    }
    openLessonTest({ courseId, lessonId, testType }, navigation)
  }
  // The starter test passes by `open`, so nothing is loaded for it here.
  const openTest = () =>
    isStarterTest ? navigation.navigate('StarterVideoTestPage', { courseId, lessonId }) : open(TestType.Normal, isPractised)
  return (
    <View style={styles.footer}>
      <Touchable style={styles.opener} onPress={onPress} accessibilityRole="none" tabIndex={-1}>
        <I18nText numberOfLines={1} style={styles.name}>
          {getLessonName(item.name)}
        </I18nText>
      </Touchable>
      {!hidePractice && !review && !hidePreviewPractice && (
        <>
          <PracticeButton
            icon={preview}
            title={t('lesson:preTest')}
            done={isPreviewed}
            onPress={() => open(TestType.Preview, isPreviewed)}
          />
          <View style={styles.divider} />
        </>
      )}
      {!hidePractice && <PracticeButton icon={practice} title={t('lesson:test')} done={isPractised} onPress={openTest} />}
    </View>
  )
}

/**
 * `opener` takes the width that the buttons leave, and a long name is cut to one line there
 * instead of pushing them out.
 */
const styles = StyleSheet.create({
  footer: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingRight: size(8) },
  opener: { flex: 1, height: '100%', justifyContent: 'center', paddingLeft: size(20) },
  name: { color: theme.text_color_strong, fontSize: theme.font_size_xl },
  button: { height: '100%', flexDirection: 'row', alignItems: 'center', gap: size(4), paddingHorizontal: size(12) },
  icon: { width: size(24), height: size(24) },
  title: { color: theme.text_color_medium, fontSize: theme.font_size_lg },
  doneTitle: { color: theme.text_color_disabled },
  divider: { width: theme.border_width_sm, height: size(18), backgroundColor: theme.border_color },
})
