import audioTest from '@/static/sounds/audio_test.mp3'
import audioTestEn from '@/static/sounds/audio_test_en.mp3'
import click from '@/static/sounds/click.mp3'
import coin from '@/static/sounds/coin.mp3'
import deviceTest from '@/static/sounds/device_test.mp3'
import error from '@/static/sounds/error.mp3'
import pictureTest from '@/static/sounds/picture_test.mp3'
import pictureTestEn from '@/static/sounds/picture_test_en.mp3'
import recognitionComplete from '@/static/sounds/recognition_complete.mp3'
import resultFail from '@/static/sounds/result_fail.mp3'
import resultWin from '@/static/sounds/result_win.mp3'
import star1 from '@/static/sounds/star_1.mp3'
import star2 from '@/static/sounds/star_2.mp3'
import star3 from '@/static/sounds/star_3.mp3'
import star4 from '@/static/sounds/star_4.mp3'
import star5 from '@/static/sounds/star_5.mp3'
import success from '@/static/sounds/success.mp3'
import textTest from '@/static/sounds/text_test.mp3'
import textTestEn from '@/static/sounds/text_test_en.mp3'

/** The sounds that come with the app, by the names the screens know them under. */
export const sounds: Record<string, number> = {
  'sounds/audio_test.mp3': audioTest,
  'sounds/audio_test_en.mp3': audioTestEn,
  'sounds/click.mp3': click,
  'sounds/coin.mp3': coin,
  'sounds/device_test.mp3': deviceTest,
  'sounds/error.mp3': error,
  'sounds/picture_test.mp3': pictureTest,
  'sounds/picture_test_en.mp3': pictureTestEn,
  'sounds/recognition_complete.mp3': recognitionComplete,
  'sounds/result_fail.mp3': resultFail,
  'sounds/result_win.mp3': resultWin,
  'sounds/star_1.mp3': star1,
  'sounds/star_2.mp3': star2,
  'sounds/star_3.mp3': star3,
  'sounds/star_4.mp3': star4,
  'sounds/star_5.mp3': star5,
  'sounds/success.mp3': success,
  'sounds/text_test.mp3': textTest,
  'sounds/text_test_en.mp3': textTestEn,
}
