import { StackActions, useNavigation } from '@react-navigation/native'
import { useRef, useState } from 'react'
import type { Answer } from '@/core/models/testModel'
import { userCourseListModel } from '@/core/models/userCourseListModel'
import { userModel } from '@/core/models/userModel'
import { i18n } from '@/i18n'
import { Toast } from '../components/toast'
import { type Stage, toStage } from './encourage'
import { loadSet } from './loadSet'
import { type PlacementQuestionSet, placementTestModel, setLevel } from './placementModels'
import { tellFailure } from './tellFailure'
import { useDelayedSpin } from './useDelayedSpin'

/** What lies over the questions. */
type Interlude = 'warmUp' | 'ready' | Stage

/** A dialogue has an answer of its own to what was said first. */
const isCorrect = ({ correct, resultArray }: Answer) => !!(correct || resultArray?.[0]?.correct)

/** A test that follows the learner: whoever has a whole set right gets harder questions, anybody else a level. */
export const usePlacementRun = (firstSet: PlacementQuestionSet, beginsWithWarmUp: boolean) => {
  const { dispatch, isFocused } = useNavigation()
  const { isSpinning, run } = useDelayedSpin()
  const [set, setSet] = useState(firstSet)
  const [index, setIndex] = useState(0)
  const [answers, setAnswers] = useState<Record<number, Answer | undefined>>({})
  const [isWarmUp, setIsWarmUp] = useState(beginsWithWarmUp)
  const [interlude, setInterlude] = useState<Interlude | undefined>(beginsWithWarmUp ? 'warmUp' : undefined)
  const [isLeaving, setIsLeaving] = useState(false)
  const [slidesIn, setSlidesIn] = useState(false)
  /** Loaded, and shown as soon as the last card has gone. */
  const nextSet = useRef<PlacementQuestionSet>(undefined)
  /** Found, but not yet taken by the school. */
  const level = useRef<number>(undefined)

  const questions = isWarmUp ? set.tests.tests.slice(-1) : set.tests.tests
  const question = questions[index]
  const answer = question && answers[question.id]

  const open = (next: PlacementQuestionSet) => {
    setSet(next)
    setIndex(0)
    setAnswers({})
  }
  const slideOn = () => {
    setSlidesIn(true)
    setIsLeaving(true)
  }
  /** The card has gone. */
  const goNextTest = () => {
    setIsLeaving(false)
    if (nextSet.current) open(nextSet.current)
    else setIndex((last) => Math.min(last + 1, questions.length - 1))
    nextSet.current = undefined
  }

  const takeSet = async (next: PlacementQuestionSet) => {
    const loaded = await loadSet(next)
    const stage = toStage(next.flag)
    if (!stage) {
      nextSet.current = loaded
      return slideOn()
    }
    setInterlude(stage)
    setSlidesIn(false)
    open(loaded)
  }
  const upload = async (found: number) => {
    await setLevel(found)
    if (isFocused()) dispatch(StackActions.replace('PlacementTestResultPage'))
    userModel.getUserInfo()
    userCourseListModel.getCourseList(false)
  }
  const askForMore = async () => {
    if (level.current !== undefined) return upload(level.current)
    const allCorrect = Object.values(answers).every((given) => !given || isCorrect(given))
    const { next, suggestion } = (await placementTestModel.getTests(set.id, Number(allCorrect))).response
    if (suggestion) {
      level.current = suggestion.level
      return upload(suggestion.level)
    }
    if (next) return takeSet(next)
    Toast.show(i18n.t('common:netError'))
  }

  const goOn = () => {
    if (isLeaving) return
    if (isWarmUp) return setInterlude('ready')
    if (index < questions.length - 1) return slideOn()
    // Another attempt: what went wrong is over.
    Toast.hide()
    run(askForMore).catch(tellFailure)
  }
  const start = () => {
    setIsWarmUp(false)
    setInterlude(undefined)
    open(set)
  }

  return {
    question,
    answer,
    interlude,
    isLeaving,
    slidesIn,
    isSpinning,
    onAnswer: (given?: Answer) => question && setAnswers((last) => ({ ...last, [question.id]: given })),
    goNextTest,
    goOn,
    start,
    closeInterlude: () => setInterlude(undefined),
  }
}
