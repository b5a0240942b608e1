import type { UseHeldScroll } from './types'

/** A browser asks the page's styles whom a finger belongs to. */
export const useHeldScroll: UseHeldScroll = () => ({ scroll: {}, takesOver: true, hold() {}, slide() {} })
