import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { RECOGNITION_GUIDE } from '@/core/constants/tests'
import { eventEmitter } from '@/core/events'
import { STORAGE_RECOGNITION_GUIDE, storage } from '@/core/storage'
import { useTexts } from '@/i18n'
import { useNewest } from '@/platform/useNewest'
import { Button } from '../../components/button'
import { CardView } from '../../components/cardView'
import { SlideIn } from '../../components/slideIn'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { useTimer } from '../useTimer'

/** After the first reading on this tablet: what the colours of the words mean. The question stays until that is read. */
export const RecognitionGuide = ({ isMarginLeft }: { isMarginLeft: boolean }) => {
  const t = useTexts()
  const [isVisible, setIsVisible] = useState(false)
  const isOpen = useNewest(isVisible)
  const wasReadWell = useRef(false)
  const { start: checkAfter } = useTimer()

  useEffect(() => {
    const show = async () => {
      // Whoever reads once more beside the card still needs it.
      if (!isOpen.current && (await storage.has(STORAGE_RECOGNITION_GUIDE))) return
      eventEmitter.emit('EVENT_TEST_STOP_AUTO_NEXT')
      setIsVisible(true)
      storage.note(STORAGE_RECOGNITION_GUIDE)
    }
    return eventEmitter.on('EVENT_RECOGNITION_CHECK_GUIDE', (isReadWell) => {
      wasReadWell.current = isReadWell
      checkAfter(show, 3000)
    })
  }, [checkAfter])

  if (!isVisible) return null
  const close = () => {
    setIsVisible(false)
    if (wasReadWell.current) eventEmitter.emit('EVENT_TEST_AUTO_NEXT')
  }
  return (
    <SlideIn y={size(40)} duration={250} style={[styles.place, isMarginLeft && styles.besidePicture]}>
      <CardView width={width} border={size(8)} shadowRadius={size(16)}>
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

const width = size(352)
const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: size(75), left: 0, right: 0, alignItems: 'center', pointerEvents: 'box-none' },
  besidePicture: { left: size(80) },
  card: {
    width,
    minHeight: size(242),
    alignItems: 'center',
    paddingHorizontal: size(20),
    paddingTop: size(32),
    paddingBottom: size(24),
    borderRadius: size(16),
    backgroundColor: theme.fill_base,
  },
  row: { flexDirection: 'row', alignSelf: 'stretch', marginBottom: size(24) },
  dot: {
    width: size(8),
    height: size(8),
    marginTop: size(8),
    marginRight: size(8),
    borderRadius: size(4),
  },
  text: { color: theme.text_color_medium, fontSize: theme.font_size_lg, lineHeight: size(24) },
  content: { flex: 1 },
  button: {
    minWidth: size(120),
    height: size(36),
    paddingHorizontal: size(16),
    borderWidth: size(2),
    borderColor: theme.faint_color,
    borderRadius: size(18),
  },
  buttonTitle: { color: theme.text_color_weak, fontSize: theme.font_size_md },
})
