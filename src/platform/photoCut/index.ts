import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import { adopt, files } from '../files'
import { createPhotoPath } from '../files/paths'
import type { CutPhoto } from './types'

export type { Part } from './types'

export const cutPhoto: CutPhoto = async (uri, quarters, { left, top, width, height }) => {
  const turned = await ImageManipulator.manipulate(await files.getAddress(uri))
    .rotate(90 * (quarters % 4))
    .renderAsync()
  const crop = {
    originX: Math.round(left * turned.width),
    originY: Math.round(top * turned.height),
    width: Math.max(1, Math.floor(width * turned.width)),
    height: Math.max(1, Math.floor(height * turned.height)),
  }
  // Rounding must not lead over the edge.
  crop.originX = Math.min(crop.originX, turned.width - crop.width)
  crop.originY = Math.min(crop.originY, turned.height - crop.height)
  const cut = await ImageManipulator.manipulate(turned).crop(crop).renderAsync()
  const { uri: made } = await cut.saveAsync({ format: SaveFormat.JPEG, compress: 0.9 })
  return adopt(made, createPhotoPath())
}
