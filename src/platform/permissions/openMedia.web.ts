import type { Permission } from './types'

/** What the learner has allowed since the page opened. Some browsers keep it to themselves. */
const allowed = new Set<Permission>()
export const isAllowed = (permission: Permission) => allowed.has(permission)

const isRefusal = (error: unknown) => (error as Error).name === 'NotAllowedError'

/** Opens the camera, the microphone or both, where the learner allows it. The last answer counts. */
export const openMedia = async (wanted: MediaStreamConstraints) => {
  const asked: Permission[] = [...(wanted.video ? (['camera'] as const) : []), ...(wanted.audio ? (['microphone'] as const) : [])]
  try {
    const stream = await navigator.mediaDevices.getUserMedia(wanted)
    for (const permission of asked) allowed.add(permission)
    return stream
  } catch (error) {
    // A device that is busy, or gone, has been refused by nobody.
    if (isRefusal(error)) for (const permission of asked) allowed.delete(permission)
    throw error
  }
}
