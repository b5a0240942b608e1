import type { Context } from 'hono'

/** The school's own pages speak Chinese and English. */
export type Words = { cn: string; en: string }

/** Whoever reads a page hears it in the language that their browser asks for first. */
export const getReader = (c: Context) => {
  const isChinese = /^zh/i.test(c.req.header('Accept-Language') ?? '')
  return { language: isChinese ? 'zh-CN' : 'en', say: ({ cn, en }: Words) => (isChinese ? cn : en) }
}

/** What a learner is called at home, and in English. */
export const toNames = ({ nickname, localNickname }: { nickname: string; localNickname?: string }): Words => ({
  cn: localNickname || nickname,
  en: nickname,
})
