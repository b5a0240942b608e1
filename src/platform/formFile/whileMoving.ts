import { keepAwake } from '../keepAwake'

const longestWait = 20_000

/** Films take their time: the screen stays on meanwhile, and only what has stood still for a while is given up. */
export const whileMoving = async (send: (signal: AbortSignal, onMove: () => void) => Promise<number>) => {
  const canceller = new AbortController()
  let timer: ReturnType<typeof setTimeout> | undefined
  const wait = () => {
    clearTimeout(timer)
    timer = setTimeout(() => canceller.abort(), longestWait)
  }
  wait()
  const letSleep = keepAwake()
  try {
    return await send(canceller.signal, wait)
  } finally {
    clearTimeout(timer)
    letSleep()
  }
}
