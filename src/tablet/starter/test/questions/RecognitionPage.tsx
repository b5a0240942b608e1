/*
 * A child hears a sentence, reads it aloud into the recognizer and gets one to three stars. The
 * page plays the film and shows the control section while the question is current; the section
 * runs the recording and judges it. Its stars state closes both buttons once there is a result,
 * and two waits then bring first the praise and later the report. That report comes back to the
 * page, which passes it to goNextQuestion.
 */
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useClassStart } from '@/core/models/classroomModel'
import { pressOnce } from '@/core/utils/taps'
import { Text } from '../../../components/text'
import { GothamFont, size, theme } from '../../../components/theme'
import { SoundButton } from '../../../exercises/question/SoundButton'
import { convertToPercent } from '../../../exercises/scores'
import { RecognizingText, RecordButton } from '../../../exercises/speech/RecordButtons'
import { useSpeechRecognizer } from '../../../exercises/speech/useSpeechRecognizer'
import { requestAudioPermission } from '../../../permissions'
import { StarSection } from '../StarSection'
import { playEncourageSound } from '../starterTestSounds'
import type { FilmHandle, StarterTemplateInputs } from '../types'
import { useWait } from '../usePauses'
import { photo, QuestionBackground } from './background'
import { Film } from './Film'
import { plainFace } from './sounds'

/**
 * Shared by the second star and by the correct flag that the page reports, so two stars or more go
 * together with a correct answer.
 */
const correctFrom = 60
/**
 * 75 gives 3 stars, 74 and 60 give 2, 59 and below give 1. It never gives 0, and the section
 * relies on that: 0 stars there means not judged yet.
 */
const getStars = (percent: number) => (percent >= 75 ? 3 : percent >= correctFrom ? 2 : 1)
/** A child takes a breath; nobody is cut off before this. In milliseconds. */
const isOver = (silence: number, elapsed: number) => silence >= 1000 && elapsed >= 2500

type RecognitionControlSectionProps = {
  soundUri?: string
  recordName: string
  sentence: string
  isPause: boolean
  onSoundPlayBegin(): void
  onRecognitionEnd(stars: number, percent: number): void
}

/** The sentence is heard, then read aloud, and earns stars. */
const RecognitionControlSection = ({ isPause, onRecognitionEnd, ...section }: RecognitionControlSectionProps) => {
  // 0 until a result has been judged. Any other value shows the stars and disables both buttons,
  // so a sentence that has been judged is not read a second time.
  const [stars, setStars] = useState(0)
  const praise = useWait(false)
  // This wait is given the pause state, while the one for the praise is not.
  const report = useWait(isPause)
  const { phase, start, stop } = useSpeechRecognizer({
    recordName: section.recordName,
    sentence: section.sentence,
    isOver,
    onJudged: ({ result }, _, hasLeft) => {
      // Without a result, during a pause or after leaving, nothing is set. The stars stay at 0, so
      // the sentence can be read again as soon as the phase is idle.
      if (hasLeft || isPause || !result) return
      const percent = convertToPercent(result.score)
      const won = getStars(percent)
      setStars(won)
      praise.start(500, () => playEncourageSound(won))
      // Both waits start at the same moment, so the report follows 2900 ms after the praise
      // begins. It uses the values of this attempt, not the state.
      report.start(3400, () => onRecognitionEnd(won, percent), 'ends')
    },
  })
  // The recorder's stop is handed over as the handler for the start of a class, so that a
  // recording does not run on into it.
  useClassStart(stop)
  const isRecording = phase === 'recording'
  const press = () => {
    // The same button starts and stops. In a phase that is neither recording nor idle a press does
    // nothing.
    if (isRecording) stop()
    else if (phase === 'idle' && !stars && !isPause) requestAudioPermission(start)
  }
  return (
    <View style={styles.control}>
      <View style={styles.stars}>{stars > 0 && <StarSection starCount={stars} />}</View>
      <View style={styles.buttons}>
        <SoundButton
          soundUri={section.soundUri}
          size={size(59)}
          face={plainFace}
          autoPlay
          autoPlayDelay={500}
          disabled={phase !== 'idle' || stars > 0}
          onPlayStart={section.onSoundPlayBegin}
        />
        <RecordButton
          isRecording={isRecording}
          disabled={phase === 'recognizing' || stars > 0}
          onPress={() => pressOnce(press)}
        />
        {/* The record button stands in the middle. */}
        <View style={styles.balance} />
      </View>
      <View style={styles.working}>{phase === 'recognizing' && <RecognizingText />}</View>
    </View>
  )
}

/** A sentence to read aloud, with its picture. */
export const RecognitionPage = ({ question, isCurrentQuestion, isPause, goNextQuestion }: StarterTemplateInputs) => {
  const { id, statement = '', soundUri, logoUri, lottieUri, sourceAlign, bgColor, bgLogoUri } = question
  const film = useRef<FilmHandle>(null)
  useEffect(() => {
    // Runs again whenever the question becomes current, so the film also plays on a return to it.
    if (!isCurrentQuestion) return
    // The first question's animation comes a moment after it.
    const timer = setTimeout(() => film.current?.play(), 20)
    // Leaving within the 20 ms drops the timer, and the film of a page that is no longer current
    // stays still.
    return () => clearTimeout(timer)
  }, [isCurrentQuestion])
  // The control section exists only while the question is current. Leaving unmounts it together
  // with its stars, so coming back begins with a fresh attempt. The film is played once more
  // whenever the sound of the sentence starts.
  return (
    <QuestionBackground source={bgLogoUri} backgroundColor={bgColor}>
      <View style={styles.half}>
        <Film
          ref={film}
          uri={lottieUri}
          imageSource={logoUri}
          imageProps={{ resizeMode: 'cover' }}
          sourceAlign={sourceAlign}
          style={[photo, styles.picture]}
        />
      </View>
      <View style={[styles.half, styles.reading]}>
        {isCurrentQuestion && (
          <>
            <Text style={styles.sentence}>{statement}</Text>
            <RecognitionControlSection
              soundUri={soundUri}
              recordName={String(id)}
              sentence={statement}
              isPause={isPause}
              onSoundPlayBegin={() => film.current?.play()}
              onRecognitionEnd={(starCount, score) =>
                goNextQuestion({ testId: id, starCount, score, correct: score >= correctFrom })
              }
            />
          </>
        )}
      </View>
    </QuestionBackground>
  )
}

/**
 * The stars and the working line have fixed heights, so the buttons keep their place when either
 * of them appears or goes.
 */
const styles = StyleSheet.create({
  half: { width: size(501), height: size(562), alignItems: 'center', justifyContent: 'center' },
  picture: { width: size(501), height: size(562) },
  reading: { justifyContent: 'flex-end' },
  sentence: {
    ...GothamFont.bold,
    marginBottom: size(72),
    marginHorizontal: size(24),
    color: theme.text_color_medium,
    fontSize: size(45),
    lineHeight: size(54),
    textAlign: 'center',
  },
  control: { alignItems: 'center' },
  stars: { height: size(58), marginBottom: size(12) },
  buttons: { flexDirection: 'row', alignItems: 'center' },
  balance: { width: size(59) },
  working: { height: size(40), paddingTop: size(8) },
})
