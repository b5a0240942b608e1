/*
 * Keeps two switches in device storage and in React state. Each call of the hook has its own
 * state, so the page calls it once and passes the result to the panel and the parts.
 */
import { useEffect, useState } from 'react'
import { STORAGE_TEST_AUTO_NEXT, STORAGE_TEST_AUTO_RECORD, storage } from '@/core/storage'

const useSetting = (key: string, standard: boolean) => {
  const [isOn, setIsOn] = useState(standard)
  // Until storage answers, and also when loading fails, the standard value holds.
  useEffect(() => {
    storage.load<boolean>(key).then(setIsOn, () => {})
  }, [key])
  // The screen changes at once, without waiting for storage.
  const change = (isOn: boolean) => {
    setIsOn(isOn)
    storage.save({ key, data: isOn, expires: null })
  }
  return [isOn, change] as const
}

/** What happens in a test without a touch. Learners choose it once for all tests. */
export const useAutoSettings = () => {
  const [autoNext, setAutoNext] = useSetting(STORAGE_TEST_AUTO_NEXT, true)
  const [autoRecord, setAutoRecord] = useSetting(STORAGE_TEST_AUTO_RECORD, false)
  return { autoNext, setAutoNext, autoRecord, setAutoRecord }
}
export type AutoSettings = ReturnType<typeof useAutoSettings>
