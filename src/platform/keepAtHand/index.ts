/** A tablet has all pictures of the app from the start. */
export const keepAtHand = (_pictures: number[]) => {}
