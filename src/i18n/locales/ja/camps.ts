/*
 * Gives the Japanese texts for the three kinds of camp, checked by type against the Chinese table.
 */
import type cn from '../cn/camps'
import type { Translation } from '../translation'

/**
 * `leftDay` and `leftDays` read the same, as Japanese does not mark the plural here; both stay,
 * since the caller picks the key without knowing the language.
 */
export default {
  trainingCamp: {
    pageTitle: 'Zアルヴォ英語キャンプ',
    emptyTip: '参加中の英語キャンプはありません',
    studyProgress: '学習の進み具合',
  },
  spellingCamp: {
    tabName: '毎日フォニックス',
    left: '残り日数：',
    title: '毎日フォニックス',
    listTitle: 'レッスン一覧',
    emptyTitle: 'フォニックスのレッスンはまだありません',
  },
  readingCamp: {
    tabName: '絵本タイム',
    title: '英語絵本タイム',
    listTitle: 'レッスン一覧',
    emptyTitle: 'レッスンはまだありません',
    unlockTitle: '英語絵本タイムをアンロック',
    unlockSubtitle: 'QRコードからVIPを購入して、絵本をたっぷり楽しみましょう',
    completePurchase: '購入完了',
    vipLeft: 'VIPの残り日数:',
    leftDay: '{{left}}日',
    leftDays: '{{left}}日',
    recommend: '今日のおすすめ',
    creditLeft: 'VIPの残り回数: {{credit}}回',
    vipFrozen: 'VIPは停止中です',
    vipFrozenTips: 'VIPは停止中です。サポートセンターへお問い合わせください。',
  },
} satisfies Translation<typeof cn>
