// In a browser Escape is the back key.

const listeners: (() => boolean)[] = []

if (typeof document !== 'undefined') {
  document.addEventListener('keydown', ({ key }) => {
    if (key === 'Escape') [...listeners].reverse().some((listener) => listener())
  })
}

export const onBackKey = (listener: () => boolean) => {
  listeners.push(listener)
  return () => {
    listeners.splice(listeners.indexOf(listener), 1)
  }
}
