import { files } from '../files'
import type { LocalFile, SendForm } from './types'
import { whileMoving } from './whileMoving'

export type { LocalFile } from './types'

export const toFormFile = async ({ uri, type, name, filename }: LocalFile): Promise<Blob> =>
  new File([await (await fetch(await files.getAddress(uri))).blob()], name || filename || 'file', { type })

export const sendForm: SendForm = async (url, fields, file) => {
  const form = new FormData()
  for (const [name, value] of Object.entries(fields)) form.append(name, value)
  form.append('file', await toFormFile(file))
  return whileMoving(
    (signal, onMove) =>
      new Promise((resolve, reject) => {
        // Of the two ways to send, only this one tells how it goes.
        const request = new XMLHttpRequest()
        request.open('POST', url)
        request.upload.onprogress = onMove
        request.onload = () => resolve(request.status)
        request.onerror = request.onabort = () => reject(new Error('the upload broke off'))
        signal.onabort = () => request.abort()
        request.send(form)
      }),
  )
}
