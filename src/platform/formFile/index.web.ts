import { files } from '../files'
import type { LocalFile } from './types'

export type { LocalFile } from './types'

export const toFormFile = async ({ uri, type, name, filename }: LocalFile): Promise<Blob> =>
  new File([await (await fetch(await files.getAddress(uri))).blob()], name || filename || 'file', { type })
