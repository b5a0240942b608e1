import { retry } from 'es-toolkit'
import { isCodeReplaced, restartApp } from '@/platform/scriptUpdates'

const load = async () => {
  try {
    return await import('./subjectHome/DefaultContent')
  } catch (failure) {
    // Whoever signs in on a page that has been open for long may be too late for its home.
    if (await isCodeReplaced()) await restartApp()
    throw failure
  }
}

let home: Promise<typeof import('./subjectHome/DefaultContent')> | undefined

/** The home of a subject. Visitors do not see it, so it comes with the login, however bad the line is. */
export const loadSubjectHome = () => {
  home ??= retry(load, { delay: 1000 })
  return home
}
