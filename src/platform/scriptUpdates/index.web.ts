/** A page always runs the newest script. */
export const getRunningUpdate = (): { appVersion: string; label: string } | undefined => undefined
