import { useState } from 'react'
import type { ApiFailure } from '@/core/http'
import { switchChildModel } from '@/core/models/switchChildModel'
import { uploadFileModel } from '@/core/models/uploadFileModel'
import { userModel } from '@/core/models/userModel'
import { i18n } from '@/i18n'
import { Toast } from '../components/toast'
import { pickPhoto } from '../pickPhoto'

const tellFailure = () => Toast.show(i18n.t('userCenter:uploadAvatarFail'))

/** Sets a new picture at once: it needs no saving. */
const upload = async (path: string) => {
  const { id } = userModel.get()
  const url = await uploadFileModel.uploadFile('avatar', { uri: path, type: 'image/jpeg' })
  // Another child may have taken the tablet meanwhile: the picture is not theirs.
  if (userModel.get().id !== id) return
  if (!url) return tellFailure()
  try {
    // The store makes the large one when it is asked for.
    await userModel.updateAvatar(url, `${url}?x-oss-process=style/headerSmall`)
    Toast.show(i18n.t('userCenter:uploadAvatarSuccess'))
    switchChildModel.getChildList(false)
  } catch (failure) {
    const { businessCode, message } = failure as ApiFailure
    if (businessCode === 'invalid.avatar') Toast.show(message)
    else tellFailure()
  }
}

export const useAvatarUpload = (isAdultStyle: boolean) => {
  const [isUploading, setIsUploading] = useState(false)
  const onPicked = async (path: string) => {
    setIsUploading(true)
    await upload(path)
    setIsUploading(false)
  }
  return {
    isUploading,
    chooseAvatar: () => pickPhoto({ allowsEditing: true, maxWidth: 600, isAdultStyle, onPicked, onUnreadable: tellFailure }),
  }
}
