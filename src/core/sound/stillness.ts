/** In milliseconds. An iPad stops a sound when its headphones are pulled out, and no system says so. */
const longest = 500

/** Takes the places at which a sound is met while it plays, and tells when it stands still. */
export const createStillnessWatch = () => {
  let place = 0
  let movedAt = Date.now()
  return (seconds: number) => {
    const isStill = seconds === place && Date.now() - movedAt > longest
    if (isStill || seconds !== place) movedAt = Date.now()
    place = seconds
    return isStill
  }
}
