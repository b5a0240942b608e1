import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import { type ImagePickerOptions, launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker'
import { saveToLibraryAsync } from 'expo-media-library/legacy'
import { permissions } from '../permissions'
import type { ImagePicker, PhotoOptions } from './types'

export type { PhotoOptions } from './types'

const pick = async (launch: typeof launchCameraAsync, { allowsEditing, maxWidth = Number.POSITIVE_INFINITY }: PhotoOptions) => {
  const options: ImagePickerOptions = { mediaTypes: ['images'], allowsEditing, quality: 0.9 }
  const photo = (await launch(options)).assets?.[0]
  if (!photo || photo.width <= maxWidth) return photo?.uri
  const shrunk = await ImageManipulator.manipulate(photo.uri).resize({ width: maxWidth }).renderAsync()
  return (await shrunk.saveAsync({ format: SaveFormat.JPEG, compress: 0.9 })).uri
}

const saveToAlbum = async (path: string) => {
  if ((await permissions.request('writeStorage')) === 'granted') await saveToLibraryAsync(path)
}

export const imagePicker: ImagePicker | undefined = {
  choosePhoto: (options) => pick(launchImageLibraryAsync, options),
  async takePhoto(options) {
    const path = await pick(launchCameraAsync, options)
    // A photo that the album does not take serves all the same.
    if (path) await saveToAlbum(path).catch(() => {})
    return path
  },
}
