import { crashReports } from '@/platform/crashReports'
import { getRunningUpdate } from '@/platform/scriptUpdates'
import { CRASH_REPORT_DSN, IS_DEV } from '../config'
import { JS_VERSION } from '../constants/app'

/** Starts crash reporting, once the learner's family has agreed to it. */
export const initSentry = () => {
  if (IS_DEV || !CRASH_REPORT_DSN) return
  const update = getRunningUpdate()
  crashReports.start({
    dsn: CRASH_REPORT_DSN,
    ...(update && { release: `${update.appVersion}-codepush:${update.label}` }),
    tags: { js_version: JS_VERSION },
  })
}

/** A fault that the learner can get over. */
export const reportCrash = (error: unknown) => crashReports.report(error)

export const setSentryUserId = (userId?: number) => {
  if (userId && !IS_DEV) crashReports.setUserId(String(userId))
}
