/*
 * Shows how far a download has come, either as a bar to place anywhere or as a whole page with a
 * picture above that bar. The file counts are read from fileModel, while the caller says whether
 * the download failed and what a retry does. The retry link shows only while there is an error.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { fileModel } from '@/core/models/fileModel'
import { getPrimaryColor } from '@/core/utils/looks'
import { useTexts } from '@/i18n'
import loading from '@/static/states/practice_loading.svg'
import loadingAdult from '@/static/states/practice_loading_adult.svg'
import { Picture } from '../../components/picture'
import { ProgressBar } from '../../components/progressBar'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'

type DownloadProgressViewProps = {
  isAdultStyle?: boolean
  downloadError: boolean
  /**
   * Runs on a tap on the retry link. Nothing is reset here, so the caller has to clear
   * downloadError itself.
   */
  onDownloadRetryEvent(): void
  style?: StyleProp<ViewStyle>
}

/** How much has come, and a way to go on when nothing comes any more. */
export const DownloadProgress = ({
  isAdultStyle = false,
  downloadError,
  onDownloadRetryEvent,
  style,
}: DownloadProgressViewProps) => {
  const t = useTexts()
  const { totalFileCount, downloadFileCount } = fileModel.use()
  // Without a total yet, 0 / 0 would give NaN in the text and the bar, so it counts as 0. With 3
  // of 8 files it is 0.375, shown as 38%.
  const progress = totalFileCount ? downloadFileCount / totalFileCount : 0
  const color = getPrimaryColor(!isAdultStyle)
  return (
    <View style={[styles.box, style]}>
      <Text style={styles.text}>{`${t('test:loading')} (${Math.round(100 * progress)}%)`}</Text>
      <ProgressBar progress={progress} width={size(464)} height={size(8)} progressColor={color} />
      {downloadError && (
        <Touchable onPress={onDownloadRetryEvent} style={styles.retry}>
          <Text style={[styles.retryText, { color }]}>{t('test:downLoadAgain')}</Text>
        </Touchable>
      )}
    </View>
  )
}

/**
 * Fills and centres in the room it gets. A style passed in reaches the inner box with the bar, not
 * the page around it.
 */
export const DownloadProgressView = ({ isAdultStyle, ...progress }: DownloadProgressViewProps) => (
  <View style={styles.page}>
    <Picture source={isAdultStyle ? loadingAdult : loading} style={isAdultStyle ? styles.pictureAdult : styles.picture} />
    <DownloadProgress isAdultStyle={isAdultStyle} {...progress} />
  </View>
)

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: size(360), height: size(247), marginBottom: size(24) },
  pictureAdult: { width: size(210), height: size(150), marginBottom: size(24) },
  box: { width: size(600), height: size(110), alignItems: 'center' },
  text: { marginBottom: size(16), color: theme.text_color_medium, fontSize: theme.font_size_xl },
  retry: { padding: size(12) },
  retryText: { fontSize: theme.font_size_xl, textDecorationLine: 'underline' },
})
