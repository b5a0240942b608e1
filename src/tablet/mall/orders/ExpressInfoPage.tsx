/*
 * Lists the learner's orders page by page, each as a pressable row. loadOrders passes over orders
 * of kinds that are not to be shown, and usePages collects what it returns. Pressing a row leads
 * either to the form that completes the order or to its details, depending on its status.
 */
import { useNavigation } from '@react-navigation/native'
import { uniqBy } from 'es-toolkit'
import { FlatList, StyleSheet } from 'react-native'
import { usePages } from '@/core/usePages'
import { useTexts } from '@/i18n'
import { RetryLine } from '../../components/page'
import { size } from '../../components/theme'
import type { Navigation } from '../../routes'
import { EmptyView } from '../EmptyView'
import { OrderStatus } from '../ids'
import { MallPage, MallPanel } from '../MallPage'
import { loadOrders } from './listOrders'
import { MallOrderItem } from './MallOrderItem'
import type { MallOrder } from './orderModels'

/** What the learner gets sent. */
const ExpressInfoPage = () => {
  const t = useTexts()
  const { navigate } = useNavigation<Navigation>()
  // What remains in `load` is the state of the loading as a whole and goes to the panel; a further
  // page that failed is handled apart, by the retry line under the list.
  const { items, loadMore, hasMoreFailed, ...load } = usePages(loadOrders)

  // Only an order with status ToFill and at least one gift opens OrderDetailPage, which is given
  // the first gift. A ToFill order with no gifts goes to ExpressDetailPage like the others.
  const open = ({ id, status, eventTypeId, expressGifts: [gift] = [] }: MallOrder) => {
    if (status !== OrderStatus.ToFill || !gift) return navigate('ExpressDetailPage', { id })
    const { name, amount } = gift
    navigate('OrderDetailPage', { productInfo: gift, name, amount, attributeNames: [], orderId: id, eventTypeId })
  }
  return (
    <MallPage title={t('mall:orderExpressTitle')}>
      <MallPanel load={load}>
        {items.length ? (
          <FlatList
            // An order made meanwhile moves the last one of a page onto the next.
            data={uniqBy(items, ({ id }) => id)}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item }) => <MallOrderItem data={item} border onPress={() => open(item)} />}
            onEndReached={loadMore}
            ListFooterComponent={hasMoreFailed ? <RetryLine onRetry={loadMore} /> : null}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.list}
          />
        ) : (
          <EmptyView title={t('mall:orderEmptyTip')} />
        )}
      </MallPanel>
    </MallPage>
  )
}

export default ExpressInfoPage

const styles = StyleSheet.create({ list: { paddingHorizontal: size(80), paddingVertical: size(16) } })
