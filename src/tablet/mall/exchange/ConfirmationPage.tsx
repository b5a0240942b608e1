import { useNavigation } from '@react-navigation/native'
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useFetch } from '@/core/useFetch'
import { canExpressArea } from '@/core/utils/account'
import { useTexts } from '@/i18n'
import place from '@/static/mall/icon_place.svg'
import { Alert, AlertType } from '../../components/alert'
import { icons } from '../../components/icon'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Toast } from '../../components/toast'
import { Touchable } from '../../components/touchable'
import type { Navigation } from '../../routes'
import { addressListModel, type MallAddress } from '../address/addressModels'
import { AddAddressRow, AddressLines } from '../address/parts'
import { FooterBar, footerHeight, MainButton } from '../FooterBar'
import { giftModel } from '../giftModels'
import { MallPage, MallPanel } from '../MallPage'
import { getShownAddress } from './details'
import { useConsent } from './useConsent'

const AddressRow = ({ address, onChoose }: { address?: MallAddress; onChoose(id: number): void }) => {
  const { navigate } = useNavigation<Navigation>()
  return (
    <View style={styles.address}>
      {address ? (
        <Touchable style={styles.addressRow} onPress={() => navigate('MyAddressPage', { changeAddressCallback: onChoose })}>
          <Picture source={place} style={styles.place} />
          <AddressLines address={address} />
          <Picture source={icons.ic_arrow_right} style={styles.arrow} />
        </Touchable>
      ) : (
        <AddAddressRow hasArrow onPress={() => navigate('NewAddressPage')} />
      )}
    </View>
  )
}

type ConfirmationPageProps = {
  title: string
  giftId: number
  /** What is ordered. */
  children: ReactNode
  /** Stands beside the button. */
  price?: ReactNode
  buttonTitle: string
  /** Asks for what has not been chosen yet. */
  missing?: string
  order(address: MallAddress): Promise<unknown>
}

/** The last look at an order: where it goes, and what it is. A parent has to agree. */
export const ConfirmationPage = (page: ConfirmationPageProps) => {
  const { title, giftId, children, price, buttonTitle, missing, order } = page
  const t = useTexts()
  const askParent = useConsent()
  const load = useFetch(async () => {
    await addressListModel.getAddressList(false)
    await giftModel.getGift(giftId)
  })
  const [addressId, setAddressId] = useState(0)
  const address = getShownAddress(addressListModel.use(), addressId)

  const confirm = () => {
    if (!address) return Toast.show(t('mall:addressTips'))
    if (!canExpressArea(address.province)) {
      const buttons = [{ text: t('mall:expressAlertConfirm') }]
      return Alert.show({ type: AlertType.Despair, content: t('mall:cannotExpressAlert'), buttons })
    }
    if (missing) return Toast.show(missing)
    askParent(() => order(address))
  }
  return (
    <MallPage title={title} load={load}>
      <MallPanel style={styles.panel}>
        <View style={styles.content}>
          <AddressRow address={address} onChoose={setAddressId} />
          {children}
          <Text style={styles.tip}>{t('mall:orderTip1')}</Text>
        </View>
      </MallPanel>
      <FooterBar>
        {price}
        <MainButton title={buttonTitle} onPress={confirm} />
      </FooterBar>
    </MallPage>
  )
}

const styles = StyleSheet.create({
  panel: { marginBottom: footerHeight + size(24) },
  content: { flex: 1, paddingHorizontal: size(80), paddingVertical: size(24) },
  address: { borderBottomWidth: theme.border_width_sm / 2, borderBottomColor: theme.border_color },
  addressRow: { minHeight: size(120), flexDirection: 'row', alignItems: 'center', gap: size(16) },
  place: { width: size(32), height: size(32) },
  arrow: { width: size(24), height: size(24) },
  tip: { marginTop: 'auto', color: theme.text_color_normal, fontSize: theme.font_size_md, textAlign: 'center' },
})
