import { adopt } from '../files/adopt.web'
import { createPhotoPath, PICKED_VIDEO } from '../files/paths'
import type { ImagePicker } from './types'

export type { PhotoOptions, PickedVideo } from './types'

/** The browser's own chooser, which offers the camera where there is one. */
const chooseFile = (accept: string) =>
  new Promise<File | undefined>((resolve) => {
    const input = document.createElement('input')
    input.type = 'file'
    input.accept = accept
    input.onchange = () => resolve(input.files?.[0])
    input.oncancel = () => resolve(undefined)
    input.click()
  })

const toJpeg = async (file: File, maxWidth = Number.POSITIVE_INFINITY) => {
  const picture = await createImageBitmap(file)
  const scale = Math.min(1, maxWidth / picture.width)
  const canvas = document.createElement('canvas')
  canvas.width = Math.round(picture.width * scale)
  canvas.height = Math.round(picture.height * scale)
  const pen = canvas.getContext('2d')!
  // What is transparent would turn black.
  pen.fillStyle = '#FFFFFF'
  pen.fillRect(0, 0, canvas.width, canvas.height)
  pen.drawImage(picture, 0, 0, canvas.width, canvas.height)
  return new Promise<Blob>((resolve, reject) =>
    canvas.toBlob((blob) => (blob ? resolve(blob) : reject(new Error('no picture'))), 'image/jpeg', 0.9),
  )
}

export const imagePicker: ImagePicker | undefined = {
  async choosePhoto({ maxWidth }) {
    const file = await chooseFile('image/*')
    if (!file) return undefined
    return adopt(await toJpeg(file, maxWidth), createPhotoPath())
  },
  async chooseVideo() {
    const file = await chooseFile('video/*')
    return file && { path: await adopt(file, PICKED_VIDEO), name: file.name }
  },
}
