import { File } from 'expo-file-system'
import { files } from '../files'
import type { LocalFile } from './types'

export type { LocalFile } from './types'

/** A file as a form sends it: a tablet takes for one whatever has a type, a name and bytes. */
export const toFormFile = async ({ uri, type, name, filename }: LocalFile) => {
  const file = new File(await files.getAddress(uri))
  return { type, name: name || filename || file.name, bytes: () => file.bytes() } as unknown as Blob
}
