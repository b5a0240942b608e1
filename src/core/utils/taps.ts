import { isRecent } from './time'

/** Lets a call through and drops the ones that follow within `wait` ms: for taps and scrolling. */
export const throttle = <A extends unknown[]>(run: (...args: A) => void, wait = 200) => {
  let waiting = false
  return (...args: A) => {
    if (waiting) return
    waiting = true
    setTimeout(() => {
      waiting = false
    }, wait)
    run(...args)
  }
}

/** A small hand presses twice, and the second press is not meant for what has come to light below it. */
export const pressOnce = throttle((press: () => void) => press(), 400)

/** Whether a tap repeats the `last` one; the caller keeps `timestamp` when it accepts the tap. */
export const clickWithinTime = (last: number, within = 300) => {
  return { isWithin: isRecent(last, within), timestamp: Date.now() }
}
