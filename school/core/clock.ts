export const minute = 60
export const hour = 60 * minute
export const day = 24 * hour

/** The school's own clock, in Unix seconds. Tests move it to try a class that begins or a login that lapses. */
export const createClock = () => {
  let shift = 0
  return {
    now: () => Math.floor(Date.now() / 1000) + shift,
    /** How far the school's clock stands ahead of this machine's. */
    setShift: (seconds: number) => {
      shift = seconds
    },
  }
}

export type Clock = ReturnType<typeof createClock>
