/*
 * A word is heard and one picture may be chosen, right or wrong. The page keeps the chosen option,
 * and from it follows the status of every picture: its veil, its mark and whether it can still be
 * pressed. The pressed picture then bounces, waits and reports the answer through goNextQuestion.
 * The choice is not reset here, so the question stays answered as long as the page is mounted.
 */
import { useEffect, useRef, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { OptionStatus } from '@/core/constants/tests'
import right from '@/static/starter-test/right.svg'
import wrong from '@/static/starter-test/wrong.svg'
import { screenWidth, size } from '../../../components/theme'
import { Touchable } from '../../../components/touchable'
import { useBounce } from '../../../exercises/choice/PictureOption'
import { PictureMark } from '../../../exercises/choice/StatusMark'
import { SoundButton } from '../../../exercises/question/SoundButton'
import { correctSound, incorrectSound } from '../starterTestSounds'
import type { StarterOption, StarterTemplateInputs } from '../types'
import { QuestionBackground, smallPhoto } from './background'
import { Film } from './Film'
import { plainFace, soundButtonSize } from './sounds'

const { None, Correct, Incorrect, Other } = OptionStatus
const marks = { [Correct]: right, [Incorrect]: wrong }
/**
 * None has no entry, so before the choice the pictures lie under no colour at all.
 */
const veils: Partial<Record<OptionStatus, string>> = {
  [Correct]: 'rgba(0, 0, 0, 0.1)',
  [Incorrect]: 'rgba(255, 255, 255, 0.5)',
  [Other]: 'rgba(255, 255, 255, 0.5)',
}

/** By how many there are; others keep their own size, where that leaves room for all. */
const sizes: Record<number, { side: number; radius: number; gap: number } | undefined> = {
  3: { side: size(190), radius: size(10), gap: size(10) },
  4: { side: size(140), radius: size(8), gap: size(10) },
}
/**
 * For any amount without an entry above. Each picture takes up its side and a gap on both sides:
 * if the screen is 1000 wide and the gap 30, five pictures get 1000 / 5 - 60 = 140 each. With few
 * pictures the limit of size(420) holds instead.
 */
const getOwnSize = (amount: number) => {
  const gap = size(30)
  return { side: Math.min(size(420), screenWidth / amount - 2 * gap), radius: size(14), gap }
}

type OnceOptionProps = {
  option: StarterOption
  amount: number
  status: OptionStatus
  isCurrent: boolean
  onPress(): void
  onOver(): void
}

const OnceOption = ({ option, amount, status, isCurrent, onPress, onOver }: OnceOptionProps) => {
  const { scale, bounce } = useBounce()
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  // Unmounting drops the wait, so that a page that is gone does not move the quiz on.
  useEffect(() => () => clearTimeout(timer.current), [])
  const press = () => {
    // First the choice, so that statuses and sound come at once; the bounce and 1500 ms more leave
    // time to see them before onOver goes to the next question.
    onPress()
    bounce(() => {
      timer.current = setTimeout(onOver, 1500)
    })
  }
  const { side, radius, gap } = sizes[amount] ?? getOwnSize(amount)
  return (
    <Animated.View style={{ marginHorizontal: gap, transform: [{ scale }] }}>
      <Touchable
        style={[smallPhoto, styles.option, { width: side, height: side, borderRadius: radius }]}
        activeOpacity={1}
        disabled={status !== None || !isCurrent}
        onPress={press}
        accessibilityLabel={option.word}
      >
        {/* It plays once, when it can be seen. */}
        <Film
          key={String(isCurrent)}
          uri={option.lottieUri}
          autoPlay={isCurrent}
          imageSource={option.logoUri}
          style={{ width: side, height: side }}
        />
        <View style={[StyleSheet.absoluteFill, styles.over, { backgroundColor: veils[status] }]}>
          <PictureMark status={status} marks={marks} style={styles.mark} />
        </View>
      </Touchable>
    </Animated.View>
  )
}

/** A word is heard and found among pictures. There is one try. */
export const SingleSelectionOncePage = ({ question, isCurrentQuestion, goNextQuestion }: StarterTemplateInputs) => {
  const { id, soundUri, bgColor, bgLogoUri, options = [] } = question
  const [chosen, setChosen] = useState<StarterOption>()

  // The right picture is shown as correct even if another was pressed. With A right and B pressed,
  // A is Correct, B Incorrect and C Other.
  const getStatus = (option: StarterOption) => {
    if (!chosen) return None
    if (option.correct) return Correct
    return option === chosen ? Incorrect : Other
  }
  const choose = (option: StarterOption) => {
    // The first choice stands; a later one changes neither the state nor the sound.
    if (chosen) return
    setChosen(option)
    if (option.correct) correctSound()
    else incorrectSound()
  }
  return (
    <QuestionBackground source={bgLogoUri} backgroundColor={bgColor} style={styles.page}>
      <View style={styles.sound}>
        {isCurrentQuestion && <SoundButton soundUri={soundUri} size={soundButtonSize} face={plainFace} autoPlay />}
      </View>
      <View style={[styles.row, { marginTop: size(options.length === 3 ? 46 : 70) }]}>
        {options.map((option) => (
          <OnceOption
            key={option.id}
            option={option}
            amount={options.length}
            status={getStatus(option)}
            isCurrent={isCurrentQuestion}
            onPress={() => choose(option)}
            onOver={() => goNextQuestion({ testId: id, correct: !!option.correct, id: option.id })}
          />
        ))}
      </View>
    </QuestionBackground>
  )
}

/**
 * The sound row keeps its height without the button, so the pictures do not move when the question
 * becomes current. The veil covers the whole picture and must let touches through to it.
 */
const styles = StyleSheet.create({
  page: { flexDirection: 'column' },
  sound: { height: soundButtonSize },
  row: { flexDirection: 'row' },
  option: { alignItems: 'center', justifyContent: 'center' },
  over: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  mark: { width: size(78), height: size(78) },
})
