import { StyleSheet, View } from 'react-native'
import { useTexts } from '@/i18n'
import { icons } from '../../components/icon'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { AddressDefaultStatus } from '../ids'
import type { MallAddress } from './addressModels'

type AddressLinesProps = {
  address: MallAddress
  /** What stands between province, city, district and the rest. */
  separator?: string
}

/** Who gets it, and where. */
export const AddressLines = ({ address, separator = '' }: AddressLinesProps) => {
  const t = useTexts()
  const { name, mobile, province, city, district, address: detail, isDefault } = address
  return (
    <View style={styles.lines}>
      <Text bold numberOfLines={1} style={styles.name}>
        {name}
        <Text style={GothamFont.normal}>{`\u00a0\u00a0${mobile ?? ''}`}</Text>
      </Text>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.place}>
          {[province, city, district, detail].join(separator)}
        </Text>
        {isDefault === AddressDefaultStatus.Yes && (
          <View style={styles.tag}>
            <Text style={styles.tagText}>{t('mall:default')}</Text>
          </View>
        )}
      </View>
    </View>
  )
}

export const AddAddressRow = ({ hasArrow = false, onPress }: { hasArrow?: boolean; onPress(): void }) => {
  const t = useTexts()
  return (
    <Touchable style={styles.add} onPress={onPress}>
      <View style={styles.plus}>
        <View style={styles.bar} />
        <View style={[styles.bar, styles.upright]} />
      </View>
      <Text style={styles.addText}>{t('mall:addAddress')}</Text>
      {hasArrow && <Picture source={icons.ic_arrow_right} style={styles.arrow} />}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  lines: { flex: 1, gap: size(10) },
  name: { color: theme.text_color_strong, fontSize: theme.font_size_xxl },
  line: { flexDirection: 'row', alignItems: 'center', gap: size(12) },
  place: { flexShrink: 1, color: theme.text_color_normal, fontSize: theme.font_size_lg },
  tag: { paddingHorizontal: size(8), paddingVertical: size(2), borderRadius: size(4), backgroundColor: theme.subPrimary },
  tagText: { color: '#007FB0', fontSize: theme.font_size_sm },
  add: { minHeight: size(96), flexDirection: 'row', alignItems: 'center', gap: size(16) },
  plus: {
    width: size(32),
    height: size(32),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size(16),
    backgroundColor: theme.brandPrimary,
  },
  bar: { position: 'absolute', width: size(16), height: size(3), borderRadius: size(2), backgroundColor: theme.fill_base },
  upright: { transform: [{ rotate: '90deg' }] },
  addText: { flex: 1, color: theme.text_color_strong, fontSize: theme.font_size_xl },
  arrow: { width: size(24), height: size(24) },
})
