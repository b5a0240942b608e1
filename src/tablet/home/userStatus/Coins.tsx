import { useNavigation } from '@react-navigation/native'
import { type Ref, useEffect, useRef, useState } from 'react'
import { Animated, Easing, StyleSheet, type View } from 'react-native'
import { useIsLoggedIn } from '@/core/account/useLogin'
import { deviceBus } from '@/core/events'
import { coinModel } from '@/core/models/coinModel'
import { countryIsCn } from '@/i18n'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import type { Navigation } from '../../routes'
import { CoinIcon } from './CoinIcon'
import { countUp } from './countUp'

/** Apart from the rest, since it is drawn anew at every step. */
const CoinCount = () => {
  const total = coinModel.use((coins) => coins.totalLeft) ?? 0
  const [shown, setShown] = useState(0)
  const last = useRef(0)
  useEffect(() => {
    const counting = setInterval(() => {
      last.current = countUp(last.current, total)
      setShown(last.current)
      if (last.current === total) clearInterval(counting)
    }, 20)
    return () => clearInterval(counting)
  }, [total])
  return (
    <Text bold style={styles.count} testID="coins">
      {shown}
    </Text>
  )
}

/** Shrinks the coin for a moment and lets it spring back whenever coins have flown in. */
const useBounce = () => {
  const bounce = useRef(new Animated.Value(0)).current
  useEffect(() => {
    const spring = { toValue: 10, duration: 300, easing: Easing.elastic(1.2), useNativeDriver: true }
    return deviceBus.on('EVENT_HOME_COIN_ANIMATED', () => {
      bounce.setValue(0)
      Animated.timing(bounce, spring).start()
    })
  }, [bounce])
  return { transform: [{ scale: bounce.interpolate({ inputRange: [0, 5, 10], outputRange: [1, 0.5, 1] }) }] }
}

type CoinsProps = { coinRef: Ref<View>; onLayout(): void }

/** What the learner has earned. Where the school has a shop, it leads there. */
export const Coins = ({ coinRef, onLayout }: CoinsProps) => {
  const { navigate } = useNavigation<Navigation>()
  const isLoggedIn = useIsLoggedIn()
  const bounce = useBounce()
  return (
    <Touchable
      style={styles.coins}
      disabled={!countryIsCn()}
      onPress={() => navigate(isLoggedIn ? 'ExchangeMallPage' : 'LoginPage')}
      onLayout={onLayout}
    >
      <CoinIcon coinRef={coinRef} style={bounce} />
      <CoinCount />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  coins: {
    minWidth: size(126),
    height: size(40),
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: size(20),
    backgroundColor: '#FFF5D6',
  },
  count: { flex: 1, paddingHorizontal: size(10), color: '#C98500', fontSize: theme.font_size_xl, textAlign: 'center' },
})
