/** Tells the sounds in a window of speech by their numbers, 0 being none. Windows come in order, and overlap. */
export type Listen = (window: Int16Array) => Promise<number[]>

/** What the device itself can do with a model file. Missing where it can do nothing. */
export type LoadSpeechModel = (path: string) => Promise<Listen>
