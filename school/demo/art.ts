import { AppId } from '../../src/core/constants/subjectIds'
import { ArtTaskId, TaskStatus } from '../../src/core/constants/taskIds'
import { day, hour } from '../core/clock'
import type { SetTask } from '../core/records'
import { artAlmostDone, artBegun, artCourses, secondLevel, teachArt } from './artCourses'
import { longAbsence, manyPaintings } from './artWorks'
import { findLesson } from './lessons'
import { toPastRoom } from './pastClasses'
import { looksLike } from './people'
import type { Subject } from './subjects'

const studies = (facts: { level: number; vip: number; version?: string }) => ({
  level: 2,
  userApps: { [AppId.English]: { level: 2, vip: 1 }, [AppId.Art]: facts },
})

const setTask = (now: number, taskId: ArtTaskId, name: string, lessonId: number): SetTask => {
  const lesson = secondLevel.chapters.flatMap(({ lessons }) => lessons).find(({ id }) => id === lessonId)!
  return {
    id: 600 + taskId,
    taskId,
    task: { taskId, name, minBonus: 10, maxBonus: 20 },
    progress: 0,
    status: TaskStatus.Doing,
    bonus: 0,
    params: {
      lessonId,
      lessonName: lesson.name,
      roomId: toPastRoom(lessonId),
      courseId: secondLevel.id,
      courseName: secondLevel.name,
      courseNameEn: secondLevel.nameEn,
      beginAt: now - 4 * day,
      endAt: now - 4 * day + hour / 2,
      evaluatedAt: now - hour,
    },
    timeoutAt: now + 3 * day,
    appId: AppId.Art,
  }
}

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
            tasks: [setTask(now, ArtTaskId.Submit, '提交作品', 2325), setTask(now, ArtTaskId.Comments, '查看点评', 2324)],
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
