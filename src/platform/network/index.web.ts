import type { ConnectionType } from './types'

type Connection = { type?: string }

/** Few browsers tell more than whether there is a connection. */
export const getConnectionType = async (): Promise<ConnectionType> => {
  if (!navigator.onLine) return 'none'
  const { type } = (navigator as { connection?: Connection }).connection ?? {}
  if (type === 'wifi') return 'wifi'
  return type === 'cellular' ? 'metered' : 'unknown'
}

/** Tells each time the line is back. */
export const onConnected = (act: () => void) => {
  window.addEventListener('online', act)
  return () => window.removeEventListener('online', act)
}
