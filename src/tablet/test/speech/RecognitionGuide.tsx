/*
 * Shows a card that explains the word colours, once, after a reading has been checked. An event
 * starts a delay, then a stored flag decides whether the card appears. While it is up, automatic
 * advance is halted by one event; closing the card sends another to go on, but only after a good
 * reading. The result travels from the first event to the closing press in a ref.
 */
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { RECOGNITION_GUIDE } from '@/core/constants/tests'
import { eventEmitter } from '@/core/events'
import { STORAGE_RECOGNITION_GUIDE, storage } from '@/core/storage'
import { useTexts } from '@/i18n'
import { Button } from '../../components/button'
import { CardView } from '../../components/cardView'
import { SlideIn } from '../../components/slideIn'
import { Text } from '../../components/text'
import { screenScale, theme } from '../../components/theme'
import { useTimer } from '../useTimer'

/** After the first reading on this tablet: what the colours of the words mean. The question stays until that is read. */
export const RecognitionGuide = ({ isMarginLeft }: { isMarginLeft: boolean }) => {
  const t = useTexts()
  const [isVisible, setIsVisible] = useState(false)
  // A ref, because nothing drawn depends on it and `close` only needs the value of the latest
  // check at the moment of the press.
  const wasReadWell = useRef(false)
  const { start: checkAfter } = useTimer()

  useEffect(() => {
    const show = async () => {
      // A flag that can't be loaded counts as not set, so a storage error shows the card rather
      // than hiding it. When the flag is set, the function ends before the stop event, and
      // automatic advance is left alone.
      if (await storage.load<boolean>(STORAGE_RECOGNITION_GUIDE).catch(() => false)) return
      eventEmitter.emit('EVENT_TEST_STOP_AUTO_NEXT')
      setIsVisible(true)
      // Saved as soon as the card is shown, not when it is closed: leaving with the card still
      // open counts as having seen it.
      storage.save({ key: STORAGE_RECOGNITION_GUIDE, data: true, expires: null })
    }
    return eventEmitter.on('EVENT_RECOGNITION_CHECK_GUIDE', (isReadWell) => {
      wasReadWell.current = isReadWell
      // The stored flag is looked up after these 3 seconds, not when the event comes in.
      checkAfter(show, 3000)
    })
  }, [checkAfter])

  if (!isVisible) return null
  const close = () => {
    setIsVisible(false)
    if (wasReadWell.current) eventEmitter.emit('EVENT_TEST_AUTO_NEXT')
  }
  return (
    <SlideIn y={40 * screenScale} duration={250} style={[styles.place, isMarginLeft && styles.besidePicture]}>
      <CardView width={width} border={8 * screenScale} shadowRadius={16 * screenScale}>
        <View style={styles.card}>
          {RECOGNITION_GUIDE.map(({ title, content, color }) => (
            <View key={title} style={styles.row}>
              <View style={[styles.dot, { backgroundColor: color }]} />
              <Text style={[styles.text, { color }]}>{t(title)}</Text>
              <Text style={styles.text}>：</Text>
              <Text style={[styles.text, styles.content]}>{t(content)}</Text>
            </View>
          ))}
          <Button title={t('other:gotIt')} titleStyle={styles.buttonTitle} style={styles.button} onPress={close} />
        </View>
      </CardView>
    </SlideIn>
  )
}

/**
 * Lengths are multiplied by `screenScale`. `place` spans the full width and centres the card; a
 * left edge of 80 beside a picture therefore moves its centre 40 to the right. The dot has a top
 * margin of 8 and a height of 8, so its middle is at 12, half of the 24 line height, level with
 * the first line of text.
 */
const width = 352 * screenScale
const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: 75 * screenScale, alignSelf: 'center', left: 0, right: 0, alignItems: 'center' },
  besidePicture: { left: 80 * screenScale },
  card: {
    width,
    minHeight: 242 * screenScale,
    alignItems: 'center',
    paddingHorizontal: 20 * screenScale,
    paddingTop: 32 * screenScale,
    paddingBottom: 24 * screenScale,
    borderRadius: 16 * screenScale,
    backgroundColor: theme.fill_base,
  },
  row: { flexDirection: 'row', alignSelf: 'stretch', marginBottom: 24 * screenScale },
  dot: {
    width: 8 * screenScale,
    height: 8 * screenScale,
    marginTop: 8 * screenScale,
    marginRight: 8 * screenScale,
    borderRadius: 4 * screenScale,
  },
  text: { color: theme.text_color_medium, fontSize: 18 * screenScale, lineHeight: 24 * screenScale },
  content: { flex: 1 },
  button: {
    minWidth: 120 * screenScale,
    height: 36 * screenScale,
    paddingHorizontal: 16 * screenScale,
    borderWidth: 2 * screenScale,
    borderColor: '#D3D5D9',
    borderRadius: 18 * screenScale,
  },
  buttonTitle: { color: '#999ea8', fontSize: 16 * screenScale },
})
