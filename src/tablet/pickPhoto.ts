/*
 * Gets the path of one photo, from a sheet that offers camera and album, or straight from the
 * album where there is no camera. The result arrives through onPicked, and a failure ends in a
 * callback or a toast.
 */
import { i18n } from '@/i18n'
import { imagePicker, type PhotoOptions } from '@/platform/imagePicker'
import { ListSheet } from './components/sheet'
import { Toast } from './components/toast'
import { getCameraPermissionTips, requestCameraPermission } from './permissions'

type PickOptions = PhotoOptions & {
  title?: string
  isAdultStyle?: boolean
  /** What has to be allowed before there is anything to choose. */
  requestPermission?: typeof requestCameraPermission
  onPicked(path: string): void
  /** The chosen file is no picture. */
  onUnreadable(): void
}

/**
 * Without a picker, pickPhoto returns silently and calls nothing back, so check this before
 * offering it.
 */
export const canPickPhoto = !!imagePicker

/** A photo from the camera or the album. */
export const pickPhoto = ({
  title,
  isAdultStyle,
  requestPermission = requestCameraPermission,
  onPicked,
  onUnreadable,
  ...options
}: PickOptions) => {
  if (!imagePicker) return
  const { choosePhoto, takePhoto } = imagePicker
  // An empty path calls neither callback. onError hears only of a failing source, not of an error
  // thrown inside onPicked.
  const get = (source: typeof choosePhoto, onError: () => void) => source(options).then((path) => path && onPicked(path), onError)
  if (!takePhoto) return get(choosePhoto, onUnreadable)

  const showTips = () => Toast.show(getCameraPermissionTips())
  // This permission guards the whole sheet; the camera row asks for the camera's own again. The
  // cancel row appears only when no title was given.
  requestPermission(() =>
    ListSheet.show({
      title: title ?? i18n.t('other:photos'),
      hasHeader: !!title,
      isAdultStyle,
      rows: [
        { text: i18n.t('common:takePhoto'), onPress: () => requestCameraPermission(() => get(takePhoto, showTips)) },
        { text: i18n.t('common:choosePhoto'), onPress: () => get(choosePhoto, showTips) },
        ...(title ? [] : [{ text: i18n.t('common:cancel') }]),
      ],
    }),
  )
}
