import { whenLineIsFree } from '../whenLineIsFree'

type Load = (address: string) => Promise<unknown>
const bundler = globalThis as unknown as { __loadBundleAsync: Load }

// The exported page names these files (see scripts/sharedCode.mjs). While the app is being worked on there are none.
const findFile = (id: 'shared-code' | 'home-code') => document.getElementById(id)?.getAttribute('href')

/** Loads this code before each file: one that ran without it would pass for loaded when it is asked for again. */
const bringBeforeEachFile = (code: string | null | undefined, prepare?: (address: string) => void) => {
  const load = bundler.__loadBundleAsync
  if (code)
    bundler.__loadBundleAsync = (address) => {
      prepare?.(address)
      return load(code).then(() => load(address))
    }
  return () => {
    bundler.__loadBundleAsync = load
  }
}

/**
 * Screens come on demand, and the code that several of them share comes with the first one. Whatever is loaded before
 * this call does without it.
 */
export const bringSharedCode = () => void bringBeforeEachFile(findFile('shared-code'))

const preload = (href: string) =>
  document.head.append(Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href }))

/** The home at a start waits only for what it needs itself, and comes beside it. Before the shared code is brought. */
export const loadHome = <T>(load: () => Promise<T>) => {
  const restore = bringBeforeEachFile(findFile('home-code') ?? findFile('shared-code'), preload)
  const home = load()
  restore()
  return home
}

/** For a screen that another one shows as well: it has no file of its own, and stands in the shared code. */
export const loadSharedCode = async () => {
  const shared = findFile('shared-code')
  if (shared) await bundler.__loadBundleAsync(shared)
}

const prefetch = (links: string) => {
  for (const link of document.querySelectorAll(links)) link.setAttribute('rel', 'prefetch')
}

/** Once the first screen is there, the line is free for what later ones share, and a little later for these themselves. */
export const fetchCodeAhead = () => {
  prefetch('#shared-code')
  whenLineIsFree(() => prefetch('.screen-code'))
}
