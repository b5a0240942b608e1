import { JS_VERSION } from '@/core/constants/app'
import { $api } from '@/core/http'
import { createModel } from '@/core/model/createModel'
import { device } from '@/platform/device'

/** Speaker, microphone and camera: 1 works, 0 does not. */
export type DeviceResults = [number, number, number]

export const deviceTestModel = createModel('deviceTest', {}).requests({
  uploadResult: ([voiceStatus, microphoneStatus, cameraStatus]: DeviceResults) =>
    $api.post('/s/deviceInfo/tests', {
      body: {
        platform: device.os,
        voiceStatus,
        microphoneStatus,
        cameraStatus,
        os: device.os,
        appVersion: device.shellVersion,
        appSubVersion: JS_VERSION,
      },
    }),
})
