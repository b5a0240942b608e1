/*
 * Steps a picture and its word through a short round and then asks for the next question. One
 * timer, `wait`, drives the round: it either counts a rest and runs `goOn`, or guards a sound and
 * runs `hear`. Both read or change `plays`, which sets how long the rest is and whether the word
 * is repeated or the page is left.
 */
import { useEffect, useReducer, useRef } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { Text } from '../../../components/text'
import { GothamFont, size, theme } from '../../../components/theme'
import { SoundButton } from '../../../exercises/question/SoundButton'
import type { FilmHandle, StarterTemplateInputs } from '../types'
import { longestSilence, useWait } from '../usePauses'
import { photo, QuestionBackground } from './background'
import { Film } from './Film'
import { soundButtonSize, yellowFace } from './sounds'

/** How long it waits after the word has been heard so often. */
const waits = [500, 1000, 1500]

/** A picture and its word, which is heard twice. There is nothing to do but to listen. */
export const WordPage = ({ question, isCurrentQuestion, isPause, goNextQuestion }: StarterTemplateInputs) => {
  const { id, statement, soundUri, logoUri, lottieUri, sourceAlign, bgColor, bgLogoUri } = question
  const film = useRef<FilmHandle>(null)
  const plays = useRef(0)
  const wait = useWait(isPause)
  const [replay, sayAgain] = useReducer((count: number) => count + 1, 0)
  // The word starts 450 to the right of its place and slides in once the page is in front.
  const way = useRef(new Animated.Value(450)).current

  // After 0, 1 and 2 plays it rests 500, 1000 and 1500 ms; a third play, by touch, stays at 1500
  // through `Math.min`. Without a sound the page is over after their sum, 3000 ms.
  const waitOn = () => wait.start(waits[Math.min(plays.current, 2)]!, goOn)
  const goOn = () => {
    if (plays.current >= 2) return goNextQuestion({ testId: id, starCount: 3 })
    film.current?.reset()
    film.current?.play()
    sayAgain()
    listen()
  }
  const hear = () => {
    // A sound may end after the page has left the front; counting it would start the timer again.
    if (!isCurrentQuestion) return
    plays.current += 1
    waitOn()
  }
  /** It is heard to its end, unless it hangs on the line. */
  const listen = () => wait.start(longestSilence, hear)
  // biome-ignore lint/correctness/useExhaustiveDependencies: it begins when it comes to the front
  useEffect(() => {
    if (!isCurrentQuestion) return
    waitOn()
    Animated.timing(way, { toValue: 0, duration: 300, easing: Easing.out(Easing.quad), useNativeDriver: true }).start()
    // Leaving the front stops the timer, or `goNextQuestion` could still be called from a page
    // that is behind.
    return wait.cancel
  }, [isCurrentQuestion])

  return (
    <QuestionBackground source={bgLogoUri} backgroundColor={bgColor}>
      <View style={styles.half}>
        <Film ref={film} uri={lottieUri} imageSource={logoUri} sourceAlign={sourceAlign} style={[photo, styles.picture]} />
      </View>
      <Animated.View style={[styles.half, styles.sound, { transform: [{ translateX: way }] }]}>
        {isCurrentQuestion && (
          <SoundButton
            soundUri={soundUri}
            size={soundButtonSize}
            face={yellowFace}
            autoPlay
            autoPlayDelay={200}
            replay={replay}
            // Whoever wants to hear it once more.
            onPlayStart={() => plays.current >= 2 && listen()}
            onPlayEnd={hear}
          />
        )}
        <Text style={styles.word}>{statement}</Text>
      </Animated.View>
    </QuestionBackground>
  )
}

const styles = StyleSheet.create({
  half: { width: size(501), height: size(562), alignItems: 'center', justifyContent: 'center' },
  picture: { width: size(500), height: size(500) },
  sound: { flexDirection: 'row', justifyContent: 'flex-start', gap: size(18), paddingLeft: size(147) },
  word: { ...GothamFont.bold, color: theme.text_color_medium, fontSize: size(45), lineHeight: size(54) },
})
