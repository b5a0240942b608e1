import { useEffect, useRef, useState } from 'react'
import { Animated, Easing, PanResponder, ScrollView, StyleSheet, View, type ViewStyle } from 'react-native'
import { STORAGE_GALLERY_DRAGGED_TIPS, storage } from '@/core/storage'
import { useTexts } from '@/i18n'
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
}

/** A frame can be pulled up out of the drawer; to the sides, the drawer itself is moved. */
const DraggableFrame = ({ frame, onMove, onEnd }: FrameProps) => {
  const newest = useNewest({ onMove, onEnd })
  const isLifted = useRef(false)
  const { panHandlers } = useRef(
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderTerminationRequest: () => !isLifted.current,
      onPanResponderGrant: () => {
        isLifted.current = false
      },
      onPanResponderMove: (_, { dx, dy, moveX: x, moveY: y }) => {
        isLifted.current ||= Math.abs(dy) > 6 && Math.abs(dy) > Math.abs(dx)
        if (isLifted.current) newest.current.onMove({ frame, x, y })
      },
      onPanResponderRelease: (_, { moveX: x, moveY: y }) => isLifted.current && newest.current.onEnd({ frame, x, y }),
      onPanResponderTerminate: () => isLifted.current && newest.current.onEnd(),
    }),
  ).current
  return (
    <View style={[styles.frame, sideways]} {...panHandlers} testID={`frame-${frame}`}>
      <View style={styles.untouchable}>
        <Picture source={BG_BORDER[frame]} style={StyleSheet.absoluteFill} />
      </View>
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

type FrameDrawerProps = { isOpen: boolean; onClose(): void } & Omit<FrameProps, 'frame'>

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
  return (
    <>
      <Animated.View style={[styles.drawer, { transform: [{ translateY: shift }] }]} aria-hidden={!isOpen}>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          scrollEnabled={held === undefined}
          contentContainerStyle={[styles.frames, { minWidth: window.width }]}
        >
          {BG_BORDER.map((_, frame) => (
            <DraggableFrame key={frame} frame={frame} onMove={move} onEnd={end} />
          ))}
        </ScrollView>
        <Icon source={closePicture} label={t('common:close')} style={styles.close} onPress={onClose} />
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
  // A browser would drag the picture itself away.
  untouchable: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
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
