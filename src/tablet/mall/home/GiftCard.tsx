/*
 * Draws a gift as a card with picture, name, description and price, plus a tag if it is new.
 * Everything shown comes in through the props; the credit may still be missing at first, and the
 * card is drawn again when it arrives.
 */
import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { getWholeUrl } from '@/core/utils/url'
import newTag from '@/static/mall/new_tag.svg'
import { ImagePlaceholder } from '../../components/imagePlaceholder'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import type { Navigation } from '../../routes'
import type { GiftCredit, MallGift } from '../giftModels'
import { GiftNewStatus } from '../ids'
import { PriceTag } from '../PriceTag'

/** One gift on the shelf. A press leads to its own page. */
export const GiftCard = ({ gift, credit }: { gift: MallGift; credit?: GiftCredit }) => {
  // Only the id goes along. The detail page loads the gift by it, so what the card knows need not
  // be complete.
  const { navigate } = useNavigation<Navigation>()
  return (
    <Touchable activeOpacity={1} onPress={() => navigate('GiftDetailPage', { id: gift.id })}>
      <View style={styles.card}>
        <ImagePlaceholder source={{ uri: getWholeUrl(gift.logoUri) }} resizeMode="cover" style={styles.picture} />
        <View style={styles.facts}>
          <View style={styles.words}>
            <Text bold numberOfLines={1} style={styles.name}>
              {gift.name}
            </Text>
            <Text numberOfLines={1} style={styles.description}>
              {gift.description}
            </Text>
          </View>
          <PriceTag coin={gift.coin} credit={credit} />
        </View>
      </View>
      {gift.new === GiftNewStatus.New && (
        <View style={styles.tag}>
          <Picture source={newTag} style={StyleSheet.absoluteFill} />
          <Text style={[styles.tagText, GothamFont.bold]}>NEW</Text>
        </View>
      )}
    </Touchable>
  )
}

/**
 * The picture takes 345 of the card's 447, which leaves 102 for the facts. The card cuts off what
 * goes beyond it, so the tag, which rises 8 above the upper edge, has to be its sibling and not
 * its child. The panel is spread last, so its values win over those written before it.
 */
const styles = StyleSheet.create({
  card: { width: size(460), height: size(447), overflow: 'hidden', ...theme.panel },
  picture: { width: size(460), height: size(345) },
  facts: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: size(12), paddingHorizontal: size(24) },
  words: { flex: 1, gap: size(6) },
  name: { color: theme.text_color_strong, fontSize: theme.font_size_xxl },
  description: { color: theme.text_color_normal, fontSize: theme.font_size_md },
  tag: { position: 'absolute', top: size(-8), right: size(50), width: size(64), height: size(41), alignItems: 'center' },
  tagText: { marginTop: size(6), color: theme.text_color_inverse, fontSize: theme.font_size_md },
})
