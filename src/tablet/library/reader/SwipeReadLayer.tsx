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

  const light = () => pageWordModel.initReadingIndex(strokes.list())
  const clear = () => {
    stop.current()
    if (strokes.list().length) pageWordModel.initReadingIndex([])
    strokes.clear()
  }
  const playNext = () => {
    const group = strokes.next()
    if (!group) return latest.current.onPlayEnd()
    const ownSounds = sounds.filter(({ wordsBefore }, index) => {
      const end = sounds[index + 1]?.wordsBefore ?? Number.POSITIVE_INFINITY
      return group.some((word) => word >= wordsBefore && word < end)
    })
    const play = (index: number) => {
      const sound = ownSounds[index]
      if (!sound) return latest.current.playNext()
      const waiting = strokes.list().filter((word) => !group.includes(word))
      stop.current = readSentence(sound, {
        span: group,
        waiting,
        onEnd: (isRead) => {
          if (isRead) return play(index + 1)
          clear()
          latest.current.onPlayEnd()
        },
      })
    }
    play(0)
  }
  const latest = useNewest({ isLocked, onPlay, onPlayEnd, playNext, clear })

  const sweep = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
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
    light()
    const starting = setTimeout(() => latest.current.playNext(), 200)
    stop.current = () => clearTimeout(starting)
  }
  const { panHandlers } = useRef(
    PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) =>
        !latest.current.isLocked && Math.max(Math.abs(dx), Math.abs(dy)) > slop,
      onPanResponderGrant: (event) => {
        strokes.begin()
        measureWords().then((found) => {
          words.current = found
        })
        sweep(event)
      },
      onPanResponderMove: sweep,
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
