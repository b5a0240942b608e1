/** A tablet asks nobody for its own files, and wants the whole app at once. */
export const afterRequests = (goOn: () => void) => goOn()
