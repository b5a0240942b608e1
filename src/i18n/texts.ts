import { merge, retry } from 'es-toolkit'
import { useSyncExternalStore } from 'react'
import type { Language } from './languages'
import type chineseOnly from './locales/chineseOnly'
import type mathSyllabus from './locales/chineseOnly/mathSyllabus'
import type chinese from './locales/cn'

type Chinese = typeof chinese & typeof chineseOnly & typeof mathSyllabus
type KeysOf<Texts> = Extract<{ [K in keyof Texts]: Texts[K] extends string ? K : never }[keyof Texts], string>
/** Every text by its key, `namespace:key`. Only Korean and Japanese sentences go on after the link to a voice code. */
export type TextKey = { [N in keyof Chinese]: `${N}:${KeysOf<Chinese[N]>}` }[keyof Chinese] | 'login:voiceCodeTips3'
export type TextValues = Record<string, string | number>
type Tables = Record<string, Record<string, unknown>>
type Load = () => Promise<{ default: Tables }>

const loadChineseOnly: Load = () => import('./locales/chineseOnly')
const loadEnglish: Load = () => import('./locales/en')
/** What a language is made of: each table lies over the ones before it and comes when it is needed. */
const layers: Record<Language, Load[]> = {
  cn: [loadChineseOnly, () => import('./locales/cn')],
  en: [loadChineseOnly, loadEnglish],
  ko: [loadChineseOnly, () => import('./locales/ko')],
  ja: [loadChineseOnly, () => import('./locales/ja')],
  tr: [loadChineseOnly, loadEnglish, () => import('./locales/tr')],
  th: [loadChineseOnly, loadEnglish, () => import('./locales/th')],
  es: [loadChineseOnly, loadEnglish, () => import('./locales/es')],
  id: [loadChineseOnly, loadEnglish, () => import('./locales/id')],
  pt: [loadChineseOnly, loadEnglish, () => import('./locales/pt')],
  vi: [loadChineseOnly, loadEnglish, () => import('./locales/vi')],
}

const loadTables = async (next: Language): Promise<Tables> => {
  const loaded = await Promise.all(layers[next].map((load) => load()))
  return loaded.reduce<Tables>((tables, layer) => merge(tables, layer.default), {})
}

let language: Language = 'cn'
let wanted: Language = language
let tables: Tables = {}
/** Texts that are the same in every language and came with a screen. */
const added: Tables = {}
export const addTexts = (texts: Tables) => void Object.assign(added, texts)
const listeners = new Set<(language: Language) => void>()

/** A missing text shows as its bare key; no other language steps in. Values go in as they are; a missing one leaves nothing. */
const lookUp = (fullKey: string, values?: TextValues) => {
  const [namespace = '', key = ''] = fullKey.split(/:(.*)/s)
  const found = tables[namespace]?.[key] ?? added[namespace]?.[key]
  const text = typeof found === 'string' ? found : key
  return values ? text.replace(/\{\{(\w+)\}\}/g, (_, name) => String(values[name] ?? '')) : text
}

export const i18n = {
  t: lookUp as (key: TextKey, values?: TextValues) => string,
  getLanguage: () => language,
  /** On a bad line the texts come late, unless another language is asked for meanwhile. */
  async changeLanguage(next: Language) {
    wanted = next
    const loaded = await retry(() => loadTables(next), { delay: 1000, shouldRetry: () => wanted === next }).catch(() => undefined)
    if (!loaded || wanted !== next) return
    tables = loaded
    language = next
    for (const listener of [...listeners]) listener(next)
  },
  onLanguageChange(listener: (language: Language) => void) {
    listeners.add(listener)
    return () => {
      listeners.delete(listener)
    }
  },
}

/** The texts, for a screen, which is drawn again when the language changes. */
export const useTexts = () => {
  useSyncExternalStore(i18n.onLanguageChange, i18n.getLanguage, i18n.getLanguage)
  return i18n.t
}

/** Splits a text at its numbered marks: `Call <0>{{phone}}</0>` is a plain piece and one with the mark 0. */
export const splitMarkedText = (text: string): { text: string; mark?: number }[] =>
  [...text.matchAll(/<(\d+)>(.*?)<\/\1>|[^<]+|</gs)].map(([piece, mark, marked]) =>
    mark === undefined ? { text: piece } : { text: marked ?? '', mark: Number(mark) },
  )
