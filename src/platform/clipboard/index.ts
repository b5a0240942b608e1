import { type TurboModule, TurboModuleRegistry } from 'react-native'

/** React Native brings it along, and shows it to no one any more. */
interface Clipboard extends TurboModule {
  setString(text: string): void
}

/** Other apps can then paste it. */
export const copyText = async (text: string) => TurboModuleRegistry.getEnforcing<Clipboard>('Clipboard').setString(text)
