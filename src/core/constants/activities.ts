import activity from '@/static/activity/activity.svg'
import activityPoster from '@/static/activity/activity_poster.svg'
import courseCode from '@/static/activity/course_code.svg'
import { CAMPAIGN_URL } from '../config'

// The school's campaigns. Their dates are the device's own: "2022-03-01 00:00:01" begins when a clock on the wall says so.

export enum ActivityType {
  Normal = 0,
  Summer = 1,
  NationalDay = 2,
}

/** The seasonal courses that can be bought now, with a code to scan. */
export const PROMOTION_COURSE = {
  productId: [2119],
  name: 'winter:winterCourse',
  qrCode: courseCode,
  courseList: [
    { courseName: 'winter:phonicsCourse', courseId: 176 },
    { courseName: 'winter:science', courseId: 177 },
    { courseName: 'winter:bookCourse', courseId: 178 },
    { courseName: 'summer:intermediateReadingCourse', courseId: 179 },
  ],
} as const

/** The products whose free places the theme courses show. */
export const THEME_COURSE = { productId: [2015, 2016] }

/** An achievement of this status has no gift, and so no button. */
export const NO_GIFT_ACTIVITY_STATUS = 4

export type Campaign = { beginTime: string; endTime: string }

export const LU_DAO_ACTIVITY = {
  beginTime: '2021-06-23 00:00:00',
  endTime: '2021-08-31 23:59:59',
  url: CAMPAIGN_URL,
  title: '2021鹭岛清朗呵护成长',
}

/** A campaign's button on the home, and what it opens: a picture, a page, or the gift of an achievement. */
export type ActivityButtonEntry = Campaign & {
  name?: string
  desc?: string
  icon?: number
  /** Makes it a wide button. */
  background?: number
  /** Until when an achievement's picture shows; after that only its gift counts. */
  realEndTime?: string
  /** Shows to visitors too. */
  notLogin?: boolean
  isChristmasButton?: boolean
  modalImage?: number | string
  /** The picture's close button stands above it. */
  barTop?: boolean
  page?: 'ActivityCoursePage' | 'PromotionCoursePage'
  activityType?: ActivityType
  achievementId?: number
  /** From then on the picture pops up by itself: once, or a few times a week when `remindCount` is set. */
  remindTime?: string
  remindCount?: number
  remindStorageKey?: string
}

export const ACTIVITY_BUTTON: ActivityButtonEntry[] = [
  {
    icon: activity,
    beginTime: '2022-03-01 00:00:01',
    endTime: '2022-03-31 23:59:59',
    realEndTime: '2022-03-31 23:59:59',
    modalImage: activityPoster,
    barTop: false,
    notLogin: true,
  },
]
