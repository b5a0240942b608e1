import { useRef, useState } from 'react'
import { Animated, Easing } from 'react-native'
import { deviceBus } from '@/core/events'
import { Touchable } from '../../../components/touchable'
import { findFilm } from '../films'
import type { FilmHandle, Point, StarterOption } from '../types'
import { Film } from './Film'
import { getMove, getMoveKind, SceneOptionMove, toPage, toRealSize } from './sceneMoves'
import { useShake } from './useShake'

/** As large as an object is that has only a picture. */
const pictureSize = { w: 150, h: 150 }

type SceneOptionProps = {
  option: StarterOption & { point: Point }
  /** Where it goes when it is chosen. */
  away?: Point
  moveMode?: string
  isDisabled: boolean
  isOnTop: boolean
  /** Says whether it is the right one. */
  judge(): boolean
  /** The scene has animations of its own: one plays along with the move, and one after it. */
  hasLayers: boolean
  onOver(): void
}

/** Something in a scene that lives, and goes its way when it is chosen. */
export const SceneOption = ({ option, away, moveMode, isDisabled, isOnTop, hasLayers, ...events }: SceneOptionProps) => {
  const { point, lottieUri, logoUri, lottieLoop = false, word } = option
  const film = useRef<FilmHandle>(null)
  const [isGone, setIsGone] = useState(false)
  const [isLooping, setIsLooping] = useState(lottieLoop)
  /** The way it has taken: what is asked for next has another one. */
  const [course, setCourse] = useState<ReturnType<typeof getMove>>()
  const isChosen = useRef(false)
  const time = useRef(new Animated.Value(0)).current
  const { x: shakeX, shake } = useShake()

  const { w, h } = findFilm(lottieUri) ?? pictureSize
  const [width, height] = [toRealSize(w), toRealSize(h)]
  const centre = toPage(point)

  const move = () => {
    const kind = getMoveKind(point, away, moveMode)
    if (kind === SceneOptionMove.Freeze) return events.onOver()
    if (kind === SceneOptionMove.Outside) setIsLooping(true)
    setCourse(getMove(point, away, kind, height))
    if (hasLayers) deviceBus.emit('EVENT_PLAY_EXTEND_ANIMATION', 0)
    const easing = Easing.inOut(Easing.ease)
    Animated.timing(time, { toValue: 1, delay: 50, duration: 800, easing, useNativeDriver: true }).start(({ finished }) => {
      if (!finished) return
      if (hasLayers || kind === SceneOptionMove.Outside) setIsGone(true)
      if (hasLayers) deviceBus.emit('EVENT_PLAY_EXTEND_ANIMATION', 1, events.onOver)
      else events.onOver()
    })
  }
  const press = () => {
    // Whatever has been chosen stays where it went.
    if (isChosen.current) return
    if (!events.judge()) return shake()
    isChosen.current = true
    if (lottieLoop) move()
    else film.current?.play(undefined, move)
  }

  if (isGone) return null
  const follow = ({ at, to }: { at: number[]; to: number[] }) => time.interpolate({ inputRange: at, outputRange: to })
  const transform = course
    ? [
        { translateX: follow(course.x) },
        { translateY: follow(course.y) },
        {
          rotate: time.interpolate({ inputRange: [0, 0.5, 1], outputRange: ['0deg', `${course.turn}deg`, `${course.turn}deg`] }),
        },
        { scale: follow({ at: [0, 1], to: [1, course.scale] }) },
      ]
    : [{ translateX: shakeX }]
  const place = { left: centre.x - width / 2, top: centre.y - height / 2, width, height }
  return (
    <Animated.View style={[{ position: 'absolute', zIndex: isOnTop ? 2 : 1 }, place, { transform }]}>
      <Touchable activeOpacity={1} disabled={isDisabled} onPress={press} accessibilityLabel={word}>
        <Film ref={film} uri={lottieUri} loop={isLooping} imageSource={logoUri} style={{ width, height }} />
      </Touchable>
    </Animated.View>
  )
}
