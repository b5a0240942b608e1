import type { LoadSpeechModel } from './types'

export type { Listen } from './types'

export const loadSpeechModel: LoadSpeechModel | undefined = undefined
