import { useEffect, useRef, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { eventEmitter } from '@/core/events'
import { getRecordingPath } from '@/core/files'
import { type Judgement, recognitionModel } from '@/core/models/recognitionModel'
import { sharedAudioPlayer } from '@/core/sound/sharedAudioPlayer'
import { recognitionCompleteSound, starSound } from '@/core/sound/soundEffects'
import { pressOnce } from '@/core/utils/taps'
import { FiveStarRow } from '../../components/fiveStarRow'
import { size } from '../../components/theme'
import { requestAudioPermission } from '../../permissions'
import { SoundButton } from '../question/SoundButton'
import type { QuestionProps } from '../question/types'
import { useTimer } from '../useTimer'
import { getStars, isReadingOver, judgeReading, type RecognitionAnswer } from './judging'
import { RecognizingText, RecordButton } from './RecordButtons'
import { RecordPlayButton } from './RecordPlayButton'
import { useSpeechRecognizer } from './useSpeechRecognizer'

type RecognitionControlProps = Pick<QuestionProps, 'autoPlayDelay' | 'autoRecord' | 'setIsRecognizing' | 'isAdultStyle'> & {
  recordName: string
  sentence: string
  /** Read out before the learner reads. */
  soundUri?: string
  /** How long the answer takes to say, where that is something else. */
  answerSoundUri?: string
  /** The last reading. It goes when a new one begins. */
  result?: RecognitionAnswer
  onResult(result?: RecognitionAnswer): void
  /** Nothing is recorded any more. */
  isComplete: boolean
  /** An exam does not tell how it was. */
  hideStar: boolean
  isDialogue?: boolean
  style?: StyleProp<ViewStyle>
}

const usePromptSeconds = (path?: string) => {
  const [seconds, setSeconds] = useState(2)
  useEffect(() => {
    if (!path) return
    sharedAudioPlayer.getFileDuration(path).then(
      (duration) => setSeconds(Math.max(1, duration)),
      () => {},
    )
  }, [path])
  return seconds
}

/** Everything for reading a sentence aloud: the prompt, the microphone, the stars and the learner's own voice. */
export const RecognitionControl = ({
  recordName,
  sentence,
  soundUri,
  answerSoundUri,
  result,
  onResult,
  isComplete,
  hideStar,
  isDialogue,
  autoPlayDelay,
  autoRecord = false,
  setIsRecognizing,
  isAdultStyle,
  style,
}: RecognitionControlProps) => {
  const promptSeconds = usePromptSeconds(answerSoundUri || soundUri)
  const [wasAnswered] = useState(!!result)
  const attempts = useRef(0)
  // biome-ignore lint/correctness/useExhaustiveDependencies: another sentence is read for the first time
  useEffect(() => {
    attempts.current = 0
  }, [recordName])
  const hasStartedByItself = useRef(false)
  const doneSound = useTimer()
  const starsSound = useTimer()

  const judge = (judgement: Judgement, hasVoice: boolean, hasLeft: boolean) => {
    if (hasVoice && judgement.result) attempts.current += 1
    const reading = judgement.result && judgeReading(judgement.result, hasVoice ? attempts.current : 0)
    const starCount = reading && getStars(reading.score)
    recognitionModel.report(sentence, judgement, starCount)
    if (!reading || hasLeft) return
    onResult(reading)
    if (hideStar) return
    doneSound.start(recognitionCompleteSound, 500)
    starsSound.start(() => starSound(starCount), 1400)
    eventEmitter.emit('EVENT_RECOGNITION_CHECK_GUIDE', starCount! >= 3)
  }
  const { phase, start, stop } = useSpeechRecognizer({
    recordName,
    sentence,
    isOver: (silence, elapsed) => isReadingOver(silence, elapsed, promptSeconds, isDialogue),
    onStart: () => onResult(undefined),
    onJudged: judge,
  })
  const isBusy = phase !== 'idle'
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change is told
  useEffect(() => setIsRecognizing?.(isBusy), [isBusy])

  const record = () => {
    doneSound.cancel()
    starsSound.cancel()
    requestAudioPermission(start)
  }
  const followPrompt = (isFinished: boolean) => {
    if (!isFinished || !autoRecord || isComplete || result || hasStartedByItself.current) return
    hasStartedByItself.current = true
    record()
  }

  return (
    <View style={[styles.control, style]}>
      {result && !hideStar && <FiveStarRow starCount={getStars(result.score)} size={size(48)} animating />}
      <View style={styles.row}>
        <SoundButton
          soundUri={soundUri}
          disabled={isBusy || !soundUri}
          autoPlay={!isComplete && !wasAnswered}
          autoPlayDelay={autoPlayDelay}
          onPlayEnd={followPrompt}
          style={!soundUri && styles.hidden}
        />
        <RecordButton
          isRecording={phase === 'recording'}
          disabled={isComplete || phase === 'recognizing'}
          isAdultStyle={isAdultStyle}
          onPress={() => pressOnce(phase === 'recording' ? stop : record)}
        />
        <View style={styles.ownVoice}>{result && <RecordPlayButton path={getRecordingPath(recordName)} />}</View>
      </View>
      <View style={styles.note}>{phase === 'recognizing' && <RecognizingText />}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  control: { alignItems: 'center', justifyContent: 'flex-end' },
  row: { flexDirection: 'row', alignItems: 'center' },
  hidden: { opacity: 0 },
  ownVoice: { width: size(60) },
  note: { height: size(32) },
})
