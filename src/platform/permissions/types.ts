/** What the system asks the learner about before a feature may use it. */
export type Permission = 'camera' | 'microphone' | 'photoLibrary' | 'writeStorage'

/** `denied` can be asked for, `blocked` was refused for good, `unavailable` is what the device does not have. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'unavailable'

export type Permissions = {
  check(permission: Permission): Promise<PermissionStatus>
  /** Lets the system ask. */
  request(permission: Permission): Promise<PermissionStatus>
  /** Opens the app's page in the system's settings. Rejects where that cannot be done. */
  openSettings(): Promise<void>
}
