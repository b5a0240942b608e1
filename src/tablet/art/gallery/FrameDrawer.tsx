import { useEffect, useRef, useState } from 'react'
import { Animated, Easing, PanResponder, ScrollView, StyleSheet, View, type ViewStyle } from 'react-native'
import { STORAGE_GALLERY_DRAGGED_TIPS, storage } from '@/core/storage'
import { useTexts } from '@/i18n'
import { useHeldScroll } from '@/platform/heldScroll'
import { Loop } from '@/platform/loop'
import { useWindowSize } from '@/platform/screen'
import { useNewest } from '@/platform/useNewest'
import dragLine from '@/static/gallery/drag_line.svg'
import closePicture from '@/static/gallery/drawer_close.svg'
import hand from '@/static/icons/finger.svg'
import { Icon } from '../../components/icon'
import { Picture } from '../../components/picture'
import { size } from '../../components/theme'
import { BG_BORDER } from './pictures'

/** A frame in the learner's hand: where its upper left corner is on the screen. */
export type HeldFrame = { frame: number; x: number; y: number }
export const heldSize = { width: size(200), height: size(153) }

type FrameProps = {
  frame: number
  onMove(held: HeldFrame): void
  /** Nothing is given when the drag was broken off. */
  onEnd(held?: HeldFrame): void
  drawer: ReturnType<typeof useHeldScroll>
}

/** A finger that moves no further has not made up its mind. */
const slop = 6

/** A frame can be pulled up out of the drawer; to the sides, the drawer itself is moved. */
const DraggableFrame = ({ frame, ...props }: FrameProps) => {
  const newest = useNewest(props)
  const use = useRef<'none' | 'lift' | 'slide'>('none')
  const { panHandlers } = useRef(
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      // The drawer asks for the finger as soon as it moves.
      onPanResponderTerminationRequest: () => newest.current.drawer.takesOver && use.current !== 'lift',
      onPanResponderGrant: () => {
        use.current = 'none'
        newest.current.drawer.hold()
      },
      onPanResponderMove: (_, { dx, dy, moveX: x, moveY: y }) => {
        const [across, up] = [Math.abs(dx), Math.abs(dy)]
        if (use.current === 'none' && Math.max(across, up) > slop) use.current = up > across ? 'lift' : 'slide'
        if (use.current === 'lift') newest.current.onMove({ frame, x, y })
        if (use.current === 'slide') newest.current.drawer.slide(dx)
      },
      onPanResponderRelease: (_, { dx, vx, moveX: x, moveY: y }) => {
        if (use.current === 'lift') newest.current.onEnd({ frame, x, y })
        if (use.current === 'slide') newest.current.drawer.slide(dx, vx)
      },
      onPanResponderTerminate: () => use.current === 'lift' && newest.current.onEnd(),
    }),
  ).current
  return (
    <View style={[styles.frame, sideways]} {...panHandlers} testID={`frame-${frame}`}>
      <Picture source={BG_BORDER[frame]} style={StyleSheet.absoluteFill} />
    </View>
  )
}

/** Shows once on a device how a frame gets onto the wall. */
const DragHint = () => (
  <View style={styles.hint}>
    <Picture source={dragLine} style={styles.line} />
    <Loop
      duration={3288}
      at={[0, 0.2, 0.8, 1]}
      scale={[1, 0.88, 0.88, 1]}
      x={[0, 0, size(43), size(43)]}
      y={[0, 0, size(-175), size(-175)]}
      style={styles.finger}
    >
      <Picture source={hand} style={StyleSheet.absoluteFill} />
    </Loop>
  </View>
)

type FrameDrawerProps = { isOpen: boolean; onClose(): void } & Pick<FrameProps, 'onMove' | 'onEnd'>

/** Holds the frames into which a painting can be put. */
export const FrameDrawer = ({ isOpen, onClose, onMove, onEnd }: FrameDrawerProps) => {
  const t = useTexts()
  const window = useWindowSize()
  const shift = useRef(new Animated.Value(size(300))).current
  useEffect(() => {
    const toValue = isOpen ? 0 : size(300)
    Animated.timing(shift, { toValue, duration: 188, easing: Easing.ease, useNativeDriver: true }).start()
  }, [shift, isOpen])

  const [isNew, setIsNew] = useState(false)
  const [isHintShown, setIsHintShown] = useState(true)
  useEffect(() => {
    storage.has(STORAGE_GALLERY_DRAGGED_TIPS).then((isKnown) => setIsNew(!isKnown))
  }, [])
  useEffect(() => setIsHintShown(isOpen), [isOpen])

  const [held, setHeld] = useState<number>()
  const place = useRef(new Animated.ValueXY()).current
  const move = (finger: HeldFrame) => {
    setHeld(finger.frame)
    place.setValue({ x: finger.x, y: finger.y })
    onMove(finger)
  }
  const end = (finger?: HeldFrame) => {
    setHeld(undefined)
    onEnd(finger)
    if (!finger) return
    setIsHintShown(false)
    storage.note(STORAGE_GALLERY_DRAGGED_TIPS)
  }
  const drawer = useHeldScroll()
  return (
    <>
      <Animated.View style={[styles.drawer, { transform: [{ translateY: shift }] }]} aria-hidden={!isOpen}>
        <ScrollView
          {...drawer.scroll}
          horizontal
          showsHorizontalScrollIndicator={false}
          scrollEnabled={held === undefined}
          contentContainerStyle={[styles.frames, { minWidth: window.width }]}
        >
          {BG_BORDER.map((_, frame) => (
            <DraggableFrame key={frame} frame={frame} onMove={move} onEnd={end} drawer={drawer} />
          ))}
        </ScrollView>
        <Icon source={closePicture} label={t('spoken:close')} style={styles.close} onPress={onClose} />
        {isNew && isHintShown && <DragHint />}
      </Animated.View>
      {held !== undefined && (
        <Animated.View style={[styles.held, { transform: place.getTranslateTransform() }]}>
          <Picture source={BG_BORDER[held]} style={StyleSheet.absoluteFill} />
        </Animated.View>
      )}
    </>
  )
}

/** A browser scrolls the drawer by itself, and leaves the way up to us. */
const sideways = { touchAction: 'pan-x' } as ViewStyle
const styles = StyleSheet.create({
  drawer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    zIndex: 6,
    height: size(230),
    borderTopWidth: size(5),
    borderColor: '#E2A765',
    backgroundColor: '#FFF1DC',
  },
  frames: { alignItems: 'center', gap: size(28), paddingHorizontal: size(48) },
  frame: { width: heldSize.width, height: heldSize.height },
  close: { position: 'absolute', top: size(-54), right: size(39), width: size(68), height: size(55) },
  hint: { position: 'absolute', left: size(418), bottom: size(100), width: size(100), height: size(240), pointerEvents: 'none' },
  line: { position: 'absolute', left: 0, bottom: size(40), width: size(84), height: size(200) },
  finger: { position: 'absolute', left: size(12), bottom: 0, width: size(71), height: size(68) },
  held: { position: 'absolute', top: 0, left: 0, zIndex: 7, ...heldSize, pointerEvents: 'none' },
})
