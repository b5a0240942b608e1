export type StoredFile = { path: string; size: number }

export type DownloadOptions = {
  /** Aborting it cancels the download, which then rejects. */
  signal?: AbortSignal
  /** Bytes that have come, and bytes in all: 0 while the server has not told. */
  onProgress?(received: number, total: number): void
}

/**
 * The app's own files. A path begins with "/files/" on every device and holds for good: it may be kept in the
 * key-value store. What plays, shows or sends a file asks `getAddress` for something the system understands.
 */
export type Files = {
  /** Resolves when the whole file lies there. Anything but a success of the server rejects and leaves nothing behind. */
  download(address: string, path: string, options?: DownloadOptions): Promise<void>
  /** Replaces what lay there. */
  write(path: string, bytes: Uint8Array): Promise<void>
  exists(path: string): Promise<boolean>
  readText(path: string): Promise<string>
  readBytes(path: string): Promise<ArrayBuffer>
  /** The files that lie right in a folder; none when there is no such folder. */
  list(folder: string): Promise<StoredFile[]>
  /** In bytes. */
  getSize(path: string): Promise<number>
  /** A file that is not there counts as removed. */
  remove(path: string): Promise<void>
  /** Bytes that the app can still fill. */
  getFreeSpace(): Promise<number>
  /** An address that is none of the app's own files comes back as it is. */
  getAddress(path: string): Promise<string>
}

/** The same for a component: nothing while the address is not known yet. */
export type UseFileAddress = (path?: string) => string | undefined
