import { CourseSeriesId, GRADE_TEST_COURSE_IDS } from '../constants/courses'
import { ROOM_TYPE_HYBRID, ROOM_TYPE_ONSITE } from '../constants/roomTypes'

export const isGradeCourseId = (courseId?: number) => !!courseId && GRADE_TEST_COURSE_IDS.includes(courseId)

const isOnline = (roomTypeId?: number) => roomTypeId !== ROOM_TYPE_HYBRID && roomTypeId !== ROOM_TYPE_ONSITE

/** The room whose replay can be watched: 0 where there is none. */
export const getPlaybackRoomId = (roomId = 0, roomTypeId?: number) => (isOnline(roomTypeId) ? roomId : 0)

type Booked = { roomTypeV2?: { id: number } | null; course?: { seriesId: number } | null }

export const filterOnlineAppointments = <T extends Booked>(appointments?: T[]) =>
  appointments?.filter(({ roomTypeV2 }) => isOnline(roomTypeV2?.id))

/** Without the classes of adult English, which have a home of their own. */
export const filterCommonAppointments = <T extends Booked>(appointments?: T[]) =>
  filterOnlineAppointments(appointments)?.filter(({ course }) => course?.seriesId !== CourseSeriesId.AdultEnglish)

/** Cuts a course into groups of `size` lessons, and numbers those that carry no number of their own. */
export const reformChapters = <T extends { name: string }>(lessons: T[], size: number, withNumbers: boolean) =>
  Array.from({ length: Math.ceil(lessons.length / size) }, (_, index) => {
    const id = index * size
    return {
      id,
      lessons: lessons
        .slice(id, id + size)
        .map((lesson, i) =>
          withNumbers && !/^\d/.test(lesson.name) ? { ...lesson, name: `${id + i + 1}.${lesson.name}` } : lesson,
        ),
    }
  })
