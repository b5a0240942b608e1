import { useEffect, useRef, useState } from 'react'
import { createRecordingPath } from '@/core/files'
import { i18n } from '@/i18n'
import { type Recording, startRecording } from '@/platform/recorder'
import { useIsHere } from '@/platform/useIsHere'
import { useNewest } from '@/platform/useNewest'
import { Toast } from '../../components/toast'
import { requestAudioPermission } from '../../permissions'

/** In milliseconds. */
const longest = 300_000
/** In seconds. */
const shortest = 1

/** Records one answer. Whoever leaves meanwhile has not given one. */
export const useRecorder = (onRecorded: (path: string) => void) => {
  const [state, setState] = useState<'idle' | 'recording' | 'finishing'>('idle')
  const recording = useRef<Recording>(undefined)
  const isHere = useIsHere()
  const latest = useNewest(onRecorded)

  const begin = async () => {
    if (recording.current || !isHere.current) return
    const path = createRecordingPath()
    let hasStarted = false
    const onStart = () => {
      hasStarted = true
      setState('recording')
    }
    recording.current = startRecording({ path, kilobits: 32, limit: longest, onStart })
    const seconds = await recording.current.finished.catch(() => undefined)
    recording.current = undefined
    if (!isHere.current) return
    setState('idle')
    if (!hasStarted) return Toast.show(i18n.t('test:microphonePermissions'))
    // It was lost, which the recorder says.
    if (seconds === undefined) return
    if (seconds < shortest) Toast.show(i18n.t('homework:tooShort'))
    else latest.current(path)
  }
  const stop = () => {
    if (!recording.current) return
    setState('finishing')
    recording.current.stop()
  }

  useEffect(() => () => recording.current?.stop(), [])

  return { state, toggle: () => (state === 'recording' ? stop() : requestAudioPermission(begin)) }
}
