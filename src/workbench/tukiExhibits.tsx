/*
 * Turns each animation in a table into a looping exhibit of one fixed size.
 */
import {
  LOTTIE_TUKI_HELLO,
  LOTTIE_TUKI_LOADING,
  LOTTIE_TUKI_READ,
  LOTTIE_TUKI_SING,
  LOTTIE_TUKI_SKATEBOARD,
  LOTTIE_TUKI_SLEEP,
  LOTTIE_TUKI_WAIT,
} from '@/static/animated'
import { LottieView } from '@/tablet/components/lottieView'
import { size } from '@/tablet/components/theme'
import type { Exhibit } from './exhibits'

const films = {
  loads: LOTTIE_TUKI_LOADING,
  reads: LOTTIE_TUKI_READ,
  sings: LOTTIE_TUKI_SING,
  skates: LOTTIE_TUKI_SKATEBOARD,
  sleeps: LOTTIE_TUKI_SLEEP,
  waits: LOTTIE_TUKI_WAIT,
  'says hello': LOTTIE_TUKI_HELLO,
}

const style = { width: size(240), height: size(240) }

/**
 * The key completes the name: `says hello` becomes `Tuki says hello`. All begin with `Tuki`, so
 * `?show=Tuki` picks the whole set.
 */
export const exhibits: Exhibit[] = Object.entries(films).map(([name, film]) => ({
  name: `Tuki ${name}`,
  show: () => <LottieView lottieSource={film} lottieProps={{ autoPlay: true, loop: true }} style={style} />,
}))
