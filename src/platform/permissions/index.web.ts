import { isAllowed, openMedia } from './openMedia.web'
import type { Permission, Permissions } from './types'

export type { Permission } from './types'

// A browser guards the camera and the microphone. Pictures are chosen and saved by the learner's own hand.

const guarded: Partial<Record<Permission, { kind: MediaDeviceKind; constraints: MediaStreamConstraints }>> = {
  camera: { kind: 'videoinput', constraints: { video: true } },
  microphone: { kind: 'audioinput', constraints: { audio: true } },
}

export const permissions: Permissions = {
  check: async (permission) => {
    const device = guarded[permission]
    if (!device) return 'granted'
    const found = (await navigator.mediaDevices?.enumerateDevices()) ?? []
    if (!found.some(({ kind }) => kind === device.kind)) return 'unavailable'
    const answer = await navigator.permissions?.query({ name: permission as PermissionName }).catch(() => undefined)
    if (answer?.state === 'denied') return 'blocked'
    return answer?.state === 'granted' || isAllowed(permission) ? 'granted' : 'denied'
  },
  request: async (permission) => {
    const device = guarded[permission]
    if (!device) return 'granted'
    try {
      const stream = await openMedia(device.constraints)
      for (const track of stream.getTracks()) track.stop()
      return 'granted'
    } catch {
      // A refusal for good has to be told from one that can be asked about again.
      return permissions.check(permission)
    }
  },
  /** No page can open the browser's settings, but one can say where they are. */
  openSettings: async () => void window.open('/settings.html', '_blank', 'noopener'),
}
