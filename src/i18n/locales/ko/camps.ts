/*
 * Gives the Korean texts for the training, phonics and reading camps, checked by type against the
 * Chinese table.
 */
import type cn from '../cn/camps'
import type { Translation } from '../translation'

/**
 * `left` ends in a space, so a number can follow directly, while `vipLeft` has none. The singular
 * and plural of days are alike but remain two keys.
 */
export default {
  trainingCamp: {
    pageTitle: 'Zarvo 프로젝트',
    emptyTip: '참여중인 Zarvo 프로젝트가 없습니다. ',
    studyProgress: '학습 진도',
  },
  spellingCamp: {
    tabName: '매일 파닉스',
    left: '남은 일수: ',
    title: '매일 영어 파닉스',
    listTitle: '수업 목록',
    emptyTitle: '아직 열린 파닉스 수업이 없어요.',
  },
  readingCamp: {
    tabName: '그림책 읽기',
    title: '매일 영어 그림책 읽기',
    listTitle: '수업 목록',
    emptyTitle: '아직 열린 수업이 없어요.',
    unlockTitle: '영어 그림책 읽기 시작하기',
    unlockSubtitle: 'QR 코드로 회원권을 구매하고 그림책을 마음껏 읽어 보세요.',
    completePurchase: '구매 완료',
    vipLeft: '회원 잔여 일수:',
    leftDay: '{{left}}일',
    leftDays: '{{left}}일',
    recommend: '오늘의 추천',
    creditLeft: '회원 잔여 횟수: {{credit}}회',
    vipFrozen: '회원권이 정지되었습니다.',
    vipFrozenTips: '회원권이 정지되었습니다. 고객센터로 문의해 주세요.',
  },
} satisfies Translation<typeof cn>
