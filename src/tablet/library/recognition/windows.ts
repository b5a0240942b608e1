/** In samples: a window of speech, and how much later the next one begins. */
export const INPUT_LENGTH = 6480
export const MOVE_LENGTH = 5120

/** Cuts what the microphone hears into windows that overlap. */
export const createWindows = (take: (window: Int16Array) => void) => {
  let rest = new Int16Array()
  return (samples: Int16Array) => {
    const all = new Int16Array(rest.length + samples.length)
    all.set(rest)
    all.set(samples, rest.length)
    let at = 0
    for (; at + INPUT_LENGTH <= all.length; at += MOVE_LENGTH) take(all.slice(at, at + INPUT_LENGTH))
    rest = all.slice(at)
  }
}
