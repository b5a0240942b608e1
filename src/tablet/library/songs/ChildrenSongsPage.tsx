import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { type ScrollView, StyleSheet, View } from 'react-native'
import { PageColor } from '@/core/constants/pageColors'
import { songModel } from '@/core/models/songModel'
import { useFetch } from '@/core/useFetch'
import { useTexts } from '@/i18n'
import header from '@/static/picture-book/songs_header.svg'
import { CardRow } from '../../components/cardRow'
import { DropdownSelect } from '../../components/dropdownSelect'
import { BasePage } from '../../components/page'
import { Picture } from '../../components/picture'
import { size } from '../../components/theme'
import { SongPicture } from './SongPicture'
import { songTypes, toRows } from './songGroups'

/** The children's songs of the school, and those for the first letters. */
const ChildrenSongsPage = ({ hasTitle = true }: { hasTitle?: boolean }) => {
  const t = useTexts()
  const navigation = useNavigation()
  const groups = songModel.use((index) => index.groups)
  const [type, setType] = useState(1)
  const songs = songTypes.find(({ id }) => id === type)?.find(groups) ?? []
  const load = useFetch(songModel.getSongs)
  const scroll = useRef<ScrollView>(null)
  // biome-ignore lint/correctness/useExhaustiveDependencies: other songs begin at the left again
  useEffect(() => scroll.current?.scrollTo({ x: 0, animated: false }), [type])

  return (
    <BasePage
      backgroundProps={{ color: PageColor.ChildrenSongsPage }}
      renderBackgroundImage={() => <Picture source={header} resizeMode="cover" contentPosition="bottom" style={styles.header} />}
      navBarProps={{ title: hasTitle ? t('studyResource:videoGallery') : '' }}
      showContent
      load={load}
    >
      <BasePage isChildComponent showContent={load.ready} showEmpty={load.ready && !songs.length}>
        <CardRow ref={scroll} step={size(512)} contentContainerStyle={styles.songs}>
          <View>
            {toRows(songs).map((row, index) => (
              <View key={index} style={styles.row}>
                {row.map((song) => (
                  <SongPicture
                    key={song.id}
                    song={song}
                    shade={{ height: size(52), opacity: 0.55 }}
                    style={styles.card}
                    pictureStyle={styles.picture}
                    onPress={() => navigation.navigate('ChildrenSongsDetailPage', { id: song.id })}
                  />
                ))}
              </View>
            ))}
          </View>
        </CardRow>
      </BasePage>
      {load.ready && (
        <DropdownSelect
          list={songTypes}
          activeId={type}
          onChange={(id) => setType(Number(id))}
          translate
          autoFont
          showBackdrop
          activeColor="#63D3FF"
          dropdownOptionHeight={size(58)}
          animateDuration={100}
          style={styles.selector}
        />
      )}
    </BasePage>
  )
}
export default ChildrenSongsPage

const styles = StyleSheet.create({
  // White would be lost on the clouds.
  header: { position: 'absolute', width: '100%', height: size(142) },
  // As wide as the longest of its words.
  selector: { width: size(178) },
  songs: { paddingTop: size(182), paddingHorizontal: size(48) },
  row: { flexDirection: 'row' },
  card: { marginRight: size(32), marginBottom: size(40) },
  picture: { width: size(480), height: size(270), borderRadius: size(24) },
})
