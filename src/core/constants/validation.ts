// What a learner may type, checked before anything is sent.

const rules = {
  mobile: [/^1\d{10}$/, 'error:invalidMobile'],
  mobileKr: [/^(0\d{10}|1\d{9})$/, 'error:invalidMobile'],
  mobileJp: [/^0\d{10}$/, 'error:invalidMobile'],
  mobileUs: [/^\d{10}$/, 'error:invalidMobile'],
  mobileCa: [/^\d{10}$/, 'error:invalidMobile'],
  mobileTh: [/^0?[689]\d{8}$/, 'error:invalidMobile'],
  mobileHk: [/^\d{8}$/, 'error:invalidMobile'],
  mobileMo: [/^6\d{7}$/, 'error:invalidMobile'],
  mobileTw: [/^0?9\d{8}$/, 'error:invalidMobile'],
  mobileOthers: [/^\d{6,11}$/, 'error:invalidMobile'],
  account: [/^\S+$/, 'error:invalidAccount'],
  mail: [/^[\w.-]+@[\w.-]+\.[A-Za-z]{2,4}$/, 'error:invalidMail'],
  password: [/^[\w-]{6,30}$/, 'error:invalidPassword'],
  accountPassword: [/^\S{6,}$/, 'error:invalidAccountPassword'],
  verify: [/^\d{4}$/, 'error:invalidVerify'],
  mailVerify: [/^\d{6}$/, 'error:invalidMailVerify'],
  nickname: [/^[a-z0-9]+$/i, 'error:invalidNickname'],
  localNickname: [/^[a-z0-9]*[\u4e00-\u9fa5][\u4e00-\u9fa5a-z0-9]*$/i, 'error:invalidLocalNickname'],
} as const

export type RuleName = keyof typeof rules

/** Nothing when the whole value passes, else the key of the text that says what is wrong. */
export const validate = (rule: RuleName, value: string) => {
  const [pattern, error] = rules[rule]
  return pattern.test(value) ? undefined : error
}
