import * as Application from 'expo-application'
import * as Device from 'expo-device'
import { Platform } from 'react-native'
import type { DeviceInfo } from './types'

export const device: DeviceInfo = {
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  systemVersion: Device.osVersion ?? '',
  modelId: (Platform.OS === 'ios' ? Device.modelId : Device.modelName) ?? '',
  shellVersion: Application.nativeApplicationVersion ?? '',
  isTv: Platform.isTV,
}
