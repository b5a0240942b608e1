import { StackActions, useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { coinModel } from '@/core/models/coinModel'
import { useTexts } from '@/i18n'
import { showOverlay } from '../../components/overlay'
import type { Navigation, RouteParams } from '../../routes'
import { FooterPrice } from '../FooterBar'
import { SkuActionSheet } from '../gift/SkuActionSheet'
import { type GiftAttributeOption, giftModel } from '../giftModels'
import { EventType } from '../labels'
import { OrderKind } from '../orders/MallOrderItem'
import { orderDetailModel } from '../orders/orderModels'
import { PriceTag } from '../PriceTag'
import { ConfirmationPage } from './ConfirmationPage'
import { describeOption, findPresetOption } from './details'
import { exchangeModel } from './exchangeModel'
import { ProductRow } from './ProductRow'

type Params = RouteParams['OrderDetailPage']
type NewExchange = Extract<Params, { orderId?: undefined }>
type FillIn = Extract<Params, { orderId: number }>

const inCoins = { price: 0 }

const ExchangeConfirmation = ({ productInfo, amount, name, attributeNames }: NewExchange) => {
  const t = useTexts()
  const { dispatch, isFocused } = useNavigation()
  const { id, giftId, coin, logoUri } = productInfo
  return (
    <ConfirmationPage
      title={t('mall:exchangeConfirmPageTitle')}
      giftId={giftId}
      price={<FooterPrice coin={coin * amount} credit={inCoins} />}
      buttonTitle={t('mall:exchangeConfirm')}
      isOrdering={exchangeModel.exchange.useLoading()}
      order={async (address) => {
        await exchangeModel.exchange(address.id, giftId, id, amount)
        coinModel.getCoins()
        // Whoever did not wait is on another page by now.
        if (isFocused()) dispatch(StackActions.replace('ExchangeResultPage', { showExpressBtn: true }))
      }}
    >
      <ProductRow logoUri={logoUri} name={name} amount={amount} option={attributeNames.join('-')}>
        <PriceTag coin={coin} credit={inCoins} />
      </ProductRow>
    </ConfirmationPage>
  )
}

/** An order that lacks an address, and perhaps an option. */
const OrderCompletion = ({ productInfo, amount, name, orderId, eventTypeId }: FillIn) => {
  const t = useTexts()
  const navigation = useNavigation<Navigation>()
  const { giftId, logoUri } = productInfo
  const gift = giftModel.use((gifts) => gifts[giftId])
  const [chosen, setChosen] = useState<GiftAttributeOption>()
  const preset = gift && findPresetOption(productInfo, gift)
  const option = preset ?? chosen
  const hasOptions = !!gift?.attributes?.length

  const openOptions = () => {
    if (!gift) return
    const sheet = showOverlay(
      <SkuActionSheet
        giftDetailInfo={gift}
        userCoinLeft={0}
        navigation={navigation}
        onlyAttributes
        onConfirm={setChosen}
        selectedSkuId={option?.id}
        onClose={() => sheet.destroy()}
      />,
    )
  }
  const kind = eventTypeId ? EventType[eventTypeId] : undefined
  return (
    <ConfirmationPage
      title={t('mall:infoConfirmTitle')}
      giftId={giftId}
      buttonTitle={t('mall:infoConfirm')}
      missing={hasOptions && !option ? t('mall:propertyTips') : undefined}
      isOrdering={orderDetailModel.fillOrderDetail.useLoading()}
      order={async (address) => {
        if (!gift) return
        await orderDetailModel.fillOrderDetail(orderId, { giftId, addressId: address.id, ...describeOption(gift, option) })
        if (navigation.isFocused()) navigation.navigate('ExchangeResultPage')
      }}
    >
      <ProductRow
        logoUri={logoUri}
        name={name}
        amount={amount}
        option={hasOptions ? option?.option : ''}
        onPress={hasOptions && !preset ? openOptions : undefined}
      >
        {kind && <OrderKind text={kind.text} />}
      </ProductRow>
    </ConfirmationPage>
  )
}

const OrderDetailPage = (params: Params) =>
  params.orderId === undefined ? <ExchangeConfirmation {...params} /> : <OrderCompletion {...params} />

export default OrderDetailPage
