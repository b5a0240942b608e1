/*
 * Draws an order as a head line with date and state, followed by one line for each gift. The
 * numbers from the school are turned into text keys through the tables in labels, and `t`
 * translates them. The kind belongs to the order but is repeated on every gift line. The same
 * content is wrapped in a Touchable or a plain View, so the list and the detail page can share it.
 */
import dayjs from 'dayjs'
import { StyleSheet, View } from 'react-native'
import { getWholeUrl } from '@/core/utils/url'
import { type TextKey, useTexts } from '@/i18n'
import { ImagePlaceholder } from '../../components/imagePlaceholder'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { OrderStatus } from '../ids'
import { EventType, StatusType } from '../labels'
import type { MallOrder, MallOrderGift } from './orderModels'

/**
 * The chosen values are joined into one text, so a colour and a size read as "red - 23". A gift
 * without properties gets an empty text, and one without a kind gets no tag.
 */
const MallOrderGiftLine = ({ giftInfo, kind }: { giftInfo: MallOrderGift; kind?: TextKey }) => (
  <View style={styles.gift}>
    <ImagePlaceholder source={{ uri: getWholeUrl(giftInfo.logoUri) }} resizeMode="cover" style={styles.picture} />
    <View style={styles.facts}>
      <Text bold numberOfLines={1} style={styles.name}>
        {`${giftInfo.name ?? ''} `}
        <Text style={GothamFont.bold}>{`x ${giftInfo.amount}`}</Text>
      </Text>
      <Text style={styles.options}>{(giftInfo.properties ?? []).map(({ value }) => value).join(' - ')}</Text>
      {!!kind && <OrderKind kind={kind} />}
    </View>
  </View>
)

/** What the order arose from. */
export const OrderKind = ({ kind }: { kind: TextKey }) => {
  const t = useTexts()
  return (
    <View style={styles.kind}>
      <Text style={styles.kindText}>{t(kind)}</Text>
    </View>
  )
}

type MallOrderItemProps = {
  data: MallOrder
  /** Draws a line below it. */
  border?: boolean
  /**
   * Its presence decides whether the whole order can be pressed; leave it out for display only.
   */
  onPress?(): void
}

/** One order: when it was made, how far it is, and what is in it. */
export const MallOrderItem = ({ data, border = false, onPress }: MallOrderItemProps) => {
  const t = useTexts()
  // An order may lack any of these, as when the detail page has nothing but the id. It then counts
  // as still to deliver, of the kind Other and without gifts. A missing time becomes 0, which
  // shows as a date around the start of 1970.
  const { status = OrderStatus.ToDeliver, eventTypeId = 0, createdAt = 0, expressGifts = [] } = data
  // Undefined for a number the table does not know; the head line then shows no state instead of
  // failing. ToFill is caught before that and gets a filled badge. The badge has no press handler
  // of its own: a press on it counts for the whole order.
  const state = StatusType[status]
  const content = (
    <>
      <View style={styles.head}>
        <Text style={styles.created}>
          {`${t('mall:createTime')}：`}
          <Text style={GothamFont.normal}>{dayjs.unix(createdAt).format('YYYY-MM-DD')}</Text>
        </Text>
        {status === OrderStatus.ToFill ? (
          <View style={styles.fill}>
            <Text bold style={styles.fillText}>
              {t('mall:infoToFill')}
            </Text>
          </View>
        ) : (
          !!state && <Text style={[styles.status, { color: state.color }]}>{t(state.text)}</Text>
        )}
      </View>
      {expressGifts.map((gift, index) => (
        <MallOrderGiftLine key={index} giftInfo={gift} kind={EventType[eventTypeId]?.text} />
      ))}
    </>
  )
  // Without a border this holds `false`, which React Native ignores in a list of styles.
  const style = [styles.order, border && styles.border]
  return onPress ? (
    <Touchable style={style} onPress={onPress}>
      {content}
    </Touchable>
  ) : (
    <View style={style}>{content}</View>
  )
}

/**
 * Half the thin border width, as on the detail page, so that both draw the same line.
 */
const styles = StyleSheet.create({
  order: { paddingVertical: size(24), gap: size(16) },
  border: { borderBottomWidth: theme.border_width_sm / 2, borderBottomColor: theme.border_color },
  head: { minHeight: size(36), flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  created: { color: theme.text_color_normal, fontSize: theme.font_size_md },
  status: { fontSize: theme.font_size_md },
  fill: {
    minWidth: size(120),
    height: size(36),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: size(16),
    borderRadius: size(36),
    backgroundColor: theme.brandPrimary,
  },
  fillText: { color: theme.text_color_inverse, fontSize: theme.font_size_md },
  gift: { flexDirection: 'row', gap: size(24) },
  picture: { width: size(132), height: size(132), borderRadius: size(8) },
  facts: { flex: 1, justifyContent: 'center', gap: size(10) },
  name: { color: theme.text_color_strong, fontSize: size(22) },
  options: { color: theme.text_color_medium, fontSize: theme.font_size_md },
  kind: {
    alignSelf: 'flex-start',
    paddingHorizontal: size(8),
    paddingVertical: size(3),
    borderWidth: theme.border_width_sm,
    borderColor: '#EBEDF1',
    borderRadius: size(4),
  },
  kindText: { color: theme.text_color_weak, fontSize: theme.font_size_md },
})
