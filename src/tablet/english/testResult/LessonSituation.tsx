/*
 * Lists the lessons that a level test points back to, in up to two groups. Lessons whose test
 * should be taken again open that test on a press; lessons to learn again are just named. A group
 * without lessons is left out.
 */
import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { TestType } from '@/core/constants/tests'
import type { TestSummary } from '@/core/models/userLessonModel'
import { useTexts } from '@/i18n'
import { size } from '../../components/theme'
import { LessonButtons } from './LessonButtons'

/**
 * A missing list counts like an empty one. Callers ask this first, so as not to put a heading over
 * an empty section.
 */
export const hasWeakLessons = ({ lessons, testLessons }: TestSummary) => !!lessons?.length || !!testLessons?.length

type LessonSituationProps = { summary: TestSummary; courseId: number }

/** What a learner should practise or learn again after the test of a level. */
export const LessonSituation = ({ summary: { lessons = [], testLessons = [] }, courseId }: LessonSituationProps) => {
  const t = useTexts()
  const navigation = useNavigation()
  // One translated text carries both parts: "A_B" gives the title "A" and the hint "B". Without an
  // underscore the hint is undefined and is not drawn.
  const [title = '', hint] = t('upgradeTestResult:redoTips').split('_')
  return (
    <View style={styles.section}>
      {!!testLessons.length && (
        <LessonButtons
          title={title}
          hint={hint}
          color="#85D84B"
          lessons={testLessons}
          onPress={(lessonId) => navigation.navigate('TestPage', { courseId, lessonId, testType: TestType.Normal })}
        />
      )}
      {!!lessons.length && <LessonButtons title={t('upgradeTestResult:restudyTips')} color="#FF9A3A" lessons={lessons} />}
    </View>
  )
}

const styles = StyleSheet.create({ section: { alignSelf: 'stretch', gap: size(24) } })
