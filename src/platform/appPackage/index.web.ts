import { tellApp } from '../classroomEngine/standIn'
import { files } from '../files'
import type { AppPackage } from './types'

const path = '/files/update/zarvo_student.apk'
const downloads = new Map<number, AbortController>()

const tellProgress = (cur: number, total: number) =>
  tellApp({ eventName: 'download.progress', param: JSON.stringify({ cur, total }) })

/** A page has no installer: it gets the newest app when it is loaded again. */
export const appPackage: AppPackage = {
  discard: () => files.remove(path),
  async download(url) {
    const id = Date.now()
    const canceller = new AbortController()
    downloads.set(id, canceller)
    let size = 1
    const onProgress = (received: number, total: number) => {
      size = received
      // The last piece has arrived, but the file does not lie there yet.
      if (received < total) tellProgress(received, total)
    }
    files.download(url, path, { signal: canceller.signal, onProgress }).then(
      () => tellProgress(size, size),
      () => {},
    )
    return id
  },
  cancel: async (id) => downloads.get(id)?.abort(),
  install: async () => location.reload(),
}
