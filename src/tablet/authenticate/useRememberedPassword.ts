import { useEffect, useState } from 'react'
import { loadRememberedPassword, saveRememberedPassword } from '@/core/account/rememberedPassword'

/** A form's password, filled in from what the device remembers of the account. Nothing is kept before a login succeeds. */
export const useRememberedPassword = (entry: string | undefined) => {
  const [password, setPassword] = useState('')
  const [keep, setKeep] = useState(true)

  useEffect(() => {
    let isStale = false
    setPassword('')
    if (!entry) return
    loadRememberedPassword(entry).then((remembered) => {
      if (isStale) return
      // What was typed meanwhile stays when there is nothing to fill in.
      if (remembered.password) setPassword(remembered.password)
      if (remembered.keep !== undefined) setKeep(remembered.keep)
    })
    return () => {
      isStale = true
    }
  }, [entry])

  return {
    password,
    setPassword,
    keep,
    toggleKeep: () => setKeep(!keep),
    remember: () => entry && saveRememberedPassword(entry, password, keep),
  }
}
