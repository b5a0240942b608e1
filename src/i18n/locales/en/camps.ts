/*
 * Gives the English texts for the training, phonics and reading camps. The import serves the type
 * check alone and is gone at run time; `satisfies` checks the table against the Chinese one and
 * keeps its own exact type.
 */
import type cn from '../cn/camps'
import type { Translation } from '../translation'

/**
 * `leftDay` and `leftDays` are separate keys, so the caller picks by number. `{{left}}` and
 * `{{credit}}` must keep the names that the Chinese texts use.
 */
export default {
  trainingCamp: {
    pageTitle: 'Zarvo Training Camp',
    emptyTip: "You haven't joined a training camp yet.",
    studyProgress: 'Progress',
  },
  spellingCamp: {
    tabName: 'Phonics Daily',
    left: 'Days Remaining:',
    title: 'Curriculum',
    listTitle: 'Phonics Daily',
    emptyTitle: 'No Access to Phonics',
  },
  readingCamp: {
    tabName: 'Reading',
    title: 'English pic books',
    listTitle: 'Reading Curriculums',
    emptyTitle: 'English pic books not purchased',
    unlockTitle: 'Unlock Reading of English Picture Books',
    unlockSubtitle: 'Scan Code to Purchase VIP, and ready to Enjoy Quality Reading',
    completePurchase: 'Complete Purchase',
    vipLeft: 'VIP expires in',
    leftDay: '{{left}} day',
    leftDays: '{{left}} days',
    recommend: 'Daily Recommendation',
    creditLeft: 'Classes Remained: {{credit}}',
    vipFrozen: 'VIP has been frozen',
    vipFrozenTips: 'VIP has been frozen. To unfreeze, please contact Zarvo Customer Service.',
  },
} satisfies Translation<typeof cn>
