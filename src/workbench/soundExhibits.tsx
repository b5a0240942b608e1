/*
 * Lets a person play the app's sounds by hand, in two exhibits. One has a button for each sound
 * effect; the other plays recorded words by address and writes down what the player reports, so
 * that the order of its callbacks can be read on screen.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { STATIC_URL } from '@/core/config'
import { audioDownloadPlayer } from '@/core/sound/audioDownloadPlayer'
import { isUsePlay2d, setUsePlay2d } from '@/core/sound/play2d'
import {
  audioTestSound,
  clickSound,
  completeFailSound,
  completeWinSound,
  correctSound,
  incorrectSound,
  pictureTestSound,
  recognitionCompleteSound,
  starSound,
  textTestSound,
} from '@/core/sound/soundEffects'
import { Button } from '@/tablet/components/button'
import { Text } from '@/tablet/components/text'
import { size, theme } from '@/tablet/components/theme'
import type { Exhibit } from './exhibits'

/**
 * Each key is both the button's title and its React key. The spread adds `stars 1` to `stars 5`,
 * each closing over its own count, so `stars 3` calls `starSound(3)`.
 */
const effects: Record<string, () => void> = {
  correct: correctSound,
  incorrect: incorrectSound,
  click: clickSound,
  win: completeWinSound,
  fail: completeFailSound,
  recognised: recognitionCompleteSound,
  ...Object.fromEntries([1, 2, 3, 4, 5].map((stars) => [`stars ${stars}`, () => starSound(stars)])),
  // The arrows here and below keep whatever `Button` passes to `onPress` from reaching these
  // functions as an argument.
  picture: () => pictureTestSound(),
  audio: () => audioTestSound(),
  text: () => textTestSound(),
}

const Effects = () => (
  <View style={styles.row}>
    {Object.entries(effects).map(([name, play]) => (
      <Button key={name} title={name} style={styles.button} onPress={play} />
    ))}
  </View>
)

const words = ['apple', 'bird', 'cat', 'dog', 'egg', 'fish', 'hat', 'moon', 'sun', 'tree']

const Words = () => {
  const [heard, setHeard] = useState<string[]>([])
  // A copy taken at the first render, for the button's title; a later change made elsewhere
  // doesn't show here.
  const [is2d, setIs2d] = useState(isUsePlay2d)
  // The player calls back after later renders, so each line is added to the latest list, not to
  // the one `play` saw. A word played to its end can leave `cat, cat ends`.
  const say = (line: string) => setHeard((last) => [...last, line])
  const play = (word: string) =>
    audioDownloadPlayer.play(
      `${STATIC_URL}/app/words/${word}.mp3`,
      (isFinished) => say(`${word} ${isFinished ? 'ends' : 'stops'}`),
      () => say(word),
    )
  const toggle = () => {
    setUsePlay2d(!is2d)
    setIs2d(!is2d)
  }
  return (
    <View style={styles.row}>
      {words.map((word) => (
        <Button key={word} title={word} style={styles.button} onPress={() => play(word)} />
      ))}
      <Button title={is2d ? '2D engine' : 'playback'} style={[styles.button, styles.other]} onPress={toggle} />
      <Text testID="heard">{heard.join(', ')}</Text>
    </View>
  )
}

export const exhibits: Exhibit[] = [
  { name: 'Sound effects', show: Effects },
  { name: 'Sounds of the school', show: Words },
]

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: theme.spacing_sm, width: size(640) },
  button: {
    paddingHorizontal: theme.spacing_md,
    height: size(44),
    borderRadius: size(22),
    backgroundColor: theme.brandPrimary,
  },
  other: { backgroundColor: theme.brandGreen },
})
