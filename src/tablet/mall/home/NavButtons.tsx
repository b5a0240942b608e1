/*
 * Lays out three picture buttons and the learner's coin balance in one row. The buttons come from
 * a constant table, and pressing one navigates to the page its entry names. The balance is read
 * from coinModel through a selector. Nothing here requests the coins, so the number is whatever
 * the model holds at that moment.
 */
import { useNavigation } from '@react-navigation/native'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { coinModel } from '@/core/models/coinModel'
import { useTexts } from '@/i18n'
import detail from '@/static/mall/icon_detail.svg'
import order from '@/static/mall/icon_order.svg'
import rule from '@/static/mall/icon_rule.svg'
import { icons } from '../../components/icon'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import type { Navigation } from '../../routes'

/**
 * `as const` keeps each title and page a literal type, so `t` and `navigate` are checked against
 * the known text keys and routes. A misspelt page then fails to compile. The page also serves as
 * the React key, so no page may appear twice.
 */
const buttons = [
  { picture: rule, title: 'mall:rule', page: 'ExchangeRulesPage' },
  { picture: detail, title: 'mall:detail', page: 'RewardDetailPage' },
  { picture: order, title: 'mall:order', page: 'ExpressInfoPage' },
] as const

/** The ways to the mall's other pages, and what the learner can spend. */
export const NavButtons = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const t = useTexts()
  const { navigate } = useNavigation<Navigation>()
  // May be undefined while the model has no balance; `left || 0` below then shows 0.
  const left = coinModel.use(({ totalLeft }) => totalLeft)
  return (
    <View style={[styles.row, style]}>
      {buttons.map(({ picture, title, page }) => (
        <Touchable key={page} style={styles.button} onPress={() => navigate(page)}>
          <Picture source={picture} style={styles.picture} />
          <Text bold style={styles.title}>
            {t(title)}
          </Text>
        </Touchable>
      ))}
      <View style={styles.balance}>
        <Picture source={icons.ic_coin} style={styles.coin} />
        <Text style={[styles.amount, GothamFont.bold]} testID="balance">
          {left || 0}
        </Text>
      </View>
    </View>
  )
}

/**
 * With `box-none` the row itself takes no touches, so whatever lies behind its gaps stays
 * reachable, while the buttons inside still react.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: size(16), pointerEvents: 'box-none' },
  button: { minWidth: size(54), alignItems: 'center' },
  picture: { width: size(54), height: size(54) },
  title: { marginTop: size(2), color: '#8A5A00', fontSize: theme.font_size_md },
  balance: {
    minWidth: size(116),
    height: size(54),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: size(14),
    borderRadius: size(27),
    backgroundColor: theme.fill_base,
  },
  coin: { width: size(30), height: size(30), marginRight: size(8) },
  amount: { color: '#C98500', fontSize: theme.font_size_xl },
})
