import { useRef } from 'react'
import type { FilmHandle, Segment, StarterOption, StarterTemplateInputs } from '../types'
import { SceneBoard } from './SceneBoard'
import { SoundButtonWithWord } from './sounds'
import { useQuizRound } from './useQuizRound'

const isWhole = (segment?: Segment): segment is Segment => segment?.begin !== undefined && !!segment.end

/** Things are put where they belong in a scene, which answers to it. */
export const MultiSelectionPage = (inputs: StarterTemplateInputs) => {
  const { question, isCurrentQuestion } = inputs
  const { options = [], lottiePlayAt } = question
  const { start, success, fail } = question.lottieDuration ?? {}
  const targets = options.filter(({ correct }) => correct)
  const items = targets.length ? targets : options
  const round = useQuizRound({ ...inputs, introUri: question.soundUri, items })
  const { expected } = round

  const film = useRef<FilmHandle>(null)
  /** The scene may answer as soon as something flies towards it. */
  const answer = useRef<Promise<void>>(undefined)
  const answersAtOnce = lottiePlayAt === 'start' && !(isWhole(start) && isWhole(success))

  const judge = (option: StarterOption, isInPlace: boolean, wasDragged: boolean) => {
    if (isInPlace && option === expected) {
      if (answersAtOnce) answer.current = new Promise((resolve) => film.current?.play(option, resolve))
      round.hit()
      return true
    }
    round.miss(option)
    if (fail && !(isInPlace && wasDragged)) film.current?.play(fail)
    return false
  }
  const land = () => {
    const goOn = () => round.goOn(round.index + 1 < items.length ? 0 : 500)
    if (isWhole(success)) film.current?.play(success, goOn)
    else if (answersAtOnce) answer.current?.then(goOn)
    else if (lottiePlayAt) film.current?.play(expected, goOn)
    else goOn()
  }

  const isWide = question.optionAlign === 'vertical'
  const inRows = options.length === 4 ? 2 : 3
  return (
    <SceneBoard
      ref={film}
      question={question}
      isWide={isWide}
      optionSize={isWide ? { width: 149, height: 66 } : { width: 110, height: 110 }}
      columns={isWide || options.length < 3 ? 1 : inRows}
      isDisabled={!round.isOpen}
      isDraggable
      onTouch={() => start && film.current?.play(start)}
      judge={judge}
      getArea={({ area }) => area}
      endScale={Number(question.optionScale) || 0.4}
      onLand={land}
    >
      {isCurrentQuestion && expected && (
        <SoundButtonWithWord word={expected.word} soundUri={expected.soundUri} replay={round.replay} />
      )}
    </SceneBoard>
  )
}
