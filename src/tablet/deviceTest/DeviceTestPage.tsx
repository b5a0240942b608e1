import { useNavigation } from '@react-navigation/native'
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet, View } from 'react-native'
import { FIREBASE_SCREEN_DEVICE_TEST } from '@/core/analytics'
import { deviceBus, TaskEventType } from '@/core/events'
import { setReverseAudio } from '@/core/sound/play2d'
import { isRecent } from '@/core/utils'
import { i18n, useTexts } from '@/i18n'
import { audioTest } from '@/platform/audioTest'
import { CameraPreview } from '@/platform/cameraPreview'
import begin from '@/static/device-test/begin.svg'
import broken from '@/static/device-test/broken.svg'
import success from '@/static/device-test/success.svg'
import works from '@/static/device-test/works.svg'
import ground from '@/static/placement/ground.svg'
import { useLeaving } from '../components/alert/useLeaving'
import { Button } from '../components/button'
import { BasePage } from '../components/page'
import { Picture } from '../components/picture'
import { Text } from '../components/text'
import { size, theme } from '../components/theme'
import { devices } from './devices'
import { type DeviceResults, deviceTestModel } from './deviceTestModel'
import { GuardedCheck } from './GuardedCheck'
import { MicrophoneLevelBars } from './MicrophoneLevelBars'
import { type CheckProps, DeviceHelpSection, DeviceTestProgress } from './parts'
import { SpeakerCheck } from './SpeakerCheck'

enum DeviceTestStep {
  Begin,
  Speaker,
  Microphone,
  Camera,
  Result,
}

const pageWidth = size(1016)

const BeginSection = ({ onStart }: { onStart(): void }) => {
  const t = useTexts()
  return (
    <>
      <Text bold style={styles.title}>
        {t('deviceTest:beginTip')}
      </Text>
      <Text style={styles.subtitle}>{t('deviceTest:beginTip2')}</Text>
      <Picture source={begin} style={styles.picture} />
      <Button large title={t('deviceTest:startTest')} onPress={onStart} />
    </>
  )
}

/** The microphone is heard only while its page stands still. */
const useLoopback = (isOn: boolean) => {
  useEffect(() => {
    if (!isOn) return
    audioTest.StopLoopback()
    audioTest.StartLoopback(0, 0, false)
    return () => audioTest.StopLoopback()
  }, [isOn])
}
const Microphone = ({ isThere, isOn }: { isThere: boolean; isOn: boolean }) => {
  useLoopback(isThere && isOn)
  return <MicrophoneLevelBars enabled={isThere} />
}

const DeviceTestResult = ({ result, onAgain, onLeave }: { result: DeviceResults; onAgain(): void; onLeave(): void }) => {
  const t = useTexts()
  const hasPassed = result.every(Boolean)
  /** It stands below the name. Where it would stand beside it, there is a colon between them. */
  const tellState = (works: boolean) => t(works ? 'deviceTest:normal' : 'deviceTest:breakdown').replace(/^[\s：]+/, '')
  return (
    <>
      <Text bold style={styles.title} accessibilityRole="header">
        {t(hasPassed ? 'deviceTest:testSuccess' : 'deviceTest:testFail')}
      </Text>
      <View style={styles.summary}>
        {devices.map(({ name }, index) => (
          <View key={name} style={styles.device}>
            <Picture source={result[index] ? works : broken} style={styles.mark} />
            <Text style={styles.deviceName}>{t(name)}</Text>
            <Text style={styles.deviceState}>{tellState(!!result[index])}</Text>
          </View>
        ))}
      </View>
      {hasPassed ? <Picture source={success} style={styles.picture} /> : <DeviceHelpSection />}
      <View style={styles.buttons}>
        <Button
          title={t('deviceTest:testAgain')}
          titleStyle={[styles.buttonTitle, styles.againTitle]}
          style={[styles.button, styles.again]}
          onPress={onAgain}
        />
        <Button title={t('deviceTest:quit')} titleStyle={styles.buttonTitle} style={styles.button} onPress={onLeave} />
      </View>
    </>
  )
}

