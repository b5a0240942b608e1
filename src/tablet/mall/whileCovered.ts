import type { ApiFailure } from '@/core/http'
import { CoverSpin } from '../components/coverSpin'
import { Toast } from '../components/toast'

let isRunning = false

/** Sends what the learner has decided. Until that has come to an end nobody can press again or leave; a failure is told. */
export const whileCovered = async (run: () => Promise<unknown>) => {
  // The second half of a double press comes before the cover does.
  if (isRunning) return
  isRunning = true
  CoverSpin.show({ type: 'custom' })
  await run().catch((failure: ApiFailure) => Toast.show(failure.message))
  CoverSpin.hide()
  isRunning = false
}
