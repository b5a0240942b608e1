/*
 * Gives the Korean texts of the coin shop, covering goods, exchange, delivery and the history of
 * coins, checked by type against the Chinese table.
 */
import type cn from '../cn/mall'
import type { Translation } from '../translation'

/**
 * Button and page title differ on purpose of use: `exchangeConfirm` is the action,
 * `exchangeConfirmPageTitle` the heading. The last two namespaces hold Chinese sentences.
 */
export default {
  mall: {
    mallPageTitle: '코인샵',
    rule: '규칙',
    detail: '내역',
    order: '주문',
    giftPageTitle: '상품 정보',
    exchange: '교환',
    balanceLacking: '코인이 부족해요',
    exchangeConfirm: '교환하기',
    amount: '교환 수량',
    exchangeConfirmPageTitle: '교환 확인',
    exchangeResultPageTitle: '교환 완료',
    addressPageTitle: '내 배송지',
    orderExpressTitle: '내 주문',
    orderDetailTitle: '주문 정보',
    iconRuleTitle: '코인 규칙',
    iconRuleButtonTitle: '코인 규칙 보기',
    noticeTitle: '교환 안내',
    noticeButtonTitle: '교환 안내 보기',
    rewardTitle: '코인 내역',
    exchangeGift: '선물 교환',
    returnCoin: '배송 취소로 코인 반환',
    activityCoin: '이벤트 선물',
    backstage: '시스템 보상',
  },
  iconRule: {
    content_6_1: '以课后首次测试的成绩为准',
  },
  noticeProblem: {
    content_3: '商品发货后不能退换，质量问题除外。兑换前请仔细确认，如有疑问可联系卓沃客服。',
  },
} satisfies Translation<typeof cn>
