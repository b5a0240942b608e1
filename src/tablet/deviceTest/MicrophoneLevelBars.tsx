import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { audioTest } from '@/platform/audioTest'
import { size, theme } from '../components/theme'

/** So loud that any bar may fill its track. */
const fullScale = 12
const bars = Array.from({ length: 20 })

/** Twenty bars that dance to the learner's voice, in parts of their track. */
export const getHeights = (level: number) => bars.map(() => Math.random() * (level / Math.max(fullScale, level)))

/** Without a microphone the tracks stay empty. */
export const MicrophoneLevelBars = ({ enabled }: { enabled: boolean }) => {
  const [heights, setHeights] = useState(enabled ? undefined : getHeights(0))
  useEffect(() => {
    if (!enabled) return
    const timer = setInterval(() => {
      audioTest.GetAudioInLevel().then(
        (level) => setHeights(getHeights(level)),
        () => {},
      )
    }, 100)
    return () => clearInterval(timer)
  }, [enabled])
  return (
    <View style={styles.bars} testID="microphone-level">
      {heights?.map((height, index) => (
        <View key={index} style={styles.track}>
          <View style={[styles.bar, { height: `${100 * height}%` }]} />
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  bars: { height: size(87), flexDirection: 'row', gap: size(14) },
  track: {
    width: size(7),
    height: size(87),
    overflow: 'hidden',
    justifyContent: 'flex-end',
    borderRadius: size(4),
    backgroundColor: theme.border_color,
  },
  bar: { width: '100%', borderRadius: size(4), backgroundColor: theme.brandPink },
})
