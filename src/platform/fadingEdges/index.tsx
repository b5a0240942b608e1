import MaskedView from '@react-native-masked-view/masked-view'
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import type { FadingEdgesProps } from './types'

const [none, all] = ['rgba(0, 0, 0, 0)', '#000000']

/** What is scrolled fades towards the two ends of its list, instead of being cut. */
export const FadingEdges = ({ start = 0, end = 0, isHorizontal = false, children }: FadingEdgesProps) => {
  const way = isHorizontal ? { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } } : {}
  const toLength = (length: number) => (isHorizontal ? { width: length } : { height: length })
  return (
    <MaskedView
      style={styles.frame}
      maskElement={
        <View style={[styles.mask, isHorizontal && styles.row]}>
          <LinearGradient {...way} colors={[none, all]} style={toLength(start)} />
          <View style={styles.shown} />
          <LinearGradient {...way} colors={[all, none]} style={toLength(end)} />
        </View>
      }
    >
      {children}
    </MaskedView>
  )
}

const styles = StyleSheet.create({
  frame: { flexGrow: 1, flexShrink: 1 },
  mask: { flex: 1 },
  row: { flexDirection: 'row' },
  shown: { flex: 1, backgroundColor: all },
})
