import { useRef, useState } from 'react'
import { audioDownloadPlayer } from './audioDownloadPlayer'

type OnEnd = (isFinished: boolean) => void

/** The school's sounds for one part of a screen, which is told what of its own is playing. */
export const useAudio = () => {
  const [audio, setAudio] = useState('')

  const { playAudio, playAudios } = useRef({
    playAudio: (uri: string, onEnd?: OnEnd, onStart?: () => void) => {
      const end = (isFinished: boolean) => {
        setAudio('')
        onEnd?.(isFinished)
      }
      const start = () => {
        setAudio(uri)
        onStart?.()
      }
      audioDownloadPlayer.play(uri, end, start)
    },

    /** One after the other. Whoever interrupts one ends them all. */
    playAudios: (uris: string[], onEnd?: OnEnd, onIndex?: (index: number) => void) => {
      const playFrom = (index: number) => {
        const uri = uris[index]
        if (!uri) return
        onIndex?.(index)
        playAudio(uri, (isFinished) => {
          if (index === uris.length - 1) onEnd?.(isFinished)
          else if (isFinished) playFrom(index + 1)
        })
      }
      playFrom(0)
    },
  }).current
  return { audio, playAudio, playAudios }
}
