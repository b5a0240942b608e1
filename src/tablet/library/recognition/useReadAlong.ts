import { useEffect, useRef, useState } from 'react'
import { AppState } from 'react-native'
import { permissions } from '@/platform/permissions'
import { startRecording } from '@/platform/recorder'
import type { Listen } from '@/platform/speechModel'
import { useNewest } from '@/platform/useNewest'
import { requestAudioPermission } from '../../permissions'
import type { PhonemeDictionary } from '../bookModels'
import { followPage } from './followPage'
import { createWindows } from './windows'

type ReadAlong = {
  ear?: Listen
  dictionary: PhonemeDictionary
  words: string[]
  /** The learner is to read. */
  isWanted: boolean
  /** Something else is heard just now, which must not count. */
  isPaused: boolean
  onStart(): void
  onRecognizing(word: number): void
  onRecognized(word: number): void
  onLevel(level: number): void
  onFinish(): void
}

const useIsAppActive = () => {
  const [isActive, setIsActive] = useState(AppState.currentState !== 'background')
  useEffect(() => {
    const watching = AppState.addEventListener('change', (state) => setIsActive(state === 'active'))
    return () => watching.remove()
  }, [])
  return isActive
}

/** Listens to the learner, who reads the words of a page. The microphone is on only as long as that is wanted. */
export const useReadAlong = (options: ReadAlong) => {
  const { ear, dictionary, words, isWanted } = options
  const latest = useNewest(options)
  const isAppActive = useIsAppActive()
  const isOn = !!ear && isWanted && isAppActive && words.length > 0
  const text = words.join(' ')
  const hasAsked = useRef(false)

  // biome-ignore lint/correctness/useExhaustiveDependencies: a reading is of one text
  useEffect(() => {
    if (!isOn) return
    let isHere = true
    let stop = () => {}
    const listen = () => {
      const hear = followPage(
        words.map((word) => dictionary[word] ?? []),
        {
          onRecognized: (word) => latest.current.onRecognized(word),
          onRecognizing: (word) => {
            latest.current.onRecognizing(word)
            if (word < words.length) return
            stop()
            latest.current.onFinish()
          },
        },
      )
      const cut = createWindows((window) => {
        ear(window).then(
          (sounds) => isHere && hear(sounds),
          () => {},
        )
      })
      const recording = startRecording({
        onStart: () => isHere && latest.current.onStart(),
        onLevel: (level) => isHere && latest.current.onLevel(level),
        onSamples: (samples) => isHere && !latest.current.isPaused && cut(samples),
      })
      stop = () => {
        isHere = false
        recording.stop()
      }
    }
    const listenIfHere = () => isHere && listen()
    // Who refuses is asked again with the next book, not with the next page.
    if (hasAsked.current) permissions.check('microphone').then((status) => status === 'granted' && listenIfHere())
    else requestAudioPermission(listenIfHere)
    hasAsked.current = true
    return () => {
      isHere = false
      stop()
    }
  }, [isOn, text, dictionary])
}
