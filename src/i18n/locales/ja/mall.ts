/*
 * Gives the Japanese texts of the points shop, where points are called coins, checked by type
 * against the Chinese table.
 */
import type cn from '../cn/mall'
import type { Translation } from '../translation'

/**
 * The rule on test results and the notice on returns are in Chinese, word for word as in the
 * English and Korean tables, so a change to them concerns all three.
 */
export default {
  mall: {
    mallPageTitle: 'コインショップ',
    rule: 'ルール',
    detail: '履歴',
    order: '注文',
    giftPageTitle: '商品の詳細',
    exchange: '交換',
    balanceLacking: 'コインが足りません',
    exchangeConfirm: '交換する',
    amount: '交換する数',
    exchangeConfirmPageTitle: '交換の確認',
    exchangeResultPageTitle: '交換しました',
    addressPageTitle: 'お届け先',
    orderExpressTitle: '注文履歴',
    orderDetailTitle: '注文の詳細',
    iconRuleTitle: 'コインのルール',
    iconRuleButtonTitle: 'コインのルールを見る',
    noticeTitle: '交換の前に',
    noticeButtonTitle: '交換の前に読む',
    rewardTitle: 'コインの履歴',
    exchangeGift: 'プレゼントの交換',
    returnCoin: '発送の取り消しによるコインの返却',
    activityCoin: 'イベントのプレゼント',
    backstage: 'システムからの補償',
  },
  iconRule: {
    content_6_1: '以课后首次测试的成绩为准',
  },
  noticeProblem: {
    content_3: '商品发货后不能退换，质量问题除外。兑换前请仔细确认，如有疑问可联系卓沃客服。',
  },
} satisfies Translation<typeof cn>
