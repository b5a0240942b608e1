import { Image } from 'expo-image'
import { useEffect, useState } from 'react'
import { forgetFamily } from '@/core/account/forgetFamily'
import { passportModel } from '@/core/account/passportModel'
import { tokenModel } from '@/core/account/tokenModel'
import { FIREBASE_SCREEN_SYSTEM_AUTHORITY } from '@/core/analytics'
import { countryIsChinaMainland, i18n, type TextKey, useTexts } from '@/i18n'
import { device } from '@/platform/device'
import { endApp } from '@/platform/exit'
import { onReturn } from '@/platform/onReturn'
import { type Permission, permissions } from '@/platform/permissions'
import cameraIcon from '@/static/settings/camera.svg'
import microphoneIcon from '@/static/settings/microphone.svg'
import photosIcon from '@/static/settings/photos.svg'
import privacyIcon from '@/static/settings/system.svg'
import { Alert, AlertType } from '../components/alert'
import { CoverSpin } from '../components/coverSpin'
import type { PictureSource } from '../components/picture'
import { ButtonRow } from './rows'
import { UserCenterFrame } from './UserCenterFrame'
import { useProfile } from './useProfile'

type Status = Awaited<ReturnType<typeof permissions.check>>
type PermissionRow = { permission: Permission; icon: PictureSource; title: TextKey; hint: TextKey }

const camera: PermissionRow = {
  permission: 'camera',
  icon: cameraIcon,
  title: 'systemPermission:cameraTitle',
  hint: 'systemPermission:cameraTips',
}
const photos: PermissionRow = {
  permission: 'photoLibrary',
  icon: photosIcon,
  title: 'systemPermission:photoTitle',
  hint: 'systemPermission:photoTips',
}
const microphone: PermissionRow = {
  permission: 'microphone',
  icon: microphoneIcon,
  title: 'systemPermission:audioTitle',
  hint: 'systemPermission:audioTips',
}
const rows = device.os === 'ios' ? [camera, photos, microphone] : [camera, microphone]

/** What the system allows the app, read anew whenever the learner comes back from its settings. */
const usePermissions = () => {
  const [statuses, setStatuses] = useState<Partial<Record<Permission, Status>>>({})
  const keep = (permission: Permission, status: Status) => setStatuses((last) => ({ ...last, [permission]: status }))

  // biome-ignore lint/correctness/useExhaustiveDependencies: it only sets state
  useEffect(() => {
    const checkAll = () => {
      for (const { permission } of rows) permissions.check(permission).then((status) => keep(permission, status))
    }
    checkAll()
    return onReturn(checkAll)
  }, [])

  /** The system asks only once; afterwards the learner decides in its settings. */
  const change = async (permission: Permission) => {
    const before = statuses[permission]
    const answer = await permissions.request(permission)
    if (before === 'denied') keep(permission, answer)
    else permissions.openSettings()
  }
  return { statuses, change }
}

/** Nothing of the family stays behind, and the next start asks for consent again. */
const withdrawConsent = async () => {
  CoverSpin.show()
  await Promise.allSettled([passportModel.logout(), forgetFamily()])
  await Promise.allSettled([tokenModel.removeToken(), Image.clearDiskCache()])
  CoverSpin.hide()
  endApp()
}

const askToWithdraw = () => {
  Alert.show({
    type: AlertType.Despair,
    content: i18n.t('systemPermission:privacyAlert'),
    buttons: [{ text: i18n.t('common:cancel2') }, { text: i18n.t('systemPermission:privacyConfirm'), onPress: withdrawConsent }],
  })
}

const SystemPermissionPage = () => {
  const t = useTexts()
  const { isAdultStyle } = useProfile()
  const { statuses, change } = usePermissions()
  return (
    <UserCenterFrame title={t('userCenter:system')} isAdultStyle={isAdultStyle} firebaseScreen={FIREBASE_SCREEN_SYSTEM_AUTHORITY}>
      {rows.map(({ permission, icon, title, hint }, index) => {
        const isGranted = statuses[permission] === 'granted'
        return (
          <ButtonRow
            key={permission}
            icon={icon}
            title={t(title)}
            hint={t(hint)}
            topSeparator={index > 0}
            isAdultStyle={isAdultStyle}
            value={t(isGranted ? 'systemPermission:grant' : 'systemPermission:deny')}
            hasArrow={!isGranted}
            onPress={() => change(permission)}
          />
        )
      })}
      {countryIsChinaMainland() && (
        <ButtonRow
          icon={privacyIcon}
          title={t('systemPermission:privacyTitle')}
          topSeparator
          isAdultStyle={isAdultStyle}
          value={t('systemPermission:privacyCancel')}
          hasArrow={false}
          onPress={askToWithdraw}
        />
      )}
    </UserCenterFrame>
  )
}

export default SystemPermissionPage
