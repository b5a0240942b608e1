/*
 * Lets the learner choose a variant of a gift and a number in a bottom sheet. The choice is state
 * of SkuActionSheet: a tap on a chip goes up to tapOption, and the new choice comes back down as
 * marked and disabled chips, picture and price. Confirming checks the choice, closes the sheet and
 * then goes one of two ways. With onConfirm the choice is handed back; without it OrderDetailPage
 * opens with variant, number and names.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { getWholeUrl } from '@/core/utils/url'
import { useTexts } from '@/i18n'
import { ImagePlaceholder } from '../../components/imagePlaceholder'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Toast } from '../../components/toast'
import { Touchable } from '../../components/touchable'
import type { Navigation } from '../../routes'
import { BottomSheet } from '../BottomSheet'
import { MainButton } from '../FooterBar'
import type { GiftAttribute, GiftAttributeOption, GiftCredit, GiftDetail } from '../giftModels'
import { PriceTag } from '../PriceTag'
import { CountHandler } from './CountHandler'
import { type Choice, findUnchosen, isAvailable, nameOptions, startChoice, tapOption } from './choice'

type SkuActionSheetProps = {
  giftDetailInfo: GiftDetail
  giftCreditData?: GiftCredit
  userCoinLeft: number
  navigation: Navigation
  /** Takes the choice: the gift is ordered already, and neither number nor price are asked for. */
  onConfirm?(choice: Choice): void
  chosenBefore?: Choice
  onClose(): void
}

/** Which variant of a gift it shall be, and how many. */
export const SkuActionSheet = ({
  giftDetailInfo: gift,
  giftCreditData,
  userCoinLeft,
  navigation,
  onConfirm,
  chosenBefore,
  onClose,
}: SkuActionSheetProps) => {
  const t = useTexts()
  // chosenBefore counts at the first render only; a later change of the prop does not alter the
  // choice.
  const [choice, setChoice] = useState(() => chosenBefore ?? startChoice(gift))
  const [amount, setAmount] = useState(1)
  const { attributes = [], skuList = [] } = gift
  // Without credit data the gift counts as paid with coins, so the limits by balance apply.
  const credit = giftCreditData ?? { price: 0 }
  // Until a whole choice has led to a variant, the price of the first one stands in. With 600
  // coins and a price of 200 the number stops at 2, because a third would leave 0; with 650 it
  // stops at 3. A gift paid with lessons stays at 1.
  const price = choice.sku?.coin || skuList[0]?.coin || 0
  // Something has to remain.
  const canIncrease = !credit.price && userCoinLeft - (amount + 1) * price > 0

  // The checks come before close(), so that the sheet stays open with the choice intact when one
  // of them fails.
  const confirm = (close: () => boolean) => {
    // This has to come before choice.sku is used: after an option was taken back, sku still holds
    // the variant of the last whole choice.
    const unchosen = findUnchosen(gift, choice)
    if (unchosen) return Toast.show(`${t('mall:areaSelectTitle')}${unchosen.name}`)
    // A gift without attributes has nothing to tap and so no chosen variant; its first one is
    // taken.
    const sku = choice.sku ?? skuList[0]
    if (!sku) return
    // With onConfirm the balance does not matter, as nothing is paid for here.
    const costsCoins = !onConfirm && !credit.price
    // A dearer variant may have been chosen after the number.
    if (costsCoins && amount * sku.coin > userCoinLeft) return Toast.show(t('mall:balanceLacking'))
    // When close() returns false the press ends here: no choice is handed on and no page is
    // opened.
    if (!close()) return
    if (onConfirm) return onConfirm(choice)
    navigation.navigate('OrderDetailPage', {
      productInfo: sku,
      amount,
      name: gift.name,
      attributeNames: nameOptions(gift, sku),
    })
  }

  // The options update from the last state rather than the rendered one, so two quick taps build
  // on each other.
  return (
    <BottomSheet label={gift.name} onHide={onClose}>
      {(close) => (
        <>
          <View style={styles.head}>
            <View style={styles.frame}>
              <ImagePlaceholder
                source={{ uri: getWholeUrl(choice.sku?.logoUri || gift.logoUri) }}
                resizeMode="cover"
                style={styles.picture}
              />
            </View>
            {!onConfirm && <PriceTag coin={price} credit={credit} oneLine />}
          </View>
          <ScrollView style={styles.scroll} contentContainerStyle={styles.groups} showsVerticalScrollIndicator={false}>
            {attributes.map((attribute) => (
              <SkuAttributeGroup
                key={attribute.id}
                gift={gift}
                attribute={attribute}
                choice={choice}
                onTap={(option) => setChoice((last) => tapOption(gift, last, attribute, option))}
              />
            ))}
            {!onConfirm && (
              <CountHandler
                count={amount}
                onDecrease={() => setAmount(amount - 1)}
                onIncrease={() => setAmount(amount + 1)}
                disableIncrease={!canIncrease}
              />
            )}
          </ScrollView>
          <View style={styles.foot}>
            <MainButton title={t('common:confirm')} disabled={!skuList.length} onPress={() => confirm(close)} />
          </View>
        </>
      )}
    </BottomSheet>
  )
}

