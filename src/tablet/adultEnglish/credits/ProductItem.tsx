import { useNavigation } from '@react-navigation/native'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { getConsumptionName, getProductItemExpireDate, getProductItemStatus } from '@/core/models/credits'
import { useTexts } from '@/i18n'
import stamp from '@/static/adult-course/stamp.svg'
import { Picture } from '../../components/picture'
import { I18nText, Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import type { Navigation } from '../../routes'
import type { ProductRecord } from '../models/productModels'

type ProductItemProps = { data: ProductRecord; isChildrenProduct?: boolean; style?: StyleProp<ViewStyle> }

/** A lesson package. One that is part of another has nothing more to show. */
export const ProductItem = ({ data, isChildrenProduct = false, style }: ProductItemProps) => {
  const t = useTexts()
  const { navigate } = useNavigation<Navigation>()
  const { id, status, useLimitVip, name, productLangNames } = data
  const { lessonCount = 0, lessonCountLeft = 0, lessonCountFrozen = 0, lessonCountUsed = 0 } = data
  const statusText = getProductItemStatus(data)
  return (
    <Touchable
      style={[styles.item, style]}
      disabled={isChildrenProduct}
      accessibilityRole={isChildrenProduct ? 'none' : 'button'}
      onPress={() => navigate('AdultEnglishPeriodDetailPage', { id, status, useLimitVip })}
    >
      <View style={styles.texts}>
        <I18nText isBold style={styles.name}>
          {getConsumptionName(productLangNames ?? []) || name}
        </I18nText>
        <Text style={styles.line}>{`${lessonCountFrozen}\u00a0${t('credit:booked')}`}</Text>
        <Text style={styles.line}>{`${lessonCountUsed}\u00a0${t('credit:finished')}`}</Text>
        <Text style={styles.validity}>{getProductItemExpireDate(data, isChildrenProduct)}</Text>
      </View>
      {statusText ? (
        <View style={styles.stamp}>
          <Picture source={stamp} style={StyleSheet.absoluteFill} />
          <Text style={styles.stampText}>{statusText}</Text>
        </View>
      ) : (
        <View style={styles.left}>
          <Text bold style={styles.count}>{`${lessonCountLeft}/${lessonCount}`}</Text>
          <Text style={styles.validity}>{t('credit:remainCount')}</Text>
        </View>
      )}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: size(32),
    paddingVertical: size(15),
    borderBottomWidth: size(1),
    borderBottomColor: theme.line_color,
  },
  texts: { flex: 1, gap: size(5) },
  name: { color: theme.text_color_strong, fontSize: size(17) },
  line: { color: theme.text_color_normal, fontSize: theme.font_size_sm },
  validity: { color: theme.text_color_normal, fontSize: theme.font_size_sm },
  left: { alignItems: 'center', gap: size(4) },
  count: { color: theme.adultPrimary, fontSize: size(22) },
  stamp: { width: size(84), height: size(84), alignItems: 'center', justifyContent: 'center' },
  stampText: {
    width: size(60),
    color: theme.text_color_weak,
    fontSize: size(12),
    lineHeight: size(14),
    textAlign: 'center',
    transform: [{ rotate: '-16deg' }],
  },
})
