import { useEffect, useReducer, useRef, useState } from 'react'
import { useNewest } from '@/platform/useNewest'
import { createStarCounter } from '../scores'
import type { StarterTemplateInputs } from '../types'
import { useSoundCue } from './useSoundCue'

type Round<Item> = Pick<StarterTemplateInputs, 'question' | 'isCurrentQuestion' | 'isPause' | 'onQuestionFinish'> & {
  /** What is said first. */
  introUri?: string
  /** What is asked for, one after the other. */
  items: Item[]
}

/** The way of a quiz question: an instruction, and then for each thing its word, until the learner has found it. */
export const useQuizRound = <Item extends { id: number }>(round: Round<Item>) => {
  const { introUri, items, isCurrentQuestion, isPause } = round
  const [index, setIndex] = useState(-1)
  /** The learner may choose. */
  const [isOpen, setIsOpen] = useState(false)
  const [replay, say] = useReducer((count: number) => count + 1, 0)
  const [stars] = useState(createStarCounter)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  const finish = () => round.onQuestionFinish({ testId: round.question.id, starCount: stars.getStarCount() })
  const ask = (next: number) => {
    if (next >= items.length) return finish()
    setIndex(next)
    setIsOpen(true)
    say()
  }
  const latest = useNewest({ ask, index })
  useSoundCue({ soundUri: introUri, isCurrent: isCurrentQuestion, isPaused: isPause, onDone: () => ask(0) })

  return {
    index,
    expected: items[index],
    isOpen,
    /** Counts how often the word has been asked for. */
    replay,
    say,
    /** A wrong choice costs the thing that is asked for a star. */
    miss: (chosen: { id: number }) => stars.minusStar(items[index]?.id, chosen.id),
    /** Nothing else can be chosen until the next thing is asked for, and the word is heard once more. */
    hit: () => {
      setIsOpen(false)
      say()
    },
    /** Asks for the next thing, or is over. */
    goOn: (delay = 0) => {
      const go = () => latest.current.ask(latest.current.index + 1)
      clearTimeout(timer.current)
      if (delay) timer.current = setTimeout(go, delay)
      else go()
    },
  }
}
