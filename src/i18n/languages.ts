export const LANGUAGE_CN = 'cn'
export const LANGUAGE_KO = 'ko'
export const LANGUAGE_TR = 'tr'
export const LANGUAGE_JA = 'ja'
export const LANGUAGE_EN = 'en'
export const LANGUAGE_TH = 'th'
export const LANGUAGE_ES = 'es'
export const LANGUAGE_ID = 'id'
export const LANGUAGE_PT = 'pt'
export const LANGUAGE_VI = 'vi'

const languages = ['cn', 'ko', 'tr', 'ja', 'en', 'th', 'es', 'id', 'pt', 'vi'] as const
export type Language = (typeof languages)[number]
/** What was stored by another version may name a language that this one does not speak. */
export const isLanguage = (value?: string): value is Language => languages.includes(value as Language)

export type LanguageInfo = {
  lang: Language
  name: string
  /** A language code of the device that also selects it. */
  systemKey?: string
}

/** The languages that a learner may choose. The other eight hold only where a stored setting names them. */
export const LANGUAGE_LIST: LanguageInfo[] = [
  { lang: LANGUAGE_CN, name: '简体中文', systemKey: 'zh' },
  { lang: LANGUAGE_EN, name: 'English' },
]
