import { useEffect, useRef, useState } from 'react'
import { AppState } from 'react-native'
import { permissions } from '@/platform/permissions'
import { type Recording, startRecording } from '@/platform/recorder'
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

/**
 * Listens to the learner, who reads the words of a page. The microphone is on only as long as that is wanted, since an iPad
 * that listens plays nothing.
 */
export const useReadAlong = (options: ReadAlong) => {
  const { ear, dictionary, words, isWanted, isPaused } = options
  const latest = useNewest(options)
  const isAppActive = useIsAppActive()
  const isOn = !!ear && isWanted && isAppActive && words.length > 0
  const text = words.join(' ')
  const hasAsked = useRef(false)
  /** How far the page has been read. It stays while something else is heard. */
  const reading = useRef({ hasBegun: false, isOver: false, take: (_: Int16Array) => {} })
  const closeMicrophone = useRef(() => {})

  // biome-ignore lint/correctness/useExhaustiveDependencies: a reading is of one text
  useEffect(() => {
    if (!isOn) return
    let isHere = true
    const hear = followPage(
      words.map((word) => dictionary[word] ?? []),
      {
        onRecognized: (word) => latest.current.onRecognized(word),
        onRecognizing: (word) => {
          latest.current.onRecognizing(word)
          if (word < words.length) return
          isHere = false
          reading.current.isOver = true
          closeMicrophone.current()
          latest.current.onFinish()
        },
      },
    )
    const take = createWindows((window) => {
      ear(window).then(
        (sounds) => isHere && hear(sounds),
        () => {},
      )
    })
    reading.current = { hasBegun: false, isOver: false, take }
    return () => {
      isHere = false
    }
  }, [isOn, text, dictionary])

  // biome-ignore lint/correctness/useExhaustiveDependencies: each reading opens it anew
  useEffect(() => {
    const page = reading.current
    if (!isOn || isPaused || page.isOver) return
    let isHere = true
    const close = () => {
      isHere = false
      recording?.stop()
    }
    let recording: Recording | undefined
    const listen = () => {
      if (!isHere) return
      recording = startRecording({
        onStart: () => {
          if (!isHere || page.hasBegun) return
          page.hasBegun = true
          latest.current.onStart()
        },
        onLevel: (level) => isHere && latest.current.onLevel(level),
        onSamples: (samples) => isHere && page.take(samples),
      })
    }
    closeMicrophone.current = close
    // Who refuses is asked again with the next book, not with the next page. A desk without a microphone has nothing to allow.
    const mayAsk = !hasAsked.current
    hasAsked.current = true
    permissions.check('microphone').then((status) => {
      if (status === 'granted') listen()
      else if (mayAsk && status !== 'unavailable') requestAudioPermission(listen)
    })
    return close
  }, [isOn, isPaused, text, dictionary])
}
