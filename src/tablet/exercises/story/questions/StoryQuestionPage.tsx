import { useRef, useState } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { TestComboType } from '@/core/constants/tests'
import type { Answer } from '@/core/models/testModel'
import { sharedAudioPlayer } from '@/core/sound/sharedAudioPlayer'
import { pressOnce } from '@/core/utils/taps'
import { useTexts } from '@/i18n'
import { SnapScroll, type SnapScrollHandle } from '../../../components/snapScroll'
import { size } from '../../../components/theme'
import { FooterButton } from '../../question/FooterButton'
import { PageCount } from '../../question/PageCount'
import { QuestionSwiper } from '../../question/QuestionSwiper'
import type { ComboProps } from '../../runner/types'
import { calculateFluency } from '../../scores'
import { getAnswerProgress } from '../../submission'
import { testTheme } from '../../testTheme'
import { useTimer } from '../../useTimer'
import { CountDown } from './CountDown'
import { getMaterial, StoryMaterial } from './StoryMaterial'
import { StoryQuestion } from './StoryQuestion'

const width = testTheme.content_width - 2 * testTheme.content_horizontal

type StoryQuestionPageProps = Pick<
  ComboProps,
  'combo' | 'answers' | 'mode' | 'onAnswer' | 'onSubmit' | 'autoNext' | 'isAdultStyle'
> & { slidesIn?: boolean }

/** The questions of a story, side by side. Answers can be changed until all of them are handed in. */
export const StoryQuestionPage = ({
  combo,
  answers,
  mode,
  onAnswer,
  onSubmit,
  autoNext,
  isAdultStyle,
  slidesIn = false,
}: StoryQuestionPageProps) => {
  const t = useTexts()
  const { type, tests, countdown = 0, wordsCount = 0 } = combo
  const [page, setPage] = useState(0)
  const [offset] = useState(() => new Animated.Value(0))
  const pager = useRef<SnapScrollHandle>(null)
  const seconds = useRef(0)
  const next = useTimer()
  const isLast = page === tests.length - 1
  const { text, recording } = getMaterial(combo)

  const follow = (scrolled: number) => {
    next.cancel()
    const reached = Math.min(tests.length - 1, Math.round(scrolled / width))
    if (reached === page) return
    // No option of the last question is heard with the next one.
    sharedAudioPlayer.destroy()
    setPage(reached)
  }
  const answer = (index: number, given?: Answer) => {
    onAnswer(tests[index]!.id, given)
    if (autoNext && index < tests.length - 1) next.start(() => pager.current?.goTo(index + 1), 1000)
  }
  const press = () => {
    next.cancel()
    if (!isLast) return pager.current?.goTo(page + 1)
    onSubmit(mode === 'exam' ? calculateFluency(seconds.current, wordsCount, answers) : undefined)
  }

  return (
    <>
      <QuestionSwiper disabled from={slidesIn ? 'right' : undefined}>
        <StoryMaterial combo={combo} />
        {type === TestComboType.TextCombo && countdown > 0 && (
          <CountDown
            seconds={countdown}
            onDurationChange={(elapsed) => {
              seconds.current = elapsed
            }}
            style={styles.countdown}
          />
        )}
        <SnapScroll ref={pager} horizontal step={width} count={tests.length} offset={offset} onMove={follow}>
          {tests.map((question, index) => (
            <StoryQuestion
              key={question.id}
              question={question}
              answer={answers[question.id]}
              mode="exam"
              isCurrent={index === page}
              onAnswer={(given) => answer(index, given)}
              style={[styles.question, !text && !recording && styles.lower]}
            />
          ))}
        </SnapScroll>
        <PageCount page={page + 1} count={tests.length} />
      </QuestionSwiper>
      <FooterButton
        title={t(isLast ? 'test:submit' : 'test:next')}
        disabled={isLast && getAnswerProgress(combo, answers) < 1}
        isAdultStyle={isAdultStyle}
        onPress={() => pressOnce(press)}
      />
    </>
  )
}

const styles = StyleSheet.create({
  countdown: { position: 'absolute', top: size(28), right: 0 },
  question: { width },
  lower: { paddingTop: size(100) },
})
