import { useNavigation } from '@react-navigation/native'
import { chunk } from 'es-toolkit'
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { STATIC_URL } from '@/core/config'
import { isChineseString } from '@/core/utils'
import { formatField, i18n } from '@/i18n'
import meadow from '@/static/textbook/free_ground.svg'
import meadow2 from '@/static/textbook/free_ground_2.svg'
import label from '@/static/textbook/label.svg'
import label2 from '@/static/textbook/label_2.svg'
import label3 from '@/static/textbook/label_3.svg'
import freeLabel from '@/static/textbook/label_free.svg'
import lock from '@/static/textbook/lock.svg'
import { ImagePlaceholder } from '../components/imagePlaceholder'
import { Picture } from '../components/picture'
import { I18nText } from '../components/text'
import { GothamFont, HYZhengYuanFont, size, theme } from '../components/theme'
import { Toast } from '../components/toast'
import { Touchable } from '../components/touchable'
import { offerTextbook } from './offerTextbook'
import { getSectionWidth, getTilesWidth } from './series'
import type { TextbookSeries, TextbookSeriesItem } from './textbookCourseListModel'

const labels = [label, label2, label3]
const meadows = [meadow, meadow2]

/** How much of a ribbon is free for letters, in design units. */
const ribbon = 138
/** A long name is written smaller: of Chinese letters, two stand side by side then. */
const getNameStyle = (name = '') => {
  if (!isChineseString(name)) return [styles.name, name.length > 12 && styles.longName]
  const inRow = name.length > 5 ? 2 : 1
  const pitch = Math.min(32 / inRow ** 0.5, ribbon / Math.ceil(name.length / inRow))
  return [styles.chineseName, { width: size(inRow * pitch), fontSize: size(0.81 * pitch), lineHeight: size(pitch) }]
}

/** Hangs over the first tiles of a section. Chinese is written from top to bottom, all else along the edge. */
const SectionLabel = ({ name, picture }: { name: string; picture?: number }) => (
  <View style={styles.label}>
    <Picture source={picture} style={StyleSheet.absoluteFill} />
    <I18nText style={getNameStyle(name)}>{name}</I18nText>
  </View>
)

const FreeSectionItem = ({ item, pageTitle }: { item: TextbookSeriesItem; pageTitle: string }) => {
  const navigation = useNavigation()
  const open = () => navigation.navigate('TextbookPage', { pageTitle, type: item.type })
  return (
    <Touchable givesWay style={styles.freeTile} onPress={open} accessibilityLabel={pageTitle}>
      <ImagePlaceholder source={{ uri: STATIC_URL + item.logoUrl }} style={StyleSheet.absoluteFill} />
      <LinearGradient colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.56)']} style={styles.band}>
        <I18nText isBold numberOfLines={1} style={styles.freeName}>
          {pageTitle}
        </I18nText>
      </LinearGradient>
    </Touchable>
  )
}

type NormalSectionItemProps = { item: TextbookSeriesItem; pageTitle: string; seriesTitle: string }
const NormalSectionItem = ({ item, pageTitle, seriesTitle }: NormalSectionItemProps) => {
  const navigation = useNavigation()
  const { courseId, type, enabled, forbidden, logoUrl } = item
  const open = () => {
    if (forbidden) return Toast.show(i18n.t('textbook:notRecordTips'))
    navigation.navigate('TextbookPage', { courseId, pageTitle, type })
  }
  const press = () => (enabled ? open() : offerTextbook(item, seriesTitle, open))
  return (
    <Touchable givesWay style={styles.tile} onPress={press} accessibilityLabel={pageTitle}>
      <Picture source={{ uri: STATIC_URL + (item[formatField('logoUrl', false)] ?? logoUrl) }} style={StyleSheet.absoluteFill} />
      {!enabled && <Picture source={lock} style={styles.lock} />}
    </Touchable>
  )
}

/** The textbooks of a series, two to a column. */
export const TextbookSection = ({ series, index }: { series: TextbookSeries; index: number }) => {
  const { isFree, listData } = series
  const field = formatField('name', false)
  return (
    <View style={{ width: size(getSectionWidth(series)) }}>
      <View style={[styles.tiles, isFree && styles.freeTiles, { width: size(getTilesWidth(series)) }]}>
        {isFree && <Picture source={meadows[index % meadows.length]} style={StyleSheet.absoluteFill} />}
        {chunk(listData, 2).map((column, place) => (
          <View key={place} style={styles.column}>
            {column.map((item) =>
              isFree ? (
                <FreeSectionItem key={item.nameEn} item={item} pageTitle={item[field]} />
              ) : (
                <NormalSectionItem key={item.nameEn} item={item} pageTitle={item[field]} seriesTitle={series[field]} />
              ),
            )}
          </View>
        ))}
      </View>
      <SectionLabel name={series[field]} picture={isFree ? freeLabel : labels[index % labels.length]} />
    </View>
  )
}

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    // Below the lock of the first tile.
    top: size(38),
    left: 0,
    width: size(80),
    height: size(189),
    paddingRight: size(24),
    paddingBottom: size(10),
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  name: {
    ...GothamFont.bold,
    width: size(ribbon),
    color: theme.text_color_inverse,
    fontSize: size(21),
    textAlign: 'center',
    transform: [{ rotate: '-90deg' }],
  },
  longName: { fontSize: size(15), lineHeight: size(17) },
  chineseName: {
    ...HYZhengYuanFont.bold,
    color: theme.text_color_inverse,
    textAlign: 'center',
  },
  tiles: { height: size(496), marginLeft: size(56), flexDirection: 'row', gap: size(24) },
  column: { gap: size(24) },
  freeTiles: {
    paddingVertical: size(26),
    paddingHorizontal: size(32),
    borderRadius: theme.radius_md,
    backgroundColor: 'rgba(255, 196, 82, 0.22)',
  },
  freeTile: { width: size(210), height: size(210), overflow: 'hidden', borderRadius: theme.radius_md },
  band: { position: 'absolute', left: 0, right: 0, bottom: 0, height: size(46), justifyContent: 'center' },
  freeName: { color: theme.text_color_inverse, fontSize: theme.font_size_xl, textAlign: 'center' },
  tile: { width: size(192), height: size(236) },
  lock: { position: 'absolute', top: 0, left: 0, width: size(32), height: size(32) },
})
