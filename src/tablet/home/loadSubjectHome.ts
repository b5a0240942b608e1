import { retry } from 'es-toolkit'

let home: Promise<typeof import('./subjectHome/DefaultContent')> | undefined

/** The home of a subject. Visitors do not see it, so it comes with the login, however bad the line is. */
export const loadSubjectHome = () => {
  home ??= retry(() => import('./subjectHome/DefaultContent'), { delay: 1000 })
  return home
}
