/** The same texts in another language, key by key. */
export type Translation<T> = { [N in keyof T]: { [K in keyof T[N]]?: string } }
