import { getRecordingPermissionsAsync, requestRecordingPermissionsAsync } from 'expo-audio'
import { Camera, type PermissionResponse } from 'expo-camera'
import * as MediaLibrary from 'expo-media-library'
import { Linking } from 'react-native'
import { device } from '../device'
import type { Permission, PermissionStatus, Permissions } from './types'

export type { Permission } from './types'

const isIos = device.os === 'ios'
/** An iPad asks by itself when a picture is saved. From Android 13 on, nobody has to ask. */
const savesFreely = isIos || Number.parseInt(device.systemVersion, 10) >= 13

type Facility = Record<'check' | 'request', () => Promise<PermissionResponse>>

/** A permission without an entry is not needed on this device. */
const facilities: Partial<Record<Permission, Facility>> = {
  camera: { check: Camera.getCameraPermissionsAsync, request: Camera.requestCameraPermissionsAsync },
  microphone: { check: getRecordingPermissionsAsync, request: requestRecordingPermissionsAsync },
  ...(isIos && {
    photoLibrary: {
      check: () => MediaLibrary.getPermissionsAsync(),
      request: () => MediaLibrary.requestPermissionsAsync(),
    },
  }),
  ...(!savesFreely && {
    writeStorage: {
      check: () => MediaLibrary.getPermissionsAsync(true),
      request: () => MediaLibrary.requestPermissionsAsync(true),
    },
  }),
}

const ask = async (permission: Permission, act: keyof Facility): Promise<PermissionStatus> => {
  const facility = facilities[permission]
  if (!facility) return 'granted'
  try {
    const { granted, status, canAskAgain } = await facility[act]()
    if (granted) return 'granted'
    return status === 'denied' && !canAskAgain ? 'blocked' : 'denied'
  } catch {
    return 'unavailable'
  }
}

export const permissions: Permissions = {
  check: (permission) => ask(permission, 'check'),
  request: (permission) => ask(permission, 'request'),
  openSettings: () => Linking.openSettings(),
}
