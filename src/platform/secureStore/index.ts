import * as SecureStore from 'expo-secure-store'

/** The device's credential store takes only some characters in a name. */
const nameOf = (name: string) => name.replace(/[^A-Za-z0-9.-]/g, (character) => `_${character.codePointAt(0)?.toString(16)}_`)

/** Small secrets, one text under each name: the tokens and the remembered passwords. */
export const secureStore = {
  read: (name: string): Promise<string | null> => SecureStore.getItemAsync(nameOf(name)),
  write: (name: string, secret: string) => SecureStore.setItemAsync(nameOf(name), secret),
  remove: (name: string) => SecureStore.deleteItemAsync(nameOf(name)),
}
