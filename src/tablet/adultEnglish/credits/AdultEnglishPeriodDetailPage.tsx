import { useState } from 'react'
import { FlatList } from 'react-native'
import { useFetch } from '@/core/useFetch'
import { useTexts } from '@/i18n'
import { AdultPanelPage } from '../AdultPanelPage'
import { type ProductRecord, productWithChildModel } from '../models/productModels'
import { ProductItem } from './ProductItem'

type PeriodDetailProps = { id: number; useLimitVip?: boolean; status?: number }

/** A lesson package and its parts, which last as long as the whole and stand like it. */
const AdultEnglishPeriodDetailPage = ({ id, useLimitVip, status = 0 }: PeriodDetailProps) => {
  const t = useTexts()
  const [rows, setRows] = useState<ProductRecord[]>([])
  const load = useFetch(
    () => productWithChildModel.getProductWithChild(id),
    ({ response: { childStudentProducts, ...main } }) => {
      const { validStartAt, validFinishAt } = main
      const parts = (childStudentProducts ?? []).map((part) => ({ ...part, validStartAt, validFinishAt, useLimitVip, status }))
      setRows([{ ...main, useLimitVip }, ...parts])
    },
  )
  return (
    <AdultPanelPage title={t('credit:details')} load={load}>
      <FlatList
        data={rows}
        keyExtractor={({ productId, mainProductId }) => String(productId || mainProductId)}
        showsVerticalScrollIndicator={false}
        renderItem={({ item }) => <ProductItem data={item} isChildrenProduct />}
      />
    </AdultPanelPage>
  )
}
export default AdultEnglishPeriodDetailPage
