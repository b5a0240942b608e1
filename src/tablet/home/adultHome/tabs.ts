/*
 * Holds the tabs of the adult home and picks those that a learner gets. A tab leads either to a
 * course series or to a fixed page, and the presence of `url` tells the two apart, both here and
 * where a press is handled.
 */
import { CourseSeriesId } from '@/core/constants/courses'
import { ROOM_TYPE_ID_FOUR, ROOM_TYPE_ID_ONE_NEW } from '@/core/constants/roomTypes'
import type { UserCourse } from '@/core/models/userCourseListModel'
import type { TextKey } from '@/i18n'
import advanced from '@/static/adult-tab/advanced.svg'
import credit from '@/static/adult-tab/credit.svg'
import following from '@/static/adult-tab/following.svg'
import general from '@/static/adult-tab/general.svg'
import general1v1 from '@/static/adult-tab/general1v1.svg'
import timetable from '@/static/adult-tab/timetable.svg'

type Tab = { icon: number; name: TextKey; noNeedLogin?: boolean }
/** A series of courses shows to those who have a course of it. */
type SeriesTab = Tab & { seriesId: CourseSeriesId; roomType: number; isOneOnOne?: boolean }
type PageTab = Tab & { url: 'AdultEnglishTimetablePage' | 'AdultEnglishCreditPage' | 'AdultEnglishFollowingTeacherPage' }
export type AdultTab = SeriesTab | PageTab

/**
 * The filter keeps this order, so it is also the order on the screen.
 */
const tabs: AdultTab[] = [
  { icon: general, name: 'home:majorCourse', seriesId: CourseSeriesId.Base, roomType: ROOM_TYPE_ID_FOUR },
  {
    icon: general1v1,
    name: 'home:majorCourse1v1',
    seriesId: CourseSeriesId.Base,
    roomType: ROOM_TYPE_ID_ONE_NEW,
    isOneOnOne: true,
  },
  {
    icon: advanced,
    name: 'home:reachCourse1v1',
    seriesId: CourseSeriesId.AdvancedEnglish,
    roomType: ROOM_TYPE_ID_ONE_NEW,
  },
  { icon: timetable, name: 'adultEnglish:timetable', url: 'AdultEnglishTimetablePage' },
  { icon: credit, name: 'adultEnglish:credit', url: 'AdultEnglishCreditPage' },
  { icon: following, name: 'adultEnglish:following', url: 'AdultEnglishFollowingTeacherPage' },
]

/** `takesOneOnOne`: the learner has lessons alone with a teacher. */
export const getAdultTabs = (courses: UserCourse[], takesOneOnOne: boolean) =>
  tabs.filter((tab) => {
    // Page tabs show to everyone, even with an empty course list.
    if ('url' in tab) return true
    // One enabled course of the series is enough; whether it is published or active plays no part.
    const isOpen = courses.some(({ seriesId, enabled }) => seriesId === tab.seriesId && enabled)
    // With only a Base course and `takesOneOnOne` false, the first tab passes and the second,
    // marked `isOneOnOne`, does not. With true, both do.
    return isOpen && (takesOneOnOne || !tab.isOneOnOne)
  })
