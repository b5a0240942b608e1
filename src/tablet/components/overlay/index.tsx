import { Fragment, type ReactElement, useSyncExternalStore } from 'react'

// What lies above the navigator: dialogs, toasts, the classroom. Whoever shows something keeps its handle and takes it away.

type Layer = { id: number; element: ReactElement }
export type OverlayHandle = { destroy(): void }

let layers: Layer[] = []
let lastId = 0
const listeners = new Set<() => void>()
const change = (next: Layer[]) => {
  layers = next
  for (const listener of listeners) listener()
}

export const showOverlay = (element: ReactElement): OverlayHandle => {
  lastId += 1
  const id = lastId
  change([...layers, { id, element }])
  return { destroy: () => change(layers.filter((layer) => layer.id !== id)) }
}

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
  ).map(({ id, element }) => <Fragment key={id}>{element}</Fragment>)
