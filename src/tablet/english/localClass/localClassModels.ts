/*
 * Keeps two stores for the learner's local classes: the list of classes, and the lessons of each
 * class under its id. A request goes out through `$api` with errors hidden, and its `into`
 * callback puts the answer into the store. An id from the list is what the second store needs to
 * ask for lessons. Both clear on `learnerLeft`, so one learner's classes do not stay for the next.
 */
import { learnerLeft } from '@/core/account/tokenModel'
import type { CourseSeriesId } from '@/core/constants/courses'
import type { ClassStatus, ScheduleStatus, SchoolType } from '@/core/constants/localSchool'
import { $api } from '@/core/http'
import { createModel } from '@/core/model/createModel'

/** A learner's class at an English school near their home. */
export type LocalClass = { id: number; name: string; schoolType: SchoolType; status: ClassStatus; seriesId: CourseSeriesId }

export const classListModel = createModel('classList', [] as LocalClass[])
  .requests({
    // The answer replaces the whole list. Passing false sets the throttle to 0.
    getClassList: (useThrottle = true) =>
      $api
        .get<LocalClass[]>('/s/localSchool/klasses/me', { hideError: true, throttle: useThrottle ? 300_000 : 0 })
        .into((_, classes) => classes),
  })
  .clearOn(learnerLeft)

/** A lesson of a class on its day. */
export type ClassScheduleEntry = {
  courseId: number
  lessonId: number
  /** Unix seconds. */
  beginAt: number
  endAt: number
  scheduleStatus: ScheduleStatus
  lesson: {
    id: number
    name: string
    description: string
    descriptionCN: string
    logoUri: string
    review: boolean
    courseName?: string
    courseNameEn?: string
  }
  course?: { name: string; nameEn: string }
}

/** Days, such as "2026-03-31". */
type Window = { fromDate: string; toDate: string }
/**
 * A class reads as undefined until its lessons have been stored.
 */
type Schedules = Record<number, ClassScheduleEntry[] | undefined>

/** The lessons of classes, by the class's id. */
export const classScheduleModel = createModel('classSchedule', {} as Schedules)
  .requests({
    // `window` is what remains without `classId`, so the query carries just the two days. An
    // answer replaces the lessons stored for that class: asking for April after March drops March.
    getClassSchedule: ({ classId, ...window }: Window & { classId: number }, useThrottle = true) =>
      $api
        .get<ClassScheduleEntry[]>(`/s/localSchool/klasses/${classId}/klassProgresses`, {
          query: window,
          hideError: true,
          throttle: useThrottle ? 300_000 : 0,
        })
        .into((schedules: Schedules, schedule) => {
          schedules[classId] = schedule.map((entry) => ({ ...entry, lesson: { ...entry.lesson } }))
        }),
  })
  .clearOn(learnerLeft)
