import { i18n } from '@/i18n'
import { Toast } from '../../components/toast'
import { requestPhotoLibraryPermission } from '../../permissions'
import { pickPhoto } from '../../pickPhoto'
import { store } from './storing'

const tellFailure = () => Toast.show(i18n.t('homework:uploadFailed'))

/** Lets the learner take or choose a photo, and stores it. */
export const givePhoto = (onStored: (url: string) => void) =>
  pickPhoto({
    title: i18n.t('trainingCamp:uploadPhoto'),
    // Without a camera there is still the album.
    requestPermission: requestPhotoLibraryPermission,
    allowsEditing: true,
    maxWidth: 1280,
    onPicked: async (path) => {
      const url = await store('photo', path)
      if (url) onStored(url)
      else tellFailure()
    },
    onUnreadable: tellFailure,
  })
