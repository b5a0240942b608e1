import * as Updates from 'expo-updates'
import { createSync } from './createSync'

/** The script that came over the air and runs now; none while the app runs the one it was installed with. */
export const getRunningUpdate = () =>
  Updates.isEmbeddedLaunch || !Updates.updateId
    ? undefined
    : { appVersion: Updates.runtimeVersion ?? '', label: Updates.updateId }

export const syncScript = createSync(async () => {
  if (!Updates.isEnabled || !(await Updates.checkForUpdateAsync()).isAvailable) return false
  return (await Updates.fetchUpdateAsync()).isNew
})

/** A tablet has all of the code that it runs. */
export const isCodeReplaced = async () => false

export const restartApp = () => Updates.reloadAsync()
