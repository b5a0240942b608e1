import type cn from '../cn/camps'
import type { Translation } from '../translation'

export default {
  trainingCamp: {
    immediatelyReceive: '立即领取',
    uploadPhoto: '上传照片',
    submitSuccess: '提交成功',
    submitFail: '提交失败',
    takePhoto: '拍照',
    chooseFromAlbum: '从相册选择',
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
