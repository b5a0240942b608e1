import { useEffect, useRef, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { userModel } from '@/core/models/userModel'
import { isMultiSubject } from '@/core/utils'
import { useTexts } from '@/i18n'
import runningGround from '@/static/class-entry/ground_running.svg'
import standingGround from '@/static/class-entry/ground_standing.svg'
import tukiRunning from '@/static/class-entry/tuki_running.svg'
import tukiSighing from '@/static/class-entry/tuki_sighing.svg'
import tukiStanding from '@/static/class-entry/tuki_standing.svg'
import { Button } from '../components/button'
import { getDialogLook } from '../components/dialogLook'
import { Spin } from '../components/page'
import { Picture } from '../components/picture'
import { useLayer } from '../components/popIn'
import { Text } from '../components/text'
import { size, theme } from '../components/theme'
import { EntryPhase, useClassEntry } from './useClassEntry'

/** Up to three dots, over and over. Those that don't show keep their room, so that the title stands still. */
const LoadingDots = () => {
  const [count, setCount] = useState(0)
  useEffect(() => {
    const timer = setInterval(() => setCount((last) => (last + 1) % 4), 500)
    return () => clearInterval(timer)
  }, [])
  return (
    <Text bold>
      {'.'.repeat(count)}
      <Text bold style={styles.hidden}>
        {'.'.repeat(3 - count)}
      </Text>
    </Text>
  )
}

const scenes = {
  [EntryPhase.Waiting]: { title: 'entryClassRetry:waitingTips', ground: runningGround, mascot: tukiRunning },
  [EntryPhase.Retrying]: { title: 'entryClassRetry:retryingTips', ground: standingGround, mascot: tukiStanding },
  [EntryPhase.Fail]: { title: 'entryClassRetry:failTips', ground: standingGround, mascot: tukiSighing },
} as const

type BoxProps = ReturnType<typeof useClassEntry> & { phase: keyof typeof scenes }

const EntryBox = ({ phase, countdown, close, retry }: BoxProps) => {
  const t = useTexts()
  const isKidStyle = isMultiSubject(userModel.use((user) => user.appVersion))
  const layer = useLayer(close)
  const shown = useRef(new Animated.Value(0)).current
  useEffect(() => {
    Animated.timing(shown, { toValue: 1, duration: 250, useNativeDriver: true }).start()
  }, [shown])

  const { title, ground, mascot } = scenes[phase]
  const look = isKidStyle ? kid : adult
  const { main, other, otherTitle } = getDialogLook(!isKidStyle)
  return (
    <View style={styles.layer}>
      <Animated.View
        ref={layer}
        style={[styles.box, look.box, { opacity: shown, transform: [{ scale: shown }] }]}
        role="alertdialog"
        aria-modal
        aria-label={t(title)}
      >
        <Text bold style={[styles.title, look.text]}>
          {t(title)}
          {phase !== EntryPhase.Fail && <LoadingDots />}
        </Text>
        {isKidStyle && (
          <View style={styles.scene}>
            <Picture source={ground} resizeMode="cover" style={StyleSheet.absoluteFill} />
            <Picture source={mascot} style={styles.mascot} />
            {phase === EntryPhase.Waiting && (
              <View style={styles.badge}>
                <Text bold style={styles.countdown}>
                  {countdown}
                </Text>
              </View>
            )}
          </View>
        )}
        <View style={styles.buttons}>
          <Button
            title={t('entryClassRetry:close')}
            titleStyle={[look.buttonText, otherTitle]}
            style={[phase === EntryPhase.Fail ? look.half : look.wide, other]}
            onPress={close}
          />
          {phase === EntryPhase.Fail && (
            <Button title={t('entryClassRetry:retry')} titleStyle={look.buttonText} style={[look.half, main]} onPress={retry} />
          )}
        </View>
      </Animated.View>
    </View>
  )
}

/** Brings the learner into a booked class, above all screens. It shows only when the way in takes a while. */
export const EnterClassRetryPage = () => {
  const entry = useClassEntry()
  const { phase } = entry
  if (phase === EntryPhase.DelaySpin) return null
  return phase === EntryPhase.Spin ? <Spin animating type="system" /> : <EntryBox {...entry} phase={phase} />
}

const kid = StyleSheet.create({
  box: { width: size(500), height: size(436), borderRadius: size(60), paddingVertical: size(32) },
  text: { color: theme.text_color_medium, fontSize: theme.font_size_xxl },
  buttonText: { fontSize: theme.font_size_xxl },
  wide: { width: size(302), height: size(64) },
  half: { width: size(190), height: size(64) },
})
const adult = StyleSheet.create({
  box: { width: size(315), height: size(170), borderRadius: size(12), paddingVertical: size(24) },
  text: { color: theme.text_color_strong, fontSize: size(17) },
  buttonText: { fontSize: size(17) },
  wide: { width: size(259), height: size(44) },
  half: { width: size(122), height: size(44) },
})
const centred = { alignItems: 'center', justifyContent: 'center' } as const
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 40, backgroundColor: 'rgba(0, 0, 0, 0.5)', ...centred },
  box: { alignItems: 'center', gap: size(20), backgroundColor: theme.fill_base },
  title: { marginVertical: 'auto', paddingHorizontal: size(28), textAlign: 'center' },
  hidden: { color: 'transparent' },
  scene: { width: size(420), height: size(220), overflow: 'hidden', borderRadius: size(26), ...centred },
  mascot: { width: size(190), height: size(190) },
  badge: {
    position: 'absolute',
    top: size(16),
    right: size(16),
    width: size(52),
    height: size(52),
    borderRadius: size(26),
    backgroundColor: theme.brandPink,
    ...centred,
  },
  countdown: { color: theme.text_color_inverse, fontSize: size(28) },
  buttons: { flexDirection: 'row', gap: size(16) },
})
