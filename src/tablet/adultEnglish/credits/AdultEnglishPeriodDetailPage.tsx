import { useState } from 'react'
import { FlatList, StyleSheet } from 'react-native'
import { useFetch } from '@/core/useFetch'
import { useTexts } from '@/i18n'
import { BasePage } from '../../components/page'
import { size, theme } from '../../components/theme'
import { type ProductRecord, productWithChildModel } from '../models/productModels'
import { ProductItem } from './ProductItem'

type PeriodDetailProps = { id: number; useLimitVip?: boolean; status?: number }

/** A lesson package and its parts, which last as long as the whole and stand like it. */
const AdultEnglishPeriodDetailPage = ({ id, useLimitVip, status = 0 }: PeriodDetailProps) => {
  const t = useTexts()
  const [rows, setRows] = useState<ProductRecord[]>([])
  const { loading, ready, netError, onRetryFetch } = useFetch(
    () => productWithChildModel.getProductWithChild(id),
    ({ response: { childStudentProducts, ...main } }) => {
      const { validStartAt, validFinishAt } = main
      const parts = (childStudentProducts ?? []).map((part) => ({ ...part, validStartAt, validFinishAt, useLimitVip, status }))
      setRows([{ ...main, useLimitVip }, ...parts])
    },
  )
  return (
    <BasePage
      isAdultStyle
      backgroundProps={{ color: theme.line_color }}
      navBarProps={{ title: t('credit:details'), fixed: false, style: styles.bar }}
      showSpin={loading}
      showNetError={netError}
      onRetryFetchData={onRetryFetch}
      showContent={ready}
    >
      <FlatList
        data={rows}
        keyExtractor={({ productId, mainProductId }) => String(productId || mainProductId)}
        showsVerticalScrollIndicator={false}
        style={styles.panel}
        renderItem={({ item }) => <ProductItem data={item} isChildrenProduct />}
      />
    </BasePage>
  )
}
export default AdultEnglishPeriodDetailPage

const styles = StyleSheet.create({
  bar: { backgroundColor: theme.fill_base },
  panel: {
    marginTop: size(16),
    marginBottom: size(14),
    marginHorizontal: size(195),
    borderRadius: size(12),
    backgroundColor: theme.fill_base,
  },
})
