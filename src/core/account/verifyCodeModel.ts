import { $api, ApiShowType } from '../http'
import { createModel } from '../model/createModel'
import { passportModel } from './passportModel'

/** After a code was sent, the next one has to wait this long. */
const resendLock = 60_000
const showingFailure = { payload: { showType: ApiShowType.Modal } }

/** When the next code may be asked for, in milliseconds; 0 is at once. */
const unlocked = { timeStampLoginCode: 0, timeStampResetCode: 0, timeStampRegisterCode: 0 }
type Locks = typeof unlocked
const lock =
  (name: keyof Locks) =>
  (locks: Locks, _: unknown, { receivedAt }: { receivedAt: number }) => {
    locks[name] = receivedAt + resendLock
  }

export type CodeTarget = { mobile: string; clientType: number; countryId: number }

/** Codes that prove whose phone or mailbox it is: by SMS, by a voice call, or by e-mail. */
export const verifyCodeModel = createModel('verifyCode', unlocked)
  .requests({
    loginSmsCode: (body: CodeTarget, isRegister = false) =>
      $api
        .post('/s/user/sms/login', { body, ...showingFailure })
        .into(lock(isRegister ? 'timeStampRegisterCode' : 'timeStampLoginCode')),
    loginVoiceCode: (mobile: string) => $api.post('/s/user/voice/login', { body: { mobile } }),
    resetPasswordCode: (body: CodeTarget) =>
      $api.post('/s/user/sms/password', { body, ...showingFailure }).into(lock('timeStampResetCode')),
    resetPasswordEmailCode: (email: string) =>
      $api.post('/s/user/password/email/request', { body: { email }, ...showingFailure }).into(lock('timeStampResetCode')),
    registerEmailCode: (email: string) =>
      $api.post('/s/user/registerByEmail', { body: { email }, ...showingFailure }).into(lock('timeStampRegisterCode')),
  })
  .actions({
    resetTimeStampResetCode: (locks) => {
      locks.timeStampResetCode = 0
    },
    resetTimeStampRegisterCode: (locks) => {
      locks.timeStampRegisterCode = 0
    },
  })

const { login, smsCodeLogin, emailLogin, registerByEmail } = passportModel
verifyCodeModel.clearOn(login.succeeded, smsCodeLogin.succeeded, emailLogin.succeeded, registerByEmail.succeeded)
