/*
 * Puts together the mall's start page: the notice, the row of gifts and the buttons laid over
 * them. loadGifts fills the models, and the page passes on only the state of the load, as GiftList
 * reads the gifts from the model itself. The back button and the back key share goHome, so both
 * lead to HomePage.
 */
import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { FIREBASE_SCREEN_MALL } from '@/core/analytics'
import { coinModel } from '@/core/models/coinModel'
import { useFetch } from '@/core/useFetch'
import { useTexts } from '@/i18n'
import { useBackKey } from '../../components/popIn'
import { size } from '../../components/theme'
import { giftCreditModel, giftListModel } from '../giftModels'
import { BusinessEntityId } from '../ids'
import { MallPage } from '../MallPage'
import { ExpressTips } from './ExpressTips'
import { GiftList } from './GiftList'
import { NavButtons } from './NavButtons'

/** What each gift costs this learner is not waited for: it appears on the cards. */
const loadGifts = async () => {
  const [{ response }] = await Promise.all([giftListModel.getGiftList(BusinessEntityId.Cn), coinModel.getCoins()])
  // The ids come from the list's reply, which is why this request follows the other two instead of
  // running beside them.
  giftCreditModel.getGiftCredit((response.result ?? []).map(({ id = 0 }) => id))
}

const ExchangeMallPage = () => {
  const t = useTexts()
  const { popTo } = useNavigation<{ popTo(name: 'HomePage'): void }>()
  const load = useFetch(loadGifts)
  const goHome = () => popTo('HomePage')
  useBackKey(goHome)
  return (
    <View style={styles.page}>
      <MallPage title={t('mall:mallPageTitle')} onBack={goHome} firebaseScreen={FIREBASE_SCREEN_MALL}>
        <ExpressTips />
        <GiftList load={load} />
      </MallPage>
      <NavButtons style={styles.buttons} />
    </View>
  )
}

export default ExchangeMallPage

const styles = StyleSheet.create({
  page: { flex: 1 },
  buttons: { position: 'absolute', zIndex: 11, top: size(24), right: size(24) },
})
