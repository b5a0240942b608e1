import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useTexts } from '@/i18n'
import { icons } from '../components/icon'
import { Picture } from '../components/picture'
import { Text } from '../components/text'
import { GothamFont, size, theme } from '../components/theme'
import type { GiftCredit } from './giftModels'
import { getCreditName } from './labels'

type PriceTagProps = {
  coin: number
  /** Says whether coins or lessons are asked for. Without it nothing shows: the price is not known. */
  credit?: GiftCredit
  /** The name of the lessons stands before their number instead of above it. */
  oneLine?: boolean
  style?: StyleProp<ViewStyle>
}

/** What a gift costs: coins, or lessons. */
export const PriceTag = ({ coin, credit, oneLine = false, style }: PriceTagProps) => {
  const t = useTexts()
  if (credit?.price === 0)
    return (
      <View style={[styles.line, style]}>
        <Picture source={icons.ic_coin} style={styles.coin} />
        <Text style={[styles.price, GothamFont.bold]}>{coin}</Text>
      </View>
    )
  if (!credit || !(credit.price > 0)) return null
  return (
    <View style={[oneLine ? styles.line : styles.stack, style]}>
      <Text bold style={[styles.name, oneLine && styles.beside]}>
        {t(getCreditName(credit.roomTypeId))}
      </Text>
      <Text style={[styles.price, GothamFont.bold]}>{` x${credit.price}`}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  stack: { alignItems: 'flex-end' },
  coin: { width: size(30), height: size(30), marginRight: size(8) },
  price: { color: '#C98500', fontSize: theme.font_size_xxl },
  name: { color: '#C98500', fontSize: theme.font_size_md },
  beside: { fontSize: theme.font_size_xl },
})
