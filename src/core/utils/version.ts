import { device } from '@/platform/device'

/** 1 when `a` is newer, -1 when older, 0 when equal or when one is missing: 4.0.10 is newer than 4.0.9, 4.0 equals 4.0.0. */
export const compareVersion = (a?: string, b?: string) => {
  if (!a || !b) return 0
  const [left, right] = [a.split('.').map(Number), b.split('.').map(Number)]
  for (let i = 0; i < Math.max(left.length, right.length); i += 1) {
    const difference = (left[i] ?? 0) - (right[i] ?? 0)
    if (difference) return difference > 0 ? 1 : -1
  }
  return 0
}

/** From there on the system has a transition of its own, which lets a covered page shine through. */
export const moreThanAndroid10 = () => device.os === 'android' && compareVersion(device.systemVersion, '10') >= 0
