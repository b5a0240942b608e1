import { requireOptionalNativeModule } from 'expo'
import { saveToLibraryAsync } from 'expo-media-library'
import type { ImagePicker, PhotoOptions } from './types'

export type { PhotoOptions } from './types'

// The camera and the album come with the shell, as does what shrinks a picture. A shell without them has no picker.

type Result = { canceled: boolean; assets: { uri: string; width: number }[] | null }
type Launch = (options: object) => Promise<Result>
const album = requireOptionalNativeModule<{ launchCameraAsync: Launch; launchImageLibraryAsync: Launch }>('ExponentImagePicker')

type Rendered = { saveAsync(options: object): Promise<{ uri: string }> }
type Editing = { resize(size: { width: number }): { renderAsync(): Promise<Rendered> } }
const editor = requireOptionalNativeModule<{ manipulate(uri: string): Editing }>('ExpoImageManipulator')

const pick = async (launch: Launch, { allowsEditing, maxWidth }: PhotoOptions) => {
  const { assets } = await launch({ mediaTypes: ['images'], allowsEditing, quality: 0.9 })
  const photo = assets?.[0]
  if (!photo || !editor || !maxWidth || photo.width <= maxWidth) return photo?.uri
  const shrunk = await editor.manipulate(photo.uri).resize({ width: maxWidth }).renderAsync()
  return (await shrunk.saveAsync({ format: 'jpeg', compress: 0.9 })).uri
}

export const imagePicker: ImagePicker | undefined = album
  ? {
      choosePhoto: (options) => pick(album.launchImageLibraryAsync, options),
      async takePhoto(options) {
        const path = await pick(album.launchCameraAsync, options)
        if (path) await saveToLibraryAsync(path)
        return path
      },
    }
  : undefined
