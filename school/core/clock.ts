export const minute = 60
export const hour = 60 * minute
export const day = 24 * hour

/** So many days from now, at this hour. */
export const toTime = (now: number, days: number, hours: number, minutes = 0) => {
  const time = new Date(now * 1000)
  time.setDate(time.getDate() + days)
  return time.setHours(hours, minutes, 0, 0) / 1000
}
/** Half past six, when the school teaches most. */
export const eveningIn = (days: number, now: number) => toTime(now, days, 18, 30)

/** The school's own clock, in Unix seconds. Tests move it to try a class that begins or a login that lapses. */
export const createClock = () => {
  let shift = 0
  return {
    now: () => Math.floor(Date.now() / 1000) + shift,
    pass: (seconds: number) => {
      shift += seconds
    },
    /** How far the school's clock stands ahead of this machine's. */
    setShift: (seconds: number) => {
      shift = seconds
    },
  }
}

export type Clock = ReturnType<typeof createClock>
