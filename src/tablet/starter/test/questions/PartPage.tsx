/*
 * Each word of the round is heard, and the child touches the thing in the scene that it names.
 * useQuizRound holds which option is expected and whether touches count; the page keeps the marks
 * of what has been found. A touch on an area goes to touch, which either reports a miss or plays
 * the film, adds a mark, reports the hit and lets the round go on. Options that have a mark lose
 * their touch areas, so the list of marks also decides what can still be touched.
 */
import { useRef, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { SCALE_SIZE } from '@/core/utils/scenes'
import { Loop } from '@/platform/loop'
import finger from '@/static/icons/finger.svg'
import { Picture } from '../../../components/picture'
import { screenWidth, size } from '../../../components/theme'
import { Touchable } from '../../../components/touchable'
import { SoundButton } from '../../../exercises/question/SoundButton'
import { correctSound, incorrectSound } from '../starterTestSounds'
import type { Area, FilmHandle, StarterOption, StarterTemplateInputs } from '../types'
import { useWait } from '../usePauses'
import { AnswerMark } from './AnswerMark'
import { photo, QuestionBackground, QuestionFooter } from './background'
import { Film } from './Film'
import { createMark, type Mark } from './partMarks'
import { sceneHeight, toBox, wideScene } from './sceneGeometry'
import { soundButtonSize, yellowFace } from './sounds'
import { useQuizRound } from './useQuizRound'

const scene = { width: wideScene * SCALE_SIZE, height: sceneHeight * SCALE_SIZE }
const pitch = size(60)
/** How far a word may stand out beside the scene, so that all of it can be seen. */
const getLimits = (word = ''): [number, number] => {
  // What is left of the margin beside the scene once room for the word is set aside. A word of 3
  // letters sets aside size(66 + 57) = size(123). When the margin is narrower than that, the value
  // is negative and both limits move inside the scene.
  const beside = (screenWidth - scene.width) / 2 - size(66 + 19 * word.length)
  return [-beside, scene.width + beside]
}

type AreaOptionProps = {
  option: StarterOption
  isDisabled: boolean
  /** Points at it. */
  showGuideHand?: boolean
  style?: StyleProp<ViewStyle>
  onPress(area: Area): void
}

/** What can be touched of a thing in the scene. */
export const AreaOption = ({ option, isDisabled, showGuideHand = false, style, onPress }: AreaOptionProps) =>
  (option.areas ?? []).map((area, index) => {
    // An option may have several areas, and each gets its own touchable. All of them carry the
    // same word, but onPress hands back the area that was really touched, so that the mark can be
    // made for that one.
    const { x, y, width, height } = toBox(area)
    return (
      <Touchable
        key={index}
        style={[{ position: 'absolute', left: x, top: y, width, height }, style]}
        disabled={isDisabled}
        onPress={() => onPress(area)}
        accessibilityLabel={option.word}
      >
        {showGuideHand && (
          <Loop duration={1000} at={[0, 1, 2]} y={[0, size(10), 0]} style={styles.hand}>
            <Picture source={finger} style={StyleSheet.absoluteFill} />
          </Loop>
        )}
      </Touchable>
    )
  })

/** Words are heard one after the other, and what they name is touched in a scene. */
export const PartPage = (inputs: StarterTemplateInputs) => {
  const { question, isCurrentQuestion, isPause } = inputs
  // The default stands in for undefined alone. A lineColor that is null or empty passes through,
  // and the marks below then turn it into white, not black.
  const { logoUri, lottieUri, bgLogoUri, lineColor = '#000000', options = [] } = question
  // What cannot be touched is never asked for.
  const items = options.filter(({ areas }) => areas?.length)
  const round = useQuizRound({ ...inputs, introUri: question.soundUri, items })
  const { expected, isOpen } = round
  const film = useRef<FilmHandle>(null)
  const reminder = useWait(isPause)
  const [marks, setMarks] = useState<Mark[]>([])

  const touch = (option: StarterOption, area: Area) => {
    // There may be no expected word, and the round may be closed to answers; such touches neither
    // count nor make a sound.
    if (!expected || !isOpen) return
    // Compared by identity, so the expected option has to be the very object from the question's
    // options; an equal copy would count as a miss.
    if (option !== expected) {
      round.miss(option)
      return incorrectSound()
    }
    // Compared with undefined, so that a part of the film that begins at 0 is played as well.
    if (option.begin !== undefined && option.end !== undefined) film.current?.play(option)
    // The marks already there are passed along with the limits and the pitch, so a new mark is
    // made with knowledge of the others.
    setMarks([...marks, createMark(option, area, marks, { limits: getLimits(option.word), pitch })])
    round.hit()
    correctSound()
    round.goOn(2000)
  }
  const remind = () => {
    // The old wait is dropped first, so hearing the word again starts the ten seconds afresh.
    reminder.cancel()
    // There is one mark for each thing found. With 3 items the reminder can start at 0, 1 or 2
    // marks; at 3 nothing is left to be asked for.
    if (marks.length < items.length) reminder.start(10_000, round.say, 'stands')
  }

  return (
    <QuestionBackground source={bgLogoUri}>
      <View style={scene}>
        <Film ref={film} uri={lottieUri} imageSource={logoUri} style={[scene, photo]} />
        {marks.map((mark) => (
          <AnswerMark key={mark.id} {...mark} color={lineColor || '#FFFFFF'} />
        ))}
        {/* Where two things overlap, the one that is asked for first lies on top. */}
        {items
          .filter(({ id }) => !marks.some((mark) => mark.id === id))
          .reverse()
          .map((option) => (
            <AreaOption key={option.id} option={option} isDisabled={!isOpen} onPress={(area) => touch(option, area)} />
          ))}
      </View>
      {isCurrentQuestion && expected && (
        <QuestionFooter>
          <SoundButton
            soundUri={expected.soundUri}
            size={soundButtonSize}
            face={yellowFace}
            replay={round.replay}
            onPlayEnd={remind}
          />
        </QuestionFooter>
      )}
    </QuestionBackground>
  )
}

const styles = StyleSheet.create({
  // Its tip lies in the middle of what it points at.
  hand: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: size(72),
    height: size(72),
    marginLeft: size(-37),
    pointerEvents: 'none',
  },
})
