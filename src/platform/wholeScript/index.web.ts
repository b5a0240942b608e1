const bundler = globalThis as unknown as { __loadBundleAsync?: (address: string) => Promise<unknown> }

/** The browser speaks up as soon as all scripts of the page have run. */
const whole = new Promise<unknown>((resolve) => {
  if (document.readyState === 'complete') resolve(undefined)
  for (const event of ['DOMContentLoaded', 'load']) window.addEventListener(event, resolve, { once: true })
})

// The start begins before the app's script is whole. What comes on demand may need any of it, and waits.
const load = bundler.__loadBundleAsync
if (load) bundler.__loadBundleAsync = (address) => Promise.all([load(address), whole])
