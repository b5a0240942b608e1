import * as Updates from 'expo-updates'

/** The script that came over the air and runs now; none while the app runs the one it was installed with. */
export const getRunningUpdate = () =>
  Updates.isEmbeddedLaunch || !Updates.updateId
    ? undefined
    : { appVersion: Updates.runtimeVersion ?? '', label: Updates.updateId }
