/** A tablet has all of the code from the start. */
export const bringSharedCode = () => {}
export const loadHome = <T>(load: () => Promise<T>) => load()
export const loadSharedCode = async () => {}
export const fetchCodeAhead = () => {}
