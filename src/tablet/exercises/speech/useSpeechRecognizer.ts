import { useEffect, useRef, useState } from 'react'
import { RECOGNITION_RECORD_TOTAL_TIME } from '@/core/constants/tests'
import { logLine } from '@/core/diagnostics/logLine'
import { getRecordingPath } from '@/core/files'
import { type Judgement, recognitionModel } from '@/core/models/recognitionModel'
import { i18n } from '@/i18n'
import { type Recording, startRecording } from '@/platform/recorder'
import { useNewest } from '@/platform/useNewest'
import { Toast } from '../../components/toast'

const SPEECH_LEVEL = 750
/** So many loud moments are a voice and no mere noise. */
const VOICE_MOMENTS = 3

type Options = {
  /** A new recording of the same name takes the place of the last one. */
  recordName: string
  sentence: string
  /** After so many milliseconds the recording ends by itself. */
  limit?: number
  /** Both in milliseconds. */
  isOver(silence: number, elapsed: number): boolean
  /** The microphone runs. */
  onStart?(): void
  /** Before it is judged: how long it became, in seconds, or that it could not be kept. */
  onStop?(seconds: number, hasFailed: boolean): void
  /** `hasLeft`: nobody waits for it any more. */
  onJudged(judgement: Judgement, hasVoice: boolean, hasLeft: boolean): void
}

/** Records a sentence until the learner is silent, and has the school judge it. */
export const useSpeechRecognizer = (options: Options) => {
  /** What goes on: nothing, the microphone opens, the learner reads, or the school listens. */
  const [phase, setPhase] = useState<'idle' | 'starting' | 'recording' | 'recognizing'>('idle')
  const latest = useNewest(options)
  const recording = useRef<Recording>(undefined)
  const isGone = useRef(false)

  const { start, stop } = useRef({
    stop: () => {
      logLine('ReactNative onStopMicRecordPress=', !!recording.current)
      recording.current?.stop()
    },
    start: async () => {
      if (recording.current || isGone.current) return
      const { recordName, sentence, limit = RECOGNITION_RECORD_TOTAL_TIME } = latest.current
      const path = getRecordingPath(recordName)
      let elapsed = 0
      let silence = 0
      let loudMoments = 0
      setPhase('starting')
      recording.current = startRecording({
        path,
        limit,
        onStart: () => {
          logLine('ReactNative zarvo startMicRecord')
          setPhase('recording')
          latest.current.onStart?.()
        },
        onLevel: (level) => {
          const isLoud = level >= SPEECH_LEVEL
          elapsed += 100
          silence = isLoud ? 0 : silence + 100
          if (isLoud) loudMoments += 1
          if (latest.current.isOver(silence, elapsed)) stop()
        },
      })
      const isKept = await recording.current.finished.then(
        (seconds) => {
          if (seconds * 1000 >= limit) logLine('ReactNative zarvo autoStopRecord')
          logLine('ReactNative zarvo stopRecord=', recordName, false)
          logLine('ReactNative stopRecord seconds=', seconds)
          latest.current.onStop?.(seconds, false)
          return true
        },
        (error) => {
          logLine('ReactNative zarvo stopRecord=', recordName, true, String(error))
          latest.current.onStop?.(0, true)
          return false
        },
      )
      setPhase('recognizing')
      const judgement = isKept && (await recognitionModel.judge(path, sentence))
      recording.current = undefined
      setPhase('idle')
      if (!judgement) return
      if (!judgement.result && !isGone.current) Toast.show(i18n.t('login:netError'))
      latest.current.onJudged(judgement, loudMoments >= VOICE_MOMENTS, isGone.current)
    },
  }).current

  const { recordName } = options
  useEffect(() => logLine('use zarvo speech', recordName), [recordName])
  useEffect(() => {
    isGone.current = false
    return () => {
      isGone.current = true
      recording.current?.stop()
    }
  }, [])
  return { phase, start, stop }
}
