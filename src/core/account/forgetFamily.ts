import { removeAllFiles } from '../files/cache'
import { STORAGE_COUNTRY, STORAGE_LANGUAGE, storage } from '../storage'
import { forgetPasswords } from './rememberedPassword'

/**
 * Leaves the tablet as it was before the family came, also without what waits to be handed in. Only the country and the language
 * stay: they decide whether the next start asks for consent, and how.
 */
export const forgetFamily = async () => {
  await forgetPasswords().catch(() => {})
  await storage.keepOnly(STORAGE_COUNTRY, STORAGE_LANGUAGE).catch(() => {})
  await removeAllFiles()
}
