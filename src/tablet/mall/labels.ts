import { ROOM_TYPE_ID_ONE, ROOM_TYPE_ID_ONE_NEW } from '@/core/constants/roomTypes'
import type { TextKey } from '@/i18n'
import classOnTime from '@/static/task/class.svg'
import practice from '@/static/task/practice.svg'
import preview from '@/static/task/preview.svg'
import unitReview from '@/static/task/unit_review.svg'
import unitTest from '@/static/task/unit_test.svg'
import upgradeReview from '@/static/task/upgrade_review.svg'
import upgradeTest from '@/static/task/upgrade_test.svg'
import { theme } from '../components/theme'
import { EventTypeId, OrderStatus } from './ids'

// What the numbers of the mall's server mean. The mall serves mainland China: these labels are Chinese in every language.

/** By number: a server may know more than this app. */
export const EventType: Record<number, { text: TextKey } | undefined> = {
  [EventTypeId.Other]: { text: 'mall:other' },
  [EventTypeId.ClockIn]: { text: 'mall:clockIn' },
  [EventTypeId.Mall]: { text: 'mall:coinMall' },
  [EventTypeId.Admin]: { text: 'mall:admin' },
  [EventTypeId.Order]: { text: 'mall:courseGift' },
  [EventTypeId.Exchange]: { text: 'mall:voucher' },
  [EventTypeId.Textbook]: { text: 'mall:textbook' },
  [EventTypeId.ZarvoActivity]: { text: 'mall:campaign' },
  [EventTypeId.artBook]: { text: 'mall:artMaterials' },
  [EventTypeId.WorkOrder]: { text: 'mall:workOrder' },
  [EventTypeId.StudentProduct]: { text: 'mall:lessonExchange' },
  [EventTypeId.ReadPaintingMaterials]: { text: 'mall:textbook' },
  [EventTypeId.thinkingBook]: { text: 'mall:teachingAids' },
}

export const StatusType: Record<number, { text: TextKey; color: string } | undefined> = {
  [OrderStatus.ToDeliver]: { text: 'mall:toDeliver', color: theme.errorColor },
  [OrderStatus.Delivered]: { text: 'mall:delivered', color: theme.errorColor },
  [OrderStatus.Canceled]: { text: 'mall:canceled', color: theme.text_color_weak },
  [OrderStatus.Locked]: { text: 'mall:inStore', color: theme.errorColor },
  [OrderStatus.ToFill]: { text: 'mall:toFill', color: theme.text_color_weak },
}

/** The questions on the page of the rules, as text keys. */
export const noticeList = [
  { title: 'noticeProblem:title_1', info: ['noticeProblem:content_1'] },
  { title: 'noticeProblem:title_2', info: ['noticeProblem:content_2'] },
  { title: 'noticeProblem:title_3', info: ['noticeProblem:content_3'] },
  { title: 'noticeProblem:title_4', info: ['noticeProblem:content_4'] },
] as const

type CoinRule = { icon: number; title: TextKey; info: TextKey[]; amount: TextKey }

/** What a learner earns coins with, and how many. No page of this app lists them. */
export const ruleList: CoinRule[] = [
  {
    icon: preview,
    title: 'iconRule:title_2',
    info: ['iconRule:content_2_1', 'iconRule:content_2_2'],
    amount: 'iconRule:amount_2',
  },
  {
    icon: classOnTime,
    title: 'iconRule:title_3',
    info: ['iconRule:content_3_1', 'iconRule:content_3_2'],
    amount: 'iconRule:amount_3',
  },
  {
    icon: practice,
    title: 'iconRule:title_4',
    info: ['iconRule:content_4_1', 'iconRule:content_4_2'],
    amount: 'iconRule:amount_4',
  },
  {
    icon: unitReview,
    title: 'iconRule:title_5',
    info: ['iconRule:content_5_1', 'iconRule:content_5_2'],
    amount: 'iconRule:amount_5',
  },
  {
    icon: unitTest,
    title: 'iconRule:title_6',
    info: [
      'iconRule:content_6_1',
      'iconRule:content_6_2',
      'iconRule:content_6_3',
      'iconRule:content_6_4',
      'iconRule:content_6_5',
      'iconRule:content_6_6',
      'iconRule:content_6_7',
    ],
    amount: 'iconRule:amount_6',
  },
  {
    icon: upgradeReview,
    title: 'iconRule:title_7',
    info: ['iconRule:content_7_1', 'iconRule:content_7_2'],
    amount: 'iconRule:amount_7',
  },
  {
    icon: upgradeTest,
    title: 'iconRule:title_8',
    info: [
      'iconRule:content_8_1',
      'iconRule:content_8_2',
      'iconRule:content_8_3',
      'iconRule:content_8_4',
      'iconRule:content_8_5',
      'iconRule:content_8_6',
      'iconRule:content_8_7',
    ],
    amount: 'iconRule:amount_8',
  },
  { icon: upgradeTest, title: 'iconRule:title_9', info: ['iconRule:content_9_1'], amount: 'iconRule:amount_9' },
  { icon: unitTest, title: 'iconRule:title_10', info: ['iconRule:content_10_1'], amount: 'iconRule:amount_10' },
]

/** Shows above the gifts between these two times, as a clock on the wall has them. */
export const EXPRESS_TIPS = {
  startTime: '2021-09-17 00:00:00',
  endTime: '2021-11-01 23:59:59',
  /** A long text runs through. */
  animated: false,
}

/** What a gift costs that is paid with lessons. */
export const getCreditName = (roomTypeId?: number) =>
  roomTypeId === ROOM_TYPE_ID_ONE || roomTypeId === ROOM_TYPE_ID_ONE_NEW ? 'mall:creditsOneToOne' : 'mall:creditsClass'
