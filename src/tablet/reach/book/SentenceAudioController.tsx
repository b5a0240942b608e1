import { useEffect, useRef } from 'react'
import { eventEmitter } from '@/core/events'
import { getReachFilePath } from '@/core/models/bookFiles'
import { readAloud } from '@/core/sound/readAloud'
import type { PageSound, Span } from './pages'

type SentenceAudioControllerProps = {
  sounds: PageSound[]
  /** A touched sentence is where the book is read on from. Elsewhere it is read alone. */
  readsOn: boolean
}

/** Reads a page aloud as soon as it is open. After that a learner may touch what they want to hear again. */
export const SentenceAudioController = ({ sounds, readsOn }: SentenceAudioControllerProps) => {
  const page = useRef({ sounds, readsOn }).current
  useEffect(() => {
    const { sounds, readsOn } = page
    /** The place in the list; -1 while none of it is read. */
    let place = -1
    let isFirstTime = true
    let lit = ''
    let stop = () => {}

    const light = (soundUri: string, base: Span) => {
      const next = `${soundUri} ${base}`
      if (next !== lit) eventEmitter.emit('EVENT_REACH_SENTENCE_HIGHLIGHT', { soundUri, base })
      lit = next
    }
    const rest = () => {
      place = -1
      isFirstTime = false
    }
    const play = (soundUri: string, [from, until]: Span, findSpan: (time: number) => Span | undefined) => {
      stop()
      stop = readAloud(getReachFilePath(soundUri) ?? '', {
        from,
        until,
        onTime: (time) => {
          const span = findSpan(time)
          if (span) light(soundUri, span)
        },
        onEnd: (isRead) => {
          light(soundUri, [])
          if (!isRead) rest()
          else if (until === undefined) readPlace(place + 1)
        },
      })
    }
    const readPlace = (next: number) => {
      const sound = sounds[next]
      if (!sound) return rest()
      place = next
      play(sound.soundUri, [], (time) => sound.spans.find(([begin = 0, end = 0]) => begin <= time && time < end))
    }
    readPlace(0)

    const ignore = eventEmitter.on('EVENT_REACH_SENTENCE_PLAY', ({ soundUri, audioDuration }) => {
      // The page is heard once from beginning to end.
      if (isFirstTime) return
      if (!readsOn) return play(soundUri, audioDuration, () => (audioDuration.length ? audioDuration : undefined))
      const chosen = sounds.findIndex((sound) => sound.soundUri === soundUri)
      if (chosen === place) return
      stop()
      readPlace(chosen)
    })
    return () => {
      ignore()
      stop()
      light('', [])
    }
  }, [page])
  return null
}
