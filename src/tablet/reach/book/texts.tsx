import { useEffect, useState } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { eventEmitter } from '@/core/events'
import { useNewest } from '@/platform/useNewest'
import { Text } from '../../components/text'
import { toWordStyle } from './fonts'
import { type Segment, type Span, type TextGroup, type TextWord, toLines } from './pages'

// The texts of a page, and the players that read them aloud, only meet through events.

type Heard = Parameters<Parameters<typeof eventEmitter.on<'EVENT_REACH_SENTENCE_HIGHLIGHT'>>[1]>[0]
/** Whether something is being read right now. */
const useIsHeard = (isMine: (heard: Heard) => boolean) => {
  const [isHeard, setIsHeard] = useState(false)
  const newest = useNewest(isMine)
  useEffect(() => eventEmitter.on('EVENT_REACH_SENTENCE_HIGHLIGHT', (heard) => setIsHeard(newest.current(heard))), [])
  return isHeard
}

const readFrom = (soundUri: string | undefined, audioDuration: Span) =>
  soundUri ? () => eventEmitter.emit('EVENT_REACH_SENTENCE_PLAY', { soundUri, audioDuration }) : undefined

type Look = {
  textStyle: StyleProp<TextStyle>
  soundUri?: string
  canHighlight: boolean
}

/** A sentence as a whole: touched, it is read; sung, it lights up. */
export const SentenceText = ({
  id,
  words,
  textStyle,
  soundUri,
  canHighlight,
}: Look & { id?: number | string; words: TextWord[] }) => {
  const isSung = useIsHeard((heard) => heard === id)
  return (
    <Text style={[styles.sentence, textStyle, isSung && canHighlight && styles.heard]} onPress={readFrom(soundUri, [])}>
      {words.map((word, index) => (
        <Text key={index} style={[textStyle, toWordStyle(word)]}>
          {word.text}
        </Text>
      ))}
    </Text>
  )
}

type WordTextProps = { word: TextWord; hasSpace?: boolean; soundUri?: string; audioDuration: Span } & Pick<
  Look,
  'canHighlight' | 'textStyle'
>
const WordText = ({ word, hasSpace, soundUri, audioDuration, canHighlight, textStyle }: WordTextProps) => {
  const isRead = useIsHeard(
    (heard) => typeof heard === 'object' && heard.soundUri === soundUri && String(heard.base) === String(audioDuration),
  )
  return (
    <Text style={[textStyle, toWordStyle(word), isRead && canHighlight && audioDuration.length > 0 && styles.heard]}>
      {hasSpace ? `${word.text} ` : word.text}
    </Text>
  )
}

/** A blank at the start of a line is an indent; elsewhere it is not needed, since words bring their own. */
const indent = '\u00A0\u00A0\u00A0'

const TextSegment = ({ segment: { audioDuration, words }, isFirst, ...look }: Look & { segment: Segment; isFirst: boolean }) => (
  <Text style={look.textStyle} onPress={readFrom(look.soundUri, audioDuration)}>
    {words.map((word, index) =>
      word.text.trim() ? (
        <WordText key={index} {...look} word={word} hasSpace audioDuration={audioDuration} />
      ) : (
        isFirst && indent
      ),
    )}
  </Text>
)

/** A text in lines. What is touched is read alone, and lights up meanwhile. */
export const GroupedText = ({ groups, ...look }: Look & { groups: TextGroup[] }) => (
  <View>
    {toLines(groups).map((segments, line) => (
      <View key={line} style={styles.line}>
        {segments.map((segment, index) => (
          <TextSegment key={index} {...look} segment={segment} isFirst={index === 0} />
        ))}
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  sentence: { width: '100%' },
  line: { flexDirection: 'row' },
  heard: { backgroundColor: 'rgba(255, 220, 0, 0.4)' },
})
