import { useEffect, useRef, useState } from 'react'
import { RECORDINGS_FOLDER } from '@/core/files'
import { type Recording, startRecording } from '@/platform/recorder'
import { useNewest } from '@/platform/useNewest'
import { requestAudioPermission } from '../../permissions'
import { LONGEST_INTRODUCTION } from './submitWork'

/** Digits alone can't spell "http", by which a file is known that the school has already. */
const createPath = () => `${RECORDINGS_FOLDER}/sound-${Date.now()}.mp3`

type Run = { recording?: Recording; finished: Promise<void> }

/** Records what a learner says about a painting, for two minutes at most. */
export const useIntroductionRecorder = (onRecorded: (path: string) => void) => {
  const [isRecording, setIsRecording] = useState(false)
  const [seconds, setSeconds] = useState(0)
  const newest = useNewest(onRecorded)
  const run = useRef<Run>(undefined)
  const hasGone = useRef(false)
  useEffect(() => {
    hasGone.current = false
    return () => {
      hasGone.current = true
      run.current?.recording?.stop()
    }
  }, [])
  useEffect(() => {
    if (!isRecording) return
    const timer = setInterval(() => setSeconds((last) => last + 1), 1000)
    return () => {
      clearInterval(timer)
      setSeconds(0)
    }
  }, [isRecording])

  const record = async () => {
    const path = createPath()
    const recording = startRecording({ path, kilobits: 32, limit: LONGEST_INTRODUCTION, onStart: () => setIsRecording(true) })
    if (run.current) run.current.recording = recording
    try {
      await recording.finished
      if (!hasGone.current) newest.current(path)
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
      let isAllowed = false
      const asked = requestAudioPermission(() => {
        isAllowed = true
        if (!hasGone.current && run.current) run.current.finished = record()
      })
      run.current = { finished: asked }
      const forget = () => {
        if (!isAllowed || hasGone.current) run.current = undefined
      }
      asked.then(forget, forget)
    },
    /** Resolves when the recording has been handed on. */
    stop: async () => {
      run.current?.recording?.stop()
      await run.current?.finished
    },
  }
}
