/** What was asked for so far goes out over the line first, and comes while the script goes on. */
export const afterRequests = (goOn: () => void) => void setTimeout(goOn)
