import { StyleSheet, View } from 'react-native'
import { useTexts } from '@/i18n'
import accountCode from '@/static/code/account.svg'
import broken from '@/static/device-test/broken.svg'
import works from '@/static/device-test/works.svg'
import { Button } from '../components/button'
import { Picture } from '../components/picture'
import { RichText, Text } from '../components/text'
import { size, theme } from '../components/theme'
import { devices } from './devices'
import type { DeviceResults } from './deviceTestModel'

export type CheckProps = {
  /** Its step is the current one. */
  activate: boolean
  nextHandle(value: 0 | 1): void
}

/** Which device is being checked, and how the ones before it did. */
export const DeviceTestProgress = ({ checking, result }: { checking: number; result: DeviceResults }) => {
  const t = useTexts()
  return (
    <View style={styles.progress}>
      <View style={styles.line}>
        <View style={[styles.done, { width: `${50 * checking}%` }]} />
      </View>
      {devices.map(({ check, on, off }, index) => (
        <View key={check} style={styles.device}>
          <Picture source={index <= checking ? on : off} style={styles.icon} />
          <Text style={[styles.name, index > checking && styles.later]}>{t(check)}</Text>
          <View style={styles.state}>
            {index === checking && <Text style={styles.checking}>{t('deviceTest:checking')}</Text>}
            {index < checking && <Picture source={result[index] ? works : broken} style={styles.mark} />}
          </View>
        </View>
      ))}
    </View>
  )
}

export const DeviceAnswerButtons = ({ onCheck }: { onCheck(value: 0 | 1): void }) => {
  const t = useTexts()
  return (
    <View style={styles.answers}>
      <Button
        title={t('deviceTest:cannot')}
        titleStyle={styles.noTitle}
        style={[styles.answer, styles.no]}
        onPress={() => onCheck(0)}
      />
      <Button title={t('deviceTest:can')} style={[styles.answer, styles.yes]} onPress={() => onCheck(1)} />
    </View>
  )
}

/** Whom to ask about a device that does not work. */
export const DeviceHelpSection = () => {
  const t = useTexts()
  const strong = { style: styles.strong }
  return (
    <View style={styles.help}>
      <Text style={styles.helpText}>{t('deviceTest:helpTip1')}</Text>
      <RichText
        style={styles.helpText}
        text={t('deviceTest:helpTip2', { contact: t('deviceTest:helpTip3'), contactMenu: t('deviceTest:helpTip4') })}
        marks={[strong, strong]}
      />
      <Picture source={accountCode} style={styles.code} />
    </View>
  )
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const
const styles = StyleSheet.create({
  progress: { flexDirection: 'row', width: size(720), marginTop: size(40) },
  line: {
    position: 'absolute',
    top: size(30),
    left: size(120),
    right: size(120),
    height: size(4),
    borderRadius: size(2),
    backgroundColor: theme.border_color,
  },
  done: { height: '100%', borderRadius: size(2), backgroundColor: theme.brandPrimary },
  device: { flex: 1, alignItems: 'center' },
  icon: { width: size(64), height: size(64) },
  name: { marginTop: size(10), color: theme.text_color_medium, fontSize: theme.font_size_lg, textAlign: 'center' },
  later: { color: theme.text_color_disabled },
  state: { height: size(32), marginTop: size(6), ...centred },
  checking: { color: theme.text_color_normal, fontSize: theme.font_size_md },
  mark: { width: size(28), height: size(28) },
  answers: { flexDirection: 'row', gap: size(32), marginTop: size(32) },
  answer: { width: size(200), height: size(64), borderRadius: size(32) },
  yes: { backgroundColor: theme.brandPrimary },
  no: { backgroundColor: theme.subPrimary },
  noTitle: { color: theme.brandPrimary },
  help: { alignItems: 'center', gap: size(10) },
  helpText: { color: theme.text_color_normal, fontSize: theme.font_size_lg, lineHeight: size(28), textAlign: 'center' },
  strong: { color: theme.text_color_strong },
  code: { width: size(140), height: size(140), marginTop: size(12) },
})
