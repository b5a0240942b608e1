import { sumBy } from 'es-toolkit'
import type { MallAddress } from '../../../src/tablet/mall/address/addressModels'
import type { CoinRecord } from '../../../src/tablet/mall/coins/coinHistoryModel'
import { AwardType, CoinType, EventTypeId, OrderStatus } from '../../../src/tablet/mall/ids'
import type { MallOrder, MallOrderGift } from '../../../src/tablet/mall/orders/orderModels'
import { day } from '../../core/clock'
import type { Learner } from '../../core/records'
import { levelFour } from '../english/learners'
import { findEnglishLesson } from '../lessons'
import type { Subject } from '../subjects'
import { gifts, toPicturePath } from './gifts'

// What a child has done in the mall so far.

const { ToDeliver, Delivered, Canceled, Locked, ToFill } = OrderStatus
const { Gain, Consume } = CoinType

type OrderFacts = Pick<MallOrder, 'status' | 'eventTypeId' | 'company' | 'expressNum'> & {
  daysAgo: number
  /** A gift of the mall has an id, any other a picture. */
  gifts: (Pick<MallOrderGift, 'name' | 'amount' | 'properties'> & { giftId?: number; picture?: string })[]
}
type Entry = Omit<CoinRecord, 'id' | 'awardedTime'> & { daysAgo: number }

/** Numbers that nobody has. Regions are spelt as in the table of regions. */
const addresses: Omit<MallAddress, 'id'>[] = [
  {
    name: '林妈妈',
    mobile: '10000000101',
    province: '浙江省',
    city: '杭州市',
    district: '西湖区',
    address: '向阳花路 12 号 3 幢 502 室',
    isDefault: 1,
  },
  {
    name: '外婆',
    mobile: '10000000102',
    province: '四川省',
    city: '成都市',
    district: '锦江区',
    address: '桂花小院 7 号，门口有只橘猫',
    isDefault: 0,
  },
  {
    name: '小姨',
    mobile: '10000000103',
    province: '台湾省',
    city: '台北市',
    district: '大安区',
    address: '彩虹街 5 号 2 楼',
    isDefault: 0,
  },
]

const orders: OrderFacts[] = [
  {
    daysAgo: 0,
    status: ToFill,
    eventTypeId: EventTypeId.Order,
    gifts: [{ giftId: 503, name: '尤克里里', amount: 1 }],
  },
  {
    daysAgo: 1,
    status: ToDeliver,
    eventTypeId: EventTypeId.Mall,
    gifts: [{ giftId: 506, name: '小画家画具箱', amount: 2 }],
  },
  {
    daysAgo: 3,
    status: Locked,
    eventTypeId: EventTypeId.Textbook,
    gifts: [{ name: '英语 L4 课本', picture: 'word/book', amount: 1 }],
  },
  {
    daysAgo: 5,
    status: ToFill,
    eventTypeId: EventTypeId.ZarvoActivity,
    gifts: [{ giftId: 504, name: '月亮小夜灯', amount: 1 }],
  },
  {
    daysAgo: 9,
    status: Delivered,
    eventTypeId: EventTypeId.Mall,
    company: '云雀',
    expressNum: 'YQ20260001507',
    gifts: [{ giftId: 507, name: '彩虹滑板', amount: 1, properties: [{ property: '长度', value: '22 寸' }] }],
  },
  {
    daysAgo: 16,
    status: Canceled,
    eventTypeId: EventTypeId.Mall,
    gifts: [{ giftId: 502, name: '小熊猫书包', amount: 1, properties: [{ property: '颜色', value: '天空蓝' }] }],
  },
  {
    daysAgo: 24,
    status: Delivered,
    eventTypeId: EventTypeId.artBook,
    company: '云雀',
    expressNum: 'YQ20260001388',
    gifts: [
      { name: '水彩颜料 12 色', picture: 'gift/paints', amount: 1 },
      { name: '画纸', picture: 'gift/paper', amount: 2, properties: [{ property: '规格', value: '八开' }] },
    ],
  },
  {
    daysAgo: 31,
    status: Delivered,
    eventTypeId: EventTypeId.StudentProduct,
    company: '蜗牛',
    expressNum: 'WN88000421',
    gifts: [{ giftId: 508, name: 'Tuki 抱抱玩偶', amount: 1 }],
  },
  {
    daysAgo: 38,
    status: Delivered,
    eventTypeId: EventTypeId.WorkOrder,
    company: '蜗牛',
    expressNum: 'WN88000397',
    gifts: [{ name: '补寄的一个滑板轮子', picture: 'gift/wheel', amount: 1 }],
  },
  {
    daysAgo: 47,
    status: Delivered,
    eventTypeId: EventTypeId.thinkingBook,
    company: '云雀',
    expressNum: 'YQ20260000961',
    gifts: [{ name: '七巧板', picture: 'gift/tangram', amount: 1 }],
  },
  {
    daysAgo: 58,
    status: Delivered,
    eventTypeId: EventTypeId.ReadPaintingMaterials,
    company: '云雀',
    expressNum: 'YQ20260000815',
    gifts: [{ name: '阅读练习册', picture: 'gift/workbook', amount: 1 }],
  },
  {
    daysAgo: 72,
    status: Delivered,
    eventTypeId: EventTypeId.Order,
    gifts: [{ name: '新同学礼盒', picture: 'word/gift', amount: 1 }],
  },
]

