/*
 * Covers the page with a coloured ground, lets the picture and name of a category swing in from
 * the right, rest and leave to the left, then fades out and calls onClosePage. One value moves the
 * card and also drives its opacity and tilt; a second one fades the page once the card has gone.
 */
import { useEffect, useRef } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { comboSound } from '@/core/sound/soundEffects'
import { useNewest } from '@/platform/useNewest'
import transitionGround from '@/static/test/transition_ground.svg'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { GothamFont, screenWidth, size, theme } from '../../components/theme'
import { getCategoryPicture, getCategoryTitleEn } from '../categories'

type TransitionPageProps = { category: string; pageColor: string; isAdultStyle: boolean; onClosePage(): void }

/**
 * Two thirds of the screen's width: 800 on a screen 1200 wide. The card starts this far to the
 * right and ends as far to the left, invisible at both ends.
 */
const distance = screenWidth / 1.5

/** The name of the next part flies by while the learner gets ready. */
export const TransitionPage = ({ category, pageColor, isAdultStyle, onClosePage }: TransitionPageProps) => {
  const x = useRef(new Animated.Value(distance)).current
  const page = useRef(new Animated.Value(1)).current
  const latest = useNewest(onClosePage)

  useEffect(() => {
    const move = (toValue: number, duration: number, delay: number) =>
      Animated.timing(x, { toValue, duration, delay, easing: Easing.elastic(1.2), useNativeDriver: true })
    // The card arrives at 400 + 300 = 700 ms, just when the sound is due, rests for 1000 ms, is
    // gone at 1950 ms, and the page has faded at 2050 ms.
    const show = Animated.sequence([
      move(0, 300, 400),
      move(-distance, 250, 1000),
      Animated.timing(page, { toValue: 0, duration: 100, useNativeDriver: true }),
    ])
    // A stop from the cleanup reports finished as false, so a page that is removed early does not
    // call its owner.
    show.start(({ finished }) => finished && latest.current())
    const sound = setTimeout(() => comboSound(category), 700)
    return () => {
      show.stop()
      clearTimeout(sound)
    }
  }, [x, page, category])

  // The elastic easing carries x past its goal, and the clamp keeps the opacity from falling below
  // 0 there.
  const opacity = x.interpolate({ inputRange: [-distance, 0, distance], outputRange: [0, 1, 0], extrapolate: 'clamp' })
  // The tilt belongs to the way in: halfway, at 400 of 800, it is 25 degrees with an opacity of
  // 0.5. Left of the centre the clamp holds it at 0, so the card leaves upright.
  const rotate = x.interpolate({ inputRange: [0, distance], outputRange: ['0deg', '50deg'], extrapolate: 'clamp' })
  // Both sheets must keep the same three names, as the markup below is shared.
  const look = isAdultStyle ? adult : kid
  return (
    <Animated.View style={[styles.page, { opacity: page, backgroundColor: pageColor }]} testID="transition">
      <Picture source={transitionGround} style={styles.ground} />
      <Animated.View style={[styles.content, { opacity, transform: [{ translateX: x }, { rotate }] }]}>
        <View style={look.card}>
          <Picture source={getCategoryPicture(category, isAdultStyle)} style={look.picture} />
          <Text style={look.title}>{getCategoryTitleEn(category)}</Text>
        </View>
      </Animated.View>
    </Animated.View>
  )
}

const kid = StyleSheet.create({
  card: { alignItems: 'center' },
  picture: { width: size(280), height: size(280) },
  title: { ...GothamFont.bold, marginTop: size(24), color: theme.text_color_inverse, fontSize: size(40) },
})
const adult = StyleSheet.create({
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    width: size(300),
    height: size(350),
    marginTop: size(51),
    borderRadius: size(20),
    backgroundColor: theme.fill_base,
  },
  picture: { width: size(180), height: size(180) },
  title: { ...GothamFont.bold, marginTop: size(20), color: theme.text_color_strong, fontSize: size(28) },
})
const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, zIndex: 20, overflow: 'hidden' },
  ground: { position: 'absolute', bottom: 0, left: 0, width: '100%', aspectRatio: 1112 / 644 },
  content: { alignItems: 'center', marginTop: size(190) },
})
