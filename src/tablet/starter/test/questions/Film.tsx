import { useEffect, useImperativeHandle, useRef } from 'react'
import { hideLottieAnimation } from '@/core/utils/lottie'
import { type LottiePlayerHandle, LottieView } from '../../../components/lottieView'
import { findFilm } from '../films'
import type { FilmRef } from '../types'

type FilmProps = Omit<Parameters<typeof LottieView>[0], 'lottieSource' | 'lottieViewRef' | 'lottieProps'> & {
  ref?: FilmRef
  /** One of the animations that were read before the questions began. */
  uri?: string
  autoPlay?: boolean
  loop?: boolean
}

/** An animation, or a picture in its place. Whoever waits for its end never waits in vain. */
export const Film = ({ ref, uri, loop = false, autoPlay = loop, ...view }: FilmProps) => {
  const film = findFilm(uri)
  const player = useRef<LottiePlayerHandle>(null)
  const waiting = useRef<() => void>(undefined)
  const guard = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(guard.current), [])

  const end = () => {
    clearTimeout(guard.current)
    const tell = waiting.current
    waiting.current = undefined
    tell?.()
  }
  useImperativeHandle(ref, () => ({
    play: ({ begin, end: last } = {}, onEnd) => {
      clearTimeout(guard.current)
      waiting.current = onEnd
      if (!film || hideLottieAnimation()) {
        guard.current = setTimeout(end)
        return
      }
      const segment = begin !== undefined && last ? ([begin, last] as const) : undefined
      player.current?.play(...(segment ?? []))
      const { ip = 0, op = 0, fr = 60 } = film
      const frames = segment ? segment[1] - segment[0] : op - ip
      guard.current = setTimeout(end, (1000 * frames) / fr + 1000)
    },
    reset: () => player.current?.reset(),
  }))
  return (
    <LottieView {...view} lottieSource={film} lottieViewRef={player} lottieProps={{ autoPlay, loop, onAnimationFinish: end }} />
  )
}
