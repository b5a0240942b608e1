import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getViewPosition, SCALE_SIZE } from '@/core/utils/scenes'
import { size } from '../../../components/theme'
import type { FilmHandle, Segment, StarterOption, StarterTemplateInputs } from '../types'
import { QuestionBackground, QuestionFooter } from './background'
import { DraggableImageOption, type Place } from './DraggableImageOption'
import { Film } from './Film'
import { type Flight, FlyToTarget } from './FlyToTarget'
import { centreIn, isInside, narrowScene, sceneHeight, toBox, wideScene } from './sceneGeometry'
import { SoundButtonWithWord } from './sounds'
import { useQuizRound } from './useQuizRound'

const isWhole = (segment?: Segment): segment is Segment => segment?.begin !== undefined && !!segment.end

/** Things are put where they belong in a scene, which answers to it. */
export const MultiSelectionPage = (inputs: StarterTemplateInputs) => {
  const { question, isCurrentQuestion } = inputs
  const { bgColor, bgLogoUri, logoUri, lottieUri, sourceAlign, optionAlign, options = [] } = question
  const { start, success, fail } = question.lottieDuration ?? {}
  const targets = options.filter(({ correct }) => correct)
  const round = useQuizRound({ ...inputs, introUri: question.soundUri, items: targets.length ? targets : options })

  const film = useRef<FilmHandle>(null)
  const scene = useRef<View>(null)
  const [flight, setFlight] = useState<Flight>()

  const isWide = optionAlign === 'vertical'
  const sceneWidth = isWide ? wideScene : narrowScene
  const [width, height] = (isWide ? [149, 66] : [110, 110]).map((side) => side * SCALE_SIZE) as [number, number]

  /** The scene may answer as soon as something flies towards it. */
  const answer = useRef<Promise<void>>(undefined)
  const playsAtOnce = question.lottiePlayAt === 'start' && !isWhole(success)
  const land = () => {
    const { expected } = round
    setFlight(undefined)
    const goOn = () => round.goOn(round.index + 1 < (targets.length || options.length) ? 0 : 500)
    if (isWhole(success)) film.current?.play(success, goOn)
    else if (playsAtOnce) answer.current?.then(goOn)
    else if (question.lottiePlayAt) film.current?.play(expected, goOn)
    else goOn()
  }
  const refuse = (showsIt: boolean) => {
    round.miss()
    if (showsIt && fail) film.current?.play(fail)
    return false
  }
  const judge = async (option: StarterOption, from: Place, wasDragged: boolean) => {
    const { pageX, pageY } = await getViewPosition(scene.current)
    const area = toBox(option.area ?? {}, sceneWidth)
    const centre = { x: from.pageX - pageX + from.width / 2, y: from.pageY - pageY + from.height / 2 }
    const isThere = !wasDragged || isInside(area, centre)
    if (!isThere || option !== round.expected) return refuse(!wasDragged || !isThere)
    const place = centreIn(area, width, height)
    setFlight({ option, from, to: { x: place.x + pageX, y: place.y + pageY } })
    if (playsAtOnce) answer.current = new Promise((resolve) => film.current?.play(option, resolve))
    round.hit()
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
          style={{ width: sceneWidth * SCALE_SIZE, height: sceneHeight * SCALE_SIZE }}
        />
      </View>
      <View style={[styles.options, !isWide && options.length > 2 && styles.row]}>
        {options.map((option) => (
          <DraggableImageOption
            key={option.id}
            option={option}
            width={width}
            height={height}
            isDraggable
            isDisabled={!round.isOpen}
            onTouch={() => start && film.current?.play(start)}
            judge={(place, wasDragged) => judge(option, place, wasDragged)}
            style={styles.option}
          />
        ))}
      </View>
      {flight && <FlyToTarget {...flight} key={flight.option.id} endScale={Number(question.optionScale) || 0.4} onEnd={land} />}
      {isCurrentQuestion && round.expected && (
        <QuestionFooter>
          <SoundButtonWithWord word={round.expected.word} soundUri={round.expected.soundUri} replay={round.replay} />
        </QuestionFooter>
      )}
    </QuestionBackground>
  )
}

const styles = StyleSheet.create({
  scene: { borderRadius: size(24), overflow: 'hidden' },
  options: { zIndex: 2, alignItems: 'center', justifyContent: 'center', marginLeft: size(40) },
  row: { flexDirection: 'row' },
  option: { margin: size(10) },
})
