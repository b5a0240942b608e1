/*
 * Shows one order: the receiver, the parcel's number if there is one, and the gifts. The order is
 * fetched by id into orderDetailModel and read back from there, so the page redraws from the model
 * and not from the reply itself. The receiver and courier fields are split off for the blocks on
 * top, and the rest is handed to MallOrderItem, the same component that the list of orders uses.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { useFetch } from '@/core/useFetch'
import { useTexts } from '@/i18n'
import { copyText } from '@/platform/clipboard'
import courier from '@/static/mall/icon_courier.svg'
import place from '@/static/mall/icon_place.svg'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { Toast } from '../../components/toast'
import { Touchable } from '../../components/touchable'
import { MallPage, MallPanel } from '../MallPage'
import { MallOrderItem } from './MallOrderItem'
import { type MallOrder, orderDetailModel } from './orderModels'

/** Where an order goes, and with whom. */
const ExpressDetailPage = ({ id }: { id: number }) => {
  const t = useTexts()
  const load = useFetch(() => orderDetailModel.getOrderDetail(id))
  // Until the order has arrived there is no entry for its id, and the empty object leaves each
  // field undefined, which is why the type is Partial. The model is emptied when the learner
  // leaves, so this can also happen again later.
  const { name, mobile, address, company, expressNum, ...order }: Partial<MallOrder> =
    orderDetailModel.use((orders) => orders[id]) ?? {}
  // Only the parcel block calls this, and it is drawn only for a number that is not empty; the
  // fallback just satisfies the type. A copy that fails is logged and shows no toast.
  const copy = () =>
    copyText(expressNum ?? '')
      .then(() => Toast.show(t('mall:copySuccess')))
      .catch((error) => console.log('nothing copied, error=', error))
  // `!!expressNum` matters because React Native does not allow a bare string, even an empty one,
  // directly inside a View. The two no-break spaces keep the phone number from breaking away from
  // the end of the name. MallOrderItem gets no `onPress` here, so it is drawn as a plain view that
  // cannot be pressed.
  return (
    <MallPage title={t('mall:orderDetailTitle')}>
      <MallPanel load={load}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <View style={styles.block}>
            <Picture source={place} style={styles.icon} />
            <View style={styles.facts}>
              <Text bold style={styles.name}>
                {name}
                <Text style={GothamFont.normal}>{`\u00a0\u00a0${mobile ?? ''}`}</Text>
              </Text>
              <Text style={styles.address}>{address}</Text>
            </View>
          </View>
          {!!expressNum && (
            <View style={styles.block}>
              <Picture source={courier} style={styles.icon} />
              <View style={styles.facts}>
                <Text bold style={styles.company}>{`${company ?? ''}${t('mall:expressName')}`}</Text>
                <View style={styles.number}>
                  <Text style={styles.address}>
                    {`${t('mall:expressNum')}：`}
                    <Text style={GothamFont.bold}>{expressNum}</Text>
                  </Text>
                  <Touchable style={styles.copy} onPress={copy} hitSlop={size(12)}>
                    <Text style={styles.copyText}>{t('mall:copy')}</Text>
                  </Touchable>
                </View>
                <Text style={styles.tip}>{t('mall:orderDetailTip')}</Text>
              </View>
            </View>
          )}
          <MallOrderItem data={{ id, ...order }} />
        </ScrollView>
      </MallPanel>
    </MallPage>
  )
}

export default ExpressDetailPage

const styles = StyleSheet.create({
  content: { paddingHorizontal: size(80), paddingVertical: size(16) },
  block: {
    flexDirection: 'row',
    gap: size(16),
    paddingVertical: size(24),
    borderBottomWidth: theme.border_width_sm / 2,
    borderBottomColor: theme.border_color,
  },
  icon: { width: size(20), height: size(20), marginTop: size(6) },
  facts: { flex: 1, gap: size(10) },
  name: { color: theme.text_color_strong, fontSize: theme.font_size_xxl },
  address: { color: theme.text_color_medium, fontSize: theme.font_size_lg },
  company: { color: theme.text_color_strong, fontSize: size(22) },
  number: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  copy: {
    minWidth: size(54),
    height: size(24),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: size(8),
    borderWidth: theme.border_width_sm,
    borderColor: theme.text_color_disabled,
    borderRadius: size(12),
  },
  copyText: { color: theme.text_color_normal, fontSize: theme.font_size_sm },
  tip: { color: theme.text_color_weak, fontSize: theme.font_size_md },
})
