import { range } from 'es-toolkit'
import { AppId } from '../../src/core/constants/subjectIds'
import { MathK12TaskId, SpeculativeTaskId, SpeechTaskId } from '../../src/core/constants/taskIds'
import type { Family } from './families'
import { findLesson, rooms } from './lessons'
import { mathFive, mathL5 } from './math'
import { recallClasses } from './pastClasses'
import { speechL2, speechTwo } from './speech'
import { recallLesson, setTasks } from './tasks'
import { thinkingL2, thinkingTwo } from './thinking'

/** A child who learns speech, math and thinking, and one who has yet to be placed in them. */
export const youyousFamily: Family = {
  login: '13800000016',
  about: 'China: Youyou, who learns speech, math and thinking, and Pipi, who has not begun with them',
  account: { mobile: '8613800000016' },
  learners: [
    {
      id: 102_501,
      nickname: 'Youyou',
      localNickname: '柚柚',
      gender: 2,
      age: 8,
      diamonds: 160,
      level: 2,
      userApps: {
        [AppId.English]: { level: 2, vip: 1 },
        [AppId.Speech]: { level: 2, vip: 1 },
        [AppId.Math]: { level: 5, vip: 1 },
        [AppId.Speculative]: { level: 2, vip: 1 },
      },
      courses: [speechTwo, mathFive, thinkingTwo],
      nextClass: findLesson([speechL2], 3221),
      tomorrow: findLesson([mathL5], 4513),
      later: [{ lesson: findLesson([thinkingL2], 5206), room: rooms.four }],
      belongings: (now) => ({
        pastClasses: [
          ...recallClasses(now, speechL2, range(3220, 3200, -1)),
          ...recallClasses(now, thinkingL2, range(5205, 5200, -1)),
        ],
        coins: 160,
        tasks: [
          ...setTasks(now, AppId.Speech, [
            [SpeechTaskId.KeyPointReview, 10, recallLesson(speechL2, 3202, now)],
            [SpeechTaskId.Practice, 20, recallLesson(speechL2, 3202, now)],
          ]),
          ...setTasks(now, AppId.Math, [[MathK12TaskId.Practice, 20, recallLesson(mathL5, 4512, now)]]),
          ...setTasks(now, AppId.Speculative, [[SpeculativeTaskId.Practice, 20, recallLesson(thinkingL2, 5203, now)]]),
        ],
      }),
    },
    {
      id: 102_502,
      nickname: 'Pipi',
      localNickname: '皮皮',
      gender: 1,
      age: 7,
      diamonds: 20,
      level: 1,
      userApps: { [AppId.English]: { level: 1, vip: 1 } },
    },
  ],
}
