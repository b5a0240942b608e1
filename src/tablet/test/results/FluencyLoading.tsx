/*
 * Covers the screen with a dark layer whose bar fills at a steady pace, then calls `onFinished`.
 * The bar is driven by a timer alone and measures no real work. One effect runs both phases, first
 * the counting and then a short pause with the bar full.
 */
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getPrimaryColor } from '@/core/utils/looks'
import { useTexts } from '@/i18n'
import { LOTTIE_TUKI_LOADING } from '@/static/animated'
import { LottieView } from '../../components/lottieView'
import { ProgressBar } from '../../components/progressBar'
import { Text } from '../../components/text'
import { GothamFont, screenScale, theme } from '../../components/theme'

/** The curtain before the learner hears the own reading. */
export const FluencyLoading = ({ isAdultStyle, onFinished }: { isAdultStyle: boolean; onFinished(): void }) => {
  const t = useTexts()
  const [steps, setSteps] = useState(0)
  // Holds the callback of the newest render, so a parent that passes a new function each time does
  // not restart the final pause.
  const latest = useRef(onFinished)
  latest.current = onFinished
  // The effect depends on this flag and not on `steps`, so one interval lasts for the whole count
  // instead of being set up again at each step.
  const isFull = steps >= 100
  useEffect(() => {
    if (isFull) {
      // A hundred steps of 10 ms take about a second, and this adds 600 ms with the bar full, so
      // the curtain stays for at least 1.6 seconds. If it is unmounted earlier, the timers are
      // cleared and `onFinished` is not called.
      const end = setTimeout(() => latest.current(), 600)
      return () => clearTimeout(end)
    }
    const timer = setInterval(() => setSteps((last) => last + 1), 10)
    return () => clearInterval(timer)
  }, [isFull])

  return (
    <View style={styles.curtain} testID="fluency-loading">
      {!isAdultStyle && (
        <LottieView lottieSource={LOTTIE_TUKI_LOADING} lottieProps={{ autoPlay: true, loop: true }} style={styles.tuki} />
      )}
      <ProgressBar
        progress={steps / 100}
        width={326 * screenScale}
        height={8 * screenScale}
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
    paddingTop: 20 * screenScale,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  tuki: { width: 240 * screenScale, height: 240 * screenScale },
  bar: { marginTop: 60 * screenScale },
  text: { ...GothamFont.normal, marginTop: 16 * screenScale, color: theme.text_color_inverse, fontSize: 18 * screenScale },
})
