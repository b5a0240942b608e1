import { StackActions, useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { eventEmitter } from '@/core/events'
import { bookProgressModel } from '@/core/models/bookProgressModel'
import { isUsePlay2d, setReverseAudio, setUsePlay2d } from '@/core/sound/play2d'
import { device } from '@/platform/device'
import { useOpening } from '../../components/bookShell'
import type { RouteParams } from '../../routes'
import { TestResultSection } from '../../starter/test/TestResultSection'
import { bookModel } from '../bookModels'
import { CloseButton } from '../CloseButton'
import { prepareBook } from '../prepareBook'
import { BookPage } from './BookPage'

/** On iPads the 2D engine knows best where in a sentence the voice is. */
const usePreciseSound = () =>
  useEffect(() => {
    setReverseAudio(true)
    const before = isUsePlay2d()
    if (device.os === 'ios') setUsePlay2d(true)
    return () => {
      setReverseAudio(false)
      if (device.os === 'ios') setUsePlay2d(before)
    }
  }, [])

/** The reader of picture books. */
const PictureBookContentPage = ({ bookId, isTest = false, testProps }: RouteParams['PictureBookContentPage']) => {
  const navigation = useNavigation()
  const pages = bookModel.use()[bookId]?.tabletPages ?? []
  /** In a test: how often the book is read again, and whether it has been read. */
  const [round, setRound] = useState(0)
  const [isDone, setIsDone] = useState(false)
  usePreciseSound()

  const { hasFiles, hasPicture, curtain, showPicture, fail } = useOpening(async () => {
    if (!bookModel.get()[bookId]) await bookModel.getBook(bookId)
    await prepareBook(bookModel.get()[bookId]!.tabletPages)
  })
  const finish = () => {
    if (!isTest) return navigation.navigate('PictureBookFinishedPage', { id: bookId })
    setIsDone(true)
    bookProgressModel.uploadBookProgress(bookId)
  }
  const close = () => {
    if (!isTest) eventEmitter.emit('EVENT_BOOK_SOUND_PLAY_GUIDE', false)
    // The cover goes too, which a test does not have.
    navigation.dispatch(StackActions.pop(isTest ? 1 : 2))
  }
  const readAgain = () => {
    setIsDone(false)
    setRound((count) => count + 1)
  }
  return (
    <View style={styles.page}>
      <BookPage
        pages={pages}
        hasFiles={hasFiles}
        hasPicture={hasPicture}
        isTest={isTest}
        round={round}
        onImageLoaded={showPicture}
        onImageLoadFail={fail}
        onFinished={finish}
      />
      {curtain}
      <CloseButton onPress={close} />
      {isDone && testProps && <TestResultSection {...testProps} onAgainPress={readAgain} />}
    </View>
  )
}
export default PictureBookContentPage

const styles = StyleSheet.create({ page: { flex: 1 } })
