import { at, type Drawing } from '../../shapes'
import { groundShadow } from '../form'

/** The shadow of what stands on a card of 200 × 200, around 0, 0. */
export const foot = (width: number, y = 76): Drawing => at(0, y, groundShadow(width))