const unlistedOrders = [
  { eventTypeId: EventTypeId.ClockIn, name: '早起打卡贴纸', picture: 'word/sun' },
  { eventTypeId: EventTypeId.Other, name: '生日贺卡', picture: 'word/cake' },
  { eventTypeId: EventTypeId.Admin, name: '老师寄来的小书签', picture: 'gift/bookmark' },
  { eventTypeId: EventTypeId.Exchange, name: '兑换券换的气球', picture: 'word/balloon' },
  { eventTypeId: EventTypeId.ClockIn, name: '连续打卡小奖状', picture: 'word/star' },
]

const englishFour = { courseName: '英语 L4', courseNameEn: 'English L4' }
const englishThree = { courseName: '英语 L3', courseNameEn: 'English L3' }
const art = { courseName: '美术 L2', courseNameEn: 'Art L2' }

/** The newest first. They add up to what the learner has. */
const coinHistory: Entry[] = [
  { daysAgo: 0, type: Gain, amount: 20, awardType: AwardType.Task, taskId: 5, ...englishFour, lessonName: 'A Rainy Day' },
  { daysAgo: 1, type: Consume, amount: 240, awardType: AwardType.Task, giftId: 506, giftName: '小画家画具箱' },
  { daysAgo: 2, type: Gain, amount: 50, awardType: AwardType.Task, taskId: 6, ...englishFour, lessonName: 'My Busy Week' },
  { daysAgo: 2, type: Gain, amount: 30, awardType: AwardType.Task, taskId: 7, ...englishFour, lessonName: 'My Busy Week' },
  { daysAgo: 6, type: Gain, amount: 66, awardType: AwardType.Activity, remark: '冬日朗读周：读满六天' },
  { daysAgo: 9, type: Consume, amount: 360, awardType: AwardType.Task, giftId: 507, giftName: '彩虹滑板' },
  { daysAgo: 12, type: Gain, amount: 40, awardType: AwardType.Task, taskId: 14, ...art, lessonName: '下雨天的伞' },
  { daysAgo: 15, type: Gain, amount: 480, awardType: AwardType.Return, giftId: 502, giftName: '小熊猫书包' },
  { daysAgo: 16, type: Consume, amount: 480, awardType: AwardType.Task, giftId: 502, giftName: '小熊猫书包' },
  { daysAgo: 20, type: Gain, amount: 50, awardType: AwardType.Task, taskId: 6, ...englishFour, lessonName: 'Good Morning' },
  { daysAgo: 21, type: Gain, amount: 100, awardType: AwardType.Backstage, remark: '帮新同学调好了麦克风' },
  { daysAgo: 33, type: Gain, amount: 50, awardType: AwardType.Task, taskId: 13, ...art, lessonName: '风筝飞呀飞' },
  { daysAgo: 34, type: Gain, amount: 88, awardType: AwardType.Activity, remark: '升级啦！欢迎来到 L4' },
  { daysAgo: 36, type: Gain, amount: 100, awardType: AwardType.Task, taskId: 11, ...englishThree, lessonName: '' },
  { daysAgo: 40, type: Gain, amount: 80, awardType: AwardType.Task, taskId: 9, ...englishThree, lessonName: 'Unit 2 Review' },
  { daysAgo: 43, type: Gain, amount: 50, awardType: AwardType.Task, taskId: 6, ...englishThree, lessonName: 'Summer Camp' },
  { daysAgo: 47, type: Gain, amount: 200, awardType: AwardType.Backstage, remark: '生日快乐！' },
  { daysAgo: 52, type: Gain, amount: 80, awardType: AwardType.Task, taskId: 9, ...englishThree, lessonName: 'Unit 1 Review' },
  { daysAgo: 63, type: Gain, amount: 50, awardType: AwardType.Task, taskId: 6, ...englishThree, lessonName: 'Time for School' },
  { daysAgo: 66, type: Gain, amount: 50, awardType: AwardType.Task, taskId: 7, ...englishThree, lessonName: 'The Corner Shop' },
  { daysAgo: 69, type: Gain, amount: 50, awardType: AwardType.Task, taskId: 6, ...englishThree, lessonName: 'The Corner Shop' },
  { daysAgo: 70, type: Gain, amount: 30, awardType: AwardType.Task, taskId: 2, ...englishThree, lessonName: '' },
  { daysAgo: 72, type: Gain, amount: 650, awardType: AwardType.Backstage, remark: '欢迎来到学校！' },
]