/** Lets a family make sure before a class that sound, microphone and camera work. */
const DeviceTestPage = () => {
  const t = useTexts()
  const { goBack, navigate } = useNavigation()
  const [step, setStep] = useState(DeviceTestStep.Begin)
  const [height, setHeight] = useState(0)
  const [hasArrived, setHasArrived] = useState(true)
  const [result, setResult] = useState<DeviceResults>([0, 0, 0])
  const pager = useRef<ScrollView>(null)
  const begunAt = useRef(0)

  useEffect(() => {
    setReverseAudio(true)
    audioTest.StopLoopback()
    return () => setReverseAudio(false)
  }, [])

  const isChecking = step > DeviceTestStep.Begin && step < DeviceTestStep.Result
  const close = useLeaving(
    goBack,
    isChecking
      ? {
          content: t('deviceTest:alertCon'),
          buttons: [{ text: i18n.t('common:cancel'), onPress: goBack }, { text: i18n.t('common:confirm') }],
        }
      : undefined,
  )

  const goTo = (next: DeviceTestStep) => {
    setStep(next)
    setHasArrived(false)
    begunAt.current = Date.now()
  }
  // Only now is there a page to turn to.
  useEffect(() => pager.current?.scrollTo({ x: step * pageWidth, animated: step !== DeviceTestStep.Begin }), [step])
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (Math.round(nativeEvent.contentOffset.x / pageWidth) === step) setHasArrived(true)
  }
  const answer = (index: number) => (value: 0 | 1) => {
    // A press that was meant for the check before answers nothing.
    if (step !== index + 1 || isRecent(begunAt.current, 1000)) return
    const next = result.map((old, place) => (place === index ? value : old)) as DeviceResults
    setResult(next)
    if (index === 2) {
      deviceTestModel.uploadResult(next).then(
        () => deviceBus.emit('EVENT_TASK_LIST_UPDATE', TaskEventType.DeviceTest),
        () => {},
      )
    }
    goTo(step + 1)
  }

  const check = (index: number, draw: (props: CheckProps) => ReactNode) => (
    <>
      <DeviceTestProgress checking={index} result={result} />
      <View style={styles.check}>{draw({ activate: step === index + 1, nextHandle: answer(index) })}</View>
    </>
  )
  const pages = [
    <BeginSection key="begin" onStart={() => goTo(DeviceTestStep.Speaker)} />,
    check(0, (props) => <SpeakerCheck {...props} />),
    check(1, (props) => (
      <GuardedCheck
        {...props}
        type="microphone"
        tip="deviceTest:microphoneTip"
        draw={(isThere) => <Microphone isThere={isThere} isOn={props.activate && hasArrived} />}
      />
    )),
    check(2, (props) => (
      <GuardedCheck
        {...props}
        type="camera"
        tip="deviceTest:cameraTip"
        draw={(isThere) => <View style={styles.camera}>{isThere && <CameraPreview />}</View>}
      />
    )),
    <DeviceTestResult key="result" result={result} onAgain={() => goTo(DeviceTestStep.Begin)} onLeave={close} />,
  ]

  return (
    <BasePage
      backgroundProps={{ color: theme.page_color, image: ground }}
      navBarProps={{
        title: t('deviceTest:title'),
        fixed: false,
        onLeftPress: close,
        children: step === DeviceTestStep.Result && (
          <Button
            title={t('deviceTest:questionTitle')}
            style={styles.questions}
            titleStyle={styles.questionsTitle}
            onPress={() => navigate('DeviceTestProblemPage')}
          />
        ),
      }}
      firebaseScreen={FIREBASE_SCREEN_DEVICE_TEST}
      showContent
      contentContainerStyle={styles.content}
    >
      <ScrollView
        ref={pager}
        style={styles.card}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        horizontal
        pagingEnabled
        scrollEnabled={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={follow}
      >
        {pages.map((page, index) => (
          <View key={index} style={[styles.page, { height }]} aria-hidden={index !== step}>
            {/* The page that goes stays until the next one has come. */}
            {(index === step || (!hasArrived && index === step - 1)) && page}
          </View>
        ))}
      </ScrollView>
    </BasePage>
  )
}

export default DeviceTestPage

const centred = { alignItems: 'center', justifyContent: 'center' } as const
const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingBottom: size(48) },
  card: { flex: 1, width: pageWidth, ...theme.panel },
  page: { width: pageWidth, ...centred },
  check: { flex: 1, width: '100%', ...centred },
  title: { color: theme.text_color_strong, fontSize: size(28), textAlign: 'center' },
  subtitle: { marginTop: size(12), color: theme.text_color_normal, fontSize: theme.font_size_xl, textAlign: 'center' },
  picture: { width: size(420), height: size(220), marginVertical: size(32) },
  camera: {
    width: size(348),
    height: size(199),
    overflow: 'hidden',
    borderRadius: theme.radius_md,
    backgroundColor: theme.fill_normal,
  },
  summary: { flexDirection: 'row', gap: size(80), marginVertical: size(28) },
  device: { alignItems: 'center' },
  mark: { width: size(48), height: size(48), marginBottom: size(10) },
  deviceName: { color: theme.text_color_medium, fontSize: theme.font_size_xl },
  deviceState: { color: theme.text_color_normal, fontSize: theme.font_size_md },
  buttons: { flexDirection: 'row', gap: size(32), marginTop: size(28) },
  button: { width: size(202), height: size(66), borderRadius: size(33), backgroundColor: theme.brandPrimary },
  again: { backgroundColor: theme.subPrimary },
  buttonTitle: { fontSize: theme.font_size_xl },
  againTitle: { color: theme.brandPrimary },
  // As far from the edge as the button on the left.
  questions: {
    position: 'absolute',
    top: size(24),
    right: size(32),
    height: size(52),
    paddingHorizontal: size(20),
    borderRadius: size(26),
    backgroundColor: 'rgba(0, 0, 0, 0.25)',
  },
  questionsTitle: { fontSize: theme.font_size_lg },
})
