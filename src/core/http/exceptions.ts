import { isCn, isJa, isKo } from '@/i18n'

/** Codes that the login pages answer themselves. */
export const LOGIN_HANDLING_EXCEPTIONS_CODE = ['user.cancelling']
export const FOLLOWED_LIMIT = 'followed.limit'

type Translations = [cn: string, english: string, ko: string, ja: string]

export const EXCEPTIONS_CODE: Record<string, Translations | undefined> = {
  'network.offline': ['网络异常', 'Network Offline', '인터넷이상', 'ネットワーク異常'],
  'system.exception': ['系统异常', 'System Exception', '시스템이상', 'システム異常'],
  'network.timeout': ['请求超时', 'Network Timeout', '대기시간 초과', 'リクエストタイムアウト'],
  'duplicate.request': ['重复请求', 'Repeat Request', '다시 시도', '二重リクエスト'],
  'exceed.query.limit': [
    '超过查询数量限制',
    'Exceed maximum number of queries',
    '조회수량 제한을 초과함',
    'クエリの制限を超えました',
  ],
  'final.level.already.finished': ['最终定级已经完成', 'Final grading completed', '최종 레벨테스트 완료', '最終レベル分け完了'],
  'invalid.request': ['非法请求', 'Illegal Request', '불법요구', '無効なクエリです'],
  'not.enough.lessons': ['剩余学习次数不足', 'Not enough lesson periods', '잔액부족', '残り授業時間が足りない'],
  'mobile.exists': [
    '手机号已注册',
    'Mobile number already registered',
    '이미 가입된 핸드폰 번호',
    'この電話番号が登録されています',
  ],
  'user.or.password.error': [
    '账号或密码错误',
    'Account or password is wrong',
    '아이디 혹은 비밀번호 오류',
    'アカウントまたはパスワードを確認できません',
  ],
  'invalid.sms.code': ['短信验证码错误', 'SMS verification code is wrong', '인증번호 오류', 'SMS確認コードエラー'],
  'invalid.code': ['邮件验证码错误', 'Mail verification code is wrong', '인증번호 오류', 'メール確認コードエラー'],
  'user.banned': [
    '账号已被封禁，请联系客服处理',
    'The account has been banned, please contact customer service',
    '계정이 사용금지되었으니 고객센터에 연락하세요',
    'アカウントがロックされています。サポートセンターにお問い合わせください',
  ],
  'user.exists': ['用户已存在', 'User already exists', '사용중인 아이디입니다', 'ユーザーが既に存在します'],
  'user.have.set.password.already': [
    '用户已经设置过密码',
    "You've set the password",
    '비밀번호가 설정되어 있음',
    'パスワード設定したことがあります',
  ],
  'user.password.mismatch': [
    '用户名和密码不匹配',
    "The password can't match your account",
    '아이디와 비밀번호가 일치하지 않음',
    'ユーザー名とパスワードが一致しません',
  ],
  'user.password.not.set': [
    '用户没有设置过密码',
    "You haven't set the password",
    '비밀번호가 설정되어 있지 않음',
    'パスワードを設定していません',
  ],
  'validation.phone': ['手机号格式不正确', 'Invalid phone number format', '핸드폰 번호 입력 오류', '無効な電話番号です'],
  'user.cancelling': [
    '当前账号已注销，处于冻结状态。确定解除冻结恢复账号？',
    'This account is logged off and frozen. Are you sure to unfreeze the account?',
    '현재 계정이 이미 말소돼서 동결된 상태입니다. 동결해제를 통한 계좌복구 확정합니까?',
    'お客様のアカウントは現在ログアウトされて、凍結されています。凍結を解除して、アカウントを復元しますか？',
  ],
  'cancellation.limit.exceed': [
    '该账号异常，请联系客服',
    'This account is abnormal. Please contact customer service.',
    '이 계정이 이상합니다.고객 서비스에게 연락해 주세요.',
    'お客様のアカウントの状態が異常ですので、サポートセンターまでご連絡ください。',
  ],
  'user.not.found': [
    '账号或密码错误',
    'Account or password is wrong',
    '아이디 혹은 비밀번호 오류',
    'アカウントまたはパスワードを確認できません',
  ],
  'invalid.avatar': [
    '头像不符合法规',
    'Profile photos do not comply with the law.',
    'Profile photos do not comply with the law.',
    'Profile photos do not comply with the law.',
  ],
  'invalid.nickname': [
    '昵称不符合法规',
    'Nicknames do not comply with the law.',
    'Nicknames do not comply with the law.',
    'Nicknames do not comply with the law.',
  ],
  'reception.progress.student.schedule.exceed.limit.exception': [
    '今日课程已完成',
    'Lesson Completed(Today)',
    '오늘의 수업이 이미 완료되었습니다.',
    '本日のレッスンは終了しました',
  ],
  'reception.lesson.begin.at.exception': [
    '上课前5分钟才能进入教室噢!',
    'You can enter the classroom 5 minutes before class.',
    '수업 시작 5분 전부터 교실 입장이 가능합니다.',
    '授業開始5分前から入室可能となっております。',
  ],
  'reception.teacher.not.found': [
    '教室已约满，请稍后再试。',
    'Classrooms are fully booked. Please try again later.',
    '예약이 찼으니 잠시 후에 다시 시도해 주십시오.',
    '満席です。後でもう一度お試しください。',
  ],
  'appointment.overlap': [
    '已经预约同一时间课程',
    "You've booked another lesson at the same time",
    '같은 시간에 이미 수업이 예약되어 있음',
    'この時間帯のレッスンはすでに予約済みです',
  ],
}

/** The gateway sends some failures with a message of its own in place of a code. */
const EXCEPTIONS_MESSAGE: Record<string, Translations | undefined> = {
  手机号码格式不正确: EXCEPTIONS_CODE['validation.phone'],
}

/** The learner reads our words; the server's own text never shows. */
export const getExceptionsByCode = (code: string, serverMessage = '', fallback?: string) => {
  const known = EXCEPTIONS_CODE[code] ?? EXCEPTIONS_MESSAGE[serverMessage]
  if (known) return known[isCn() ? 0 : isKo() ? 2 : isJa() ? 3 : 1]
  return isCn() ? (fallback ?? '网络异常') : 'System Exception'
}
