import { i18n } from '@/i18n'
import { saveToAlbum } from '@/platform/album'
import { Toast } from '../components/toast'
import { requestSaveScreenshotPermission } from '../permissions'

/** Puts the picture to print among the learner's photos. */
export const saveWorksheet = (path: string) =>
  requestSaveScreenshotPermission(() =>
    saveToAlbum(path).then(
      () => Toast.show(i18n.t('homework:worksheetSaved')),
      (error) => console.log('worksheet not saved', error),
    ),
  )
