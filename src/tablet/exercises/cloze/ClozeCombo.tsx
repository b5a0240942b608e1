import { useEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { TEST_AUTO_PLAY_DELAY_FIRST, TEST_AUTO_PLAY_DELAY_SWITCH_COMBO_TABLET, TestInstruction } from '@/core/constants/tests'
import type { TestOption } from '@/core/models/testModel'
import { useTexts } from '@/i18n'
import articleIcon from '@/static/test/article.svg'
import { Spin } from '../../components/page'
import { size, theme } from '../../components/theme'
import { getInstructionTitle } from '../instructions'
import { CornerButton } from '../question/CornerButton'
import { FooterButton } from '../question/FooterButton'
import { GrowIn } from '../question/GrowIn'
import { InstructionTitle } from '../question/InstructionTitle'
import { Pet } from '../question/Pet'
import { QuestionSwiper } from '../question/QuestionSwiper'
import { ReferencePopover } from '../question/ReferencePopover'
import { WordButton } from '../question/WordButton'
import type { ComboProps } from '../runner/types'
import { getAnswerProgress } from '../submission'
import { useTimer } from '../useTimer'
import { ClozeArticle } from './ClozeArticle'

/** After a switch the title of the part shows first. */
const switchDelay = TEST_AUTO_PLAY_DELAY_SWITCH_COMBO_TABLET - TEST_AUTO_PLAY_DELAY_FIRST

/** An article with blanks: each asks for the word that fits. Nothing is judged before all of it is handed in. */
export const ClozeCombo = ({
  combo,
  answers,
  mode,
  isComplete,
  onAnswer,
  onSubmit,
  wayOn,
  isSwitchCombo,
  isAdultStyle,
}: ComboProps) => {
  const t = useTexts()
  const { tests, statement } = combo
  const [active, setActive] = useState(0)
  const [isShown, setIsShown] = useState(!isSwitchCombo)
  const moving = useTimer()
  const showing = useTimer()
  const scroll = useRef<ScrollView>(null)
  const tops = useRef<Record<number, number>>({}).current
  const height = useRef(0)

  const isDone = isComplete || mode === 'review'
  const question = tests[active]
  const findChosen = (blank: number) => {
    const { id = 0, options = [] } = tests[blank] ?? {}
    return options.find((option) => option.id === answers[id]?.id)
  }
  const firstEmpty = tests.findIndex((_, blank) => !findChosen(blank))

  const activate = (blank: number) => {
    moving.cancel()
    setActive(blank)
    const top = tops[blank] ?? 0
    const fits = top + size(60) <= height.current
    scroll.current?.scrollTo({ y: fits ? 0 : top - height.current / 2 })
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: it moves on when the answers have changed
  useEffect(() => {
    if (!isDone && firstEmpty >= 0) moving.start(() => activate(firstEmpty), 1000)
  }, [answers])
  useEffect(() => showing.start(() => setIsShown(true), switchDelay), [showing])

  const choose = ({ id, correct }: TestOption) => {
    if (!question) return
    const isChosen = findChosen(active)?.id === id
    const order = question.options?.map((option) => option.id)
    onAnswer(question.id, isChosen ? undefined : { id, correct, shuffleArray: order })
  }

  const showArticle = () =>
    ReferencePopover.show(
      <ScrollView contentContainerStyle={styles.wholeArticle}>
        <ClozeArticle
          article={statement}
          getBlank={(blank) => ({ word: tests[blank]?.options?.find(({ correct }) => correct)?.name ?? '' })}
        />
      </ScrollView>,
    )

  return (
    <>
      <QuestionSwiper disabled>
        <InstructionTitle {...getInstructionTitle(TestInstruction.cloze, combo)} showTextCnEmpty={false} />
        <View style={styles.panel} onLayout={({ nativeEvent }) => (height.current = nativeEvent.layout.height)}>
          {isShown ? (
            <ScrollView ref={scroll} contentContainerStyle={styles.article}>
              <ClozeArticle
                article={statement}
                active={active}
                onPress={activate}
                onPlace={(blank, top) => {
                  tops[blank] = top
                }}
                getBlank={(blank) => {
                  const { name = '', correct } = findChosen(blank) ?? {}
                  return { word: name, isRight: isDone ? correct : undefined }
                }}
              />
            </ScrollView>
          ) : (
            <Spin animating type="system" />
          )}
        </View>
        <View key={active} style={styles.words}>
          {question?.options?.map((option, index) => {
            const isChosen = findChosen(active)?.id === option.id
            const result = isDone ? (option.correct ? right : isChosen ? wrong : other) : undefined
            return (
              <GrowIn key={option.id} delay={50 * index} duration={150}>
                <WordButton
                  word={option.name}
                  isUsed={isChosen}
                  isLocked={isDone}
                  onPress={() => choose(option)}
                  style={[styles.word, result?.ground]}
                  textStyle={[styles.wordText, result?.text]}
                />
              </GrowIn>
            )
          })}
        </View>
        {isDone && (
          <CornerButton icon={articleIcon} title={t('test:originalArticle')} onPress={showArticle} style={styles.corner} />
        )}
      </QuestionSwiper>
      <FooterButton
        title={wayOn?.title ?? t('test:submit')}
        disabled={!wayOn && getAnswerProgress(combo, answers) < 1}
        isAdultStyle={isAdultStyle}
        onPress={wayOn?.go ?? (() => onSubmit())}
      />
      {!isAdultStyle && <Pet />}
    </>
  )
}

const right = StyleSheet.create({ ground: { backgroundColor: 'rgba(110, 201, 128, 0.12)' }, text: { color: '#6EC980' } })
const wrong = StyleSheet.create({ ground: { backgroundColor: 'rgba(255, 111, 111, 0.12)' }, text: { color: theme.errorColor } })
const other = StyleSheet.create({ ground: { backgroundColor: theme.fill_quiet }, text: { color: theme.faint_color } })

const styles = StyleSheet.create({
  panel: {
    height: size(400),
    marginTop: size(24),
    paddingVertical: size(12),
    borderRadius: size(16),
    backgroundColor: theme.fill_quiet,
  },
  article: { paddingLeft: size(14), paddingRight: size(24), paddingBottom: size(12) },
  words: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', paddingVertical: size(40) },
  word: { marginHorizontal: size(8) },
  wordText: { fontSize: size(22) },
  corner: { position: 'absolute', top: size(28), right: 0 },
  wholeArticle: {
    marginTop: size(20),
    paddingHorizontal: size(80),
    paddingTop: size(20),
    paddingBottom: size(40),
  },
})
