/*
 * Puts a whole test on the screen: the current part, the tabs above it, the settings button and
 * whatever layer lies over them. `useTestRun` owns the course of the test, and this page turns its
 * state into components and hands its functions down. The part reports answers and asks to be
 * handed in; the run then changes `combo`, `layer` or `mode`, and the page draws what follows. At
 * most one of the layers for title, stars and reading is shown at a time, and each calls
 * `closeLayer` when it is through.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppId } from '@/core/constants/subjects'
import { ReadingCourseTestCategoryShort, TestCategory, TestType } from '@/core/constants/tests'
import type { TestInfo } from '@/core/models/testModel'
import { setReverseAudio } from '@/core/sound/play2d'
import { icons } from '../../components/icon'
import { BasePage } from '../../components/page'
import { size, theme } from '../../components/theme'
import { FluencyLoading } from '../results/FluencyLoading'
import { ResultAnimatedPage } from '../results/ResultAnimatedPage'
import { TransitionPage } from '../results/TransitionPage'
import { getCategory } from '../submission'
import { AutoButton } from './AutoButton'
import { ComboTabBar } from './ComboTabBar'
import { comboTypes } from './comboTypes'
import { useAutoSettings } from './useAutoSettings'
import { useTestRun } from './useTestRun'

/**
 * Whatever the page does not take out by name, such as `isReviewTest` and the ids, goes to the run
 * unchanged.
 */
type TestTemplatePageProps = {
  testInfo?: TestInfo
  comboId?: number
  courseId: number
  lessonId: number
  testType?: TestType
  isReviewTest?: boolean
  pageColor?: string
  appId?: AppId
  isAdultStyle?: boolean
}

/** The questions of a test, part by part. */
export default function TestTemplatePage({
  testType = TestType.Normal,
  pageColor = '#BCE2E5',
  appId = AppId.English,
  isAdultStyle = false,
  ...test
}: TestTemplatePageProps) {
  const run = useTestRun({ ...test, testType })
  const settings = useAutoSettings()
  const { combo, layer, mode } = run
  // Without a current part there is nothing to look up, and the middle stays empty while tabs and
  // settings are still drawn.
  const Combo = combo && comboTypes[combo.type]
  // The current tab's left edge, measured in its row. The row begins at the page's left edge, so
  // the star layer can use the number as it is. It is 0 until the first layout.
  const [tabX, setTabX] = useState(0)
  const titles = appId === AppId.Reading ? ReadingCourseTestCategoryShort : TestCategory

  // The switch belongs to the sound module, not to this page, so it must be turned back on leaving
  // or it would go on for other pages.
  useEffect(() => {
    setReverseAudio(true)
    return () => setReverseAudio(false)
  }, [])

  // The part and its title are keyed by the combo's id: another part mounts anew, even when it
  // uses the same component, and takes over no local state. What must outlast the change, such as
  // answers, lives in the run. The navigation bar is hidden while a title shows, and the tabs
  // ignore presses then. In the reading app, grammar is announced as reading.
  return (
    <BasePage
      backgroundProps={{ color: pageColor }}
      hideNavBar={layer === 'title'}
      navBarProps={{
        onlyLeftButton: true,
        leftIcon: icons.ic_page_close,
        leftIconImageStyle: styles.close,
        onLeftPress: run.close,
      }}
      showContent
      onlyChild
      showSpin={run.isSaving}
      spinType="system"
    >
      <View style={styles.combo}>
        {Combo && (
          <Combo
            key={combo.id}
            combo={combo}
            record={run.record}
            answers={run.answers}
            mode={mode}
            isComplete={run.isComplete}
            onAnswer={run.answer}
            onSubmit={run.submit}
            wayOn={run.wayOn}
            isSwitchCombo={run.isSwitchCombo}
            autoNext={settings.autoNext}
            autoRecord={settings.autoRecord}
            onStoryProgress={run.showStoryProgress}
            isListeningAgain={run.isListeningAgain}
            courseId={test.courseId}
            lessonId={test.lessonId}
            isAdultStyle={isAdultStyle}
          />
        )}
      </View>
      <ComboTabBar combos={test.testInfo?.tests ?? []} titles={titles} run={run} onPlace={setTabX} />
      <AutoButton settings={settings} isAdultStyle={isAdultStyle} />
      {combo && layer === 'title' && (
        <TransitionPage
          key={combo.id}
          category={appId === AppId.Reading && getCategory(combo) === 'grammar' ? 'reading' : getCategory(combo)}
          pageColor={isAdultStyle ? theme.adultPrimary : pageColor}
          isAdultStyle={isAdultStyle}
          onClosePage={run.closeLayer}
        />
      )}
      {combo && layer === 'stars' && (
        <ResultAnimatedPage
          {...{ combo, titles, tabX, isAdultStyle }}
          summary={run.standing.testSummary}
          isExam={mode === 'exam'}
          onClosePage={run.closeLayer}
        />
      )}
      {layer === 'reading' && <FluencyLoading isAdultStyle={isAdultStyle} onFinished={run.closeLayer} />}
    </BasePage>
  )
}

const styles = StyleSheet.create({
  close: { width: size(52), height: size(52) },
  combo: { flex: 1, alignItems: 'center' },
})
