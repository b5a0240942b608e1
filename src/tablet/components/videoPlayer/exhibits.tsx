import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { STATIC_URL } from '@/core/config'
import type { Exhibit } from '@/workbench/exhibits'
import { Button } from '../button'
import { showOverlay } from '../overlay'
import { Text } from '../text'
import { size, theme } from '../theme'
import { VideoPage } from '../videoPage'
import { VideoPlayer } from '.'

const film = (name: string) => `${STATIC_URL}/ryv/video/${name}.mp4`
const playlist = ['count_1', 'count_2', 'count_3'].map(film)

const Opener = ({ title, ...options }: { title: string } & Parameters<typeof VideoPage.show>[0]) => {
  const [finished, setFinished] = useState<string[]>([])
  const onPlayFinish = (duration: number, position: number, url: string) =>
    setFinished((last) => [...last, `${url.split('/').pop()} ${position}/${duration}`])
  return (
    <>
      <Button title={title} style={styles.button} onPress={() => VideoPage.show({ ...options, onPlayFinish })} />
      <Text testID="finished">{finished.join(', ')}</Text>
    </>
  )
}

/** A screen with a player in its layout. */
const Screen = ({ isAdultStyle, onClose }: { isAdultStyle: boolean; onClose(): void }) => {
  const [isHeld, setIsHeld] = useState(false)
  return (
    <View style={styles.screen}>
      <VideoPlayer url={film('count_1')} containerStyle={styles.card} forcePause={isHeld} isAdultStyle={isAdultStyle} />
      <View style={styles.row}>
        <Button title="Hold" style={styles.button} onPress={() => setIsHeld(!isHeld)} />
        <Button title="Leave" style={styles.button} onPress={onClose} />
      </View>
    </View>
  )
}
const showScreen = (isAdultStyle: boolean) => {
  const screen = showOverlay(<Screen isAdultStyle={isAdultStyle} onClose={() => screen.destroy()} />)
}

export const exhibits: Exhibit[] = [
  {
    name: 'VideoPage',
    show: ({ isAdultStyle }) => <Opener title="Film" url={film('day_on_the_hill')} isAdultStyle={isAdultStyle} />,
  },
  {
    name: 'VideoPage with a playlist',
    show: ({ isAdultStyle }) => (
      <Opener title="Playlist" url={playlist[1] ?? ''} seriesVideoUri={playlist} isAdultStyle={isAdultStyle} />
    ),
  },
  {
    name: 'VideoPlayer in a screen',
    show: ({ isAdultStyle }) => <Button title="Screen" style={styles.button} onPress={() => showScreen(isAdultStyle)} />,
  },
]

const styles = StyleSheet.create({
  button: {
    width: size(200),
    height: size(60),
    borderRadius: size(30),
    backgroundColor: theme.brandPrimary,
  },
  screen: { ...StyleSheet.absoluteFill, zIndex: 10, backgroundColor: theme.fill_normal },
  row: { flexDirection: 'row', justifyContent: 'center', gap: theme.spacing_md, marginTop: theme.spacing_xl },
  card: {
    width: size(764),
    height: size(430),
    marginTop: size(60),
    borderRadius: theme.radius_lg,
    alignSelf: 'center',
  },
})
