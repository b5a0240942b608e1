import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, type ScrollView, type ScrollViewProps } from 'react-native'
import { useScrollGrip } from '@/platform/scrollGrip'
import { useNewest } from '@/platform/useNewest'
import { getNearestStop, getStopAhead } from './stops'

/** Devices differ in what they tell of a scroll's end, so this much silence counts as one. */
const restTime = 100
/** A scroll that was asked for has begun by then, or it had no way to go. */
const startTime = 300
/** Whoever lets go at this speed, in points per millisecond, means the next stop, however short the way was. */
const swipeSpeed = 0.15
/** How long it runs on at that speed. */
const glideTime = 100

export type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>

export type SnapScrollHandle = {
  /** Shows a stop: at once, or when what the learner moves has come to rest. */
  goTo(stop: number, animated?: boolean): void
  /** Shows a stop at once, whatever moves: the learner has asked for it. */
  choose(stop: number, animated?: boolean): void
  /** One stop further or back, as if the learner had moved it there. */
  stepBy(by: 1 | -1): void
}

type SnapScrollProps = Omit<ScrollViewProps, 'onScroll' | 'horizontal'> & {
  ref?: Ref<SnapScrollHandle>
  horizontal?: boolean
  /** The way from one stop to the next; the first is at 0. */
  step: number
  count: number
  /** Follows the scroll, for whatever moves along with it. */
  offset: Animated.Value
  /** `heading`: where it runs on to by itself after the learner moved it. As long as that is unknown, the nearest stop. */
  onMove?(offset: number, heading: number | undefined, event: ScrollEvent): void
  /** Where it will rest after the learner moved it, as soon as that is known. */
  onChoose?(stop: number): void
  /** It has come to rest after the learner moved it. */
  onRest?(stop: number, event: ScrollEvent): void
}

/** A scroll view that rests only at its stops, however it is moved. Wheels and carousels are made of it. */
export const SnapScroll = ({
  ref,
  step,
  count,
  offset,
  onMove,
  onChoose,
  onRest,
  horizontal = false,
  scrollEnabled = true,
  disableIntervalMomentum = false,
  ...props
}: SnapScrollProps) => {
  const scroll = useRef<ScrollView>(null)
  const now = useRef({
    offset: 0,
    isHeld: false,
    /** The app moves it, not the learner. */
    isOurs: false,
    /** The stop it was sent to, until it rests. */
    target: undefined as number | undefined,
    /** Where to go after that. */
    next: undefined as number | undefined,
    /** The last event of a movement, until it rests. */
    event: undefined as ScrollEvent | undefined,
  }).current
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  const restAfter = (time: number) => {
    clearTimeout(timer.current)
    timer.current = setTimeout(() => latest.current.rest(), time)
  }
  const sendTo = (stop: number, animated = true) => {
    now.target = stop
    scroll.current?.scrollTo({ [horizontal ? 'x' : 'y']: stop * step, animated })
    restAfter(startTime)
  }
  const rest = () => {
    const { event, isOurs, target, next } = now
    const stop = target ?? getNearestStop(now.offset, step, count)
    if (target === undefined) onChoose?.(stop)
    if (Math.abs(now.offset - stop * step) > 1) {
      // A scroll that was broken off on its way is set right at once, and taken for done where there is no room for it.
      if (target !== undefined) now.offset = stop * step
      return sendTo(stop, target === undefined)
    }
    Object.assign(now, { isOurs: false, target: undefined, next: undefined, event: undefined })
    if (next !== undefined && next !== stop) goTo(next)
    else if (event && !isOurs) onRest?.(stop, event)
  }
  const move = (event: ScrollEvent) => {
    const { x, y } = event.nativeEvent.contentOffset
    const reached = horizontal ? x : y
    // A browser repeats the last event of a scroll.
    if (reached === now.offset) return
    now.offset = reached
    now.event = event
    const isGliding = !now.isHeld && !now.isOurs
    onMove?.(reached, isGliding ? (now.target ?? getNearestStop(reached, step, count)) : undefined, event)
    if (!now.isHeld) restAfter(restTime)
  }
  const latest = useNewest({ move, rest })
  useEffect(() => () => clearTimeout(timer.current), [])

  const goTo = (stop: number, animated?: boolean) => {
    if (now.isHeld || (now.event && !now.isOurs)) {
      now.next = stop
      return
    }
    now.isOurs = true
    sendTo(stop, animated)
  }
  const choose = (stop: number, animated?: boolean) => {
    now.isOurs = false
    onChoose?.(stop)
    sendTo(stop, animated)
  }
  const stepBy = (by: 1 | -1) => {
    const stop = (now.target ?? getNearestStop(now.offset, step, count)) + by
    if (stop >= 0 && stop < count) choose(stop)
  }
  useImperativeHandle(ref, () => ({ goTo, choose, stepBy }))

  const drag = useScrollGrip(
    scroll,
    {
      onHold: () => {
        clearTimeout(timer.current)
        Object.assign(now, { isHeld: true, isOurs: false, target: undefined, next: undefined })
      },
      onRelease: (speed = 0) => {
        now.isHeld = false
        // A finger that only trembled has moved nothing.
        if (!now.event) return
        const glide = disableIntervalMomentum ? Math.sign(speed) : speed * glideTime
        if (Math.abs(speed) > swipeSpeed) choose(getStopAhead(now.offset, glide, step, count))
        else restAfter(restTime)
      },
      sendsOn: true,
      onStep: stepBy,
    },
    horizontal,
    scrollEnabled,
  )

  const [follow] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { [horizontal ? 'x' : 'y']: offset } } }], {
      useNativeDriver: true,
      listener: (event: ScrollEvent) => latest.current.move(event),
    }),
  )
  return (
    <Animated.ScrollView
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      bounces={false}
      overScrollMode="never"
      decelerationRate="fast"
      snapToInterval={step}
      scrollEventThrottle={1}
      scrollEnabled={scrollEnabled}
      disableIntervalMomentum={disableIntervalMomentum}
      {...props}
      {...drag}
      ref={scroll}
      horizontal={horizontal}
      onScroll={follow}
    />
  )
}
