import { useEffect, useRef, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { deviceBus } from '@/core/events'
import { useTexts } from '@/i18n'
import { useLayer } from '../../components/popIn'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { testTheme } from '../testTheme'
import { AudioListTitle } from './AudioListTitle'

type AudioListProps = {
  sounds: string[]
  /** Where its switch stands on the screen. */
  place: { left: number; top: number }
  title: string
  /** When it opens. */
  isPlaying: boolean
  onHide(): void
}

/** Drops down from its switch. A touch anywhere else takes it back. */
export const AudioList = ({ sounds, place, title, onHide, ...initial }: AudioListProps) => {
  const t = useTexts()
  const [isPlaying, setIsPlaying] = useState(initial.isPlaying)
  useEffect(() => deviceBus.on('EVENT_AUDIO_LIST_PLAY_END', () => setIsPlaying(false)), [])
  const opened = useRef(new Animated.Value(0)).current
  const close = useRef(() => Animated.timing(opened, { toValue: 0, duration: 150, useNativeDriver: true }).start(onHide)).current
  const layer = useLayer(close)
  useEffect(() => {
    Animated.timing(opened, { toValue: 1, duration: 200, useNativeDriver: true }).start()
  }, [opened])

  const translateY = opened.interpolate({ inputRange: [0, 1], outputRange: [-sounds.length * rowHeight, 0] })
  const choose = (soundUri: string, title: string) => {
    deviceBus.emit('EVENT_AUDIO_LIST_PLAY', { soundUri, title })
    close()
  }
  return (
    <View ref={layer} style={StyleSheet.absoluteFill} role="dialog" aria-modal>
      <Touchable style={styles.backdrop} activeOpacity={1} onPress={close} accessibilityLabel={t('spoken:close')} />
      <View style={[styles.list, place]}>
        <Touchable onPress={close} accessibilityLabel={title}>
          <AudioListTitle title={title} isPlaying={isPlaying} opened={opened} style={styles.title} />
        </Touchable>
        <View style={styles.rows}>
          <Animated.View style={{ transform: [{ translateY }] }} accessibilityRole="menu">
            {sounds.map((sound, index) => {
              const name = t('test:audioIndex', { index: index + 1 })
              return (
                <Touchable key={sound} style={styles.row} onPress={() => choose(sound, name)} accessibilityRole="menuitem">
                  <View style={styles.line} />
                  <Text style={styles.text}>{name}</Text>
                </Touchable>
              )
            })}
          </Animated.View>
        </View>
      </View>
    </View>
  )
}

const rowHeight = size(55)
const radius = size(12)
const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.15)' },
  list: { position: 'absolute' },
  title: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0, backgroundColor: theme.fill_base },
  rows: { overflow: 'hidden', borderBottomLeftRadius: radius, borderBottomRightRadius: radius },
  row: { alignItems: 'center', justifyContent: 'center', height: rowHeight, backgroundColor: theme.fill_base },
  line: { position: 'absolute', top: 0, width: size(100), height: size(1), backgroundColor: '#EBEDF1' },
  text: { color: testTheme.text_color_normal, fontSize: theme.font_size_lg },
})
