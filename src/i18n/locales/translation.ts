import type chinese from './cn'

/** The Chinese texts in another language: a missing one does not compile. A language may have some more of its own. */
export type Translation<T> = { [K in keyof T]: T[K] extends string ? string : Translation<T[K]> } & Record<string, unknown>

/** What a language that reads English for the rest says in its own words: little on screen, but all that is only heard. */
export type OwnTexts = { [N in keyof typeof chinese]?: { [K in keyof (typeof chinese)[N]]?: string } } & {
  spoken: Translation<(typeof chinese)['spoken']>
}
