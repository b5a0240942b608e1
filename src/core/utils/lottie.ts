import { device } from '@/platform/device'

/** The player of one old shell and of the oldest iPads cannot be relied on; a still picture serves there. */
export const hideLottieAnimation = () =>
  device.shellVersion === '3.0.0' || (device.os === 'ios' && /^[89]\./.test(device.systemVersion))