export const toAddressLine = ({ province, city, district, address }: MallAddress) => `${province}${city}${district} ${address}`

/** An order that a courier has taken. */
export const sendOrder = ({ id }: MallOrder) => ({ status: Delivered, company: '蜗牛', expressNum: `WN${88_000_000 + id}` })

const listOrders = (now: number, { id: _, name, mobile, ...home }: MallAddress): Learner['orders'] => {
  const newest = unlistedOrders.map(({ eventTypeId, name, picture }): OrderFacts => {
    return { daysAgo: 0, status: ToDeliver, eventTypeId, gifts: [{ name, picture, amount: 1 }] }
  })
  return [...newest, ...orders].map(({ daysAgo, gifts: ordered, ...order }, index) => ({
    ...order,
    id: 40_000 - index,
    createdAt: now - daysAgo * day - index,
    ...((order.status === ToDeliver || order.status === Locked) && { waitsSince: now }),
    ...(order.status !== ToFill && { name, mobile, address: toAddressLine({ id: 0, name, mobile, ...home }) }),
    expressGifts: ordered.map(({ giftId = 0, picture = '', properties = [], ...gift }) => ({
      ...gift,
      giftId,
      properties,
      logoUri: gifts.find(({ id }) => id === giftId)?.logoUri ?? toPicturePath(picture),
    })),
  }))
}

export const mallThings = (now: number): Pick<Learner, 'coins' | 'addresses' | 'orders' | 'coinHistory'> => {
  const owned = addresses.map((address, index) => ({ id: index + 1, ...address }))
  return {
    coins: sumBy(coinHistory, ({ type, amount }) => (type === Gain ? amount : -amount)),
    addresses: owned,
    orders: listOrders(now, owned[0]!),
    coinHistory: coinHistory.map(({ daysAgo, ...entry }, index) => ({
      ...entry,
      id: 50_000 - index,
      awardedTime: now - daysAgo * day - 60 * index,
    })),
  }
}

const learnsEnglish = { level: 4, userApps: { 0: { level: 4, vip: 1 } }, courses: levelFour, nextClass: findEnglishLesson(1407) }

export const mallSubject: Subject = {
  families: [
    {
      login: '13800000021',
      about: 'China: Mango, who has coins for the mall, and Kiwi, who has never been there',
      account: { mobile: '8613800000021' },
      learners: [
        {
          id: 102_901,
          nickname: 'Mango',
          localNickname: '芒芒',
          age: 8,
          diamonds: 120,
          ...learnsEnglish,
          belongings: mallThings,
        },
        {
          id: 102_902,
          nickname: 'Kiwi',
          localNickname: '奇奇',
          age: 9,
          diamonds: 40,
          ...learnsEnglish,
          belongings: () => ({ coins: 700 }),
        },
      ],
    },
  ],
}
