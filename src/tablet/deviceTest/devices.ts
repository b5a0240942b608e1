import type { TextKey } from '@/i18n'
import cameraOff from '@/static/device-test/camera_off.svg'
import cameraOn from '@/static/device-test/camera_on.svg'
import microphoneOff from '@/static/device-test/microphone_off.svg'
import microphoneOn from '@/static/device-test/microphone_on.svg'
import speakerOff from '@/static/device-test/speaker_off.svg'
import speakerOn from '@/static/device-test/speaker_on.svg'

/** What is checked, in this order. */
export const devices = [
  { name: 'deviceTest:speaker', check: 'deviceTest:speakerCheck', on: speakerOn, off: speakerOff },
  { name: 'deviceTest:microphone', check: 'deviceTest:microphoneCheck', on: microphoneOn, off: microphoneOff },
  { name: 'deviceTest:camera', check: 'deviceTest:cameraCheck', on: cameraOn, off: cameraOff },
] satisfies { name: TextKey; check: TextKey; on: unknown; off: unknown }[]
