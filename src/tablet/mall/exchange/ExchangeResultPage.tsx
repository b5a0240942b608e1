import { type NavigationAction, StackActions, useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { useTexts } from '@/i18n'
import exchanged from '@/static/mall/exchanged.svg'
import { Button } from '../../components/button'
import { Picture } from '../../components/picture'
import { useBackKey } from '../../components/popIn'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { MallPage, MallPanel } from '../MallPage'

/** `showExpressBtn`: a gift has been exchanged. Without it, an order got the details that it lacked. */
const ExchangeResultPage = ({ showExpressBtn = false }: { showExpressBtn?: boolean }) => {
  const t = useTexts()
  const { dispatch, isFocused, getState } = useNavigation()
  /** A second press would take another page away. */
  const go = (action: NavigationAction) => {
    if (isFocused()) dispatch(action)
  }
  const leave = () => {
    const isFromMall = getState()?.routes.some(({ name }) => name === 'ExchangeMallPage')
    if (isFromMall) return go(StackActions.popTo('ExchangeMallPage'))
    // Below lies the gift, or the form and the list of orders, which still shows the order as it was.
    go(StackActions.pop(showExpressBtn ? 2 : 3))
  }
  useBackKey(leave)
  return (
    <MallPage title={t('mall:exchangeResultPageTitle')} onBack={leave}>
      <MallPanel>
        <View style={styles.content}>
          <Picture source={exchanged} style={styles.picture} />
          <Text style={styles.tip}>{t('mall:orderTip2')}</Text>
          <View style={styles.buttons}>
            <Button
              large
              title={t('mall:backToMall')}
              style={showExpressBtn && styles.secondary}
              titleStyle={showExpressBtn && styles.secondaryText}
              onPress={leave}
            />
            {showExpressBtn && (
              <Button large title={t('mall:orderExpress')} onPress={() => go(StackActions.replace('ExpressInfoPage'))} />
            )}
          </View>
        </View>
      </MallPanel>
    </MallPage>
  )
}

export default ExchangeResultPage

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: size(350), height: size(260) },
  tip: { marginTop: size(24), color: theme.text_color_normal, fontSize: theme.font_size_xl },
  buttons: { flexDirection: 'row', gap: size(32), marginTop: size(64) },
  secondary: { backgroundColor: theme.button_secondary_color },
  secondaryText: { color: '#007FB0' },
})
