import { useNavigation } from '@react-navigation/native'
import { memo, useEffect, useRef, useState } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { FIREBASE_SCREEN_GALLERY_MAP } from '@/core/analytics'
import { getStaticUrl } from '@/core/utils/url'
import { useTexts } from '@/i18n'
import { Loop } from '@/platform/loop'
import digit0 from '@/static/gallery/digit_0.svg'
import digit1 from '@/static/gallery/digit_1.svg'
import digit2 from '@/static/gallery/digit_2.svg'
import digit3 from '@/static/gallery/digit_3.svg'
import digit4 from '@/static/gallery/digit_4.svg'
import digit5 from '@/static/gallery/digit_5.svg'
import digit6 from '@/static/gallery/digit_6.svg'
import digit7 from '@/static/gallery/digit_7.svg'
import digit8 from '@/static/gallery/digit_8.svg'
import digit9 from '@/static/gallery/digit_9.svg'
import ground from '@/static/gallery/map_ground.svg'
import { BasePage } from '../../components/page'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { getFrame } from './pictures'
import { chooseRoad, drawRoad, type Road, roadPage } from './roads'
import { type PaintingRecord, worksExhibitionModel } from './worksExhibitionModel'

const digits = [digit0, digit1, digit2, digit3, digit4, digit5, digit6, digit7, digit8, digit9]

const DigitCounter = ({ number }: { number: number }) => (
  <View style={styles.digits} accessible accessibilityLabel={String(number)}>
    {[...String(number)].map((digit, index) => (
      <Picture key={index} source={digits[Number(digit)]} style={styles.digit} />
    ))}
  </View>
)

type MapPaintingCellProps = { painting: PaintingRecord; shake: boolean; onPress(): void }

const MapPaintingCell = ({ painting: { frame, painting, info }, shake, onPress }: MapPaintingCellProps) => {
  const hanging = (
    <Touchable givesWay style={styles.frame} onPress={onPress} accessibilityLabel={info.paintingName}>
      <Picture source={getFrame(frame)} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      {!!painting && <Picture source={{ uri: getStaticUrl(painting) }} style={styles.painting} />}
    </Touchable>
  )
  return (
    <View style={styles.cell}>
      {shake ? (
        <Loop duration={1288} at={[0, 0.15, 0.3, 0.45, 0.6, 0.75, 1]} turn={[0, -10, 10, -10, 10, 0, 0]}>
          {hanging}
        </Loop>
      ) : (
        hanging
      )}
    </View>
  )
}

type MapRoadPageProps = Road & { data: PaintingRecord[]; shakeId?: number; onPress(id: number): void }

/** Nine paintings along the road. */
const MapRoadPage = memo(({ data, shakeId, onPress, ...road }: MapRoadPageProps) => {
  const outline = drawRoad(road)
  return (
    <View style={styles.page}>
      <View style={styles.road}>
        <Svg viewBox={`0 0 ${roadPage.width} ${roadPage.height}`} width={size(roadPage.width)} height={size(roadPage.height)}>
          <Path d={outline} fill="none" stroke="#FBE7B5" strokeWidth={30} strokeLinecap="round" />
          <Path d={outline} fill="none" stroke="#FFFFFF" strokeWidth={5} strokeDasharray="10 5" />
        </Svg>
      </View>
      <View style={styles.paintings}>
        {data.map((painting) => (
          <MapPaintingCell
            key={painting.id}
            painting={painting}
            shake={painting.id === shakeId}
            onPress={() => onPress(painting.id)}
          />
        ))}
      </View>
    </View>
  )
})

type MapPageProps = {
  /** The wall from which the map was opened. */
  listRef?: { show(painting: number): void }
  pageIndex?: number
  /** The painting that hung in the middle of the wall. */
  shakeId?: number
}

/** All paintings at a glance, along a road. A press leads back to one on the wall. */
export default function MapPage({ listRef, pageIndex = 0, shakeId }: MapPageProps) {
  const t = useTexts()
  const navigation = useNavigation()
  const { total, pageData, isLoading } = worksExhibitionModel.use()
  const [isMounted, setIsMounted] = useState(false)
  const list = useRef<FlatList>(null)
  useEffect(() => {
    const frame = requestAnimationFrame(() => setIsMounted(true))
    return () => cancelAnimationFrame(frame)
  }, [])
  useEffect(() => {
    if (isMounted && pageIndex > 0) list.current?.scrollToOffset({ offset: pageHeight * pageIndex, animated: true })
  }, [isMounted, pageIndex])

  const choose = useRef((id: number) => {
    navigation.goBack()
    const index = worksExhibitionModel.get().result.findIndex((painting) => painting.id === id)
    if (index >= 0) listRef?.show(index)
  }).current
  return (
    <BasePage
      backgroundProps={{ color: '#8CDCCE', image: ground }}
      navBarProps={{ onlyLeftButton: true }}
      showContent={isMounted}
      showSpin={!isMounted || isLoading}
      spinType={isMounted ? 'system' : 'custom'}
      firebaseScreen={FIREBASE_SCREEN_GALLERY_MAP}
    >
      <View style={styles.head}>
        <Text bold style={styles.title}>
          {t('gallery:titlePart1')}
        </Text>
        <DigitCounter number={total} />
        <Text bold style={styles.title}>
          {t('gallery:titlePart2')}
        </Text>
      </View>
      <FlatList
        ref={list}
        data={pageData}
        keyExtractor={(_, index) => `page${index}`}
        renderItem={({ item: { data }, index }) => (
          <MapRoadPage data={data} {...chooseRoad(index, pageData.length)} shakeId={shakeId} onPress={choose} />
        )}
        getItemLayout={(_, index) => ({ length: pageHeight, offset: pageHeight * index, index })}
        windowSize={3}
        initialNumToRender={1}
        showsVerticalScrollIndicator={false}
        onEndReachedThreshold={0.1}
        onEndReached={worksExhibitionModel.loadMore}
        style={styles.list}
      />
    </BasePage>
  )
}

const pageHeight = size(roadPage.height)
const styles = StyleSheet.create({
  head: {
    height: size(100),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(10),
    pointerEvents: 'none',
  },
  title: { color: theme.text_color_inverse, fontSize: size(32) },
  digits: { flexDirection: 'row' },
  digit: { width: size(30), height: size(36) },
  list: { flex: 1 },
  page: { width: size(roadPage.width), height: pageHeight, alignSelf: 'center' },
  road: { position: 'absolute', pointerEvents: 'none' },
  paintings: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: '8%' },
  cell: { width: '33.33%', height: size(280), alignItems: 'center', justifyContent: 'center' },
  frame: { width: size(260), height: size(198), alignItems: 'center', justifyContent: 'center' },
  painting: { width: size(204), height: size(154), marginTop: size(16) },
})
