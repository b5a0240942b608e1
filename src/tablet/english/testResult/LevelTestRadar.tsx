/*
 * Draws the radar of a level test's scores and, for a reading course that was passed, a line with
 * the reading fluency below it. The course's kind selects the categories and the pass mark, and
 * the fluency is worked out from the same summary by getReadingFluency.
 */
import { StyleSheet, View } from 'react-native'
import { ReadingCourseTestCategory, UPGRADE_TEST_PASS_SCORE } from '@/core/constants/tests'
import type { TestSummary } from '@/core/models/userLessonModel'
import { isCn, useTexts } from '@/i18n'
import { RadarChart } from '../../components/radarChart'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { getReadingFluency } from './levelResult'

type LevelTestRadarProps = {
  summary: TestSummary
  isPassed: boolean /** Readers are not told what they failed in. */
  /**
   * Swaps in the reading categories and lowers the pass mark to 0, which no score from zero
   * upwards falls short of.
   */
  isReading: boolean
}

/** What a learner can do at the end of a level, and how fast a reader reads. */
export const LevelTestRadar = ({ summary, isPassed, isReading }: LevelTestRadarProps) => {
  // The chart gets its own title in Chinese alone; elsewhere undefined is passed. The fluency is a
  // Text nested in a Text, so it flows within the sentence, and the spaces around the number are
  // part of its string.
  const t = useTexts()
  return (
    <>
      <RadarChart
        summary={summary}
        scale={1.2}
        testCategoryData={isReading ? ReadingCourseTestCategory : undefined}
        passedScore={isReading ? 0 : UPGRADE_TEST_PASS_SCORE}
        title={isCn() ? t('test:overall') : undefined}
        style={styles.chart}
      />
      {isReading && isPassed && (
        <View style={styles.strip}>
          <Text style={styles.text}>
            {t('upgradeTestResult:fluency1')}
            <Text bold style={styles.fluency}>{` ${getReadingFluency(summary)} `}</Text>
            {t('upgradeTestResult:fluency2')}
          </Text>
        </View>
      )}
    </>
  )
}

/**
 * The strip has a fixed height of 70, laid out for a single line of text.
 */
const styles = StyleSheet.create({
  chart: { marginTop: size(20) },
  strip: {
    width: size(700),
    height: size(70),
    marginTop: size(32),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.radius_md,
    backgroundColor: theme.fill_quiet,
  },
  text: { color: theme.text_color_medium, fontSize: size(22) },
  fluency: { color: theme.brandPrimary, fontSize: size(28) },
})
