import { useEffect, useRef } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { isJa, useTexts } from '@/i18n'
import { useNewest } from '@/platform/useNewest'
import go from '@/static/placement/go.svg'
import ready from '@/static/placement/ready.svg'
import readyGround from '@/static/placement/ready_ground.svg'
import warmUpLeft from '@/static/placement/warm_up_left.svg'
import warmUpRight from '@/static/placement/warm_up_right.svg'
import { Button } from '../components/button'
import { Picture } from '../components/picture'
import { Text } from '../components/text'
import { size, theme } from '../components/theme'
import { ENCOURAGE_OPTIONS, type Stage } from './encourage'

/** How long a word between the questions stays. */
const stay = 3000
const useEnd = (onEnd: (() => void) | undefined) => {
  const end = useNewest(onEnd)
  useEffect(() => {
    const timer = setTimeout(() => end.current?.(), stay)
    return () => clearTimeout(timer)
  }, [])
}

const Words = ({ title, subtitle }: { title: string; subtitle: string }) => (
  <>
    <Text bold style={[styles.title, isJa() && styles.titleJa]} accessibilityRole="header">
      {title}
    </Text>
    <Text style={styles.subtitle}>{subtitle}</Text>
  </>
)

/** One question to get used to it. It goes by itself. */
const WarmUp = ({ onEnd }: { onEnd?(): void }) => {
  const t = useTexts()
  useEnd(onEnd)
  return (
    <>
      <Words title={t('placementTest:warmingUpTitle')} subtitle={t('placementTest:warmingUpSubtitle')} />
      <View style={styles.pair}>
        <Picture source={warmUpLeft} style={styles.mascot} />
        <Picture source={warmUpRight} style={styles.mascot} />
      </View>
    </>
  )
}
const Ready = ({ onStart }: { onStart?(): void }) => {
  const t = useTexts()
  return (
    <>
      <Words title={t('placementTest:readyTitle')} subtitle={t('placementTest:readySubtitle')} />
      <Picture source={ready} style={styles.ready} />
      <Button title={t('placementTest:startNow')} background={go} style={styles.go} onPress={onStart} />
    </>
  )
}

export enum ReadyPageType {
  WarmUp,
  Ready,
}
type PlacementTestReadyPageProps = { pageType: ReadyPageType; onHidePage?(): void; onRealStartEvent?(): void }

/** Stands before the warm-up, and before the test itself. */
export const PlacementTestReadyPage = ({ pageType, onHidePage, onRealStartEvent }: PlacementTestReadyPageProps) => (
  <View style={styles.layer}>
    <Picture source={readyGround} resizeMode="cover" style={StyleSheet.absoluteFill} />
    {pageType === ReadyPageType.WarmUp ? <WarmUp onEnd={onHidePage} /> : <Ready onStart={onRealStartEvent} />}
  </View>
)

/** Cheers a learner on who has come far. */
export const PlacementEncouragePage = ({ stage, onCloseEvent }: { stage: Stage; onCloseEvent(): void }) => {
  const t = useTexts()
  const opacity = useRef(new Animated.Value(0)).current
  useEnd(onCloseEvent)
  useEffect(() => Animated.timing(opacity, { toValue: 1, duration: 300, useNativeDriver: true }).start(), [opacity])
  const { title, subtitle, picture } = ENCOURAGE_OPTIONS[stage]
  return (
    <Animated.View style={[styles.layer, { opacity }]}>
      <Text bold style={styles.praise} accessibilityRole="header">
        {t(title)}
      </Text>
      <Text style={styles.subtitle}>{t(subtitle)}</Text>
      <Picture source={picture} style={styles.praisePicture} />
    </Animated.View>
  )
}

const ink = '#1C8DD9'
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 10, alignItems: 'center', justifyContent: 'center', backgroundColor: '#BBECFF' },
  title: { color: ink, fontSize: size(80), textAlign: 'center' },
  titleJa: { fontSize: size(60) },
  subtitle: { marginTop: size(8), color: ink, fontSize: theme.font_size_xl, textAlign: 'center' },
  pair: { flexDirection: 'row', gap: size(60), marginTop: size(40) },
  mascot: { width: size(240), height: size(240) },
  ready: { width: size(400), height: size(300), marginVertical: size(24) },
  go: { width: size(300), height: size(71) },
  praise: { color: ink, fontSize: size(60), textAlign: 'center' },
  praisePicture: { width: size(440), height: size(340), marginTop: size(24) },
})
