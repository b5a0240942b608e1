import { useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { groupStatusProductList } from '@/core/models/credits'
import { useAsyncLoad } from '@/core/useFetch'
import { useTexts } from '@/i18n'
import { FadingEdges } from '@/platform/fadingEdges'
import { EmptyPage, NetworkErrorPage, RetryLine, Spin } from '../../components/page'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { productListModel } from '../models/productModels'
import { ProductItem } from './ProductItem'
import { useBookingChanges } from './useBookingChanges'

/** What was bought. Packages of no more use come when they are asked for. */
export const ProductDetailsTab = () => {
  const t = useTexts()
  const changes = useBookingChanges()
  const { ready, loading, netError, onRetryFetch } = useAsyncLoad([changes], () => productListModel.getProductList())
  const products = productListModel.use((page) => page.result) ?? []
  const [showsEnded, setShowsEnded] = useState(false)
  const { normalShowData, hiddenData } = groupStatusProductList(products)

  /** What is on screen stays until the new has come, and when none does. */
  const isThere = useRef(false)
  isThere.current ||= ready

  if (!isThere.current && netError) return <NetworkErrorPage isAdultStyle navFixed onFetchData={onRetryFetch} />
  if (!isThere.current) return <Spin animating inside type="system" />
  if (!products.length) return <EmptyPage isAdultStyle emptyTitle={t('credit:noDetails')} />

  const hasValid = normalShowData.length > 0
  return (
    <FadingEdges end={size(24)}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {normalShowData.map((item) => (
          <ProductItem key={item.id} data={item} />
        ))}
        {!hasValid && !showsEnded && (
          <View style={styles.notice}>
            <EmptyPage isAdultStyle emptyTitle={t('credit:noValidDetails')} />
          </View>
        )}
        {hiddenData.length > 0 && !showsEnded && (
          <Touchable style={styles.link} onPress={() => setShowsEnded(true)}>
            <Text style={styles.linkText}>{t('credit:lookExpiredClass')}</Text>
          </Touchable>
        )}
        {showsEnded && hasValid && <Text style={styles.heading}>{t('credit:expiredClass')}</Text>}
        {showsEnded && hiddenData.map((item) => <ProductItem key={item.id} data={item} />)}
        {netError && !loading && <RetryLine onRetry={onRetryFetch} />}
      </ScrollView>
    </FadingEdges>
  )
}

const styles = StyleSheet.create({
  content: { paddingBottom: size(24) },
  notice: { height: size(300) },
  link: { alignSelf: 'center', padding: size(20) },
  linkText: { color: theme.adultPrimary, fontSize: size(15) },
  heading: { padding: size(20), color: theme.text_color_normal, fontSize: size(15), textAlign: 'center' },
})
