import type { ComponentProps } from 'react'
import { type OverlayHandle, showOverlay } from '../overlay'
import { Spin } from '../page/Spin'

let sibling: OverlayHandle | undefined

/** A spinner over the whole app, for requests during which nothing may be touched. Whoever shows it hides it. */
export const CoverSpin = {
  show: (props?: Partial<ComponentProps<typeof Spin>>) => {
    CoverSpin.hide()
    sibling = showOverlay(<Spin type="system" animating {...props} />)
  },
  hide: () => {
    sibling?.destroy()
    sibling = undefined
  },
}
