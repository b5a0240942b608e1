/*
 * Covers its parent with a progress bar that fills by the clock, not by any real loading, and then
 * calls onFinished. One effect runs both phases: an interval counts the steps, and once the bar is
 * full a short timeout ends the wait.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getPrimaryColor } from '@/core/utils/looks'
import { useTexts } from '@/i18n'
import { useNewest } from '@/platform/useNewest'
import { LOTTIE_TUKI_LOADING } from '@/static/animated'
import tuki from '@/static/class-entry/tuki_running.svg'
import { LottieView } from '../../components/lottieView'
import { ProgressBar } from '../../components/progressBar'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'

/** The curtain before the learner hears the own reading. */
export const FluencyLoading = ({ isAdultStyle, onFinished }: { isAdultStyle: boolean; onFinished(): void }) => {
  const t = useTexts()
  const [steps, setSteps] = useState(0)
  // Holds the newest callback, so a parent that passes a new function on each render does not
  // restart the timers.
  const latest = useNewest(onFinished)
  const isFull = steps >= 100
  // It depends on isFull and not on steps, so the interval lives through the whole count. When
  // isFull turns true, the cleanup stops the interval before the timeout is set.
  useEffect(() => {
    if (isFull) {
      const end = setTimeout(() => latest.current(), 600)
      return () => clearTimeout(end)
    }
    // A hundred steps of 10 ms take about 1000 ms, and with the 600 ms at the full bar the curtain
    // stays about 1.6 seconds, longer if the timers run late.
    const timer = setInterval(() => setSteps((last) => last + 1), 10)
    return () => clearInterval(timer)
  }, [isFull])

  return (
    <View style={styles.curtain} testID="fluency-loading">
      {!isAdultStyle && (
        <LottieView
          lottieSource={LOTTIE_TUKI_LOADING}
          imageSource={tuki}
          lottieProps={{ autoPlay: true, loop: true }}
          style={styles.tuki}
        />
      )}
      <ProgressBar
        progress={steps / 100}
        width={size(326)}
        height={size(8)}
        progressColor={getPrimaryColor(!isAdultStyle)}
        unfilledColor="rgba(0, 0, 0, 0.08)"
        style={styles.bar}
      />
      <Text style={styles.text}>{t('test:fluencyLoading')}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  curtain: {
    ...StyleSheet.absoluteFill,
    zIndex: 40,
    paddingTop: size(20),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  tuki: { width: size(240), height: size(240) },
  bar: { marginTop: size(60) },
  text: { ...GothamFont.normal, marginTop: size(16), color: theme.text_color_inverse, fontSize: theme.font_size_lg },
})
