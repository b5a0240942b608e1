/*
 * Lays the gifts out as a row of cards to swipe through, with a dot for each below. GiftList
 * decides between loading, empty and filled from the load state and the model, while Gifts joins
 * gifts and credits into cards and follows the swiper's offset to light the dot of the current
 * one.
 */
import { sortBy } from 'es-toolkit'
import { useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { FetchState } from '@/core/useFetch'
import { useTexts } from '@/i18n'
import { AlienSwitchSwiper } from '../../components/alienSwitchSwiper'
import { BasePage } from '../../components/page'
import { screenScale, size } from '../../components/theme'
import { giftCreditModel, giftListModel } from '../giftModels'
import { GiftCard } from './GiftCard'

// Whole numbers: cards come to rest exactly in the middle.
const itemWidth = Math.round(460 * screenScale)
const itemMargin = Math.round(95 * screenScale)
/**
 * At a scale of 1 a step is 460 + 95 = 555. An offset of 554 already counts as card 1 thanks to
 * the added pixel, while 553 is still card 0. Pulling the row past its start gives a negative
 * offset, which is held at 0.
 */
const step = itemWidth + itemMargin

/** The card that has been reached. A tablet's pixels don't always meet the step exactly. */
export const getCurrentCard = (offset: number) => Math.max(0, Math.floor((offset + 1) / step))

const Gifts = () => {
  const gifts = giftListModel.use(({ result }) => result)
  const credits = giftCreditModel.use()
  const [current, setCurrent] = useState(0)
  // Kept between renders, because a swipe changes current and would otherwise build every card
  // anew. sortBy returns a new array, so the model's own list keeps its order.
  const cards = useMemo(
    () => sortBy(gifts ?? [], ['sequence']).map((gift) => <GiftCard key={gift.id} gift={gift} credit={credits[gift.id]} />),
    [gifts, credits],
  )
  return (
    <View style={styles.gifts}>
      <AlienSwitchSwiper
        pages={cards}
        slideWidth={itemWidth}
        slideSpace={itemMargin}
        enlarged={cards.length > 1 ? 1.14 : 1}
        index={0}
        onMove={(offset) => setCurrent(getCurrentCard(offset))}
        style={styles.row}
        contentContainerStyle={styles.cards}
      />
      <View style={styles.dots}>
        {cards.map(({ key }, index) => (
          <View key={key} style={[styles.dot, index !== current && styles.faint]} />
        ))}
      </View>
    </View>
  )
}

/** What the mall has to offer, side by side. */
export const GiftList = ({ load }: { load: FetchState }) => {
  const t = useTexts()
  // Only a list that came and has no entries is empty; a missing result is not.
  const isEmpty = giftListModel.use(({ result }) => result?.length === 0)
  return (
    <BasePage
      isChildComponent
      load={load}
      showEmpty={isEmpty}
      emptyPageProps={{ emptyTitle: t('mall:noGifts'), backgroundColor: 'transparent' }}
      onlyChild
    >
      <Gifts />
    </BasePage>
  )
}

/**
 * A card of 447 enlarged by 1.14 is about 63 higher, so some 31 on either side if it grows from
 * its middle. The tag adds about 9 above, which the padding of 44 still holds.
 */
const styles = StyleSheet.create({
  gifts: { flex: 1, justifyContent: 'center' },
  row: { flexGrow: 0 },
  // Room for the card that is drawn larger, and for the tag above it.
  cards: { alignItems: 'center', paddingVertical: size(44) },
  dots: { height: size(80), flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: size(12) },
  dot: { width: size(12), height: size(12), borderRadius: size(6), backgroundColor: '#FFFFFF' },
  faint: { opacity: 0.3 },
})
