import { type ReactNode, useEffect, useRef } from 'react'
import { type GestureResponderEvent, PanResponder, StyleSheet, View } from 'react-native'
import { useNewest } from '@/platform/useNewest'
import { type Box, measureWords, pageWordModel } from './pageWords'
import { readSentence, type SentenceSound } from './readSentence'
import { createStrokes } from './strokes'

/** A finger that moves no further has touched a word. */
const slop = 5
/** Around a word, so that a small finger hits it. */
const reach = 10

type SwipeReadLayerProps = {
  sounds: SentenceSound[]
  /** Sweeping is over: the page turns, or a word is shown by itself. */
  isLocked: boolean
  /** The learner has swept over words, which are read now. */
  onPlay(): void
  onPlayEnd(): void
  children: ReactNode
}

/** A finger that sweeps over words has them read aloud. */
export const SwipeReadLayer = ({ sounds, isLocked, onPlay, onPlayEnd, children }: SwipeReadLayerProps) => {
  const strokes = useRef(createStrokes()).current
  const words = useRef<(Box & { index: number })[]>([])
  const stop = useRef(() => {})
  /** What is still to come of the stroke that is heard. */
  const left = useRef<number[]>([])

  const light = (words = left.current) => {
    left.current = words
    pageWordModel.setSweptIndex([...words, ...strokes.list()])
  }
  const clear = () => {
    stop.current()
    strokes.clear()
    light([])
  }
  const playNext = () => {
    const group = strokes.next()
    if (!group) {
      light([])
      return latest.current.onPlayEnd()
    }
    const findSentence = (word: number) => sounds.findLastIndex(({ wordsBefore }) => wordsBefore <= word)
    const parts = sounds
      .map((sound, index) => ({ sound, span: group.filter((word) => findSentence(word) === index) }))
      .filter(({ span }) => span.length)
    const play = (place: number) => {
      const part = parts[place]
      if (!part) return latest.current.playNext()
      const later = parts.slice(place + 1).flatMap(({ span }) => span)
      stop.current = readSentence(part.sound, {
        span: part.span,
        onWords: (words) => light([...words, ...later]),
        onEnd: (isRead) => {
          if (isRead) return play(place + 1)
          clear()
          latest.current.onPlayEnd()
        },
      })
    }
    play(0)
  }
  const latest = useNewest({ isLocked, onPlay, onPlayEnd, playNext, clear })

  const sweep = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    if (latest.current.isLocked) return
    const touched = words.current.filter(
      ({ x, y, width, height }) =>
        pageX > x - reach && pageX < x + width + reach && pageY > y - reach && pageY < y + height + reach,
    )
    if (!touched.length) return
    strokes.sweep(touched.map(({ index }) => index))
    light()
  }
  const end = () => {
    if (!strokes.end() || strokes.isPlaying()) return
    latest.current.onPlay()
    stop.current()
    const starting = setTimeout(() => latest.current.playNext(), 200)
    stop.current = () => clearTimeout(starting)
  }
  const { panHandlers } = useRef(
    PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) =>
        !latest.current.isLocked && Math.max(Math.abs(dx), Math.abs(dy)) > slop,
      onPanResponderGrant: (event) => {
        strokes.begin()
        words.current = []
        measureWords().then((found) => {
          words.current = found
          sweep(event)
        })
      },
      // Straight up or down leads past words, and not over them.
      onPanResponderMove: (event, { vx }) => {
        if (vx) sweep(event)
      },
      onPanResponderRelease: end,
      onPanResponderTerminate: end,
      onPanResponderTerminationRequest: () => false,
    }),
  ).current

  useEffect(() => {
    if (isLocked) latest.current.clear()
  }, [isLocked])
  useEffect(() => () => latest.current.clear(), [])
  return (
    <View style={styles.layer} {...panHandlers}>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({ layer: { flex: 1 } })
