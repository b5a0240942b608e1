import { useRef } from 'react'
import { PanResponder, StyleSheet, View } from 'react-native'
import { useNewest } from '@/platform/useNewest'
import { size, theme } from '../../components/theme'
import type { Box, Corner } from './cropBox'

type DragProps = {
  box: Box
  /** `from`: the box as it was when the finger came. */
  onDrag(from: Box, by: { x: number; y: number }, corner?: Corner): void
}

const useDrag = ({ box, onDrag }: DragProps, corner?: Corner) => {
  const newest = useNewest({ box, onDrag })
  const from = useRef(box)
  return useRef(
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderGrant: () => {
        from.current = newest.current.box
      },
      onPanResponderMove: (_, { dx, dy }) => newest.current.onDrag(from.current, { x: dx, y: dy }, corner),
    }),
  ).current.panHandlers
}

const Handle = ({ corner, ...drag }: DragProps & { corner: Corner }) => {
  const side = (end: 'start' | 'end', before: 'left' | 'top', after: 'right' | 'bottom') => (end === 'start' ? before : after)
  const [x, y] = [side(corner.x, 'left', 'right'), side(corner.y, 'top', 'bottom')]
  return (
    <View style={[styles.reach, { [x]: -reach, [y]: -reach }]} {...useDrag(drag, corner)} testID={`corner-${y}-${x}`}>
      <View style={[styles.bar, styles.lying, { [x]: reach - thickness, [y]: reach - thickness }]} />
      <View style={[styles.bar, styles.standing, { [x]: reach - thickness, [y]: reach - thickness }]} />
    </View>
  )
}

const corners: Corner[] = [
  { x: 'start', y: 'start' },
  { x: 'end', y: 'start' },
  { x: 'start', y: 'end' },
  { x: 'end', y: 'end' },
]

/** What will be cut out: it is moved whole, or by its corners. What lies outside is dimmed. */
export const CropFrame = (drag: DragProps) => {
  const { left, top, width, height } = drag.box
  return (
    <View style={styles.area}>
      <View style={[styles.veil, { top: -far, left: -far, right: -far, height: far + top }]} />
      <View style={[styles.veil, { top: top + height, left: -far, right: -far, height: far }]} />
      <View style={[styles.veil, { top, left: -far, width: far + left, height }]} />
      <View style={[styles.veil, { top, left: left + width, width: far, height }]} />
      <View style={[styles.box, drag.box]} {...useDrag(drag)} testID="crop-box" />
      <View style={[styles.corners, drag.box]}>
        {corners.map((corner) => (
          <Handle key={corner.x + corner.y} corner={corner} {...drag} />
        ))}
      </View>
    </View>
  )
}

const far = 2000
/** How far around a corner a finger finds it. */
const reach = size(48)
const thickness = size(8)
const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  veil: { position: 'absolute', backgroundColor: 'rgba(0, 0, 0, 0.55)', pointerEvents: 'none' },
  box: { position: 'absolute', borderWidth: size(4), borderColor: theme.fill_base },
  corners: { position: 'absolute', pointerEvents: 'box-none' },
  reach: { position: 'absolute', width: 2 * reach, height: 2 * reach },
  bar: { position: 'absolute', backgroundColor: theme.fill_base },
  lying: { width: size(32), height: thickness },
  standing: { width: thickness, height: size(32) },
})
