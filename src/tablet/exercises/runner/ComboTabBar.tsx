import { StyleSheet, View } from 'react-native'
import type { TestCombo } from '@/core/models/testModel'
import type { TestStanding } from '@/core/models/testSummaryModel'
import { type CategoryTitles, getCategoryTitle } from '../categories'
import { getStarAndComplete } from '../scores'
import { findRecord, isWriting } from '../submission'
import { ComboTabItem } from './ComboTabItem'
import { hasStory } from './comboTypes'
import type { TestRun } from './useTestRun'

/** How a part went: a text is done when it is handed in, anything else when it has a score. */
export const getComboResult = (combo: TestCombo, { testSummary, testRecords }: TestStanding) => {
  const result = getStarAndComplete(combo.category, testSummary)
  if (!isWriting(combo)) return result
  return { starCount: 0, isComplete: !!findRecord(testRecords, combo.id) || result.isComplete }
}

type ComboTabBarProps = { combos: TestCombo[]; titles: CategoryTitles; run: TestRun; onPlace(x: number): void }

/** The parts of the test along the upper edge. In an exam what is done stays closed, and shows no stars. */
export const ComboTabBar = ({ combos, titles, run, onPlace }: ComboTabBarProps) => {
  const isExam = run.mode === 'exam'
  return (
    <View style={styles.bar} accessibilityRole="tablist">
      {combos.map((combo) => {
        const isCurrent = combo.id === run.combo?.id
        const { starCount, isComplete } = getComboResult(combo, run.standing)
        // While a part is done again, the stars of last time would only confuse.
        const hasNewStars = run.isComplete || run.mode === 'review'
        return (
          <ComboTabItem
            key={combo.id}
            title={getCategoryTitle(combo, titles)}
            starCount={hasNewStars ? starCount : 0}
            isComplete={isComplete}
            isCurrent={isCurrent}
            progress={run.progress}
            storyProgress={hasStory(combo.type) ? run.storyProgress : undefined}
            hideStar={isExam}
            disabled={isExam && isComplete}
            onPress={() => run.layer !== 'title' && run.changeCombo(combo.id)}
            onPlace={onPlace}
          />
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    zIndex: 5,
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
})
