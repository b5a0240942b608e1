import { files } from '../files'
import { adopt } from '../files/adopt.web'
import { createPhotoPath } from '../files/paths'
import type { CutPhoto } from './types'

export type { Part } from './types'

const load = async (uri: string) => createImageBitmap(await (await fetch(await files.getAddress(uri))).blob())

export const cutPhoto: CutPhoto = async (uri, quarters, { left, top, width, height }) => {
  const picture = await load(uri)
  const isUpright = quarters % 2 === 0
  const [seenWidth, seenHeight] = isUpright ? [picture.width, picture.height] : [picture.height, picture.width]
  const canvas = document.createElement('canvas')
  canvas.width = Math.max(1, Math.round(width * seenWidth))
  canvas.height = Math.max(1, Math.round(height * seenHeight))
  const pen = canvas.getContext('2d')
  if (!pen) throw new Error('no canvas')
  pen.translate(seenWidth / 2 - left * seenWidth, seenHeight / 2 - top * seenHeight)
  pen.rotate(((quarters % 4) * Math.PI) / 2)
  pen.drawImage(picture, -picture.width / 2, -picture.height / 2)
  const jpeg = await new Promise<Blob>((resolve, reject) =>
    canvas.toBlob((blob) => (blob ? resolve(blob) : reject(new Error('no picture'))), 'image/jpeg', 0.9),
  )
  return adopt(jpeg, createPhotoPath())
}
