import { addNetworkStateListener, getNetworkStateAsync, NetworkStateType } from 'expo-network'
import type { ConnectionType } from './types'

const types: Partial<Record<NetworkStateType, ConnectionType>> = {
  [NetworkStateType.NONE]: 'none',
  [NetworkStateType.WIFI]: 'wifi',
  [NetworkStateType.UNKNOWN]: 'unknown',
}

export const getConnectionType = async (): Promise<ConnectionType> => {
  const { type } = await getNetworkStateAsync()
  return type ? (types[type] ?? 'metered') : 'unknown'
}

/** Tells each time the line is back. */
export const onConnected = (act: () => void) => {
  const watching = addNetworkStateListener(({ isInternetReachable }) => isInternetReachable && act())
  return () => watching.remove()
}
