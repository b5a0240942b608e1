import type { RefObject } from 'react'
import { isCodeReplaced, restartApp } from '@/platform/scriptUpdates'

/**
 * For a screen that does not come up: the school may have a newer app by now, and no longer what this one is made of. `goOn`
 * follows where that is not so, or nobody waits for the screen any more.
 */
export const restartWhenOutdated = async (isHere: RefObject<boolean>, goOn: () => void) => {
  const isOutdated = await isCodeReplaced()
  if (isOutdated && isHere.current) restartApp()
  else goOn()
}
