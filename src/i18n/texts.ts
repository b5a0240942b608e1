import { retry } from 'es-toolkit'
import { useSyncExternalStore } from 'react'
import type { Language } from './languages'
import type chinese from './locales/cn'

type Chinese = typeof chinese
type Namespace = keyof Chinese
/** Every text by its key, `namespace:key`. */
export type TextKey = { [N in Namespace]: `${N}:${Extract<keyof Chinese[N], string>}` }[Namespace]
export type TextValues = Record<string, string | number>
type Tables = Record<string, Record<string, string>>

/** A language comes when it is needed. Those without tables of their own yet read English. */
const loadEnglish = () => import('./locales/en')
const loaders: Partial<Record<Language, () => Promise<{ default: Tables }>>> = {
  cn: () => import('./locales/cn'),
  en: loadEnglish,
}

let language: Language = 'cn'
let wanted: Language = language
let tables: Tables = {}
const listeners = new Set<(language: Language) => void>()

/** A missing text shows as its bare key; no other language steps in. Values go in as they are. */
const lookUp = (fullKey: string, values?: TextValues) => {
  const [namespace = '', key = ''] = fullKey.split(/:(.*)/s)
  const text = tables[namespace]?.[key] ?? key
  return values ? text.replace(/\{\{(\w+)\}\}/g, (placeholder, name) => String(values[name] ?? placeholder)) : text
}

export const i18n = {
  t: lookUp as (key: TextKey, values?: TextValues) => string,
  getLanguage: () => language,
  async changeLanguage(next: Language) {
    wanted = next
    const loaded = await retry(loaders[next] ?? loadEnglish, { retries: 3, delay: 1000 })
    if (wanted !== next) return
    tables = loaded.default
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
