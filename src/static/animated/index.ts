// What moves: series of pictures, a time in milliseconds for each, and documents in the Lottie format. `art/animated` draws them.
import type { LottieDocument } from '@/platform/lottie/types'
import hello from './hello.json'
import read from './read.json'
import sing from './sing.json'
import skateboard from './skateboard.json'
import sleep from './sleep.json'
import loading from './tuki-loading.json'
import wait from './tuki-wait.json'

type PictureSeries = {
  imageList: number[]
  duration: number
  /** How long it rests on the first picture after each pass. */
  spaceTime?: number
  isLoop?: boolean
}

export const ANIMATED_TEST_BOOK: PictureSeries = {
  imageList: [
    require('./test-book/pic_1.png'),
    require('./test-book/pic_2.png'),
    require('./test-book/pic_3.png'),
    require('./test-book/pic_4.png'),
    require('./test-book/pic_5.png'),
    require('./test-book/pic_6.png'),
    require('./test-book/pic_7.png'),
  ],
  duration: 400,
  spaceTime: 10_000,
  isLoop: true,
}

export const ANIMATED_TEST_DOUBT: PictureSeries = {
  imageList: [
    require('./test-doubt/pic_1.png'),
    require('./test-doubt/pic_2.png'),
    require('./test-doubt/pic_3.png'),
    require('./test-doubt/pic_4.png'),
    require('./test-doubt/pic_5.png'),
    require('./test-doubt/pic_6.png'),
    require('./test-doubt/pic_7.png'),
    require('./test-doubt/pic_8.png'),
    require('./test-doubt/pic_9.png'),
  ],
  duration: 250,
  isLoop: true,
}

export const ANIMATED_TEST_KISS: PictureSeries = {
  imageList: [
    require('./test-kiss/pic_1.png'),
    require('./test-kiss/pic_2.png'),
    require('./test-kiss/pic_3.png'),
    require('./test-kiss/pic_4.png'),
    require('./test-kiss/pic_5.png'),
    require('./test-kiss/pic_6.png'),
    require('./test-kiss/pic_7.png'),
    require('./test-kiss/pic_8.png'),
    require('./test-kiss/pic_9.png'),
  ],
  duration: 200,
  isLoop: true,
}

export const ANIMATED_TEST_ENCOURAGE: PictureSeries = {
  imageList: [
    require('./test-encourage/pic_1.png'),
    require('./test-encourage/pic_2.png'),
    require('./test-encourage/pic_3.png'),
    require('./test-encourage/pic_4.png'),
    require('./test-encourage/pic_5.png'),
    require('./test-encourage/pic_6.png'),
    require('./test-encourage/pic_7.png'),
    require('./test-encourage/pic_8.png'),
    require('./test-encourage/pic_9.png'),
  ],
  duration: 200,
}

export const ANIMATED_TEST_HAPPY: PictureSeries = {
  imageList: [
    require('./test-happy/pic_1.png'),
    require('./test-happy/pic_2.png'),
    require('./test-happy/pic_3.png'),
    require('./test-happy/pic_4.png'),
    require('./test-happy/pic_5.png'),
    require('./test-happy/pic_6.png'),
    require('./test-happy/pic_7.png'),
    require('./test-happy/pic_8.png'),
    require('./test-happy/pic_9.png'),
    require('./test-happy/pic_10.png'),
  ],
  duration: 200,
}

export const BASE_PAGE_BG_IMAGE_DURATION = 320

export const LOTTIE_TUKI_LOADING: LottieDocument = loading
export const LOTTIE_TUKI_READ: LottieDocument = read
export const LOTTIE_TUKI_SING: LottieDocument = sing
export const LOTTIE_TUKI_SKATEBOARD: LottieDocument = skateboard
export const LOTTIE_TUKI_SLEEP: LottieDocument = sleep
export const LOTTIE_TUKI_WAIT: LottieDocument = wait
export const LOTTIE_TUKI_HELLO: LottieDocument = hello
