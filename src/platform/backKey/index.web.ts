import { pressBackKey } from './order'

export { BackLevel, onBackKey } from './order'

// In a browser, Escape and the browser's own Back button are the back key. Back would leave the app, so the app keeps an entry
// of its own in the history, goes back to it each time, and takes the press for itself.

const ownEntry = 'app'
const enter = () => {
  if (history.state !== ownEntry) history.pushState(ownEntry, '')
}

if (typeof document !== 'undefined') {
  // A key that is held down is one press, and Escape also ends a word of a Chinese keyboard.
  document.addEventListener('keydown', ({ key, repeat, isComposing }) => {
    if (key === 'Escape' && !repeat && !isComposing) pressBackKey()
  })
  // A browser skips entries that were made before the first touch.
  for (const touch of ['pointerdown', 'keydown']) document.addEventListener(touch, enter, { capture: true })
  addEventListener('popstate', ({ state }) => {
    if (state === ownEntry) return
    history.forward()
    pressBackKey()
  })
}
