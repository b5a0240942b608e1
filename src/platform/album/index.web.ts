import { files } from '../files'

/** A browser keeps it where it keeps whatever is downloaded. */
export const saveToAlbum = async (path: string) => {
  const link = document.createElement('a')
  link.href = await files.getAddress(path)
  link.download = path.slice(path.lastIndexOf('/') + 1)
  link.click()
}
