/*
 * Objects in a scene are chosen by touch, either the one that is named or, in random order,
 * whichever the child likes. Each SceneOption asks judge whether it was right, then shakes or
 * makes its move, and calls goOn of the round when it is over. Animations of the scene are started
 * through deviceBus, on which the page listens while it is current. The films of these layers are
 * kept in a ref by the number that the events carry.
 */
import { useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { deviceBus } from '@/core/events'
import { useNewest } from '@/platform/useNewest'
import { findFilm } from '../films'
import { correctSound, incorrectSound } from '../starterTestSounds'
import type { FilmHandle, Point, StarterOption, StarterTemplateInputs } from '../types'
import { FrontImageLayer, QuestionBackground } from './background'
import { Film } from './Film'
import { SceneOption } from './SceneOption'
import { toPage, toRealSize } from './sceneMoves'
import { SoundButtonWithWord } from './sounds'
import { useQuizRound } from './useQuizRound'

type Standing = StarterOption & { point: Point }
/**
 * An option needs a point and something to draw: a film that findFilm knows, or else a picture.
 * One with an unknown film and no picture is left out.
 */
const stands = (option: StarterOption): option is Standing => !!option.point && !!(findFilm(option.lottieUri) || option.logoUri)

type ExtendAnimationLayerProps = { uri: string; point: Point; zIndex: number; ref: (film: FilmHandle | null) => void }

/** An animation of the scene itself, which plays along when something is chosen. */
const ExtendAnimationLayer = ({ uri, point, zIndex, ref }: ExtendAnimationLayerProps) => {
  const { w, h } = findFilm(uri) ?? {}
  const [width, height] = [toRealSize(w), toRealSize(h)]
  const { x, y } = toPage(point)
  return (
    <View style={[styles.layer, { zIndex, left: x - width / 4, top: y - height / 4, width, height }]}>
      <Film ref={ref} uri={uri} style={{ width, height }} />
    </View>
  )
}

/** Objects that live in a scene as large as the page are touched when they are named, or in any order and counted. */
export const SceneSelectionPage = (inputs: StarterTemplateInputs) => {
  const { question, isCurrentQuestion } = inputs
  const { bgColor, bgLogoUri, logoUri, frontLogoUri, optionMoveMode, optionPlaySequence, options = [] } = question
  // What cannot be seen is never asked for.
  const items = options.filter(stands)
  const round = useQuizRound({ ...inputs, introUri: question.soundUri, items })
  const { expected, index } = round
  // Then the expected option merely counts the turns: any object is accepted for it, and its word
  // is what the sound button offers.
  const isRandom = optionPlaySequence === 'random'

  const films = useRef<(FilmHandle | null)[]>([])
  // The order matters: the place in this list is the layer number in the events. 0 plays along
  // with a move and 1 after it.
  const layers = [
    { uri: question.lottieUri, point: question.lottiePoint },
    { uri: question.lottie1Uri, point: question.lottie1Point },
  ]
  // One layer with both a uri and a point is enough. The objects then emit events for both layers,
  // including one that is not drawn.
  const hasLayers = layers.some(({ uri, point }) => uri && point)
  const playLayer = useNewest((layer: number, onEnd?: () => void) => {
    const film = films.current[layer]
    // Layer 0 takes the expected option's duration, layer 1 its duration1.
    if (film) film.play(layer ? expected?.duration1 : expected?.duration, onEnd)
    else onEnd?.()
  })
  useEffect(() => {
    if (!isCurrentQuestion) return
    // Read through current at the time of the event, so the newest expected option is used without
    // subscribing anew. What on returns serves as the cleanup of the effect.
    return deviceBus.on('EVENT_PLAY_EXTEND_ANIMATION', (layer, onEnd) => playLayer.current(layer, onEnd))
  }, [isCurrentQuestion])

  const judge = (option: Standing) => {
    if (!expected) return false
    // With three objects in random order, touching the third one first is still a hit. In the
    // named order the same touch is a miss, and false makes the object shake.
    if (!isRandom && option !== expected) {
      round.miss(option)
      incorrectSound()
      return false
    }
    round.hit()
    correctSound()
    return true
  }

  return (
    <QuestionBackground source={bgLogoUri || logoUri} backgroundColor={bgColor}>
      {items.map((option) => (
        <SceneOption
          key={option.id}
          option={option}
          // In any order the first that is chosen takes the first place, the second the second.
          away={(isRandom && expected?.away) || option.away}
          moveMode={optionMoveMode}
          isDisabled={!round.isOpen}
          isOnTop={isRandom || option === expected}
          judge={() => judge(option)}
          hasLayers={hasLayers}
          onOver={round.goOn}
        />
      ))}
      {isCurrentQuestion &&
        layers.map(
          ({ uri, point }, layer) =>
            uri &&
            point && (
              <ExtendAnimationLayer
                key={uri}
                ref={(film) => {
                  // React passes null when the layer is unmounted, which empties its entry, so
                  // playLayer does not call a film that is gone.
                  films.current[layer] = film
                }}
                uri={uri}
                point={point}
                zIndex={2 - layer}
              />
            ),
        )}
      <FrontImageLayer source={frontLogoUri} />
      {isCurrentQuestion && index >= 0 && (
        <SoundButtonWithWord word={expected?.word} soundUri={expected?.soundUri} replay={round.replay} />
      )}
    </QuestionBackground>
  )
}

/**
 * The layers are drawn after the objects and with a zIndex of 2 or 1, as the objects have. Touches
 * must pass through them to reach what lies below.
 */
const styles = StyleSheet.create({ layer: { position: 'absolute', pointerEvents: 'none' } })
