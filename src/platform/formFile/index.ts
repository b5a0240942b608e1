import { File, UploadType } from 'expo-file-system'
import { files } from '../files'
import type { LocalFile, SendForm } from './types'
import { whileMoving } from './whileMoving'

export type { LocalFile } from './types'

const find = async ({ uri }: LocalFile) => new File(await files.getAddress(uri))

/** A file as a form sends it: a tablet takes for one whatever has a type, a name and bytes. */
export const toFormFile = async (file: LocalFile) => {
  const found = await find(file)
  return { type: file.type, name: file.name || file.filename || found.name, bytes: () => found.bytes() } as unknown as Blob
}

export const sendForm: SendForm = async (url, parameters, file) => {
  const found = await find(file)
  return whileMoving(async (signal, onProgress) => {
    const form = { uploadType: UploadType.MULTIPART, fieldName: 'file', mimeType: file.type, parameters }
    return (await found.upload(url, { ...form, sessionType: 'foreground', signal, onProgress })).status
  })
}
