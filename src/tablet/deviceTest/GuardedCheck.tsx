import { type ReactNode, useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type TextKey, useTexts } from '@/i18n'
import { onReturn } from '@/platform/onReturn'
import { permissions } from '@/platform/permissions'
import cameraPicture from '@/static/device-test/permission_camera.svg'
import microphonePicture from '@/static/device-test/permission_microphone.svg'
import toAllow from '@/static/device-test/to_allow.svg'
import { Button } from '../components/button'
import { Picture } from '../components/picture'
import { Text } from '../components/text'
import { size, theme } from '../components/theme'
import { type CheckProps, DeviceAnswerButtons } from './parts'

const pictures = { microphone: microphonePicture, camera: cameraPicture }
const path: TextKey[] = [
  'deviceTest:openSetting1',
  'deviceTest:openSetting2',
  'deviceTest:openSetting3',
  'deviceTest:openSetting4',
  'deviceTest:openSetting5',
]

type GuardedCheckProps = CheckProps & {
  type: keyof typeof pictures
  tip: TextKey
  /** Shows what the device does, or that there is none. */
  draw(isThere: boolean): ReactNode
}

/** The check of a device that the system guards: how to allow it comes first, where it is not allowed. */
export const GuardedCheck = ({ type, activate, tip, nextHandle, draw }: GuardedCheckProps) => {
  const t = useTexts()
  const [status, setStatus] = useState<'granted' | 'refused' | 'missing'>()
  const keep = (answer: string) =>
    setStatus((last) =>
      last === 'granted' || answer === 'granted' ? 'granted' : answer === 'unavailable' ? 'missing' : 'refused',
    )

  // biome-ignore lint/correctness/useExhaustiveDependencies: it asks at each arrival
  useEffect(() => {
    if (activate && status !== 'granted') permissions.request(type).then(keep)
  }, [activate])
  /** The system's own question takes the learner out of the app, too: only whoever went to the settings is looked after. */
  const stopWatching = useRef(() => {})
  useEffect(() => () => stopWatching.current(), [])
  const openSettings = async () => {
    try {
      await permissions.openSettings()
    } catch (error) {
      console.log('cannot open settings', error)
      return
    }
    stopWatching.current()
    stopWatching.current = onReturn(async () => {
      stopWatching.current()
      const answer = await permissions.check(type)
      keep(answer === 'granted' ? answer : await permissions.request(type))
    })
  }

  if (!status) return null
  if (status !== 'refused') {
    return (
      <>
        {draw(status === 'granted')}
        <Text style={styles.tip}>{t(tip)}</Text>
        <DeviceAnswerButtons onCheck={nextHandle} />
      </>
    )
  }
  const name = t(`deviceTest:${type}`)
  return (
    <>
      <View style={styles.card}>
        <Picture source={pictures[type]} style={styles.picture} />
        <Text bold style={styles.name}>
          {name}
        </Text>
        <Picture source={toAllow} style={styles.toAllow} />
      </View>
      <Text style={styles.hint}>
        {path.map((key, index) => (
          <Text key={key} style={index % 2 === 1 && styles.strong}>
            {t(key)}
          </Text>
        ))}
        <Text style={styles.strong}>{name + t('deviceTest:openSetting6')}</Text>
      </Text>
      <Button large title={t('deviceTest:goSetting')} style={styles.settings} onPress={openSettings} />
    </>
  )
}

const styles = StyleSheet.create({
  tip: { marginTop: size(28), color: theme.text_color_medium, fontSize: size(22), textAlign: 'center' },
  card: {
    width: size(560),
    height: size(150),
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(24),
    paddingHorizontal: size(32),
    borderRadius: size(24),
    backgroundColor: theme.fill_normal,
  },
  picture: { width: size(96), height: size(96) },
  name: { flex: 1, color: theme.text_color_strong, fontSize: theme.font_size_xxl },
  toAllow: { width: size(48), height: size(48) },
  hint: {
    width: size(720),
    marginTop: size(28),
    color: theme.text_color_normal,
    fontSize: theme.font_size_xl,
    lineHeight: size(32),
    textAlign: 'center',
  },
  strong: { color: theme.text_color_strong },
  settings: { marginTop: size(32) },
})
