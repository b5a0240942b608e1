import type { CompressVideo } from './types'

export const compressVideo: CompressVideo | undefined = undefined
