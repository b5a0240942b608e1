import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { getWholeUrl } from '@/core/utils/url'
import { useTexts } from '@/i18n'
import { ImagePlaceholder } from '../../components/imagePlaceholder'
import { Text } from '../../components/text'
import { GothamFont, size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'

type ProductRowProps = {
  logoUri?: string
  name: string
  amount: number
  /** Which one it is; without it, that is still to be said. */
  option?: string
  /** What it costs, or where it comes from. */
  children?: ReactNode
  onPress?(): void
}

/** What is on its way to the learner. */
export const ProductRow = ({ logoUri, name, amount, option, children, onPress }: ProductRowProps) => {
  const t = useTexts()
  return (
    <Touchable style={styles.row} onPress={onPress}>
      <ImagePlaceholder source={{ uri: getWholeUrl(logoUri) }} resizeMode="cover" style={styles.picture} />
      <View style={styles.facts}>
        <Text bold numberOfLines={1} style={styles.name}>
          {name}
          <Text style={GothamFont.bold}>{` x ${amount}`}</Text>
        </Text>
        <Text style={[styles.option, option === undefined && styles.missing]}>{option ?? t('mall:propertySelect')}</Text>
        {children}
      </View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: size(24), paddingVertical: size(32) },
  picture: { width: size(132), height: size(132), borderRadius: size(8) },
  facts: { flex: 1, gap: size(10) },
  name: { color: theme.text_color_strong, fontSize: size(22) },
  option: { color: theme.text_color_medium, fontSize: theme.font_size_lg },
  missing: { color: theme.brandPrimary },
})
