import { type ReactElement, useSyncExternalStore } from 'react'
import { learnerLeft } from '@/core/account/tokenModel'
import { Guard } from '../guard'

// What lies above the navigator: dialogs, toasts, the classroom. Whoever shows something keeps its handle and takes it away.

type Options = {
  isOfApp?: boolean
  /** A word in passing, which would lie over whatever opens next. */
  isBrief?: boolean
}
type Layer = Options & { id: number; element: ReactElement }
export type OverlayHandle = { destroy(): void }

let layers: Layer[] = []
let lastId = 0
const listeners = new Set<() => void>()
const change = (next: Layer[]) => {
  layers = next
  for (const listener of listeners) listener()
}

/** It goes with the learner, unless it is the app's own, whoever is learning. */
export const showOverlay = (element: ReactElement, options: Options = {}): OverlayHandle => {
  lastId += 1
  const id = lastId
  change([...layers.filter(({ isBrief }) => !isBrief), { id, element, ...options }])
  return { destroy: () => change(layers.filter((layer) => layer.id !== id)) }
}

/** Something open that closes by itself. Its `sibling` takes it away at once; `isDestroy` tells whether it has closed. */
export type OpenOverlay = { isDestroy: boolean; sibling: OverlayHandle }

/** `draw` gets what it has to call when it has closed. */
export const openOverlay = (draw: (onHide: () => void) => ReactElement, options?: Options) => {
  const onHide = () => {
    open.isDestroy = true
    open.sibling.destroy()
  }
  const open: OpenOverlay = { isDestroy: false, sibling: showOverlay(draw(onHide), options) }
  return open
}

/** For whoever goes somewhere else, and must not find what belonged to the page before. */
export const clearOverlays = () => change(layers.filter(({ isOfApp }) => isOfApp))
learnerLeft.on(clearOverlays)

const subscribe = (listener: () => void) => {
  listeners.add(listener)
  return () => listeners.delete(listener)
}

/** Where the overlays are drawn: once, after the navigator. */
export const OverlayHost = () =>
  useSyncExternalStore(
    subscribe,
    () => layers,
    () => layers,
  ).map(({ id, element }) => (
    <Guard key={id} instead={() => null}>
      {element}
    </Guard>
  ))
