import type { GiftAttribute, GiftCredit, GiftDetail, GiftSku, MallGift } from '../../../src/tablet/mall/giftModels'
import { GiftNewStatus } from '../../../src/tablet/mall/ids'

// What the exchange mall has to offer.

type Offer = Pick<MallGift, 'id' | 'name' | 'new'> & {
  description: string
  picture: string
  coin?: number
  /** In place of coins it costs lessons. */
  credit?: GiftCredit
  /** What can be chosen, by the name of the attribute. */
  choices?: Record<string, string[]>
  /** Pairs that are missing do not exist. */
  variants?: { coin: number; options: string[]; picture?: string }[]
  /** Further down on its page, each with a line below it. */
  details: [picture: string, line: string][]
}

const offers: Offer[] = [
  {
    id: 501,
    name: '大鱼风筝',
    description: '风一来，它就游上天。',
    picture: 'gift/gift_kite',
    coin: 617,
    new: GiftNewStatus.New,
    details: [
      ['gift/detail_kite', '身长 1.2 米，附 60 米风筝线'],
      ['lesson/red_kite', '三级风就能飞，别选下雨天'],
    ],
  },
  {
    id: 502,
    name: '小熊猫书包',
    description: '耳朵朝上，书本朝下。',
    picture: 'gift/gift_bag',
    coin: 480,
    choices: { 颜色: ['珊瑚红', '天空蓝', '薄荷绿'] },
    variants: [
      { coin: 480, options: ['珊瑚红'] },
      { coin: 480, options: ['天空蓝'], picture: 'gift/gift_bag_blue' },
      { coin: 520, options: ['薄荷绿'], picture: 'gift/gift_bag_green' },
    ],
    details: [['gift/detail_bag', '背带会变长，陪你长高 20 厘米']],
  },
  {
    id: 503,
    name: '尤克里里',
    description: '四根弦，一个夏天的歌。',
    picture: 'gift/gift_ukulele',
    coin: 650,
    choices: { 琴弦: ['彩色弦', '透明弦', '夜光弦'], 尺寸: ['21 寸', '23 寸'] },
    variants: [
      { coin: 650, options: ['彩色弦', '21 寸'] },
      { coin: 720, options: ['彩色弦', '23 寸'] },
      { coin: 650, options: ['透明弦', '21 寸'] },
      { coin: 720, options: ['夜光弦', '23 寸'] },
    ],
    details: [['gift/detail_ukulele', '学会三个和弦，就能弹一首歌']],
  },
  {
    id: 504,
    name: '月亮小夜灯',
    description: '关灯以后，月亮上班。',
    picture: 'gift/gift_moon_lamp',
    coin: 1234,
    new: GiftNewStatus.New,
    details: [
      ['gift/scene_good_night', '亮度正好，讲得完一个故事'],
      ['gift/detail_moon_lamp', '半小时后自动熄灯，不会熬夜'],
    ],
  },
  {
    id: 505,
    name: '天文望远镜',
    description: '月亮上有没有兔子？自己看。',
    picture: 'gift/gift_telescope',
    coin: 1980,
    details: [
      ['gift/scene_telescope', '找一个晴朗的晚上，叫上爸爸妈妈'],
      ['gift/detail_telescope', '放大 60 倍，环形山看得清清楚楚'],
    ],
  },
  {
    id: 506,
    name: '小画家画具箱',
    description: '每支笔都想先上场。',
    picture: 'gift/gift_paint_case',
    coin: 120,
    details: [['gift/detail_paint_case', '十二色水彩，三支铅笔，一块会擦干净的橡皮']],
  },
  {
    id: 507,
    name: '彩虹滑板',
    description: '戴好头盔，我们出发。',
    picture: 'gift/gift_skateboard',
    coin: 360,
    choices: { 长度: ['22 寸', '27 寸'] },
    variants: [
      { coin: 360, options: ['22 寸'] },
      { coin: 540, options: ['27 寸'] },
    ],
    details: [['gift/detail_skateboard', '软轮不吵邻居，板面防滑']],
  },
  {
    id: 508,
    name: 'Tuki 抱抱玩偶',
    description: '抱一抱，睡得好。',
    picture: 'gift/gift_tuki',
    credit: { price: 2, roomTypeId: 2, afford: true },
    details: [['gift/detail_tuki', '尾巴可以当枕头，能机洗']],
  },
  {
    id: 509,
    name: '一对对讲机',
    description: '“呼叫厨房，饭好了吗？完毕。”',
    picture: 'gift/gift_radios',
    new: GiftNewStatus.New,
    credit: { price: 12, roomTypeId: 20, afford: false },
    details: [['gift/detail_radios', '隔着三层楼也听得见']],
  },
]

export const toPicturePath = (picture: string) => `/media/${picture}.svg`

const toAttributes = ({ id, choices = {} }: Offer): GiftAttribute[] =>
  Object.entries(choices).map(([name, options], index) => {
    const attributeId = 10 * id + index
    return { id: attributeId, name, options: options.map((option, at) => ({ id: 10 * attributeId + at, attributeId, option })) }
  })

const toSkus = ({ id: giftId, coin = 0, picture, variants = [{ coin, options: [] }] }: Offer, attributes: GiftAttribute[]) =>
  variants.map((variant, index): GiftSku => {
    const id = 100 * giftId + index + 1
    const chosen = attributes.flatMap(({ options }) => options.filter(({ option }) => variant.options.includes(option)))
    return {
      id,
      giftId,
      coin: variant.coin,
      logoUri: toPicturePath(('picture' in variant && variant.picture) || picture),
      attributes: chosen.map(({ id: optionId, attributeId }) => ({ attributeId, optionId, skuId: id })),
    }
  })

/** The line stands below its picture, in the picture itself. */
export const findGiftDetail = (giftId: number, index: number) => offers.find(({ id }) => id === giftId)?.details[index]

export type Gift = MallGift & Required<Omit<GiftDetail, keyof MallGift>> & { credit: GiftCredit }

export const gifts = offers.map((offer, index): Gift => {
  const { id, name, description, picture, coin = 0, new: isNew = GiftNewStatus.Old, credit = { price: 0 }, details } = offer
  const attributes = toAttributes(offer)
  return {
    id,
    name,
    description,
    coin,
    credit,
    attributes,
    logoUri: toPicturePath(picture),
    new: isNew,
    sequence: index + 1,
    skuList: toSkus(offer, attributes),
    descriptions: details.map((_, at) => ({ uri: `/media/gift-details/${id}/${at}.svg` })),
  }
})
