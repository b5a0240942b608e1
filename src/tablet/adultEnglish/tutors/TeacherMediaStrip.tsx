import { useEffect, useRef } from 'react'
import { type ScrollView, StyleSheet, View } from 'react-native'
import { getStaticUrl, getUrlSymbol } from '@/core/utils'
import { useTexts } from '@/i18n'
import play from '@/static/icons/video_play.svg'
import { CardRow } from '../../components/cardRow'
import { ImagePlaceholder } from '../../components/imagePlaceholder'
import { Picture } from '../../components/picture'
import { ImageGallery } from '../../components/pictureViewer'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { VideoPage } from '../../components/videoPage'
import type { TeacherInfo } from '../models/tutorModels'

/** The store of films gives a still of each. */
const toStill = (film: string) => `${film}${getUrlSymbol(film)}x-oss-process=video/snapshot,t_280,f_jpg,w_0,h_0,ar_auto`

const peekTime = 3000
const peekStep = 1000 / 60

/** Glides a little to the side and back, so that nobody misses what lies there. A touch ends it. */
const usePeek = (teacherId: number) => {
  const scroll = useRef<ScrollView>(null)
  const timer = useRef<ReturnType<typeof setInterval>>(undefined)
  const stop = () => clearInterval(timer.current)
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each tutor
  useEffect(() => {
    let steps = 0
    timer.current = setInterval(() => {
      steps += 1
      const isOver = steps * peekStep >= peekTime
      scroll.current?.scrollTo({ x: isOver ? 0 : steps, animated: isOver })
      if (isOver) stop()
    }, peekStep)
    return stop
  }, [teacherId])
  return { ref: scroll, onTouchStart: stop, onPointerDown: stop }
}

/** A tutor's film and photos. */
export const TeacherMediaStrip = ({ tutor: { id, teacherRecord } }: { tutor: TeacherInfo }) => {
  const t = useTexts()
  const peek = usePeek(id)
  const film = getStaticUrl(teacherRecord?.introVideo ?? '')
  const photos = (teacherRecord?.lifePhotos ?? []).map((uri) => ({ uri: getStaticUrl(uri) }))
  if (!film && !photos.length) return null
  return (
    <View style={styles.section}>
      <Text bold style={styles.title} accessibilityRole="header">
        {t('teacher:information')}
      </Text>
      <CardRow {...peek} step={size(237)} contentContainerStyle={styles.row}>
        {!!film && (
          <Touchable accessibilityLabel={t('spoken:play')} onPress={() => VideoPage.show({ url: film, isAdultStyle: true })}>
            <ImagePlaceholder source={{ uri: toStill(film) }} resizeMode="cover" style={[styles.item, styles.film]}>
              <View style={styles.circle}>
                <Picture source={play} style={styles.play} />
              </View>
            </ImagePlaceholder>
          </Touchable>
        )}
        {photos.map((photo, index) => (
          <Touchable
            key={index}
            accessibilityLabel={t('spoken:viewPicture')}
            onPress={() => ImageGallery.show({ sourceList: photos, defaultIndex: index, imageVsScreenRatio: 0.65 })}
          >
            <ImagePlaceholder source={photo} resizeMode="cover" style={styles.item} />
          </Touchable>
        ))}
      </CardRow>
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: size(14), paddingTop: size(8) },
  title: { marginHorizontal: size(40), color: theme.text_color_strong, fontSize: theme.font_size_xl },
  row: { gap: size(12), paddingHorizontal: size(40) },
  item: { width: size(225), height: size(150), borderRadius: size(12) },
  film: { alignItems: 'center', justifyContent: 'center' },
  circle: {
    width: size(48),
    height: size(48),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size(24),
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  play: { width: size(21), height: size(21) },
})
