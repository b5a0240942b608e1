import { execSync } from 'node:child_process'

// What the tablets' systems are told about the app when it is built for them.

type Entry = { $: Record<string, string> }
type Manifest = {
  'uses-permission': Entry[]
  application: [{ activity: [Entry] }]
}
type Settings = { android: { manifest: { manifest: Manifest } }; ios: { infoPlist: object } }

const readSettings = (): Settings => {
  const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' }
  return JSON.parse(execSync('npx expo config --type introspect --json', { env, encoding: 'utf8' }))._internal.modResults
}
const settings = readSettings()
const { manifest } = settings.android.manifest
const [application] = manifest.application
const { infoPlist } = settings.ios
const getNames = (entries: Entry[]) => entries.map(({ $ }) => $['android:name'])

test('a learner can be asked for the camera, the microphone and the album', () => {
  const asked = ['CAMERA', 'RECORD_AUDIO', 'READ_MEDIA_IMAGES', 'WRITE_EXTERNAL_STORAGE']
  expect(getNames(manifest['uses-permission'])).toEqual(expect.arrayContaining(asked.map((name) => `android.permission.${name}`)))
  // An iPad ends an app that gives no reason.
  const reasons = ['NSCameraUsageDescription', 'NSMicrophoneUsageDescription', 'NSPhotoLibraryUsageDescription']
  for (const reason of [...reasons, 'NSPhotoLibraryAddUsageDescription']) {
    expect(infoPlist).toHaveProperty(reason, expect.stringMatching(/^Lets you /))
  }
})

test('the app is held across', () => {
  expect(application.activity[0].$['android:screenOrientation']).toMatch(/landscape/i)
  expect(infoPlist).toMatchObject({
    UIRequiresFullScreen: true,
    UISupportedInterfaceOrientations: ['UIInterfaceOrientationLandscapeLeft', 'UIInterfaceOrientationLandscapeRight'],
  })
})
