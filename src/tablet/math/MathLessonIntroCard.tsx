/*
 * Slides in a card from the right with the recordings of a lesson and its goals. The goals come
 * from three text fields, whose lines become bullets under a title. The recordings are drawn by a
 * section that reads the record model itself; the card asks the same model merely whether there
 * are some.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import type { LessonInfo } from '@/core/models/lessonModel'
import { lessonRecordModel } from '@/core/models/lessonRecordModel'
import { useTexts } from '@/i18n'
import { SlideIn } from '../components/slideIn'
import { I18nText } from '../components/text'
import { size, theme } from '../components/theme'
import { MathPlaybackSection } from './MathPlaybackSection'

/**
 * Lines have no id and may repeat, so their position serves as the key; they hold no state that a
 * change of position could mix up.
 */
const MathGoalBlock = ({ title, contents }: { title: string; contents: string[] }) => (
  <View style={styles.block}>
    <I18nText isBold style={styles.title}>
      {title}
    </I18nText>
    {contents.map((line, index) => (
      <View key={index} style={styles.line}>
        <View style={styles.dot} />
        <I18nText style={styles.text}>{line}</I18nText>
      </View>
    ))}
  </View>
)

/** What a lesson in math is for, beside its picture. */
export const MathLessonIntroCard = ({ lesson: { id, sentence, grammar, culture } }: { lesson: LessonInfo }) => {
  const t = useTexts()
  // A missing list and an empty one both give false.
  const hasRecords = lessonRecordModel.use((lessons) => !!lessons[id]?.length)
  // flatMap drops and maps in one pass: an absent or empty field returns no element and so leaves
  // no title behind. A text of two lines becomes one goal with two contents. A blank line in
  // between is kept and shows as a dot without words.
  const goals = [
    { title: t('mathLesson:knowledge'), text: sentence },
    { title: t('mathLesson:thinking'), text: grammar },
    { title: t('mathLesson:skills'), text: culture },
  ].flatMap(({ title, text }) => (text ? [{ title, contents: text.split('\n') }] : []))
  // Stands after the hooks, as React needs the same hooks at each render. Without it a lesson that
  // has neither recordings nor goals would show a blank card.
  if (!hasRecords && !goals.length) return null
  return (
    <SlideIn x={size(400)} duration={400} delay={100} style={styles.card}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <MathPlaybackSection lessonId={id} />
        {goals.map((goal) => (
          <MathGoalBlock key={goal.title} {...goal} />
        ))}
      </ScrollView>
    </SlideIn>
  )
}

/**
 * The height is fixed, so longer contents scroll. The dot sits at the middle of the first line of
 * its text: a margin of 9 and half of its height of 6 make 12, half the line height of 24.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    right: 0,
    bottom: size(30),
    width: size(380),
    height: size(429),
    overflow: 'hidden',
    borderTopLeftRadius: size(24),
    borderBottomLeftRadius: size(24),
    backgroundColor: theme.fill_base,
  },
  content: { padding: size(24), gap: size(24) },
  block: { gap: size(10) },
  title: { color: theme.text_color_strong, fontSize: size(22) },
  line: { flexDirection: 'row', gap: size(10) },
  dot: { width: size(6), height: size(6), marginTop: size(9), borderRadius: size(3), backgroundColor: '#FBC90E' },
  text: { flex: 1, color: theme.text_color_normal, fontSize: size(17), lineHeight: size(24) },
})
