import { STORAGE_KEPT_PASSWORDS, STORAGE_REMEMBER_PASSWORD, storage } from '../storage'
import { credentials } from '../storage/credentials'

// One switch for all accounts says whether a login remembers its password; each account has an entry of its own.

const isKept = () => storage.load<boolean>(STORAGE_REMEMBER_PASSWORD).catch(() => undefined)

/** It is noted, too, since a credential store can't tell what it holds. */
const keepPassword = (entry: string, password: string) => {
  if (password) storage.note(STORAGE_KEPT_PASSWORDS, entry)
  else storage.remove(STORAGE_KEPT_PASSWORDS, entry)
  return credentials.save(entry, password)
}

/** What a login form fills in. `keep` is absent when nobody has decided yet. */
export const loadRememberedPassword = async (entry: string) => {
  const keep = await isKept()
  return { keep, password: (keep && (await credentials.load(entry))) || '' }
}

export const saveRememberedPassword = (entry: string, password: string, keep: boolean) => {
  storage.save({ key: STORAGE_REMEMBER_PASSWORD, data: keep, expires: null })
  keepPassword(entry, keep ? password : '')
}

/** After a reset the login forms fill in the new password, where passwords are kept. */
export const saveResetPassword = async (entry: string, password: string) => {
  if (await isKept()) keepPassword(entry, password)
}

export const forgetPasswords = async () => {
  const entries = await storage.getIdsForKey(STORAGE_KEPT_PASSWORDS)
  await Promise.all(entries.map((entry) => keepPassword(entry, '')))
}
