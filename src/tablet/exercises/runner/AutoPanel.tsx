/*
 * Lays a dark veil over the test and slides in a box with two switches, for recording and for
 * going on without a touch. It holds no settings itself: a switch calls the setter it was given,
 * the page's state changes, and the new value comes back through the props. A press on the veil
 * closes it, and nothing has to be confirmed, since a change counts at once.
 */
import { StyleSheet, View } from 'react-native'
import { getPrimaryColor } from '@/core/utils/looks'
import { useTexts } from '@/i18n'
import panelArrow from '@/static/test/panel_arrow.svg'
import { Picture } from '../../components/picture'
import { useLayer } from '../../components/popIn'
import { SlideIn } from '../../components/slideIn'
import { Switch } from '../../components/switch'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { testTheme } from '../testTheme'
import type { AutoSettings } from './useAutoSettings'

type SettingRowProps = { title: string; isOn: boolean; onChange(isOn: boolean): void; isAdultStyle: boolean }

/**
 * The switch shows what `isOn` says, so it moves for good when the owner of the setting takes the
 * change over. The title is also its label, because the visible text stands outside the switch.
 */
const SettingRow = ({ title, isOn, onChange, isAdultStyle }: SettingRowProps) => (
  <View style={styles.row}>
    <Text style={styles.title}>{title}</Text>
    <Switch
      value={isOn}
      onValueChange={onChange}
      onTintColor={getPrimaryColor(!isAdultStyle)}
      tintColor={theme.border_color}
      label={title}
    />
  </View>
)

type AutoPanelProps = { settings: AutoSettings; isAdultStyle: boolean; onHide(): void }

export const AutoPanel = ({ settings, isAdultStyle, onHide }: AutoPanelProps) => {
  const t = useTexts()
  const { autoRecord, setAutoRecord, autoNext, setAutoNext } = settings
  // The same `onHide` serves the layer and the veil, so there is a single way to close. The box is
  // a sibling of the veil, not its child, and a press on it does not reach the veil.
  const layer = useLayer(onHide)
  return (
    <View ref={layer} style={styles.layer} role="dialog" aria-modal>
      <Touchable style={styles.veil} activeOpacity={1} onPress={onHide} accessibilityLabel={t('spoken:close')} />
      <SlideIn y={size(40)} delay={100} duration={250} style={styles.panel}>
        <Picture source={panelArrow} style={styles.arrow} />
        <View style={styles.box}>
          <SettingRow title={t('test:autoRecord')} isOn={autoRecord} onChange={setAutoRecord} isAdultStyle={isAdultStyle} />
          <View style={styles.line} />
          <SettingRow title={t('test:autoNext')} isOn={autoNext} onChange={setAutoNext} isAdultStyle={isAdultStyle} />
          {autoNext && <Text style={styles.note}>{t('test:autoRecordTips')}</Text>}
        </View>
      </SlideIn>
    </View>
  )
}

/**
 * The panel's place is tied to the settings button. The button ends at 18 + 52 = 70 from the top,
 * and the panel begins at 80. The arrow's middle is 16 + 24 + 12 = 52 from the right, close to the
 * button's middle at 24 + 26 = 50. If one moves, the other must follow.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 30 },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)', cursor: 'auto' },
  panel: { position: 'absolute', top: size(80), right: size(16) },
  arrow: { alignSelf: 'flex-end', width: size(24), height: size(12), marginRight: size(24) },
  box: {
    width: size(308),
    paddingHorizontal: size(24),
    borderRadius: size(20),
    backgroundColor: testTheme.contentColor,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: size(76) },
  title: { flexShrink: 1, color: testTheme.text_color_strong, fontSize: theme.font_size_xl },
  line: { height: theme.border_width_sm, backgroundColor: theme.border_color },
  note: {
    marginTop: size(-8),
    marginBottom: size(24),
    color: testTheme.text_color_weak,
    fontSize: theme.font_size_md,
    lineHeight: size(22),
  },
})
