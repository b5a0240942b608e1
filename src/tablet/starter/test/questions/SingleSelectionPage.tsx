/*
 * A sentence is heard and the child tries pictures until the right one is found. Each ImageOption
 * shows its own reaction, while the page counts the wrong tries in a star counter. The right
 * picture closes all the others and, a second later, the stars that are left go to
 * onQuestionFinish. Unlike the reaction, which stays inside the picture, the closing is state of
 * the page.
 */
import { useEffect, useRef, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { OptionStatus } from '@/core/constants/tests'
import { SCALE_SIZE } from '@/core/utils/scenes'
import scatter from '@/static/animated/starter-test/star-scatter.json'
import right from '@/static/starter-test/right.svg'
import { LottieView } from '../../../components/lottieView'
import { screenWidth, size } from '../../../components/theme'
import { Touchable } from '../../../components/touchable'
import { PictureMark } from '../../../exercises/choice/StatusMark'
import { createStarCounter } from '../scores'
import { correctSound, incorrectSound } from '../starterTestSounds'
import type { FilmHandle, StarterOption, StarterTemplateInputs } from '../types'
import { photo, QuestionBackground } from './background'
import { Film } from './Film'
import { SoundButtonWithWord } from './sounds'
import { useShake } from './useShake'

/**
 * Half of it is the margin on every side of a picture, so each takes up its width plus one gap. If
 * the screen were 1200 wide and the gap 32, four pictures could be 1200 / 4 - 32 = 268 wide and
 * would fill the row exactly.
 */
const gap = size(32)

type ImageOptionProps = { option: StarterOption; width: number; isDisabled: boolean; onPress(): void }

const ImageOption = ({ option, width, isDisabled, onPress }: ImageOptionProps) => {
  const { correct, lottieLoop = false, logoUri, lottieUri, word } = option
  const film = useRef<FilmHandle>(null)
  // Set by the right picture alone and never taken back, so the stars and the mark stay until it
  // is unmounted.
  const [isChosen, setIsChosen] = useState(false)
  const { x, shake } = useShake()
  const press = () => {
    onPress()
    if (correct) {
      // A film that loops is running already and is not started again.
      if (!lottieLoop) film.current?.play()
      setIsChosen(true)
      correctSound()
    } else {
      // A looping picture does not shake when it is wrong; the sound is its whole answer.
      if (!lottieLoop) shake()
      incorrectSound()
    }
  }
  // Animations are drawn higher than they are wide, pictures of words are not.
  const height = lottieUri ? (375 / 334) * width : width
  return (
    <Animated.View style={[styles.option, { transform: [{ translateX: x }] }]}>
      <Touchable activeOpacity={1} disabled={isDisabled} onPress={press} accessibilityLabel={word}>
        <Film ref={film} uri={lottieUri} loop={lottieLoop} imageSource={logoUri} style={[photo, { width, height }]} />
        {isChosen && (
          <View style={styles.praise}>
            <LottieView lottieSource={scatter} lottieProps={{ autoPlay: true }} style={styles.scatter} />
            <PictureMark status={OptionStatus.Correct} marks={{ [OptionStatus.Correct]: right }} style={styles.mark} />
          </View>
        )}
      </Touchable>
    </Animated.View>
  )
}

/** Something is said, and one of the pictures shows it. */
export const SingleSelectionPage = ({ question, isCurrentQuestion, onQuestionFinish }: StarterTemplateInputs) => {
  const { id, statement, soundUri, bgColor, bgLogoUri, options = [] } = question
  const [isAnswered, setIsAnswered] = useState(false)
  // The function itself is passed, so React calls it once, on the first render. The counter lives
  // as long as the page and changes without drawing it again.
  const [stars] = useState(createStarCounter)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  // The finish is not reported if the page is unmounted within that second.
  useEffect(() => () => clearTimeout(timer.current), [])

  const choose = (option: StarterOption) => {
    // A wrong picture costs stars but closes nothing, so the child can go on trying. The option's
    // id goes along with the question's.
    if (!option.correct) return stars.minusStar(id, option.id)
    // Disables all pictures, so there are no further tries while the timer runs.
    setIsAnswered(true)
    timer.current = setTimeout(() => onQuestionFinish({ testId: id, starCount: stars.getStarCount() }), 1000)
  }
  return (
    <QuestionBackground source={bgLogoUri} backgroundColor={bgColor}>
      {options.map((option) => (
        <ImageOption
          key={option.id}
          option={option}
          width={Math.min(334 * SCALE_SIZE, screenWidth / options.length - gap)}
          isDisabled={isAnswered || !isCurrentQuestion}
          onPress={() => choose(option)}
        />
      ))}
      {isCurrentQuestion && <SoundButtonWithWord word={statement} soundUri={soundUri} autoPlay autoPlayDelay={500} />}
    </QuestionBackground>
  )
}

/**
 * The praise lies over the picture without taking touches, and the scattered stars are positioned
 * absolutely so that they do not push the mark out of the middle.
 */
const styles = StyleSheet.create({
  option: { margin: gap / 2 },
  praise: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  scatter: { position: 'absolute', width: size(341), height: size(341) },
  mark: { width: size(72), height: size(72) },
})
