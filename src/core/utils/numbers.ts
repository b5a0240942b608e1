/** A random whole number from `min` up to, but not including, `max`. */
export const getRandomNumberByRange = (min = 0, max = 10) => Math.floor(Math.random() * (max - min) + min)
