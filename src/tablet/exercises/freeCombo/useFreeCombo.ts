/*
 * Keeps the place in a row of questions and decides when an answer counts, when the card leaves
 * and when everything is handed in. An answer enters through receive, which stores it, keeps it as
 * a draft or judges it, depending on the kind of question and the mode. A timer or the button then
 * marks the card as leaving, but the index changes only in move, which the swiper calls. The
 * answers belong to the caller: they come in as a prop and go out through onAnswer.
 */
import { useEffect, useRef, useState } from 'react'
import {
  TEST_AUTO_NEXT_TEST_EXAM_DELAY,
  TEST_AUTO_NEXT_TEST_NORMAL_DELAY,
  TEST_AUTO_NEXT_TEST_RECOGNITION_DELAY,
  TEST_AUTO_NEXT_TEST_RECOGNITION_GUID_DELAY,
  TEST_SAVE_TEST_DELAY,
} from '@/core/constants/tests'
import { eventEmitter } from '@/core/events'
import type { Answer } from '@/core/models/testModel'
import { correctSound, incorrectSound } from '@/core/sound/soundEffects'
import { clickWithinTime } from '@/core/utils/taps'
import { useTexts } from '@/i18n'
import { PetType } from '../question/Pet'
import type { ComboProps } from '../runner/types'
import { getAnswerProgress, isRight } from '../submission'
import { useTimer } from '../useTimer'
import { questionTypes } from './questionTypes'

/** The way through a row of questions: which one shows, what an answer does, and what the button below does next. */
export const useFreeCombo = ({ combo, answers, mode, isComplete, autoNext, onAnswer, onSubmit, wayOn }: ComboProps) => {
  const t = useTexts()
  const [index, setIndex] = useState(0)
  /** The side from which the card comes; the first one stands there already. */
  const [from, setFrom] = useState<'left' | 'right'>()
  const [isLeaving, setIsLeaving] = useState(false)
  /** Complete, but not confirmed yet. */
  const [draft, setDraft] = useState<Answer>()
  const [pet, setPet] = useState(PetType.Standby)
  const [isRecognizing, setIsRecognizing] = useState(false)
  const next = useTimer()
  const save = useTimer()
  const lastPress = useRef(0)
  /** For what happens later: by then the runner may know more. */
  const latest = useRef({ onSubmit, isRecognizing, goOnAfter: (_delay: number) => {} })

  const question = combo.tests[index]
  const { isSpoken = false, isConfirmed = false } = (question && questionTypes[question.type]) ?? {}
  const isLast = index === combo.tests.length - 1
  const isExam = mode === 'exam'
  // When done, receive ignores new answers and the button no longer needs one to be enabled.
  const isDone = isComplete || mode === 'review'
  const answer = question && answers[question.id]

  const move = (by: 1 | -1) => {
    // A timer left over from the old card would slide the new one out too early.
    next.cancel()
    setIndex(index + by)
    setFrom(by > 0 ? 'right' : 'left')
    setIsLeaving(false)
    setIsRecognizing(false)
    setDraft(undefined)
    setPet(PetType.Standby)
  }
  const goOn = () => {
    next.cancel()
    if (!isLast) setIsLeaving(true)
  }
  const goOnAfter = (delay: number) => {
    // The old timer goes even if no new one starts, as on the last question or without autoNext.
    // Two timers never run side by side.
    next.cancel()
    if (!isLast && autoNext) next.start(goOn, delay)
  }

  /** From here on the answer counts, and the learner hears whether it is right. */
  const judge = (given: Answer, saveDelay: number) => {
    if (!question) return
    onAnswer(question.id, given)
    const right = isRight(given)
    setPet(right ? PetType.Correct : PetType.Incorrect)
    if (right) correctSound()
    else incorrectSound()
    // The prop does not hold this answer before the next render, so it is merged in here.
    // Otherwise the second of two answers would still count as one of two.
    const isAllAnswered = getAnswerProgress(combo, { ...answers, [question.id]: given }) === 1
    if (isAllAnswered && autoNext) save.start(() => latest.current.onSubmit(), saveDelay)
  }

  const receive = (given?: Answer, extraDelay = 0) => {
    if (!question || isDone) return
    // Spoken answers skip judge: they are stored without sound or pet here, and start no timer for
    // handing in. A weak one stays on the card to be tried again.
    if (isSpoken) {
      onAnswer(question.id, given)
      if (!isExam && given && isRight(given)) goOnAfter(TEST_AUTO_NEXT_TEST_RECOGNITION_DELAY + extraDelay)
    } else if (isExam) {
      onAnswer(question.id, given)
      // An exam explains nothing that would have to be read.
      if (given) goOnAfter(TEST_AUTO_NEXT_TEST_EXAM_DELAY)
      else next.cancel()
    } else if (isConfirmed) {
      setDraft(given)
    } else if (given) {
      judge(given, TEST_SAVE_TEST_DELAY)
      goOnAfter(TEST_AUTO_NEXT_TEST_NORMAL_DELAY + extraDelay)
    }
  }

  const press = () => {
    // Without this guard a double tap on a draft would confirm it and then at once go on, past the
    // result.
    const { isWithin, timestamp } = clickWithinTime(lastPress.current, 500)
    if (isWithin || isLeaving) return
    lastPress.current = timestamp
    if (isDone && isLast) return wayOn?.go()
    // On the last question a hand-in may already be waiting; left running, it would submit a
    // second time after the press.
    save.cancel()
    if (draft && !answer) {
      judge(draft, 0)
      goOnAfter(TEST_AUTO_NEXT_TEST_NORMAL_DELAY)
    } else if (isLast && !isDone) onSubmit()
    else goOn()
  }

  // Renewed in every render, because the listeners and the save timer outlive the render that made
  // them and would otherwise use its old values.
  latest.current = { onSubmit, isRecognizing, goOnAfter }
  useEffect(() => {
    const stopHearing = [
      eventEmitter.on('EVENT_TEST_STOP_AUTO_NEXT', () => next.cancel()),
      eventEmitter.on('EVENT_TEST_AUTO_NEXT', () => {
        // Whoever reads once more is heard to the end.
        if (!latest.current.isRecognizing) latest.current.goOnAfter(TEST_AUTO_NEXT_TEST_RECOGNITION_GUID_DELAY)
      }),
    ]
    return () => {
      for (const stop of stopHearing) stop()
    }
  }, [next])

  const getTitle = () => {
    if (isLast && isDone && wayOn) return wayOn.title
    // A last scramble in a practice thus reads "confirm" while unanswered and "submit" once it is
    // judged.
    if (isLast && (isExam || isSpoken || answer)) return t('test:submit')
    return t(isConfirmed && !isExam && !answer && !isDone ? 'test:confirm' : 'test:next')
  }

  return {
    question,
    answer,
    isLast,
    receive,
    pet: { petType: pet, isLoop: pet === PetType.Standby || !isLast, onCalm: () => setPet(PetType.Standby) },
    // Starting a recording drops the pending step; ending it does not bring that step back.
    setIsRecognizing: (isOn: boolean) => {
      if (isOn) next.cancel()
      setIsRecognizing(isOn)
    },
    swiper: {
      from,
      isLeaving,
      disabled: isRecognizing,
      isNextLocked: !answer && mode !== 'review',
      onPrevious: index ? () => move(-1) : undefined,
      onNext: isLast ? undefined : () => move(1),
    },
    button: { title: getTitle(), disabled: !(draft || answer || isDone) || isLeaving || isRecognizing, onPress: press },
  }
}
