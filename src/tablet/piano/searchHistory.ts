/*
 * Keeps the search terms in the device's storage; a failed or empty read counts as no history.
 */
import { uniq } from 'es-toolkit'
import { STORAGE_PIANO_SEARCH_HISTORY, storage } from '@/core/storage'

const longest = 20

/** What was searched for on this tablet, the newest first. */
export const loadSearchHistory = () =>
  storage.load<string[] | undefined>(STORAGE_PIANO_SEARCH_HISTORY).then(
    (terms) => terms || [],
    () => [],
  )

export const rememberSearch = async (term: string) => {
  // uniq keeps the first occurrence, so a repeated term moves to the front. Cutting comes
  // afterwards, so a duplicate takes no place.
  const terms = uniq([term, ...(await loadSearchHistory())]).slice(0, longest)
  storage.save({ key: STORAGE_PIANO_SEARCH_HISTORY, data: terms, expires: null })
}

export const forgetSearches = () => storage.remove(STORAGE_PIANO_SEARCH_HISTORY)
