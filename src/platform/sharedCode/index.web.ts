type Load = (address: string) => Promise<unknown>
const bundler = globalThis as unknown as { __loadBundleAsync: Load }

/**
 * Screens come on demand, and the code that several of them share comes with the first one. Whatever is loaded before
 * this call does without it. The exported page names the file (see scripts/tools.mjs).
 */
export const bringSharedCode = () => {
  const shared = document.getElementById('shared-code')?.getAttribute('href')
  const load = bundler.__loadBundleAsync
  if (shared) bundler.__loadBundleAsync = (address) => Promise.all([load(shared), load(address)])
}
