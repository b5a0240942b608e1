import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { TestComboType } from '@/core/constants/tests'
import type { TestCombo } from '@/core/models/testModel'
import type { Exhibit } from '@/workbench/exhibits'
import { Text } from '../../components/text'
import { testTheme } from '../testTheme'
import { AudioListSwitch } from './AudioListSwitch'
import { StoryAudioBar } from './StoryAudioBar'
import { StoryPlayer } from './StoryPlayer'

const toSound = (word: string) => `/app/words/${word}.mp3`
const toPicture = (name: string) => `/media/lesson/${name}.svg`
const combo = { id: 1, category: 'listening', tests: [] }

const stories: Record<string, TestCombo> = {
  'Story with sounds': {
    ...combo,
    type: TestComboType.SoundStoryBookCombo,
    storyCards: [
      { text: 'A cat sits in the sun.', soundUri: toSound('cat'), logoUri: toPicture('at_school') },
      { text: 'A bird comes by.', soundUri: toSound('bird'), logoUri: toPicture('market') },
      { text: '', soundUri: toSound('sun'), logoUri: toPicture('space') },
    ],
  },
  'Story recording': {
    ...combo,
    type: TestComboType.AudioCombo,
    soundUri: '/ryv/songs/tukis_song.mp3',
    logoUri: toPicture('songs'),
  },
}

const Story = ({ story, isAdultStyle }: { story: TestCombo; isAdultStyle: boolean }) => {
  const [said, setSaid] = useState('')
  return (
    <View style={styles.room}>
      <StoryPlayer
        combo={story}
        isSwitchCombo={false}
        isAdultStyle={isAdultStyle}
        onStoryProgress={(progress) => setSaid(`${Math.round(progress * 100)} %`)}
        onStart={() => setSaid('questions')}
      />
      <Text testID="said">{said}</Text>
    </View>
  )
}

export const exhibits: Exhibit[] = [
  ...Object.entries(stories).map(([name, story]): Exhibit => ({ name, show: (look) => <Story story={story} {...look} /> })),
  {
    name: 'Story sounds to hear again',
    show: () => (
      <View style={styles.room}>
        <StoryAudioBar soundUri="/ryv/songs/tukis_song.mp3" style={styles.bar} />
        <AudioListSwitch sounds={['cat', 'bird', 'sun'].map(toSound)} />
      </View>
    ),
  },
]

const styles = StyleSheet.create({
  room: { width: testTheme.content_width, alignItems: 'center' },
  bar: { width: '100%', marginTop: 120 },
})
