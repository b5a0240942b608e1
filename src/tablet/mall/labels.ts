import { ROOM_TYPE_ID_ONE, ROOM_TYPE_ID_ONE_NEW } from '@/core/constants/roomTypes'
import { theme } from '../components/theme'
import { EventTypeId, OrderStatus } from './ids'

// What the numbers of the mall's server mean. The mall serves mainland China: these labels are Chinese in every language.

/** By number: a server may know more than this app. */
export const EventType: Record<number, { text: string } | undefined> = {
  [EventTypeId.Other]: { text: '其他' },
  [EventTypeId.ClockIn]: { text: '打卡任务' },
  [EventTypeId.Mall]: { text: '金币商城' },
  [EventTypeId.Admin]: { text: '后台管理' },
  [EventTypeId.Order]: { text: '购课礼盒' },
  [EventTypeId.Exchange]: { text: '兑换券' },
  [EventTypeId.Textbook]: { text: '随堂教材' },
  [EventTypeId.ZarvoActivity]: { text: '卓沃活动' },
  [EventTypeId.artBook]: { text: '随堂画材' },
  [EventTypeId.WorkOrder]: { text: '工单发货' },
  [EventTypeId.StudentProduct]: { text: '学习次数兑换' },
  [EventTypeId.ReadPaintingMaterials]: { text: '随堂教材' },
  [EventTypeId.thinkingBook]: { text: '随堂教具' },
}

export const StatusType: Record<number, { text: string; color: string } | undefined> = {
  [OrderStatus.ToDeliver]: { text: '待发货', color: theme.errorColor },
  [OrderStatus.Delivered]: { text: '已发货', color: theme.errorColor },
  [OrderStatus.Canceled]: { text: '已取消', color: theme.text_color_weak },
  [OrderStatus.Locked]: { text: '出库中', color: theme.errorColor },
  [OrderStatus.ToFill]: { text: '待完善', color: theme.text_color_weak },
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
  content: '您好，因疫情管控影响，卓沃相关物料暂停发货，管控结束后我们将尽快安排发出，感谢您的耐心等待。',
  /** A long text runs through. */
  animated: false,
}

/** What a gift costs that is paid with lessons. */
export const getCreditName = (roomTypeId?: number) =>
  roomTypeId === ROOM_TYPE_ID_ONE || roomTypeId === ROOM_TYPE_ID_ONE_NEW ? '一对一学习次数' : '小班学习次数'
