import { AppId } from '../../src/core/constants/subjectIds'
import { ArtTaskId, MathK12TaskId, SpeculativeTaskId, SpeechTaskId, TaskId } from '../../src/core/constants/taskIds'
import type { Course } from '../../src/core/models/courseModel'
import { day, hour } from '../core/clock'
import type { Learner } from '../core/records'
import { firstPaintings } from './art/works'
import { courses } from './courses'
import { momosFrames } from './headFrames'
import { localClasses, pastClasses } from './localClasses'
import { mallThings } from './mall'
import { recallClasses, toPastRoom } from './pastClasses'
import { speechL1 } from './speech'
import { type Params, recallLesson, setLevelTasks, setTasks } from './tasks'
import { speculativeL1 } from './thinking'

// What the demo learners have besides their courses: tasks and coins, memberships and credits, camps.

/** Everything hangs on the school's opening. The classes that are booked bring tasks of their own. */
export type Belongings = (now: number) => Partial<Learner>

const toPast = (lessonId: number, now: number, facts?: Params) => {
  const isThere = ({ chapters }: Course) => chapters.some(({ lessons }) => lessons.some(({ id }) => id === lessonId))
  return recallLesson(courses.find(isThere)!, lessonId, now, facts)
}

/** Tasks of all kinds but those of classes and of a level's end, some of them done and not yet paid. */
export const momosThings: Belongings = (now) => {
  const past = (lessonId: number, facts?: Params) => toPast(lessonId, now, facts)
  const momosArt = firstPaintings(now)
  return {
    ...mallThings(now),
    tasks: [
      ...setTasks(now, AppId.English, [
        [TaskId.Practice, 20, past(1402), 40],
        [TaskId.UniteReview, 20, past(1410)],
        [TaskId.UniteTest, 40, past(1410), 100],
        [TaskId.DeviceCheck, 20],
      ]),
      ...setTasks(now, AppId.Art, [
        [ArtTaskId.Submit, 20, past(2302, { roomId: toPastRoom(2302) })],
        [ArtTaskId.Comments, 10, past(2301, { roomId: toPastRoom(2301), evaluatedAt: now - hour })],
      ]),
      ...setTasks(now, AppId.Math, [[MathK12TaskId.Practice, 20, past(4301), 100]]),
      ...setTasks(now, AppId.Speculative, [[SpeculativeTaskId.Practice, 20, past(5101)]]),
      ...setTasks(now, AppId.Speech, [
        [SpeechTaskId.Practice, 20, past(3101), 100],
        [SpeechTaskId.KeyPointReview, 10, past(3101)],
      ]),
    ],
    memberships: { [AppId.Reading]: { expiredAt: now + 60 * day, trialExpiredAt: null, status: 0 } },
    credits: [
      { appId: AppId.English, amount: 40 },
      { appId: AppId.Reading, amount: 20 },
    ],
    headFrames: structuredClone(momosFrames),
    ...momosArt,
    pastClasses: [
      ...recallClasses(now, speechL1, [3101]),
      ...recallClasses(now, speculativeL1, [5101]),
      ...momosArt.pastClasses!,
    ],
    camps: [
      { id: 41, type: spellingCamp, beginAt: now - 90 * day, endAt: now - 69 * day },
      { id: 42, type: spellingCamp, beginAt: now - 9 * day, endAt: now + 12 * day },
    ],
  }
}
const spellingCamp = 4

export const leosThings: Belongings = (now) => ({
  coins: 320,
  memberships: { [AppId.Reading]: { expiredAt: null, trialExpiredAt: now + 5 * day, status: 0 } },
  credits: [{ appId: AppId.Reading, amount: 2, isTrial: true }],
  // The theme courses and those of the winter.
  products: { 2015: 1, 2119: 1 },
})

/** She has had enough lessons for the test of her level. */
export const cicisThings: Belongings = (now) => {
  const { lessonId: _, lessonName, ...levelFive } = toPast(1508, now)
  return { tasks: setLevelTasks(now, levelFive) }
}

/** Her reading membership rests; she has nothing to do. */
export const yayasThings: Belongings = (now) => ({
  coins: 15,
  memberships: { [AppId.Reading]: { expiredAt: now + 30 * day, trialExpiredAt: null, status: 1 } },
  camps: [{ id: 43, type: spellingCamp, beginAt: now + 2 * day, endAt: now + 23 * day }],
})

/** She goes to an English school near her home, too. */
export const nonosThings: Belongings = (now) => ({ localClasses: localClasses(now), pastClasses: pastClasses(now) })
