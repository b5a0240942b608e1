import { createModel } from '../model/createModel'

/** How far the download of a book or a test is: loading screens show it. */
export const fileModel = createModel('file', { totalFileCount: 0, downloadFileCount: 0 }).actions({
  setTotalFileCount: (counts, totalFileCount: number) => ({ ...counts, totalFileCount }),
  setDownloadFileCount: (counts, downloadFileCount: number) => ({ ...counts, downloadFileCount }),
  resetDownloadFileCount: (counts) => ({ ...counts, downloadFileCount: 0 }),
})
