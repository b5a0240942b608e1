import { StackActions, useNavigation } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { tokenModel } from '@/core/account/tokenModel'
import { PageColor } from '@/core/constants/pageColors'
import { bookProgressModel } from '@/core/models/bookProgressModel'
import { completeWinSound } from '@/core/sound/soundEffects'
import { useTexts } from '@/i18n'
import { ANIMATED_TEST_HAPPY } from '@/static/animated'
import ground from '@/static/picture-book/ground.svg'
import readAgain from '@/static/picture-book/read_again.svg'
import { AnimatedImage } from '../components/animatedImage'
import { AnimatedImageCache } from '../components/animatedImageCache'
import { Button } from '../components/button'
import { BasePage } from '../components/page'
import { Picture } from '../components/picture'
import { useBackKey } from '../components/popIn'
import { size } from '../components/theme'
import { Touchable } from '../components/touchable'
import type { RouteParams } from '../routes'
import { BookItem } from './BookItem'
import { bookModel } from './bookModels'

/** After the last page: the book is read, and Tuki is happy. */
const PictureBookFinishedPage = ({ id }: RouteParams['PictureBookFinishedPage']) => {
  const t = useTexts()
  const navigation = useNavigation()
  const book = bookModel.use()[id]
  const shown = useRef(new Animated.Value(0)).current
  const [isCelebrating, setIsCelebrating] = useState(false)

  useEffect(() => {
    if (tokenModel.isLogin()) bookProgressModel.uploadBookProgress(id)
    let celebration: ReturnType<typeof setTimeout>
    const entrance = Animated.timing(shown, { toValue: 1, delay: 100, duration: 200, useNativeDriver: true })
    entrance.start(({ finished }) => {
      if (!finished) return
      celebration = setTimeout(() => {
        setIsCelebrating(true)
        completeWinSound()
      }, 300)
    })
    return () => {
      entrance.stop()
      clearTimeout(celebration)
    }
  }, [id, shown])

  /** To where the cover was opened: this page, the reader and the cover go. */
  const leave = () => navigation.dispatch(StackActions.pop(3))
  useBackKey(leave)
  const entrance = { opacity: shown, transform: [{ scale: shown }] }
  return (
    <View style={styles.page}>
      <BasePage
        backgroundProps={{ color: PageColor.PictureBookPage, image: ground }}
        navBarProps={{ onlyLeftButton: true, onLeftPress: leave }}
        showContent
        contentContainerStyle={styles.content}
      >
        <Animated.View style={entrance}>
          <Touchable style={styles.book} onPress={() => navigation.goBack()} accessibilityLabel={book?.name}>
            {!!book && <BookItem book={book} style={styles.large} />}
            <Picture source={readAgain} style={styles.again} />
          </Touchable>
        </Animated.View>
        <Animated.View style={entrance}>
          <Button large title={t('common:done')} style={styles.done} onPress={leave} />
        </Animated.View>
      </BasePage>
      <AnimatedImageCache imageList={[ANIMATED_TEST_HAPPY.imageList]} style={styles.tuki} />
      {isCelebrating && (
        <View style={styles.veil}>
          <AnimatedImage imageInfo={ANIMATED_TEST_HAPPY} style={styles.tuki} finishedEvent={() => setIsCelebrating(false)} />
        </View>
      )}
    </View>
  )
}
export default PictureBookFinishedPage

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { alignItems: 'center', justifyContent: 'center', gap: size(113) },
  book: { alignItems: 'center', justifyContent: 'center' },
  large: { transform: [{ scale: 1.47 }] },
  again: { position: 'absolute', width: size(88), height: size(88) },
  done: { width: size(302), height: size(66) },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  tuki: { width: size(1112), height: size(420) },
})
