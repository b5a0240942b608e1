/*
 * Shows one gift with its pictures, facts and price, and a footer with the exchange button.
 * loadGift fills the models, and the page reads gift and credit back from them by id.
 * usePictureSizes keeps the content transparent until each picture has reported or its time limit
 * is over. The button then goes one of two ways: a gift paid with coins opens SkuActionSheet, one
 * paid with lessons only shows an alert.
 */
import { useNavigation } from '@react-navigation/native'
import { ScrollView, StyleSheet, View } from 'react-native'
import { coinModel } from '@/core/models/coinModel'
import { useFetch } from '@/core/useFetch'
import { getWholeUrl } from '@/core/utils/url'
import { useTexts } from '@/i18n'
import { Alert } from '../../components/alert'
import { ImagePlaceholder } from '../../components/imagePlaceholder'
import { showOverlay } from '../../components/overlay'
import { Text } from '../../components/text'
import { screenScale, size, theme } from '../../components/theme'
import type { Navigation } from '../../routes'
import { FooterBar, FooterPrice, MainButton } from '../FooterBar'
import { type GiftCredit, type GiftDetail, giftCreditModel, giftModel } from '../giftModels'
import { MallPage } from '../MallPage'
import { PriceTag } from '../PriceTag'
import { SkuActionSheet } from './SkuActionSheet'
import { usePictureSizes } from './usePictureSizes'

const pictureWidth = Math.floor(924 * screenScale)

const ExchangeButton = ({ gift, credit }: { gift: GiftDetail; credit?: GiftCredit }) => {
  const t = useTexts()
  const navigation = useNavigation<Navigation>()
  // A balance that is not known yet counts as 0, so a gift paid with coins stays disabled until
  // there is one.
  const coins = coinModel.use(({ totalLeft }) => totalLeft) ?? 0
  // A missing credit is not 0, so this is false without one. The button is then disabled as well,
  // because credit?.afford is missing too.
  const costsCoins = credit?.price === 0
  // The test for more than 0 matters for a gift of 0 coins: with an empty balance 0 >= 0 would let
  // it through. A balance of 650 is enough for a gift of 650.
  const canAfford = costsCoins ? coins > 0 && coins >= gift.coin : !!credit?.afford

  // The sheet gets gift, credit and balance as they are at the press; later changes in the models
  // do not reach this element. onClose refers to sheet, so it may run only after showOverlay has
  // returned.
  const openSheet = () => {
    const sheet = showOverlay(
      <SkuActionSheet
        giftDetailInfo={gift}
        giftCreditData={credit}
        userCoinLeft={coins}
        navigation={navigation}
        onClose={() => sheet.destroy()}
      />,
    )
  }
  const sendToParents = () =>
    Alert.show({ content: t('mall:creditExchangeAlert'), buttons: [{ text: t('mall:expressAlertConfirm') }] })

  const lacking = costsCoins ? 'mall:balanceLacking' : 'mall:creditLacking'
  return (
    <MainButton
      title={t(canAfford ? 'mall:exchange' : lacking)}
      disabled={!canAfford}
      onPress={costsCoins ? openSheet : sendToParents}
    />
  )
}

/** What it costs and what the learner has may have changed since the mall was opened. The gift shows without them, too. */
const loadGift = async (id: number) => {
  // Only a failing getGift makes the whole load fail, as allSettled never rejects. The other two
  // are still waited for, so a slow balance holds the page back.
  await Promise.all([giftModel.getGift(id), Promise.allSettled([coinModel.getCoins(), giftCreditModel.getGiftCredit([id])])])
}

/** One gift with all its pictures. */
const GiftDetailPage = ({ id }: { id: number }) => {
  const t = useTexts()
  const load = useFetch(() => loadGift(id))
  const gift = giftModel.use((gifts) => gifts[id])
  const credit = giftCreditModel.use((credits) => credits[id])
  // The model may still hold this gift from an earlier visit. It is held back until the load is
  // ready, so that old prices are not offered.
  const shown = load.ready ? gift : undefined
  const mainPicture = shown?.logoUri
  const details = (shown?.descriptions ?? []).map(({ uri }) => uri)
  // While nothing is shown the list is empty and counts as measured, so the load alone decides.
  // The time limit starts with the first picture in the list.
  const { isMeasured, getShape, measure } = usePictureSizes(mainPicture ? [mainPicture, ...details] : details)

  // A picture that fails is measured too and gets the usual shape; without onError it would hold
  // the page until the time limit. One of 924 by 1848 has the shape 2 and is drawn twice as high
  // as wide. map passes the index as key, so a uri may occur twice among the details.
  const drawPicture = (uri: string, index?: number) => (
    <ImagePlaceholder
      key={index}
      source={{ uri: getWholeUrl(uri) }}
      placeholderStyle={styles.placeholder}
      style={{ width: pictureWidth, height: pictureWidth * getShape(uri) }}
      // A browser would leave those below the window's edge for later, and the page waits for all of them.
      loading="eager"
      onLoad={measure(uri)}
      onError={measure(uri)}
    />
  )
  // The content is in the tree at opacity 0 while it is measured, because only pictures that are
  // rendered can report a size.
  return (
    <MallPage title={t('mall:giftPageTitle')} load={{ ...load, loading: load.loading || !isMeasured }}>
      {shown && (
        <View style={[styles.page, !isMeasured && styles.hidden]}>
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
            <View style={styles.card}>
              {!!mainPicture && drawPicture(mainPicture)}
              <View style={styles.facts}>
                <View style={styles.words}>
                  <Text bold style={styles.name}>
                    {shown.name}
                  </Text>
                  <Text style={styles.description}>{shown.description}</Text>
                </View>
                <PriceTag coin={shown.coin} credit={credit} />
              </View>
              <View style={styles.heading}>
                <View style={styles.line} />
                <Text bold style={styles.headingText}>
                  {t('mall:giftPageTitle')}
                </Text>
                <View style={styles.line} />
              </View>
              {details.map(drawPicture)}
            </View>
          </ScrollView>
          <FooterBar>
            <FooterPrice coin={shown.coin} credit={credit} />
            <ExchangeButton gift={shown} credit={credit} />
          </FooterBar>
        </View>
      )}
    </MallPage>
  )
}

export default GiftDetailPage

const styles = StyleSheet.create({
  page: { flex: 1 },
  hidden: { opacity: 0, pointerEvents: 'none' },
  // The footer covers no picture.
  content: { alignItems: 'center', paddingTop: size(8), paddingBottom: size(130) },
  card: { alignItems: 'center', overflow: 'hidden', paddingBottom: size(46), ...theme.panel },
  placeholder: { width: pictureWidth / 5 },
  facts: { width: pictureWidth, flexDirection: 'row', alignItems: 'center', padding: size(32) },
  words: { flex: 1, gap: size(8) },
  name: { color: theme.text_color_strong, fontSize: size(30) },
  description: { color: theme.text_color_normal, fontSize: theme.font_size_xl },
  heading: { flexDirection: 'row', alignItems: 'center', gap: size(20), paddingVertical: size(24) },
  line: { width: size(60), height: size(1), backgroundColor: theme.faint_color },
  headingText: { color: theme.text_color_medium, fontSize: theme.font_size_xl },
})
