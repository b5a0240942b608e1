import { i18n, type TextKey } from '@/i18n'
import { type Permission, permissions } from '@/platform/permissions'
import { Alert } from './components/alert'

// What a feature asks before it records, or takes or saves pictures. What follows runs only once everything is granted.

const join = (...keys: TextKey[]) => keys.map((key) => i18n.t(key)).join('')
const getSettingsTips = (name: TextKey) =>
  join(
    'deviceTest:openSetting1',
    'deviceTest:openSetting2',
    'deviceTest:openSetting3',
    'deviceTest:openSetting4',
    'deviceTest:openSetting5',
    name,
    'deviceTest:openSetting6',
  )
export const getCameraPermissionTips = () => getSettingsTips('deviceTest:camera')

/** Where the learner can still allow what was refused for good. */
const tips: Record<Permission, () => string> = {
  camera: getCameraPermissionTips,
  photoLibrary: () => getSettingsTips('other:photos'),
  microphone: () => i18n.t('test:microphonePermissions'),
  writeStorage: () => i18n.t('permission:storagePermissionAndroidTips'),
}

const ensure = async (permission: Permission) => {
  const status = await permissions.check(permission)
  if (status === 'granted') return true
  if (status === 'denied') return (await permissions.request(permission)) === 'granted'
  Alert.show({
    content: tips[permission](),
    buttons: [{ text: i18n.t('common:cancel') }, { text: i18n.t('deviceTest:goSetting'), onPress: permissions.openSettings }],
    // Back means no, and not to leave the page that asked.
    dismissOnHardwareBackPress: true,
    catchHardwareBack: true,
  })
  return false
}

const createRequest =
  (...needed: Permission[]) =>
  async (onGranted: () => void) => {
    for (const permission of needed) if (!(await ensure(permission))) return
    onGranted()
  }

/** A picture is taken, or chosen from those that are there. */
export const requestCameraPermission = createRequest('camera', 'photoLibrary')
export const requestPhotoLibraryPermission = createRequest('photoLibrary')
export const requestAudioPermission = createRequest('microphone')
export const requestSaveScreenshotPermission = createRequest('writeStorage', 'photoLibrary')
