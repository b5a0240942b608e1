import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getViewPosition, SCALE_SIZE } from '@/core/utils/scenes'
import { size } from '../../../components/theme'
import type { FilmHandle, StarterOption, StarterTemplateInputs } from '../types'
import { FrontImageLayer, QuestionBackground, QuestionFooter } from './background'
import { DraggableImageOption, type Place } from './DraggableImageOption'
import { Film } from './Film'
import { type Flight, FlyToTarget } from './FlyToTarget'
import { centreIn, narrowScene, sceneHeight, toBox } from './sceneGeometry'
import { SoundButtonWithWord } from './sounds'
import { useQuizRound } from './useQuizRound'

const side = 110 * SCALE_SIZE

/** One of a few things fits into a scene, and brings it to life. */
export const SingleInteractionSelectionPage = (inputs: StarterTemplateInputs) => {
  const { question, isCurrentQuestion } = inputs
  const { statement, soundUri, bgColor, bgLogoUri, frontLogoUri, logoUri, lottieUri, sourceAlign, options = [] } = question
  const round = useQuizRound({ ...inputs, introUri: question.bgSoundUri, items: [question] })
  const film = useRef<FilmHandle>(null)
  const scene = useRef<View>(null)
  const [flight, setFlight] = useState<Flight>()
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  /** It becomes part of the scene, as wide as that. */
  const grows = question.optionScale === 'scale'
  const land = () => {
    film.current?.play(undefined, () => round.goOn(500))
    clearTimeout(timer.current)
    timer.current = setTimeout(() => setFlight(undefined), grows ? 500 : 0)
  }
  const judge = async (option: StarterOption, from: Place) => {
    if (!option.correct) {
      round.miss()
      return false
    }
    round.hit()
    const { pageX, pageY } = await getViewPosition(scene.current)
    const { x, y } = centreIn(toBox({ ...question.area, width: 0, height: 0 }, narrowScene), side, side)
    setFlight({ option, from, to: { x: x + pageX, y: y + pageY } })
    return true
  }

  return (
    <QuestionBackground source={bgLogoUri} backgroundColor={bgColor}>
      <View ref={scene} collapsable={false} style={styles.scene}>
        <Film
          ref={film}
          uri={lottieUri}
          imageSource={logoUri}
          sourceAlign={sourceAlign}
          style={{ width: narrowScene * SCALE_SIZE, height: sceneHeight * SCALE_SIZE }}
        />
      </View>
      <View style={styles.options}>
        {options.map((option) => (
          <DraggableImageOption
            key={option.id}
            option={option}
            width={side}
            height={side}
            isDisabled={!round.isOpen}
            judge={(place) => judge(option, place)}
            style={styles.option}
          />
        ))}
      </View>
      <FrontImageLayer source={frontLogoUri} />
      {flight && <FlyToTarget {...flight} endScale={grows ? narrowScene / 110 : 1} onEnd={land} />}
      {isCurrentQuestion && (
        <QuestionFooter>
          <SoundButtonWithWord word={statement} soundUri={soundUri} replay={round.replay} />
        </QuestionFooter>
      )}
    </QuestionBackground>
  )
}

const styles = StyleSheet.create({
  scene: { borderRadius: size(24), overflow: 'hidden' },
  options: { width: size(334), alignItems: 'center', justifyContent: 'center' },
  option: { marginVertical: size(8) },
})
