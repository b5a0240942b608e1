type Load = (address: string) => Promise<unknown>
const bundler = globalThis as unknown as { __loadBundleAsync: Load }

/** The exported page names the file (see scripts/tools.mjs). While the app is being worked on there is none. */
const findSharedCode = () => document.getElementById('shared-code')?.getAttribute('href')

/**
 * Screens come on demand, and the code that several of them share comes with the first one. Whatever is loaded before
 * this call does without it.
 */
export const bringSharedCode = () => {
  const shared = findSharedCode()
  const load = bundler.__loadBundleAsync
  if (shared) bundler.__loadBundleAsync = (address) => Promise.all([load(shared), load(address)])
}

/** For a screen that another one shows as well: it has no file of its own, and stands in the shared code. */
export const loadSharedCode = async () => {
  const shared = findSharedCode()
  if (shared) await bundler.__loadBundleAsync(shared)
}
