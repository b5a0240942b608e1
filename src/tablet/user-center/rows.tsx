import { type ReactNode, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { clearFilesCache, getFilesSize } from '@/core/files/cache'
import { getPrimaryColor } from '@/core/utils'
import arrow from '@/static/user-center/arrow.svg'
import { CoverCircleSpin } from '../components/coverCircleSpin'
import { Picture, type PictureSource } from '../components/picture'
import { Switch } from '../components/switch'
import { Text } from '../components/text'
import { size, theme } from '../components/theme'
import { Touchable } from '../components/touchable'

type RowProps = {
  title: string
  /** Children see it before the title. */
  icon?: PictureSource
  /** Small print below the title. */
  hint?: string
  topSeparator?: boolean
  isAdultStyle: boolean
}

const RowBox = ({ title, icon, hint, topSeparator, isAdultStyle, children }: RowProps & { children: ReactNode }) => (
  <View style={[styles.row, isAdultStyle && styles.adultRow, topSeparator && styles.separated]}>
    {icon && !isAdultStyle && <Picture source={icon} style={styles.icon} />}
    <View style={styles.titles}>
      <Text style={[styles.title, isAdultStyle && styles.adultTitle]}>{title}</Text>
      {!!hint && <Text style={styles.hint}>{hint}</Text>}
    </View>
    {children}
  </View>
)

type ButtonRowProps = RowProps & { value?: string; hasArrow?: boolean; onPress?(): void }

/** A line to press, with what it stands at. */
export const ButtonRow = ({ value, hasArrow = true, onPress, ...row }: ButtonRowProps) => (
  <Touchable onPress={onPress}>
    <RowBox {...row}>
      {!!value && <Text style={styles.value}>{value}</Text>}
      {hasArrow && <Picture source={arrow} style={styles.arrow} />}
    </RowBox>
  </Touchable>
)

type SwitchRowProps = RowProps & { isOn: boolean; onChange(): void }

export const SwitchRow = ({ isOn, onChange, ...row }: SwitchRowProps) => (
  <RowBox {...row}>
    <Switch
      value={isOn}
      onValueChange={onChange}
      onTintColor={getPrimaryColor(!row.isAdultStyle)}
      tintColor={theme.border_color}
      label={row.title}
    />
  </RowBox>
)

/** Shows how much can be cleared away, and clears it. */
export const ClearCacheRow = (row: RowProps) => {
  const [size, setSize] = useState(0)
  useEffect(() => {
    getFilesSize().then(setSize)
  }, [])

  const clear = async () => {
    CoverCircleSpin.show()
    const startedAt = Date.now()
    await clearFilesCache()
    setSize(0)
    // A tick that comes at once looks as if nothing had been done.
    const isQuick = Date.now() - startedAt < 2000
    setTimeout(CoverCircleSpin.showTick, isQuick ? 1200 : 0)
  }
  return <ButtonRow {...row} value={`${size}M`} onPress={clear} />
}

const styles = StyleSheet.create({
  row: { minHeight: size(68), flexDirection: 'row', alignItems: 'center', paddingVertical: size(10) },
  adultRow: { minHeight: size(58) },
  separated: { borderTopWidth: size(1), borderTopColor: theme.line_color },
  icon: { width: size(40), height: size(40), marginRight: size(16) },
  titles: { flex: 1 },
  title: { color: theme.text_color_medium, fontSize: theme.font_size_xl },
  adultTitle: { fontSize: theme.font_size_lg },
  hint: { marginTop: size(4), color: theme.text_color_normal, fontSize: theme.font_size_sm },
  value: { marginLeft: size(16), color: theme.text_color_normal, fontSize: theme.font_size_lg },
  arrow: { width: size(24), height: size(24), marginLeft: size(6) },
})
