/*
 * One of several pictures belongs to a spot in the scene, and landing there plays the scene's
 * film. SceneBoard handles touch and flight and asks judge, which tells the round of a hit or a
 * miss. When the film has ended, the round goes on.
 */
import { useRef } from 'react'
import type { FilmHandle, StarterOption, StarterTemplateInputs } from '../types'
import { FrontImageLayer } from './background'
import { SceneBoard } from './SceneBoard'
import { narrowScene } from './sceneGeometry'
import { SoundButtonWithWord } from './sounds'
import { useQuizRound } from './useQuizRound'

const side = 110

/** One of a few things fits into a scene, and brings it to life. */
export const SingleInteractionSelectionPage = (inputs: StarterTemplateInputs) => {
  const { question, isCurrentQuestion } = inputs
  const { statement, soundUri, area, options = [] } = question
  // The question itself is the single item, so there is just one thing to be solved.
  const round = useQuizRound({ ...inputs, introUri: question.bgSoundUri, items: [question] })
  const film = useRef<FilmHandle>(null)

  // Whether the picture was dropped in place is ignored: the right one counts wherever it is let
  // go.
  const judge = (option: StarterOption) => {
    if (option.correct) round.hit()
    else round.miss(option)
    return !!option.correct
  }
  /** It becomes part of the scene, as wide as that. */
  const grows = question.optionScale === 'scale'
  return (
    <SceneBoard
      ref={film}
      question={question}
      optionSize={{ width: side, height: side }}
      columns={options.length > 3 ? 2 : 1}
      isDisabled={!round.isOpen}
      judge={judge}
      // A spot, not an area.
      getArea={() => ({ x: area?.x, y: area?.y })}
      endScale={grows ? narrowScene / side : 1}
      onLand={() => film.current?.play(undefined, () => round.goOn(500))}
      stay={grows ? 500 : 0}
    >
      <FrontImageLayer source={question.frontLogoUri} />
      {isCurrentQuestion && <SoundButtonWithWord word={statement} soundUri={soundUri} replay={round.replay} />}
    </SceneBoard>
  )
}
