import { files } from '../files'

/** A browser keeps it where it keeps whatever is downloaded, by a name that says what it is. */
export const saveToAlbum = async (path: string, title?: string) => {
  const file = path.slice(path.lastIndexOf('/') + 1)
  const link = document.createElement('a')
  link.href = await files.getAddress(path)
  link.download = title ? title + file.slice(file.lastIndexOf('.')) : file
  link.click()
}
