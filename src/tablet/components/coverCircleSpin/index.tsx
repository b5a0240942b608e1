import type { ReactNode } from 'react'
import { type OverlayHandle, showOverlay } from '../overlay'
import { CircleSpinArc, CircleSpinCard, TickAnimated } from './CircleSpin'

let sibling: OverlayHandle | undefined

const mount = (content: ReactNode) => {
  CoverCircleSpin.hide()
  sibling = showOverlay(<CircleSpinCard>{content}</CircleSpinCard>, { isOfApp: true })
}

/** A spinner over the whole app that can end with a tick, which goes by itself. */
export const CoverCircleSpin = {
  show: () => mount(<CircleSpinArc />),
  showTick: () => mount(<TickAnimated onDestroy={CoverCircleSpin.hide} />),
  hide: () => {
    sibling?.destroy()
    sibling = undefined
  },
}
