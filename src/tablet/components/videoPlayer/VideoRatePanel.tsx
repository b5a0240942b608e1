import { LinearGradient } from 'expo-linear-gradient'
import { useEffect, useRef } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { getPrimaryColor } from '@/core/utils/looks'
import { useLayer } from '../popIn'
import { Text } from '../text'
import { GothamFont, theme } from '../theme'
import { Outside, Touchable } from '../touchable'
import { VIDEO_RATES } from './rules'

type VideoRatePanelProps = {
  rate: number
  onSelect(rate: number): void
  /** Called when it has slid out. */
  onClose(): void
  isAdultStyle?: boolean
}

const away = 360

/** How fast a video plays, chosen from a column that slides in from the right. */
export const VideoRatePanel = ({ rate, onSelect, onClose, isAdultStyle = false }: VideoRatePanelProps) => {
  const shift = useRef(new Animated.Value(away)).current
  const close = () => Animated.timing(shift, { toValue: away, duration: 150, useNativeDriver: true }).start(() => onClose())
  const layer = useLayer(close)
  useEffect(() => {
    Animated.timing(shift, { toValue: 0, duration: 300, useNativeDriver: true }).start()
  }, [shift])

  return (
    <View ref={layer} style={styles.layer} role="dialog" aria-modal>
      <Outside onPress={close} />
      <Animated.View style={[styles.panel, { transform: [{ translateX: shift }] }]}>
        <View style={[StyleSheet.absoluteFill, styles.untouchable]}>
          <LinearGradient
            colors={['rgba(0, 0, 0, 0)', '#000000']}
            start={{ x: 0, y: 0.5 }}
            end={{ x: 1, y: 0.5 }}
            style={StyleSheet.absoluteFill}
          />
        </View>
        <View style={styles.rates} accessibilityRole="radiogroup">
          {VIDEO_RATES.map(({ value, title }) => (
            <Touchable
              key={value}
              style={styles.rate}
              accessibilityRole="radio"
              aria-checked={value === rate}
              onPress={() => {
                onSelect(value)
                close()
              }}
            >
              <Text style={[styles.title, value === rate && { color: getPrimaryColor(!isAdultStyle) }]}>{title}</Text>
            </Touchable>
          ))}
        </View>
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 50, overflow: 'hidden' },
  panel: { position: 'absolute', top: 0, bottom: 0, right: 0, width: 660, pointerEvents: 'box-none' },
  // A touch beside a speed closes the panel.
  untouchable: { pointerEvents: 'none' },
  rates: {
    position: 'absolute',
    top: 130,
    bottom: 130,
    right: 140,
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  rate: { width: 44, height: 45, alignItems: 'center', justifyContent: 'center' },
  title: { ...GothamFont.normal, color: theme.text_color_inverse, fontSize: 18 },
})
