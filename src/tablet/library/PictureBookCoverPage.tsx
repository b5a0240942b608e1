import { StackActions, useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { PageColor } from '@/core/constants/pageColors'
import { AppId, findCocosProd } from '@/core/constants/subjects'
import { downloadFiles } from '@/core/models/bookFiles'
import { userLessonModel } from '@/core/models/userLessonModel'
import { sharedAudioPlayer } from '@/core/sound/sharedAudioPlayer'
import { useAsyncLoad } from '@/core/useFetch'
import { getPlaybackRoomId } from '@/core/utils/lessons'
import { countryIsTrOrOthers, isCn } from '@/i18n'
import { Loop } from '@/platform/loop'
import arrow from '@/static/picture-book/arrow_right.svg'
import { enterPlaybackClassroom } from '../classroom'
import { DefaultImage } from '../components/defaultImage'
import { checkMuteAndTips } from '../components/muteTips'
import { BasePage } from '../components/page'
import { Picture } from '../components/picture'
import { ReplayButton } from '../components/playbackButton/ReplayButton'
import { Text } from '../components/text'
import { size, theme } from '../components/theme'
import { Touchable } from '../components/touchable'
import type { RouteParams } from '../routes'
import { BookItem } from './BookItem'
import { type BookRecord, bookModel } from './bookModels'
import { CloseButton } from './CloseButton'
import { prepareBook } from './prepareBook'
import { prepareEar } from './recognition/ear'

/** Tells what the book is about, as long as the cover is there. */
const useIntroduction = (media?: string) => {
  const navigation = useNavigation()
  useEffect(() => {
    if (!media) return
    let isHere = true
    const play = async () => {
      const [file] = await Promise.all(downloadFiles([media], false))
      // Who has opened the book meanwhile hears that.
      if (isHere && file && navigation.isFocused()) sharedAudioPlayer.play(file.path)
    }
    play().catch(() => {})
    return () => {
      isHere = false
      sharedAudioPlayer.destroy()
    }
  }, [media, navigation])
}

const BookInfo = ({ book, lessonId }: { book: BookRecord; lessonId: number }) => {
  const { roomId, roomTypeId } = userLessonModel.use()[lessonId] ?? {}
  const recordedRoom = getPlaybackRoomId(roomId, roomTypeId)
  return (
    <View style={styles.info}>
      <Text bold style={styles.title}>
        {book.name}
      </Text>
      {(isCn() || !countryIsTrOrOthers()) && (
        <ScrollView style={styles.introduction}>
          <Text style={styles.text}>{book.introductionScript}</Text>
        </ScrollView>
      )}
      {!!recordedRoom && (
        <ReplayButton onPress={() => enterPlaybackClassroom({ roomId: recordedRoom, cocosProd: findCocosProd(AppId.Reading) })} />
      )}
    </View>
  )
}

/** Every way into a picture book leads past its cover. */
const PictureBookCoverPage = ({ id, isTest = false, testProps, courseId, lessonId = 0 }: RouteParams['PictureBookCoverPage']) => {
  const navigation = useNavigation()
  const book = bookModel.use()[id]
  const load = useAsyncLoad([id], async () => {
    const lesson = courseId && lessonId && userLessonModel.getLesson(Number(courseId), Number(lessonId)).catch(() => {})
    await Promise.all([bookModel.getBook(id), lesson])
  })
  useEffect(() => checkMuteAndTips(500), [])
  useIntroduction(book?.introductionMedia)
  // Meanwhile the book gets ready.
  useEffect(() => {
    if (!book) return
    const { tabletPages } = book
    prepareBook(tabletPages)
      .then(() => prepareEar(tabletPages))
      .catch(() => {})
  }, [book])

  const open = () => {
    const page = { bookId: id, isTest, testProps }
    if (isTest) navigation.dispatch(StackActions.replace('PictureBookContentPage', page))
    else navigation.navigate('PictureBookContentPage', { bookId: id })
  }
  return (
    <View style={styles.page}>
      <BasePage
        hideNavBar
        backgroundProps={{ color: PageColor.PictureBookPage }}
        showNetError={load.netError && !book}
        load={load}
        showContent={!!book && !load.loading}
      >
        {!!book && (
          <Touchable style={styles.spread} activeOpacity={1} accessibilityRole="none" tabIndex={-1} onPress={open}>
            <Touchable style={styles.half} activeOpacity={1} onPress={open} accessibilityLabel={book.name}>
              <DefaultImage url={book.logoUri} style={styles.backdrop} />
              <BookItem book={book} style={styles.book} />
              {/* Whoever is tested may be too young to read, and has to see that the book opens. */}
              {isTest && (
                <Loop duration={1600} at={[0, 0.5, 1]} scale={[1, 1.14, 1]} style={styles.invitation}>
                  <Picture source={arrow} style={styles.arrow} />
                </Loop>
              )}
            </Touchable>
            <BookInfo book={book} lessonId={lessonId} />
          </Touchable>
        )}
      </BasePage>
      <CloseButton onPress={() => navigation.goBack()} />
    </View>
  )
}
export default PictureBookCoverPage

const styles = StyleSheet.create({
  page: { flex: 1 },
  spread: { flex: 1, flexDirection: 'row', backgroundColor: theme.fill_base },
  half: { width: '50%', alignItems: 'center', justifyContent: 'center' },
  backdrop: { ...StyleSheet.absoluteFill, width: '100%', height: '100%', opacity: 0.15 },
  book: { marginBottom: size(6), transform: [{ scale: 1.47 }] },
  // On the lower right corner of the book.
  invitation: { position: 'absolute', left: '50%', top: '50%', marginLeft: size(106), marginTop: size(118) },
  arrow: { width: size(80), height: size(80) },
  info: {
    flex: 1,
    justifyContent: 'center',
    alignItems: 'flex-start',
    gap: size(48),
    padding: size(40),
    paddingBottom: size(80),
  },
  title: { color: theme.text_color_strong, fontSize: theme.font_size_header, lineHeight: size(43) },
  introduction: { flexGrow: 0, maxHeight: size(400) },
  text: { color: '#6A6A6A', fontSize: theme.font_size_xxl, lineHeight: size(33) },
})
