import { chooseLesson } from './campItem'
import type { PlanLesson } from './plansModels'

const [regular, trial] = [{ id: 1 }, { id: 2 }] as PlanLesson[]
const rights = (hasFormal: boolean, hasTrial: boolean) => ({ hasFormal, hasTrial })

test.each([
  ['a formal right', rights(true, false), 0, regular],
  ['a trial', rights(false, true), 0, trial],
  ['a trial whose lesson is done', rights(false, true), 1, trial],
  ['both', rights(true, true), 0, trial],
  ['both, the trial lesson done', rights(true, true), 1, regular],
  ['no right', rights(false, false), 1, undefined],
])('with %s', (_, own, status, lesson) => {
  const timelines = [{ lessonId: 2, status }]
  expect(chooseLesson({ lessons: [regular!], trialLessons: [trial!] }, timelines, own)).toBe(lesson)
  expect(chooseLesson({ lessons: [], trialLessons: [trial!] }, timelines, own)).toBeUndefined()
})
