import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Exhibit } from '@/workbench/exhibits'
import { Button } from '../button'
import { size, theme } from '../theme'
import { EnglishWritingLines, HighlightWord, RunningHighlightSentence, SentenceWithWritingLines } from '.'

const sentence = 'My big dog likes apples, and my cat likes fish pie.'
const timeBase = sentence.split(' ').map((word, index) => ({
  name: word.replace(/[,.]/, ''),
  begin: 0.4 + index * 0.5,
  end: 0.9 + index * 0.5,
}))

const Running = () => {
  const [active, setActive] = useState(false)
  return (
    <View style={styles.paper}>
      <RunningHighlightSentence sentence={sentence} timeBase={timeBase} active={active} alignCenter />
      <Button title={active ? 'Stop' : 'Play'} style={styles.button} backgroundColors={[]} onPress={() => setActive(!active)} />
    </View>
  )
}

export const exhibits: Exhibit[] = [
  {
    name: 'EnglishWritingLines',
    show: () => (
      <View style={[styles.paper, { height: size(150) }]}>
        <EnglishWritingLines width={size(500)} height={size(130)} style={styles.moved} />
      </View>
    ),
  },
  {
    name: 'HighlightWord',
    show: () => (
      <View style={[styles.paper, styles.row]}>
        <HighlightWord word="quiet" />
        <HighlightWord word="active" active />
        <HighlightWord word="marked" active highLight={{ color: '#fff', bgColor: theme.brandPrimary }} />
      </View>
    ),
  },
  {
    name: 'SentenceWithWritingLines',
    show: () => (
      <View style={styles.paper}>
        <SentenceWithWritingLines sentence={sentence} keyword="apples" />
      </View>
    ),
  },
  { name: 'RunningHighlightSentence', show: () => <Running /> },
]

const styles = StyleSheet.create({
  paper: { width: size(540), padding: size(20), borderRadius: theme.radius_md, backgroundColor: theme.fill_base },
  row: { flexDirection: 'row', gap: size(20) },
  moved: { top: size(10), left: size(20) },
  button: { width: size(160), height: size(50), marginTop: size(24), alignSelf: 'center' },
})
