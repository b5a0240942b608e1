import type { TextKey } from '@/i18n'
import classOnTime from '@/static/task/class.svg'
import practice from '@/static/task/practice.svg'
import preview from '@/static/task/preview.svg'
import unitReview from '@/static/task/unit_review.svg'
import unitTest from '@/static/task/unit_test.svg'
import upgradeReview from '@/static/task/upgrade_review.svg'
import upgradeTest from '@/static/task/upgrade_test.svg'

/** The texts of a rule stand under its number, and so does each line of what it says. */
const rule = <N extends number, L extends number>(icon: number, number: N, ...lines: L[]) => ({
  icon,
  title: `iconRule:title_${number}` as const,
  info: lines.map((line) => `iconRule:content_${number}_${line}` as const),
  amount: `iconRule:amount_${number}` as const,
})

type CoinRule = { icon: number; title: TextKey; info: TextKey[]; amount: TextKey }

/** What a learner earns coins with, and how many. No page of this app lists them. */
export const ruleList: CoinRule[] = [
  rule(preview, 2, 1, 2),
  rule(classOnTime, 3, 1, 2),
  rule(practice, 4, 1, 2),
  rule(unitReview, 5, 1, 2),
  rule(unitTest, 6, 1, 2, 3, 4, 5, 6, 7),
  rule(upgradeReview, 7, 1, 2),
  rule(upgradeTest, 8, 1, 2, 3, 4, 5, 6, 7),
  rule(upgradeTest, 9, 1),
  rule(unitTest, 10, 1),
]
