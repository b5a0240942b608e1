import { RECORDINGS_FOLDER } from '@/core/files'
import { byteToMb } from '@/core/files/cache'
import { i18n } from '@/i18n'
import { device } from '@/platform/device'
import { files } from '@/platform/files'
import { imagePicker, type PickedVideo } from '@/platform/imagePicker'
import { keepAwake } from '@/platform/keepAwake'
import { compressVideo } from '@/platform/videoCompressor'
import { CoverSpin } from '../../components/coverSpin'
import { Toast } from '../../components/toast'
import {
  getCameraPermissionTips,
  requestAudioPermission,
  requestCameraPermission,
  requestPhotoLibraryPermission,
} from '../../permissions'
import { film } from './FilmCamera'
import { askAgain, store } from './storing'

/** In megabytes. */
const largest = 100
/** In seconds. What isn't made smaller must be shorter. */
const longest = device.os === 'android' && !compressVideo ? 60 : 120
/** Each smaller copy takes the place of the one before. */
const smallCopy = `${RECORDINGS_FOLDER}/small-video.mp4`

type OnStored = (url: string) => void

const send = async (video: PickedVideo, onStored: OnStored) => {
  const size = await files.getSize(video.path).catch(() => 0)
  if (byteToMb(size) > largest) return Toast.show(i18n.t('homework:tooLarge'))
  const url = await store('video', video.path, video.name)
  if (url) return onStored(url)
  askAgain(i18n.t('homework:videoFailed'), () => send(video, onStored))
}

/** The smaller copy, or the video itself where none can be made. */
const shrink = async (video: PickedVideo): Promise<PickedVideo> => {
  if (!compressVideo) return video
  CoverSpin.show()
  Toast.show(i18n.t('homework:compressing'))
  const letSleep = keepAwake()
  const isSmaller = await compressVideo(video.path, smallCopy).catch(() => false)
  letSleep()
  CoverSpin.hide()
  return isSmaller ? { ...video, path: smallCopy } : video
}

const give = async (getVideo: () => Promise<PickedVideo | undefined>, onStored: OnStored) => {
  try {
    const video = await getVideo()
    if (video) await send(await shrink(video), onStored)
  } catch {
    Toast.show(getCameraPermissionTips())
  }
}

/** Both let the learner think better of it, and store what is given. */
export const takeVideo = (onStored: OnStored) => {
  const byCamera = imagePicker?.takeVideo ?? film
  requestCameraPermission(() => requestAudioPermission(() => give(() => byCamera(longest), onStored)))
}
export const chooseVideo = (onStored: OnStored) => {
  const picker = imagePicker
  if (picker) requestPhotoLibraryPermission(() => give(picker.chooseVideo, onStored))
}
