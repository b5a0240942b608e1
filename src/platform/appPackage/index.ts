import { Linking, NativeModules } from 'react-native'
import type { AppPackage } from './types'

/** What the school's own shell offers, under its own names. */
type PackageLoader = {
  getWriteAblePath(): Promise<string>
  DeleteFile(path: string): Promise<unknown>
  DownloadFile(url: string, path: string): Promise<number>
  CancelDownload(id: number): Promise<unknown>
  IntallApk(path: string): Promise<unknown>
}

const createAppPackage = (loader: PackageLoader): AppPackage => {
  const getPath = async () => `${await loader.getWriteAblePath()}/zarvo_student.apk`
  return {
    async discard() {
      await loader.DeleteFile(await getPath())
    },
    download: async (url) => loader.DownloadFile(url, await getPath()),
    async cancel(id) {
      await loader.CancelDownload(id)
    },
    async install() {
      await loader.IntallApk(await getPath())
    },
  }
}

/** In any other shell the tablet's browser downloads the package and offers to install it. */
const byBrowser: AppPackage = {
  discard: async () => {},
  async download(url) {
    await Linking.openURL(url)
    return 0
  },
  cancel: async () => {},
  install: async () => {},
}

export const appPackage = NativeModules.CocosController ? createAppPackage(NativeModules.CocosController) : byBrowser
