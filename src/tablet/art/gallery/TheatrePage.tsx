import { useEffect, useRef, useState } from 'react'
import { Animated, ScrollView, StyleSheet } from 'react-native'
import { FIREBASE_SCREEN_GALLERY_THEATRE } from '@/core/analytics'
import { getStaticUrl, getVideoSnapshot } from '@/core/utils/url'
import { useTexts } from '@/i18n'
import { useWindowSize } from '@/platform/screen'
import curtainLeft from '@/static/theatre/curtain_left.svg'
import curtainRight from '@/static/theatre/curtain_right.svg'
import next from '@/static/theatre/next.svg'
import previous from '@/static/theatre/previous.svg'
import valance from '@/static/theatre/valance.svg'
import { DefaultImage } from '../../components/defaultImage'
import { Icon } from '../../components/icon'
import { BasePage } from '../../components/page'
import { Picture } from '../../components/picture'
import { PlayMark } from '../../components/playMark'
import { SlideIn } from '../../components/slideIn'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { VideoPlayer } from '../../components/videoPlayer'
import { getCategorySource } from './categories'
import { type Material, materialExhibitionModel } from './materialExhibitionModel'

const findFilm = ({ attachments }: Material) => attachments?.animation_video?.[0]?.uri

type MenuCellProps = { item: Material; cellIndex: number; onPress(material: Material): void }

const MenuCell = ({ item, cellIndex, onPress }: MenuCellProps) => {
  const { preview, photo } = item.attachments ?? {}
  const film = findFilm(item)
  return (
    <SlideIn y={size(288)} duration={88 * (cellIndex + 1)}>
      <Touchable givesWay style={styles.tile} disabled={!film} onPress={() => onPress(item)} accessibilityLabel={item.name}>
        <DefaultImage
          url={(preview?.[0] ?? photo?.[0])?.uri}
          resizeMode="contain"
          style={styles.material}
          defaultViewStyle={styles.waiting}
        />
        {!!film && <PlayMark side={44} style={styles.mark} />}
      </Touchable>
    </SlideIn>
  )
}

/** The materials of one kind before a closed curtain. It opens for those that have a film. */
export default function TheatrePage({ listIndex = 0 }: { listIndex?: number }) {
  const { width } = useWindowSize()
  const categories = materialExhibitionModel.use()
  const [index, setIndex] = useState(listIndex)
  const t = useTexts()
  const [video, setVideo] = useState('')
  const category = categories[index]
  const isOpenAt = (place: number) => categories[place]?.locked === false

  const opened = useRef(new Animated.Value(0)).current
  useEffect(() => () => opened.stopAnimation(), [opened])
  const isClosing = useRef(false)
  const draw = (toValue: 0 | 1, then?: () => void) =>
    requestAnimationFrame(() =>
      Animated.timing(opened, { toValue, duration: 688, useNativeDriver: true }).start(({ finished }) => finished && then?.()),
    )
  const play = (material: Material) => {
    const uri = findFilm(material)
    if (!uri || video) return
    setVideo(getStaticUrl(uri))
    draw(1)
  }
  const close = () => {
    if (isClosing.current) return
    isClosing.current = true
    draw(0, () => {
      isClosing.current = false
      setVideo('')
    })
  }
  const away = (x: number, y = 0) => {
    const to = (distance: number) => opened.interpolate({ inputRange: [0, 1], outputRange: [0, distance] })
    return { transform: [{ translateX: to(x) }, { translateY: to(y) }] }
  }
  const far = Math.max(size(999), 0.6 * width)
  return (
    <BasePage
      backgroundProps={{ color: '#000000' }}
      navBarProps={{ onlyLeftButton: true }}
      hideNavBar={!!video}
      showContent
      firebaseScreen={FIREBASE_SCREEN_GALLERY_THEATRE}
    >
      {!!video && <VideoPlayer isFullScreen url={video} poster={getVideoSnapshot(video)} onHide={close} onPlayEnd={close} />}
      <Animated.View style={[styles.curtain, styles.left, away(-far)]}>
        <Picture source={curtainLeft} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      </Animated.View>
      <Animated.View style={[styles.curtain, styles.right, away(far)]}>
        <Picture source={curtainRight} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      </Animated.View>
      <Animated.View style={[styles.valance, away(0, -far)]}>
        <Picture source={valance} resizeMode="stretch" style={StyleSheet.absoluteFill} />
        {category && <Picture source={getCategorySource(category.id).logo} style={styles.logo} />}
      </Animated.View>
      <Animated.View style={[styles.menu, away(0, size(250))]}>
        <ScrollView key={category?.id} horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tiles}>
          {category?.children
            .filter(({ hidden }) => !hidden)
            .map((material, place) => (
              <MenuCell key={material.id} item={material} cellIndex={place} onPress={play} />
            ))}
        </ScrollView>
      </Animated.View>
      {isOpenAt(index - 1) && (
        <Animated.View style={[styles.arrow, styles.previous, away(-far)]}>
          <Icon source={previous} label={t('spoken:previous')} style={styles.arrowIcon} onPress={() => setIndex(index - 1)} />
        </Animated.View>
      )}
      {isOpenAt(index + 1) && (
        <Animated.View style={[styles.arrow, styles.next, away(far)]}>
          <Icon source={next} label={t('spoken:next')} style={styles.arrowIcon} onPress={() => setIndex(index + 1)} />
        </Animated.View>
      )}
    </BasePage>
  )
}

// The player lies over all of this while its film has not been uncovered: the curtains go above it.
const above = 60
const styles = StyleSheet.create({
  curtain: { position: 'absolute', top: 0, bottom: 0, zIndex: above, pointerEvents: 'none' },
  left: { left: 0, width: '50%' },
  right: { right: 0, width: '54%' },
  valance: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: above,
    height: size(246),
    alignItems: 'center',
    pointerEvents: 'none',
  },
  logo: { marginTop: size(35), width: size(200), height: size(64) },
  menu: { position: 'absolute', left: 0, right: 0, bottom: 0, zIndex: above, pointerEvents: 'box-none' },
  tiles: { flexGrow: 1, justifyContent: 'center', gap: size(40), paddingHorizontal: size(40), paddingVertical: size(40) },
  tile: {
    width: size(150),
    height: size(150),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.radius_md,
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
  },
  material: { width: size(135), height: size(135) },
  waiting: { backgroundColor: 'transparent' },
  mark: { position: 'absolute', right: size(10), bottom: size(10) },
  arrow: { position: 'absolute', top: '50%', zIndex: above, marginTop: size(-36) },
  previous: { left: size(30) },
  next: { right: size(30) },
  arrowIcon: { width: size(72), height: size(72) },
})
