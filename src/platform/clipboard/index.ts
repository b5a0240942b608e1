import { setStringAsync } from 'expo-clipboard'

/** Other apps can then paste it. */
export const copyText = async (text: string) => {
  await setStringAsync(text)
}
