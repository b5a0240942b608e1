import type { ToStretched } from './types'

/** A tablet fills the place of a picture with whatever it has drawn. */
export const toStretched: ToStretched = (picture) => picture