type GroupProps = { gift: GiftDetail; attribute: GiftAttribute; choice: Choice; onTap(option: GiftAttributeOption): void }

/**
 * Each option is tried in place of the one chosen in its own attribute, together with the choices
 * in the others. So one can switch straight to another option, and a chosen one stays enabled for
 * the tap that takes it back. If no variant joins clear strings with 23 inches, choosing the
 * strings disables that size.
 */
const SkuAttributeGroup = ({ gift, attribute, choice, onTap }: GroupProps) => (
  <View role="radiogroup" aria-label={attribute.name}>
    <Text bold style={styles.title}>
      {attribute.name}
    </Text>
    <View style={styles.options}>
      {attribute.options.map((option) => (
        <SkuOptionChip
          key={option.id}
          text={option.option}
          isChosen={choice.options[attribute.id] === option.id}
          isDisabled={!isAvailable(gift, choice, attribute, option)}
          onPress={() => onTap(option)}
        />
      ))}
    </View>
  </View>
)

type ChipProps = { text: string; isChosen: boolean; isDisabled: boolean; onPress(): void }

/**
 * The disabled styles stand last, so they win over the chosen ones where both set a colour.
 */
const SkuOptionChip = ({ text, isChosen, isDisabled, onPress }: ChipProps) => (
  <Touchable
    style={[styles.option, isChosen && styles.chosen, isDisabled && styles.disabled]}
    disabled={isDisabled}
    onPress={onPress}
    accessibilityRole="radio"
    aria-checked={isChosen}
  >
    <Text bold={isChosen} style={[styles.text, isChosen && styles.chosenText, isDisabled && styles.disabledText]}>
      {text}
    </Text>
  </Touchable>
)

/**
 * The negative margin makes the frame count as 156 - 88 = 68 high. Centred in a head of 112 that
 * leaves 22 above, and 22 - 88 puts its top 66 over the head's edge. The picture's 140 is the
 * frame's 156 less a padding of 8 on both sides.
 */
const styles = StyleSheet.create({
  head: { height: size(112), flexDirection: 'row', alignItems: 'center', gap: size(24), paddingHorizontal: size(48) },
  // It looks out over the sheet's upper edge.
  frame: {
    width: size(156),
    height: size(156),
    marginTop: size(-88),
    padding: size(8),
    borderRadius: size(20),
    backgroundColor: theme.fill_base,
  },
  picture: { width: size(140), height: size(140), borderRadius: size(14) },
  scroll: { maxHeight: size(470), flexGrow: 0 },
  groups: { paddingHorizontal: size(48), paddingBottom: size(16), gap: size(28) },
  title: { marginBottom: size(16), color: theme.text_color_strong, fontSize: theme.font_size_xl },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: size(16) },
  option: {
    minWidth: size(120),
    height: size(48),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: size(24),
    borderRadius: size(24),
    backgroundColor: theme.line_color,
  },
  chosen: { backgroundColor: theme.brandPrimary },
  disabled: { backgroundColor: theme.fill_quiet },
  text: { color: theme.text_color_medium, fontSize: theme.font_size_lg },
  chosenText: { color: theme.text_color_inverse },
  disabledText: { color: theme.text_color_disabled },
  foot: { alignItems: 'flex-end', paddingHorizontal: size(48), paddingTop: size(12), paddingBottom: size(28) },
})
