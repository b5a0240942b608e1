/** The package of a newer app, from its download to the system's installer. */
export type AppPackage = {
  /** Removes what an earlier download left. */
  discard(): Promise<void>
  /** Resolves with the download's id once it has begun; the classroom engine's events tell how far it is. */
  download(url: string): Promise<number>
  cancel(id: number): Promise<void>
  /** Resolves when the installer has taken over. */
  install(): Promise<void>
}
