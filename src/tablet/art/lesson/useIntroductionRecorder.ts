import { useEffect, useRef, useState } from 'react'
import { createRecordingPath } from '@/core/files'
import { type Recording, startRecording } from '@/platform/recorder'
import { useIsHere } from '@/platform/useIsHere'
import { useNewest } from '@/platform/useNewest'
import { requestAudioPermission } from '../../permissions'
import { LONGEST_INTRODUCTION } from './submitWork'

type Run = { recording?: Recording; finished: Promise<void> }

/** Records what a learner says about a painting, for two minutes at most. */
export const useIntroductionRecorder = (onRecorded: (path: string) => void) => {
  const [isRecording, setIsRecording] = useState(false)
  const [seconds, setSeconds] = useState(0)
  const newest = useNewest(onRecorded)
  const run = useRef<Run>(undefined)
  const isHere = useIsHere()
  useEffect(() => () => run.current?.recording?.stop(), [])
  useEffect(() => {
    if (!isRecording) return
    const timer = setInterval(() => setSeconds((last) => last + 1), 1000)
    return () => {
      clearInterval(timer)
      setSeconds(0)
    }
  }, [isRecording])

  const record = async () => {
    const path = createRecordingPath()
    const recording = startRecording({ path, kilobits: 32, limit: LONGEST_INTRODUCTION, onStart: () => setIsRecording(true) })
    if (run.current) run.current.recording = recording
    try {
      await recording.finished
      if (isHere.current) newest.current(path)
    } catch (error) {
      console.log('nothing recorded, error=', error)
    } finally {
      run.current = undefined
      setIsRecording(false)
    }
  }
  return {
    isRecording,
    seconds,
    /** One at a time, also while the microphone is still being asked for. */
    start: () => {
      if (run.current) return
      const isWanted = () => isHere.current && run.current === own
      let isAllowed = false
      const asked = requestAudioPermission(() => {
        isAllowed = isWanted()
        if (isAllowed) own.finished = record()
      })
      const own: Run = { finished: asked }
      run.current = own
      const forget = () => {
        if (!isAllowed && run.current === own) run.current = undefined
      }
      asked.then(forget, forget)
    },
    /** Resolves when the recording has been handed on. While the microphone is still being asked for, none begins any more. */
    stop: async () => {
      const { recording, finished } = run.current ?? {}
      if (!recording) run.current = undefined
      recording?.stop()
      await finished
    },
  }
}
