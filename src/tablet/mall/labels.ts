import { ROOM_TYPE_ID_ONE, ROOM_TYPE_ID_ONE_NEW } from '@/core/constants/roomTypes'
import type { TextKey } from '@/i18n'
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
