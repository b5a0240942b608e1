import { StackActions, useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { useTexts } from '@/i18n'
import { showOverlay } from '../../components/overlay'
import type { Navigation, RouteParams } from '../../routes'
import { FooterPrice } from '../FooterBar'
import { type Choice, listOptions } from '../gift/choice'
import { SkuActionSheet } from '../gift/SkuActionSheet'
import { giftModel } from '../giftModels'
import { EventType } from '../labels'
import { OrderKind } from '../orders/MallOrderItem'
import { fillOnce } from '../orders/orderModels'
import { PriceTag } from '../PriceTag'
import { ConfirmationPage } from './ConfirmationPage'
import { describeChoice, findPreset } from './details'
import { exchangeOnce } from './exchangeModel'
import { ProductRow } from './ProductRow'

type Params = RouteParams['OrderDetailPage']
type NewExchange = Extract<Params, { orderId?: undefined }>
type FillIn = Extract<Params, { orderId: number }>

const inCoins = { price: 0 }

const ExchangeConfirmation = ({ productInfo, amount, name, attributeNames }: NewExchange) => {
  const t = useTexts()
  const { dispatch } = useNavigation()
  const { id, giftId, coin, logoUri } = productInfo
  return (
    <ConfirmationPage
      title={t('mall:exchangeConfirmPageTitle')}
      giftId={giftId}
      price={<FooterPrice coin={coin * amount} credit={inCoins} />}
      buttonTitle={t('mall:exchangeConfirm')}
      order={async (address) => {
        await exchangeOnce(address, { giftId, skuId: id, amount, options: attributeNames })
        dispatch(StackActions.replace('ExchangeResultPage', { showExpressBtn: true }))
      }}
    >
      <ProductRow logoUri={logoUri} name={name} amount={amount} option={attributeNames.join('-')}>
        <PriceTag coin={coin} credit={inCoins} />
      </ProductRow>
    </ConfirmationPage>
  )
}

/** An order that lacks an address, and perhaps a choice. */
const OrderCompletion = ({ productInfo, amount, name, orderId, eventTypeId }: FillIn) => {
  const t = useTexts()
  const navigation = useNavigation<Navigation>()
  const { giftId, logoUri } = productInfo
  const gift = giftModel.use((gifts) => gifts[giftId])
  const [chosen, setChosen] = useState<Choice>()
  const preset = gift && findPreset(productInfo, gift)
  const choice = preset ?? chosen
  const hasOptions = !!gift?.attributes?.length
  const names = gift && choice && listOptions(gift, choice).map(({ option }) => option)

  const openOptions = () => {
    if (!gift) return
    const sheet = showOverlay(
      <SkuActionSheet
        giftDetailInfo={gift}
        userCoinLeft={0}
        navigation={navigation}
        onConfirm={setChosen}
        chosenBefore={chosen}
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
      missing={hasOptions && !choice ? t('mall:propertyTips') : undefined}
      order={async (address) => {
        if (!gift) return
        await fillOnce(orderId, address, (!preset && names) || [], { giftId, ...describeChoice(gift, choice) })
        navigation.navigate('ExchangeResultPage')
      }}
    >
      <ProductRow
        logoUri={logoUri}
        name={name}
        amount={amount}
        option={hasOptions ? names?.join('-') : ''}
        onPress={hasOptions && !preset ? openOptions : undefined}
      >
        {kind && <OrderKind kind={kind.text} />}
      </ProductRow>
    </ConfirmationPage>
  )
}

const OrderDetailPage = (params: Params) =>
  params.orderId === undefined ? <ExchangeConfirmation {...params} /> : <OrderCompletion {...params} />

export default OrderDetailPage
