/*
 * Shows how far a download has come, as a rounded percentage and as a bar, and puts a retry link
 * below them when the caller reports an error. The counts are read from fileModel, so the view
 * follows them by itself, while the error and the retry belong to the caller and come in as props.
 */
import { StyleSheet, View } from 'react-native'
import { fileModel } from '@/core/models/fileModel'
import { getPrimaryColor } from '@/core/utils/looks'
import { useTexts } from '@/i18n'
import { ProgressBar } from '../../components/progressBar'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'

type DownloadProgressViewProps = { isAdultStyle: boolean; downloadError: boolean; onDownloadRetryEvent(): void }

export const DownloadProgressView = ({ isAdultStyle, downloadError, onDownloadRetryEvent }: DownloadProgressViewProps) => {
  const t = useTexts()
  const { totalFileCount, downloadFileCount } = fileModel.use()
  // While the total is still 0 this stays 0, since 0 / 0 would put NaN into the text and the bar.
  // With 3 of 8 files it is 0.375, shown as 38%.
  const progress = totalFileCount ? downloadFileCount / totalFileCount : 0
  const color = getPrimaryColor(!isAdultStyle)
  return (
    <View style={styles.page}>
      <View style={styles.box}>
        <Text style={styles.text}>{`${t('test:loading')} (${Math.round(100 * progress)}%)`}</Text>
        <ProgressBar progress={progress} width={size(464)} height={size(8)} progressColor={color} />
        {downloadError && (
          <Touchable onPress={onDownloadRetryEvent} style={styles.retry}>
            <Text style={[styles.retryText, { color }]}>{t('test:downLoadAgain')}</Text>
          </Touchable>
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  box: { width: size(600), height: size(110), alignItems: 'center' },
  text: { marginBottom: size(16), color: theme.text_color_medium, fontSize: size(20) },
  retry: { padding: size(12) },
  retryText: { fontSize: size(20), textDecorationLine: 'underline' },
})
