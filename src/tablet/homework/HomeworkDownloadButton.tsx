import { StyleSheet } from 'react-native'
import { i18n, useTexts } from '@/i18n'
import { saveToAlbum } from '@/platform/album'
import { Button } from '../components/button'
import { size } from '../components/theme'
import { Toast } from '../components/toast'
import { requestSaveScreenshotPermission } from '../permissions'

const save = (path: string, title?: string) =>
  requestSaveScreenshotPermission(() =>
    saveToAlbum(path, title).then(
      () => Toast.show(i18n.t('homework:worksheetSaved')),
      (error) => console.log('worksheet not saved', error),
    ),
  )

/** Puts the picture to print, by its path on the device, among the learner's photos. */
export const HomeworkDownloadButton = ({ url, title }: { url: string; title?: string }) => {
  const t = useTexts()
  return <Button large title={t('homework:worksheet')} style={styles.button} onPress={() => save(url, title)} />
}

const styles = StyleSheet.create({ button: { marginTop: size(16) } })
