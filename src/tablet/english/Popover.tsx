import type { ReactNode } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { usePopover } from '../components/popIn'
import { Outside } from '../components/touchable'

type PopoverProps = {
  onHide(): void
  /** How dark the page below becomes. */
  dim?: number
  /** How long it takes to come, in milliseconds. */
  duration?: number
  /** Waits with coming, for a content that has to be measured first. */
  isReady?: boolean
  /** Draws what pops up, from 0 (gone) to 1 (there). */
  children(shown: Animated.Value): ReactNode
}

/** Lies above the page, beside whatever it belongs to, and goes with the next press beside it. */
export const Popover = ({ onHide, dim = 0, duration, isReady, children }: PopoverProps) => {
  const { ref, shown, close } = usePopover(onHide, { duration, isReady })
  return (
    <View ref={ref} style={styles.layer} role="dialog" aria-modal>
      <Animated.View style={[styles.mask, { opacity: Animated.multiply(shown, dim) }]} />
      <Outside onPress={close} />
      {children(shown)}
    </View>
  )
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 30, pointerEvents: 'box-none' },
  mask: { ...StyleSheet.absoluteFill, backgroundColor: '#000000' },
})
