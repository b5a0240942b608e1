import { useRef } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { LessonInfo } from '@/core/models/lessonModel'
import { getStaticUrl, getVideoSnapshot } from '@/core/utils/url'
import strip from '@/static/art-course/prepare_strip.svg'
import { DefaultImage } from '../../components/defaultImage'
import { Picture } from '../../components/picture'
import { PlayMark } from '../../components/playMark'
import { SlideIn } from '../../components/slideIn'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { VideoPage } from '../../components/videoPage'
import { type Film, type LessonMaterial, listMaterials, listStrips } from './lessonFilms'
import { ZoomVideoPopup } from './ZoomVideoPopup'

const width = size(786)

const play = (uri: string) => {
  const url = getStaticUrl(uri)
  VideoPage.show({ hidePoster: false, url, poster: getVideoSnapshot(url) })
}

const VideoCell = ({ uri, name }: Film) => (
  <Touchable givesWay style={styles.film} onPress={() => play(uri)} accessibilityLabel={name}>
    <DefaultImage url={getVideoSnapshot(uri)} style={styles.snapshot} />
    <PlayMark side={48} style={styles.filmMark} />
  </Touchable>
)

type ImgCellProps = LessonMaterial & { bgUrl?: string /** From 1. */; cellIndex: number }

/** A material on its card. One that comes to life does so out of its own place. */
const ImgCell = ({ uri, name, videoUrl, bgUrl, cellIndex }: ImgCellProps) => {
  const cell = useRef<View>(null)
  const open = () =>
    cell.current?.measureInWindow((x, y) =>
      ZoomVideoPopup.show({ videoUrl: getStaticUrl(videoUrl), offsetX: x + size(98), offsetY: y + size(120) }),
    )
  return (
    <SlideIn x={width} duration={88 * (cellIndex + 1)} style={styles.place}>
      <Touchable
        ref={cell}
        givesWay
        style={styles.cell}
        disabled={!videoUrl}
        onPress={open}
        accessibilityRole={videoUrl ? 'button' : 'none'}
        accessibilityLabel={name}
      >
        <Picture source={{ uri: getStaticUrl(bgUrl) }} resizeMode="stretch" style={StyleSheet.absoluteFill} />
        <Picture source={{ uri: getStaticUrl(uri) }} style={styles.photo} />
        {!!videoUrl && <PlayMark side={44} style={styles.mark} />}
        <Text bold numberOfLines={1} style={styles.name}>
          {name}
        </Text>
      </Touchable>
    </SlideIn>
  )
}

/** What to have ready before the lesson. */
export const PrepareTab = ({ lesson }: { lesson: LessonInfo }) => {
  const films = listStrips(lesson)
  return (
    <ScrollView style={styles.tab} contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
      {films.length > 0 && (
        <SlideIn key={films.length} x={width} duration={88} style={styles.strip}>
          <Picture source={strip} resizeMode="stretch" style={StyleSheet.absoluteFill} />
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.films}>
            {films.map((film) => (
              <VideoCell key={film.uri} {...film} />
            ))}
          </ScrollView>
        </SlideIn>
      )}
      <View style={styles.grid}>
        {listMaterials(lesson).map((material, index) => (
          <ImgCell key={material.uri} {...material} bgUrl={lesson.baseUri} cellIndex={index + 1} />
        ))}
      </View>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  tab: { width, flexGrow: 0 },
  content: { paddingVertical: size(29), paddingHorizontal: size(39) },
  strip: { width: size(680), height: size(218) },
  films: { alignItems: 'center', paddingHorizontal: size(21), gap: size(21) },
  film: { width: size(256), height: size(144), overflow: 'hidden', borderRadius: size(12) },
  snapshot: { width: '100%', height: '100%' },
  filmMark: { position: 'absolute', right: size(10), bottom: size(10) },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  place: { marginVertical: size(24), marginHorizontal: size(20) },
  cell: { width: size(196), height: size(240), alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  photo: { width: size(140), height: size(90), marginBottom: size(40) },
  mark: { position: 'absolute', top: size(98), left: size(76) },
  name: {
    position: 'absolute',
    bottom: size(20),
    maxWidth: size(183),
    color: theme.text_color_medium,
    fontSize: theme.font_size_xl,
    textAlign: 'center',
  },
})
