export type SyncStatus = 'checking' | 'upToDate' | 'failed' | 'installing' | 'installed'

/** Looks for a newer script and tells how it goes. `fetchNewer` resolves with whether one is there, ready to run. */
export const createSync = (fetchNewer: () => Promise<boolean>) => {
  let isWaiting = false
  return async (onStatus: (status: SyncStatus) => void) => {
    onStatus('checking')
    try {
      if (!(await fetchNewer())) return onStatus('upToDate')
    } catch {
      return onStatus('failed')
    }
    // A script that waits for the next start is not installed again.
    if (!isWaiting) onStatus('installing')
    isWaiting = true
    onStatus('installed')
  }
}
