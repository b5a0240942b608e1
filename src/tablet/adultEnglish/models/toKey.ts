import { sortKeys } from 'es-toolkit'

/** Under which name an answer is kept, so that whoever asks the same finds it, and no other. */
export const toKey = (question: object) => JSON.stringify(sortKeys(question))
