import { type Recording, startRecording } from '../recorder'
import type { AudioTest } from './types'

/** Clear speech near the tablet. */
const loud = 6000

let recording: Recording | undefined
let level = 0

/** Without the school's own shell the recorder listens, and keeps nothing. */
export const standIn: AudioTest = {
  StartLoopback() {
    standIn.StopLoopback()
    recording = startRecording({
      onLevel: (heard) => {
        level = Math.min((12 * heard) / loud, 12)
      },
    })
  },
  StopLoopback() {
    recording?.stop()
    recording = undefined
    level = 0
  },
  GetAudioInLevel: async () => level,
}
