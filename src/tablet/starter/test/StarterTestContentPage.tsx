/*
 * Shows one part of a test as a strip of pages, each a screen wide, and moves the strip to the
 * current question. useStarterRun holds the state; the templates, the header and the dialogs only
 * report back through its callbacks. A held question brings up StarSaucer, whose callbacks let the
 * run go on. Once the run has stars for the whole part, TestResultSection appears, and while it is
 * paused, ExitModal does.
 */
import { useEffect, useRef } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { BasePage } from '../../components/page'
import { screenHeight, screenWidth, theme } from '../../components/theme'
import { CategoryNavBar } from './CategoryNavBar'
import { ExitModal } from './ExitModal'
import { ProgressHeader } from './ProgressHeader'
import { StarSaucer } from './StarSaucer'
import { TestResultSection } from './TestResultSection'
import { findTemplate } from './templates'
import type { StarterRun } from './types'
import { useStarterRun } from './useStarterRun'

/** These come one after the other without moving. */
const still = ['word', 'speaking']

/** The questions of one part of a test. */
export default function StarterTestContentPage(run: StarterRun) {
  const { category, showCategoryButton = false } = run
  // held carries the question whose stars are being shown. Its testId is the saucer's key, so each
  // new one starts with fresh timers and frames; without a starCount it gets one star.
  const { questions, currentIndex, isPaused, held, ...test } = useStarterRun(run)
  const offset = useRef(new Animated.Value(0)).current
  // A page lies at its index times the screen's width, and the strip moves back by the same
  // amount. With a width of 1000, question 2 lies at 2000 and the offset is -2000, which puts it
  // at 0.
  useEffect(() => {
    const toValue = -currentIndex * screenWidth
    if (still.includes(category)) offset.setValue(toValue)
    else Animated.timing(offset, { toValue, duration: 300, useNativeDriver: true }).start()
  }, [offset, currentIndex, category])

  return (
    <BasePage hideNavBar backgroundProps={{ color: theme.fill_base }} onlyChild showContent showSpin={test.isSaving}>
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX: offset }] }]}>
        {questions.map((question, index) => {
          // A question without a template leaves its page empty but keeps its index, so the others
          // do not shift.
          const Template = findTemplate(category, question)
          // Only the neighbours are there: each has pictures of its own to keep moving.
          if (!Template || Math.abs(index - currentIndex) > 1) return null
          // Neighbours are mounted ahead of their turn, so they are kept from touches and from
          // screen readers until they are current.
          return (
            <View
              key={question.id}
              style={[styles.page, { left: index * screenWidth }, index !== currentIndex && styles.aside]}
              aria-hidden={index !== currentIndex}
            >
              <Template
                question={question}
                questionIndex={index}
                isCurrentQuestion={index === currentIndex}
                isPause={isPaused}
                goNextQuestion={test.goNextQuestion}
                onQuestionFinish={test.onQuestionFinish}
                onSaveTest={test.onSaveTest}
                onTestPause={test.pause}
              />
            </View>
          )
        })}
      </Animated.View>
      {showCategoryButton ? (
        <CategoryNavBar
          categoryList={test.categoryList}
          category={category}
          onCategoryChange={test.changeCategory}
          onTestPause={test.pause}
        />
      ) : (
        category !== 'video' && (
          <ProgressHeader questionIndex={currentIndex + 1} totalQuestion={questions.length} onTestPause={test.pause} />
        )
      )}
      {held && (
        <StarSaucer
          key={held.testId}
          starCount={held.starCount ?? 1}
          onNextQuestion={test.onStarsAway}
          onAnimationFinish={test.onStarsOver}
        />
      )}
      {test.stars !== undefined && <TestResultSection {...run} categoryList={test.categoryList} starCount={test.stars} />}
      {isPaused && <ExitModal onQuit={test.quit} onContinue={test.goOn} />}
    </BasePage>
  )
}

/**
 * Clipping keeps what juts out of a neighbour's page from showing on the current one.
 */
const styles = StyleSheet.create({
  page: { position: 'absolute', top: 0, width: screenWidth, height: screenHeight, overflow: 'hidden' },
  aside: { pointerEvents: 'none' },
})
