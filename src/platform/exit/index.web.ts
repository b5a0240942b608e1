/** A page cannot close itself: it gives way to one that says good-bye. */
export const exitApp = () => location.replace('/closed.html')
export const endApp = exitApp
export const useHasEnded = () => false
export const reopenApp = () => location.replace('/')
