/** Waits until what shows has had its time to come. */
export const whenLineIsFree = (goOn: () => void) => setTimeout(goOn, 3000)
