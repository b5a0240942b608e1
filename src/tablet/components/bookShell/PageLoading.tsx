import { StyleSheet, View } from 'react-native'
import { fileModel } from '@/core/models/fileModel'
import { useTexts } from '@/i18n'
import { LOTTIE_TUKI_LOADING } from '@/static/animated'
import tuki from '@/static/class-entry/tuki_running.svg'
import { LottieView } from '../lottieView'
import { ProgressBar } from '../progressBar'
import { Text } from '../text'
import { GothamFont, size, theme } from '../theme'
import { Touchable } from '../touchable'

type PageLoadingProps = {
  /** Something could not be had: the learner may ask for it again. */
  netError: boolean
  onRefresh(): void
  /** All files are there, but no picture stands yet. */
  viewLoading: boolean
}

/** The curtain before a book, until it can be read. */
export const PageLoading = ({ netError, onRefresh, viewLoading }: PageLoadingProps) => {
  const t = useTexts()
  const { totalFileCount, downloadFileCount } = fileModel.use()
  const progress = (totalFileCount && downloadFileCount / totalFileCount) * (viewLoading ? 0.98 : 1)
  return (
    <View style={styles.curtain} testID="book-loading">
      <LottieView
        lottieSource={LOTTIE_TUKI_LOADING}
        imageSource={tuki}
        lottieProps={{ autoPlay: true, loop: true }}
        style={styles.tuki}
      />
      <ProgressBar
        progress={progress}
        width={size(326)}
        height={size(8)}
        progressColor={theme.brandPrimary}
        unfilledColor="rgba(0, 0, 0, 0.08)"
      />
      {netError ? (
        <Touchable style={styles.line} onPress={onRefresh}>
          <Text bold style={styles.again}>
            {t('test:downLoadAgain')}
          </Text>
        </Touchable>
      ) : (
        <View style={styles.line}>
          <Text style={styles.percent}>{`${Math.round(100 * progress)}%`}</Text>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  curtain: {
    ...StyleSheet.absoluteFill,
    zIndex: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#D3F4FD',
  },
  tuki: { width: size(240), height: size(240), marginBottom: size(40) },
  line: { height: size(56), paddingHorizontal: size(24), justifyContent: 'center' },
  percent: { ...GothamFont.normal, color: theme.text_color_medium, fontSize: theme.font_size_lg },
  again: { color: theme.brandPrimary, fontSize: theme.font_size_xl, textDecorationLine: 'underline' },
})
