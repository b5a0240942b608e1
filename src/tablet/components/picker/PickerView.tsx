import { LinearGradient } from 'expo-linear-gradient'
import { useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { IS_DEV } from '@/core/config'
import { useTexts } from '@/i18n'
import { device } from '@/platform/device'
import { Button } from '../button'
import { useBackKey, usePopIn } from '../popIn'
import { size, theme } from '../theme'
import { Outside } from '../touchable'
import { getChosen, getColumns, type PickerData, type PickerValue } from './columns'
import { ITEM_HEIGHT, PickerColumn } from './PickerColumn'

export type PickerOptions = {
  pickerData: PickerData
  /** The first choice of each column; it may be shorter than there are columns. */
  selectedValue: PickerValue[]
  onPickerConfirm?(values: PickerValue[]): void
  isAdultStyle?: boolean
}

/** The wheels turn to their first choice before the panel comes. One wheel is soon ready, unoptimised code takes longer. */
const getDelay = (columns: number) => {
  if (columns === 1) return 200
  return IS_DEV && device.os === 'android' ? 1000 : 600
}

export const PickerView = ({
  pickerData,
  selectedValue,
  onPickerConfirm,
  isAdultStyle = false,
  onHide,
}: PickerOptions & { onHide(): void }) => {
  const t = useTexts()
  const [wanted, setWanted] = useState(selectedValue)
  const { ref, style, close } = usePopIn(onHide, { delay: getDelay(selectedValue.length) })

  useBackKey(close)

  const choose = (column: number, value: PickerValue) =>
    setWanted((last) => getChosen(pickerData, last).map((old, index) => (index === column ? value : old)))
  const confirm = () => {
    if (close()) onPickerConfirm?.(getChosen(pickerData, wanted))
  }

  const look = isAdultStyle ? adult : kid
  const columns = getColumns(pickerData, wanted)
  return (
    <View ref={ref} style={styles.layer} role="dialog" aria-modal>
      <Outside style={styles.backdrop} onPress={close} />
      <Animated.View style={[styles.panel, look.panel, style]}>
        <View style={styles.wheels}>
          {columns.map(({ items, value }, index) => (
            <PickerColumn
              key={index}
              items={items}
              value={value}
              label={`${index + 1} / ${columns.length}`}
              onChange={(next) => choose(index, next)}
            />
          ))}
          <View style={[styles.mask, styles.top]}>
            <LinearGradient colors={[theme.fill_base, 'rgba(255, 255, 255, 0.5)']} style={StyleSheet.absoluteFill} />
          </View>
          <View style={styles.band} />
          <View style={[styles.mask, styles.bottom]}>
            <LinearGradient colors={['rgba(255, 255, 255, 0.5)', theme.fill_base]} style={StyleSheet.absoluteFill} />
          </View>
        </View>
        <Button
          large={isAdultStyle ? 'adult' : true}
          title={t('common:confirm')}
          style={look.button}
          titleStyle={look.title}
          onPress={confirm}
        />
      </Animated.View>
    </View>
  )
}

const kid = StyleSheet.create({
  panel: { borderRadius: size(30) },
  button: { marginTop: size(43) },
  title: {},
})
const adult = StyleSheet.create({
  panel: { borderRadius: size(12) },
  button: { marginTop: size(61) },
  title: { fontSize: theme.font_size_lg },
})
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 100, alignItems: 'center', justifyContent: 'center' },
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.15)' },
  panel: {
    width: size(506),
    height: size(540),
    paddingTop: size(65),
    paddingBottom: size(40),
    paddingHorizontal: size(40),
    alignItems: 'center',
    backgroundColor: theme.fill_base,
  },
  wheels: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'center' },
  band: {
    position: 'absolute',
    top: 2 * ITEM_HEIGHT,
    width: '100%',
    height: ITEM_HEIGHT,
    borderTopWidth: theme.border_width_sm,
    borderBottomWidth: theme.border_width_sm,
    borderColor: theme.border_color,
    pointerEvents: 'none',
  },
  mask: { position: 'absolute', width: '100%', height: 2 * ITEM_HEIGHT, pointerEvents: 'none' },
  top: { top: 0 },
  bottom: { top: 3 * ITEM_HEIGHT },
})
