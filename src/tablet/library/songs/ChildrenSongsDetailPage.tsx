import { useIsFocused } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { type ScrollView, StyleSheet, View } from 'react-native'
import { PageColor } from '@/core/constants/pageColors'
import { songModel } from '@/core/models/songModel'
import { useFetch } from '@/core/useFetch'
import { getWholeUrl } from '@/core/utils/url'
import stage from '@/static/picture-book/song_stage.svg'
import { CardRow } from '../../components/cardRow'
import { BasePage } from '../../components/page'
import { Picture } from '../../components/picture'
import { GothamFont, size, theme } from '../../components/theme'
import { VideoPlayer } from '../../components/videoPlayer'
import type { RouteParams } from '../../routes'
import { SongPicture } from './SongPicture'
import { findGroup } from './songGroups'

/** A little less than from one song to the next, so that the one before still peeps in. */
const step = size(284) + theme.spacing_lg
/** A learner who looks for another song keeps the film small for so long. */
const browseTime = 3000

/** Plays a song, and then those that stand behind it. */
const ChildrenSongsDetailPage = ({ id }: RouteParams['ChildrenSongsDetailPage']) => {
  const [songId, setSongId] = useState(Number(id))
  const isFocused = useIsFocused()
  const index = songModel.use()
  const songs = findGroup(index, songId)
  const place = songs.findIndex((song) => song.id === songId)
  const song = songs[place]
  const load = useFetch(songModel.getSongs)

  const strip = useRef<ScrollView>(null)
  const show = (position: number) => {
    if (position > 2) strip.current?.scrollTo({ x: step * position })
  }
  const playNext = () => {
    const next = songs[place + 1]
    if (!next) return
    setSongId(next.id)
    show(place + 1)
  }

  const [isBrowsing, setIsBrowsing] = useState(false)
  const browsing = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(browsing.current), [])
  const browse = () => {
    clearTimeout(browsing.current)
    setIsBrowsing(true)
  }
  const stopBrowsing = () => {
    clearTimeout(browsing.current)
    browsing.current = setTimeout(() => setIsBrowsing(false), browseTime)
  }
  return (
    <View style={styles.page}>
      <BasePage
        backgroundProps={{ color: PageColor.ChildrenSongsDetailPage }}
        renderBackgroundImage={() => <Picture source={stage} style={styles.stage} />}
        navBarProps={{ title: song?.name, titleStyle: styles.title }}
        showContent
        showSpin={load.loading && !song}
        showNetError={load.netError && !song}
        load={load}
      >
        <CardRow
          ref={strip}
          step={step}
          style={styles.strip}
          contentContainerStyle={styles.songs}
          onLayout={() => show(place)}
          onHold={browse}
          onRelease={stopBrowsing}
        >
          {songs.map((other) => (
            <SongPicture
              key={other.id}
              song={other}
              isSelected={other === song}
              shade={{ height: size(44), opacity: 0.45 }}
              style={[styles.item, other === song && styles.selected]}
              pictureStyle={styles.picture}
              onPress={() => setSongId(other.id)}
            />
          ))}
        </CardRow>
      </BasePage>
      {!!song && (
        <VideoPlayer
          url={getWholeUrl(song.uri)}
          poster={getWholeUrl(song.image)}
          containerStyle={styles.film}
          hasBarBelow
          disableScale={isBrowsing}
          // Whoever leaves hears no more of it, though the page takes a moment to go.
          forcePause={!isFocused}
          onPlayEnd={playNext}
        />
      )}
    </View>
  )
}
export default ChildrenSongsDetailPage

const styles = StyleSheet.create({
  title: GothamFont.bold,
  page: { flex: 1 },
  // As high as its width makes it.
  stage: { position: 'absolute', bottom: 0, width: '100%', aspectRatio: 1112 / 410 },
  film: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    width: size(764),
    height: size(420),
    marginTop: size(108),
    borderRadius: size(24),
  },
  strip: { position: 'absolute', top: size(596), width: '100%', height: size(190) },
  songs: { gap: theme.spacing_lg, paddingHorizontal: theme.spacing_lg },
  item: { width: size(298), height: size(174), padding: size(7), borderRadius: size(22) },
  selected: { backgroundColor: theme.brandPrimary },
  picture: { width: size(284), height: size(160), borderRadius: size(16) },
})
