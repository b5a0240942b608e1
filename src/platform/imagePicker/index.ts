import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import {
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  UIImagePickerControllerQualityType,
  VideoExportPreset,
} from 'expo-image-picker'
import { saveToAlbum } from '../album'
import { device } from '../device'
import { adopt } from '../files'
import { createPhotoPath, PICKED_VIDEO } from '../files/paths'
import { permissions } from '../permissions'
import type { ImagePicker, PhotoOptions } from './types'

export type { PhotoOptions, PickedVideo } from './types'

const pick = async (launch: typeof launchCameraAsync, { allowsEditing, maxWidth = Number.POSITIVE_INFINITY }: PhotoOptions) => {
  // Its full quality: for less, Android would unpack the whole picture once more.
  const options: ImagePickerOptions = { mediaTypes: ['images'], allowsEditing }
  const photo = (await launch(options)).assets?.[0]
  if (!photo) return undefined
  const drawing = ImageManipulator.manipulate(photo.uri)
  if (photo.width > maxWidth) drawing.resize({ width: maxWidth })
  // It is drawn anew in any case: the camera may have noted in it where the child lives.
  const drawn = await drawing.renderAsync()
  const { uri } = await drawn.saveAsync({ format: SaveFormat.JPEG, compress: 0.9 })
  return adopt(uri, createPhotoPath())
}

const keepInAlbum = async (path: string) => {
  if ((await permissions.request('writeStorage')) === 'granted') await saveToAlbum(path)
}

/** An iPad's films are otherwise too large to be handed in, and of a kind that few browsers show. Android ignores it. */
const smallFilm: ImagePickerOptions = {
  videoQuality: UIImagePickerControllerQualityType.VGA640x480,
  videoExportPreset: VideoExportPreset.H264_640x480,
}
const pickVideo = async (launch: typeof launchCameraAsync, options: ImagePickerOptions = {}) => {
  const video = (await launch({ mediaTypes: ['videos'], ...smallFilm, ...options })).assets?.[0]
  if (!video) return undefined
  const name = video.fileName || video.uri.slice(video.uri.lastIndexOf('/') + 1)
  return { path: await adopt(video.uri, PICKED_VIDEO), name }
}

export const imagePicker: ImagePicker | undefined = {
  choosePhoto: (options) => pick(launchImageLibraryAsync, options),
  async takePhoto(options) {
    const path = await pick(launchCameraAsync, options)
    // A photo that the album does not take serves all the same.
    if (path) await keepInAlbum(path).catch(() => {})
    return path
  },
  chooseVideo: () => pickVideo(launchImageLibraryAsync),
  takeVideo: device.os === 'ios' ? (longest) => pickVideo(launchCameraAsync, { videoMaxDuration: longest }) : undefined,
}
