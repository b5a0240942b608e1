/*
 * Gives the English texts of the points shop, from the list of goods to orders and the history of
 * points, checked by type against the Chinese table.
 */
import type cn from '../cn/mall'
import type { Translation } from '../translation'

/**
 * Two entries are in Chinese. `content_6_1` differs from what a Chinese interface shows: here the
 * first test after class counts, there the first within 48 hours of the unit review.
 */
export default {
  mall: {
    mallPageTitle: 'Shop',
    rule: 'Rules',
    detail: 'Details',
    order: 'Orders',
    giftPageTitle: 'Product details',
    exchange: 'Redeem',
    balanceLacking: 'Not enough points',
    exchangeConfirm: 'Redeem',
    amount: 'Quantity of goods',
    exchangeConfirmPageTitle: 'Redeem',
    exchangeResultPageTitle: 'Success!',
    addressPageTitle: 'My Address',
    orderExpressTitle: 'My Orders',
    orderDetailTitle: 'Order details',
    iconRuleTitle: 'About gold points',
    iconRuleButtonTitle: 'How to earn gold points',
    noticeTitle: 'Before you redeem',
    noticeButtonTitle: 'Read before you redeem',
    rewardTitle: 'Reward details',
    exchangeGift: 'Redeem presents',
    returnCoin: 'Cancel delivery and return gold points',
    activityCoin: 'Activity Rewards',
    backstage: 'System Compensation',
  },
  iconRule: {
    content_6_1: '以课后首次测试的成绩为准',
  },
  noticeProblem: {
    content_3: '商品发货后不能退换，质量问题除外。兑换前请仔细确认，如有疑问可联系卓沃客服。',
  },
} satisfies Translation<typeof cn>
