export type DeviceInfo = {
  os: 'android' | 'ios'
  systemVersion: string
  modelId: string
  /** The version of the installed app, which carries the script. */
  shellVersion: string
  isTv: boolean
}
