import { files } from '../files'
import type { LocalFile } from './types'

export type { LocalFile } from './types'

/** A file as a form sends it: a tablet reads it from its address by itself. */
export const toFormFile = async ({ uri, type, name, filename }: LocalFile) =>
  ({ uri: await files.getAddress(uri), type, name: name || filename }) as unknown as Blob
