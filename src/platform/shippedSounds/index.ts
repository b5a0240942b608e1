import { Asset } from 'expo-asset'
import { NativeModules, Platform } from 'react-native'
import { sounds } from './sounds'

/** The classroom engine of the school's own shell, which brings the same sounds. */
const engine = NativeModules.CocosController as
  | { getWriteAblePath(): Promise<string>; fullPathForFilename(name: string): Promise<string> }
  | undefined

const findOwn = async (name: string) => {
  const sound = sounds[name]
  if (!sound) throw new Error(`no sound ${name}`)
  const { localUri, uri } = await Asset.fromModule(sound).downloadAsync()
  return localUri ?? uri
}

/** Where a sound lies that comes with the app, such as "sounds/click.mp3". */
export const findShippedSound = async (name: string) => {
  if (!engine) return findOwn(name)
  return Platform.OS === 'ios' ? engine.fullPathForFilename(name) : `${await engine.getWriteAblePath()}/${name}`
}
