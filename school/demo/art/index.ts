import { AppId } from '../../../src/core/constants/subjectIds'
import { ArtTaskId } from '../../../src/core/constants/taskIds'
import { hour } from '../../core/clock'
import { findLesson } from '../lessons'
import { toPastRoom } from '../pastClasses'
import { looksLike } from '../people'
import type { Subject } from '../subjects'
import { recallLesson, setTasks } from '../tasks'
import { artAlmostDone, artBegun, artCourses, secondLevel, teachArt } from './courses'
import { longAbsence, manyPaintings } from './works'

const studies = (facts: { level: number; vip: number; version?: string }) => ({
  level: 2,
  userApps: { [AppId.English]: { level: 2, vip: 1 }, [AppId.Art]: facts },
})

/** Of the last classes. */
const recallWork = (now: number, lessonId: number) =>
  recallLesson(secondLevel, lessonId, now, { roomId: toPastRoom(lessonId), evaluatedAt: now - hour })

export const artSubject: Subject = {
  courses: artCourses,
  teach: teachArt,
  families: [
    {
      login: '13800000015',
      about:
        'China, art: Caicai with a full gallery, Miaomiao who is new, Tutu with every unit and a trial pack, Xiaoyu who missed many classes',
      account: { mobile: '8613800000015' },
      learners: [
        {
          ...looksLike('girl'),
          ...studies({ level: 2, vip: 1 }),
          id: 102_401,
          nickname: 'Caicai',
          localNickname: '彩彩',
          age: 7,
          diamonds: 120,
          courses: artAlmostDone,
          nextClass: findLesson([secondLevel], 2327),
          belongings: (now) => ({
            ...manyPaintings(now),
            coins: 60,
            tasks: setTasks(now, AppId.Art, [
              [ArtTaskId.Submit, 20, recallWork(now, 2325)],
              [ArtTaskId.Comments, 10, recallWork(now, 2324)],
            ]),
          }),
        },
        {
          ...looksLike('boy'),
          ...studies({ level: 0, vip: 0 }),
          id: 102_402,
          nickname: 'Miaomiao',
          localNickname: '苗苗',
          age: 5,
          diamonds: 10,
        },
        {
          ...looksLike('girl'),
          ...studies({ level: 2, vip: 1, version: '2' }),
          id: 102_403,
          nickname: 'Tutu',
          localNickname: '图图',
          age: 8,
          diamonds: 40,
          courses: artBegun(8),
          belongings: () => ({ products: { 2227: 1 } }),
        },
        {
          ...looksLike('boy'),
          ...studies({ level: 2, vip: 0 }),
          id: 102_404,
          nickname: 'Xiaoyu',
          localNickname: '小雨',
          age: 6,
          diamonds: 15,
          courses: artBegun(6),
          belongings: longAbsence,
        },
      ],
    },
  ],
}
