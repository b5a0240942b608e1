import type { ConnectionType } from './types'

type Connection = { type?: string }

/** Few browsers tell more than whether there is a connection. */
export const getConnectionType = async (): Promise<ConnectionType> => {
  if (!navigator.onLine) return 'none'
  const { type } = (navigator as { connection?: Connection }).connection ?? {}
  if (type === 'wifi') return 'wifi'
  return type === 'cellular' ? 'metered' : 'unknown'
}
