import { files } from '.'

/** Takes what a learner has made or chosen to a path of the app, without reading it into memory. */
export const adopt = async (file: Blob, path: string) => {
  const address = URL.createObjectURL(file)
  await files.download(address, path).finally(() => URL.revokeObjectURL(address))
  return path
}
