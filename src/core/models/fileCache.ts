import { base64Encode, downloadInto, getLocalCopy } from '../files'
import { getWholeUrl } from '../utils/url'
import { fileModel } from './fileModel'

/** `uri` is the address as it was asked for, `path` where its file lies. */
export type FileCacheEntry = { uri: string; path: string }

type CacheOptions = {
  /** Where the store keeps which file belongs to which address. */
  key: string
  folder: string
  /** The part of an address by which its file is known again. */
  getName?(uri: string): string
}

/** The call that the loading screen follows. */
let lastCount = 0

const startCount = (total: number) => {
  lastCount += 1
  const number = lastCount
  let count = 0
  fileModel.setTotalFileCount(total)
  fileModel.resetDownloadFileCount()
  let isTelling = false
  const tell = () => {
    isTelling = false
    if (number === lastCount) fileModel.setDownloadFileCount(count)
  }
  return () => {
    count += 1
    // Files that are on the device come all at once. Told one by one, more than fifty look like an endless loop to React.
    if (!isTelling) setTimeout(tell)
    isTelling = true
  }
}

/** Files of the school that are fetched once and found again later. */
export const createFileCache = ({ key, folder, getName = (uri) => uri }: CacheOptions) => {
  const underWay = new Map<string, Promise<string>>()
  const getFile = (uri: string) => {
    const id = base64Encode(getName(uri))
    const fetch = () => downloadInto(folder, getWholeUrl(uri))
    const found = underWay.get(id) ?? getLocalCopy({ key, id, fetch }).finally(() => underWay.delete(id))
    underWay.set(id, found)
    return found
  }

  /** Starts to fetch all files at once, and answers with a promise for each of them. `isCounted`: a loading screen shows how far it is. */
  return (addresses: string[], isCounted = true) => {
    const count = isCounted ? startCount(addresses.length) : () => {}
    return addresses.map(async (uri): Promise<FileCacheEntry> => {
      const path = await getFile(uri)
      count()
      return { uri, path }
    })
  }
}
