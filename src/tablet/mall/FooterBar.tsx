import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '../components/button'
import { size, theme } from '../components/theme'
import type { GiftCredit } from './giftModels'
import { PriceTag } from './PriceTag'

export const footerHeight = size(90)

/** What a purchase costs, and the way on, along the lower edge of the screen. */
export const FooterBar = ({ children }: { children: ReactNode }) => <View style={styles.bar}>{children}</View>

/** Nothing, until it is known. */
export const FooterPrice = (price: { coin: number; credit?: GiftCredit }) => <PriceTag {...price} oneLine style={styles.price} />

type MainButtonProps = { title: string; disabled?: boolean; onPress(): void }

export const MainButton = ({ title, disabled, onPress }: MainButtonProps) => (
  <Button
    title={title}
    style={[styles.button, disabled && styles.disabled]}
    backgroundColors={disabled ? undefined : []}
    disabled={disabled}
    onPress={onPress}
  />
)

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: footerHeight,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: size(48),
    backgroundColor: theme.fill_base,
    boxShadow: '0 -4px 16px rgba(138, 90, 0, 0.12)',
  },
  price: {
    height: size(54),
    marginRight: 'auto',
    paddingHorizontal: size(20),
    borderRadius: size(27),
    backgroundColor: '#FFF5D6',
  },
  button: { minWidth: size(220), height: size(60), paddingHorizontal: size(32), borderRadius: size(32) },
  disabled: { backgroundColor: theme.disabledColor },
})
