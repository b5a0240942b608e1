import { NativeModules } from 'react-native'
import { standIn } from './standIn'
import type { AudioTest } from './types'

export const audioTest: AudioTest = (NativeModules.AudioTestController as AudioTest | undefined) ?? standIn
