/** A tablet has all of the code from the start. */
export const bringSharedCode = () => {}
export const loadSharedCode = async () => {}
