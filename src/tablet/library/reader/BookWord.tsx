import { useEffect, useRef } from 'react'
import { StyleSheet, type TextStyle, View } from 'react-native'
import { Loop } from '@/platform/loop'
import { Text } from '../../components/text'
import { size } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import type { WordTiming } from '../words'
import { type Box, measure, pageWordModel, registerWord } from './pageWords'

/** A word that the learner has touched. */
export type TouchedWord = { index: number; token: string; timing?: WordTiming; textStyle: TextStyle; box: Box }

type BookWordProps = {
  token: string
  textStyle: TextStyle
  timing?: WordTiming
  /** It stands close to its neighbour, as one word with it. */
  joins: { before: boolean; after: boolean }
  /** Its number on the open page. Copies on a turning page have none, and stay as they are. */
  index?: number
  onPress?(word: TouchedWord): void
}

/** The colours of words that were read, and of the one that is waited for, on light pages and on dark ones. */
const onLight = { recognized: '#0143C6', recognizing: '#4882F4' }
const onDark: typeof onLight = { recognized: '#57AEFF', recognizing: '#32CDFF' }
export const getPalette = ({ color }: TextStyle) => (color === '#ffffff' ? onDark : onLight)

/** Twice, and a rest of 500 ms. */
const blink = { duration: 2900, at: [0, 6, 12, 18, 24, 29], opacity: [1, 0.2, 1, 0.2, 1, 1] }

export const BookWord = ({ token, textStyle, timing, joins, index = -2, onPress }: BookWordProps) => {
  const isReading = pageWordModel.use(({ reading, swept }) => reading.includes(index) || swept.includes(index))
  const isRecognized = pageWordModel.use(({ recognized }) => recognized.includes(index))
  const isAwaited = pageWordModel.use(({ recognizing }) => recognizing === index)
  const isShown = pageWordModel.use(({ shown }) => shown === index)
  const view = useRef<View>(null)
  useEffect(() => {
    if (index < 0) return
    registerWord(index, view.current)
    return () => registerWord(index, null)
  }, [index])

  const press = async () => {
    if (view.current) onPress?.({ index, token, timing, textStyle, box: await measure(view.current) })
  }
  const palette = getPalette(textStyle)
  const color = isRecognized && !isShown ? palette.recognized : isAwaited || isShown ? palette.recognizing : textStyle.color
  const word = <Text style={[textStyle, { color }]}>{token || ' '}</Text>
  return (
    <View ref={view} collapsable={false}>
      {isReading && (
        <View
          testID="marked-word"
          style={[
            styles.light,
            { backgroundColor: `${palette.recognizing}33` },
            joins.before && styles.joinedBefore,
            joins.after && styles.joinedAfter,
          ]}
        />
      )}
      <Touchable activeOpacity={1} onPress={onPress && press}>
        {/* A finger holds the button: a word that stops blinking is drawn anew. */}
        <View style={styles.word}>
          {isAwaited && !isReading && !isShown ? (
            <Loop {...blink} isSteady>
              {word}
            </Loop>
          ) : (
            word
          )}
        </View>
      </Touchable>
    </View>
  )
}

const styles = StyleSheet.create({
  word: { pointerEvents: 'none' },
  light: { position: 'absolute', top: 0, bottom: 0, left: size(-5), right: size(-5) },
  joinedBefore: { left: 0 },
  joinedAfter: { right: 0 },
})
