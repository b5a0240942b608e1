import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { FIREBASE_SCREEN_GALLERY } from '@/core/analytics'
import { useTexts } from '@/i18n'
import { Loop } from '@/platform/loop'
import dayCollection from '@/static/gallery/day_collection.svg'
import dayFlag from '@/static/gallery/day_flag.svg'
import dayGround from '@/static/gallery/day_ground.svg'
import dayMaterials from '@/static/gallery/day_materials.svg'
import nightCollection from '@/static/gallery/night_collection.svg'
import nightFlag from '@/static/gallery/night_flag.svg'
import nightGround from '@/static/gallery/night_ground.svg'
import nightMaterials from '@/static/gallery/night_materials.svg'
import { BasePage } from '../../components/page'
import { Picture } from '../../components/picture'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'

const day = { ground: dayGround, collection: dayCollection, materials: dayMaterials, flag: dayFlag }
const night = { ground: nightGround, collection: nightCollection, materials: nightMaterials, flag: nightFlag }

export const isNight = (hour: number) => hour >= 19 || hour < 7

/** The way to the learner's paintings and to the materials, by day or by night. */
export default function GalleryPage() {
  const t = useTexts()
  const navigation = useNavigation()
  const [isDark, setIsDark] = useState(() => isNight(new Date().getHours()))
  const scene = isDark ? night : day

  const arrival = useRef(new Animated.Value(0)).current
  const [hasArrived, setHasArrived] = useState(false)
  useEffect(() => {
    const frame = requestAnimationFrame(() =>
      Animated.timing(arrival, { toValue: 1, duration: 1888, easing: Easing.elastic(0.88), useNativeDriver: true }).start(
        ({ finished }) => finished && setHasArrived(true),
      ),
    )
    return () => {
      cancelAnimationFrame(frame)
      arrival.stopAnimation()
    }
  }, [arrival])
  const comeFrom = (x: number) => ({
    opacity: arrival,
    transform: [{ translateX: arrival.interpolate({ inputRange: [0, 0.6, 1], outputRange: [size(x), 0, 0] }) }],
  })
  const fall = arrival.interpolate({ inputRange: [0, 0.72, 1], outputRange: ['-120deg', '45deg', '0deg'] })
  const flag = (
    <Touchable
      style={styles.flag}
      onPress={() => setIsDark(!isDark)}
      accessibilityLabel={t(isDark ? 'spoken:day' : 'spoken:night')}
    >
      <Picture source={scene.flag} style={StyleSheet.absoluteFill} />
    </Touchable>
  )
  return (
    <BasePage
      backgroundProps={{ color: theme.fill_base, image: scene.ground }}
      navBarProps={{ onlyLeftButton: true }}
      showContent
      firebaseScreen={FIREBASE_SCREEN_GALLERY}
    >
      <Animated.View style={[styles.collection, comeFrom(-600)]}>
        <Touchable
          givesWay
          style={styles.building}
          onPress={() => navigation.navigate('CollectionPage')}
          accessibilityLabel={t('artHome:gallery')}
        >
          <Picture source={scene.collection} style={StyleSheet.absoluteFill} />
        </Touchable>
      </Animated.View>
      <Animated.View style={[styles.materials, comeFrom(600)]}>
        <Touchable
          givesWay
          style={styles.building}
          onPress={() => navigation.navigate('MaterialPage')}
          accessibilityLabel={t('course:prepareTitle')}
        >
          <Picture source={scene.materials} style={StyleSheet.absoluteFill} />
        </Touchable>
      </Animated.View>
      <Animated.View style={[styles.thread, { transform: [{ rotate: fall }] }]}>
        {hasArrived ? (
          <Loop duration={11_888} at={[0, 0.2, 0.4, 0.6, 0.8, 1]} turn={[0, -30, 30, -30, 30, 0]} isSteady style={styles.swing}>
            {flag}
          </Loop>
        ) : (
          <View style={styles.swing}>{flag}</View>
        )}
      </Animated.View>
    </BasePage>
  )
}

const styles = StyleSheet.create({
  collection: {
    position: 'absolute',
    bottom: size(135),
    right: '50%',
    width: size(580),
    height: size(425),
    marginRight: size(-23),
  },
  materials: { position: 'absolute', bottom: size(135), left: '50%', width: size(581), height: size(456), marginLeft: size(-47) },
  building: { width: '100%', height: '100%' },
  // It turns about its own middle, so that it hangs from a point near the page's upper edge.
  thread: {
    position: 'absolute',
    top: size(-161),
    right: size(104),
    width: size(89),
    height: size(317),
    pointerEvents: 'box-none',
  },
  swing: { width: '100%', height: '100%', justifyContent: 'flex-end', pointerEvents: 'box-none' },
  flag: { width: '100%', height: size(161) },
})
